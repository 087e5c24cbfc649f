/*
 * Answers questions about the device, its system and the app by asking the device source. Nothing
 * is cached here: each call goes to the source again, which suits answers that change, such as
 * battery level or free storage. The methods are arrow functions held in fields, so they keep
 * their instance when handed on as bare callbacks.
 */
import type { Contract } from '@/util/streams'
import type { DeviceInfoDataSource } from '../sources/DeviceInfoDataSource'

export class DeviceInfoRepositoryImpl {
  static readonly needs = ['DeviceInfoDataSource'] as const

  constructor(private readonly device: DeviceInfoDataSource) {}

  getProduct = () => this.device.getProduct()
  getSystemVersion = () => this.device.getSystemVersion()
  getAppId = () => this.device.getAppId()
  getLocale = () => this.device.getLocale()
  generateUUID = () => this.device.generateUUID()
  getDeviceType = () => this.device.getDeviceType()
  getManufacturer = () => this.device.getManufacturer()
  getModel = () => this.device.getModel()
  getOsName = () => this.device.getOsName()
  getOsVersion = () => this.device.getOsVersion()
  getTotalMemory = () => this.device.getTotalMemory()
  getFreeStorage = () => this.device.getFreeStorage()
  getBatteryLevel = () => this.device.getBatteryLevel()
  isCharging = () => this.device.isCharging()
  isLowRam = () => this.device.isLowRam()
  isEmulator = () => this.device.isEmulator()
  hasNotch = () => this.device.hasNotch()
  hasGms = () => this.device.hasGms()
  hasHms = () => this.device.hasHms()
}

export type DeviceInfoRepository = Contract<DeviceInfoRepositoryImpl>
