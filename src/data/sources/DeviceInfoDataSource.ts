import type { Observable } from 'rxjs'
import { platform } from '@/platform/platform'
import { generateUuid } from '@/util/generateUuid'
import { type Contract, startNow } from '@/util/streams'

/** Facts about the phone, as the phone gives them. */
export class DeviceInfoDataSourceImpl {
  getProduct = () => startNow(() => platform.deviceInfo.getProduct())
  getSystemVersion = () => startNow(() => platform.deviceInfo.getSystemVersion())
  getAppId = () => fromCallback(onAppId => platform.NBNativeDeviceHelper?.getAppId(onAppId))
  /** With its region, for example "pt_BR". */
  getLocale = () => fromCallback(onLocale => platform.NBNativeDeviceHelper?.getDeviceLocale(onLocale))
  generateUUID = () => startNow(generateUuid)
  getDeviceType = () => startNow(() => platform.deviceInfo.getDeviceType())
  getManufacturer = () => startNow(() => platform.deviceInfo.getManufacturer())
  getModel = () => startNow(() => platform.deviceInfo.getModel())
  getOsName = () => startNow(() => platform.deviceInfo.getSystemName())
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

/** A shell without the module never calls back; those who ask bound their wait. */
function fromCallback(ask: (onAnswer: (answer: string) => void) => void): Observable<string> {
  return startNow(() => new Promise<string>(ask))
}
