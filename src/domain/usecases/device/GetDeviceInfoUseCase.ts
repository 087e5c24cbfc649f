/*
 * Yields app id and locale together once both have completed: a small part of what
 * GetAllDeviceInfoUseCase asks, without its longer wait.
 */
import { defer, forkJoin } from 'rxjs'
import type { DeviceInfoRepository } from '@/data/repositories/DeviceInfoRepository'

export class GetDeviceInfoUseCase {
  static readonly needs = ['DeviceInfoRepository'] as const

  constructor(private readonly device: DeviceInfoRepository) {}

  call() {
    return defer(() => forkJoin({ appId: this.device.getAppId(), locale: this.device.getLocale() }))
  }
}
