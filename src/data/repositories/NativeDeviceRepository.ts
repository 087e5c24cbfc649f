/*
 * Gives access to the app id, the locale and the Android id, and closes or restarts the app, all
 * through the native device source and without any check or confirmation of its own.
 */
import type { Contract } from '@/util/streams'
import type { NativeDeviceDataSource } from '../sources/NativeDeviceDataSource'

export class NativeDeviceRepositoryImpl {
  static readonly needs = ['NativeDeviceDataSource'] as const

  constructor(private readonly device: NativeDeviceDataSource) {}

  getAppId = () => this.device.getAppId()
  getDeviceLocale = () => this.device.getDeviceLocale()
  closeApp = () => this.device.closeApp()
  restartApp = () => this.device.restartApp()
  getAndroidId = () => this.device.getAndroidId()
}

export type NativeDeviceRepository = Contract<NativeDeviceRepositoryImpl>
