/*
 * Yields an id from the source that GetAllDeviceInfoUseCase also takes its uuid from.
 */
import type { DeviceInfoRepository } from '@/data/repositories/DeviceInfoRepository'

export class GenerateUuidUseCase {
  static readonly needs = ['DeviceInfoRepository'] as const

  constructor(private readonly device: DeviceInfoRepository) {}

  call() {
    return this.device.generateUUID()
  }
}
