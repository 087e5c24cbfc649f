/*
 * Asks the phone all its questions at once and puts the answers into one object under the same
 * keys.
 */
import { defer, forkJoin } from 'rxjs'
import type { DeviceInfoRepository } from '@/data/repositories/DeviceInfoRepository'

export class GetAllDeviceInfoUseCase {
  static readonly needs = ['DeviceInfoRepository'] as const

  constructor(private readonly device: DeviceInfoRepository) {}

  /** Never answers on a phone that leaves one of the questions open: callers bound their wait. */
  call() {
    // Thanks to defer, each subscription asks again and so gets a new uuid. forkJoin yields only
    // after every question has completed: one that fails makes the whole description fail, and one
    // that completes without a value ends it with no object.
    return defer(() =>
      forkJoin({
        appId: this.device.getAppId(),
        locale: this.device.getLocale(),
        uuid: this.device.generateUUID(),
        deviceType: this.device.getDeviceType(),
        manufacturer: this.device.getManufacturer(),
        model: this.device.getModel(),
        osName: this.device.getOsName(),
        osVersion: this.device.getOsVersion(),
        totalMemory: this.device.getTotalMemory(),
        freeStorage: this.device.getFreeStorage(),
        batteryLevel: this.device.getBatteryLevel(),
        isCharging: this.device.isCharging(),
        isLowRam: this.device.isLowRam(),
        isEmulator: this.device.isEmulator(),
        hasNotch: this.device.hasNotch(),
        hasGms: this.device.hasGms(),
        hasHms: this.device.hasHms(),
        product: this.device.getProduct(),
        systemVersion: this.device.getSystemVersion(),
      }),
    )
  }
}
