/*
 * Answers questions about the phone and the app on it, most of them by way of the device info
 * module. Those go through startNow, so the module is asked when the method is called and not when
 * somebody subscribes. The app id and the locale come from the native helper module instead, by
 * way of askDevice, and fail with a LocalException in a build without that module.
 */
import { platform } from '@/platform/platform'
import { generateUuid } from '@/util/generateUuid'
import { type Contract, startNow } from '@/util/streams'
import { askDevice } from './NativeDeviceDataSource'

/** Facts about the phone, as the phone gives them. */
export class DeviceInfoDataSourceImpl {
  getProduct = () => startNow(() => platform.deviceInfo.getProduct())
  getSystemVersion = () => startNow(() => platform.deviceInfo.getSystemVersion())
  /**
   * This function of the helper reports to a callback, while askDevice expects a promise, hence
   * the wrapping.
   */
  getAppId = () => askDevice('getAppId', device => new Promise(resolve => device.getAppId(resolve)))
  /** With its region, for example "pt_BR". */
  getLocale = () => askDevice('getDeviceLocale', device => new Promise(resolve => device.getDeviceLocale(resolve)))
  generateUUID = () => startNow(generateUuid)
  getDeviceType = () => startNow(() => platform.deviceInfo.getDeviceType())
  getManufacturer = () => startNow(() => platform.deviceInfo.getManufacturer())
  getModel = () => startNow(() => platform.deviceInfo.getModel())
  getOsName = () => startNow(() => platform.deviceInfo.getSystemName())
  /**
   * The same answer as getSystemVersion, under a name that pairs with getOsName.
   */
  getOsVersion = () => this.getSystemVersion()
  getTotalMemory = () => startNow(() => platform.deviceInfo.getTotalMemory())
  getFreeStorage = () => startNow(() => platform.deviceInfo.getFreeDiskStorage())
  getBatteryLevel = () => startNow(() => platform.deviceInfo.getBatteryLevel())
  isCharging = () => startNow(() => platform.deviceInfo.isBatteryCharging())
  isLowRam = () => startNow(() => platform.deviceInfo.isLowRamDevice())
  isEmulator = () => startNow(() => platform.deviceInfo.isEmulator())
  hasNotch = () => startNow(() => platform.deviceInfo.hasNotch())
  hasGms = () => startNow(() => platform.deviceInfo.hasGms())
  hasHms = () => startNow(() => platform.deviceInfo.hasHms())
}

export type DeviceInfoDataSource = Contract<DeviceInfoDataSourceImpl>
