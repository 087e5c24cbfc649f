/*
 * Gathers what identifies the app, the phone and the user into fields, from which the headers are
 * then built. `loadConfig` has to be awaited before `getConfig`, which reads nothing itself and
 * hands out what the last load left. Device and attribution failures end as empty values, while a
 * failure of the storage makes the load fail.
 */
import { firstValueFrom, type Observable } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { AsyncDataSource } from '../sources/AsyncDataSource'
import type { NativeDeviceDataSource } from '../sources/NativeDeviceDataSource'
import { getAdvertiserId, getTestGroupId } from './attribution'
import { BuildConfig } from './BuildConfig'
import { extractToken, extractUuidFromToken } from './tokens'

/** The headers by which the backend knows the app, the phone and the user. */
export class HeaderConfigService {
  static readonly needs = ['NativeDeviceDataSource', 'LocalAsyncDataSource', 'Logger'] as const

  /**
   * These outlive a load: a value that a later load doesn't reach keeps what an earlier one gave
   * it.
   */
  private appId = ''
  private advertiserId = ''
  private uuid = ''
  private locale = ''
  private androidId = ''
  private testGroupId = 0
  private appVersion = ''
  private authToken = ''
  private bundleVersion = ''

  constructor(
    private readonly device: NativeDeviceDataSource,
    private readonly storage: AsyncDataSource,
    private readonly logger: ILogger,
  ) {}

  /** Reads the set anew; without a stored token it stops early, unless none is required. */
  async loadConfig(requireToken = true): Promise<void> {
    this.appId = await this.readFromDevice('appId', this.device.getAppId())
    this.locale = await this.readFromDevice('locale', this.device.getDeviceLocale())
    this.androidId = await this.readFromDevice('androidId', this.device.getAndroidId())
    this.authToken = await this.readStored(AsyncStorageKeys.TOKEN)
    // The device values and the empty token are set by now; the rest stays as it was.
    // `TokenRenewal` passes false to get the whole set, and then puts its own user and refresh
    // token over it.
    if (requireToken && !this.authToken) return
    await this.loadAttribution()
    // Has to come before the stored id is checked, which is compared with this one.
    this.uuid = extractUuidFromToken(extractToken(this.authToken)) ?? ''
    await this.correctStoredUserId()
    this.appVersion = BuildConfig.AppVersion
    this.bundleVersion = await this.readStored(AsyncStorageKeys.BUNDLE_VERSION)
  }

  getConfig(): Record<string, string> {
    return {
      'Content-Type': 'application/json',
      'X-App-Id': this.appId,
      'X-Advertiser-Id': this.advertiserId,
      'X-App-Version': String(this.appVersion),
      'X-User-Uuid': this.uuid,
      'X-Locale': this.locale,
      'X-Device-Id': this.androidId,
      'X-Test-Group-Id': String(this.testGroupId),
      'X-Bundle-Version': this.bundleVersion,
      Authorization: this.authToken,
    }
  }

  private async readFromDevice(name: string, value: Observable<string>): Promise<string> {
    // The await has to be inside the try, or a rejection would pass the catch by and stop the
    // whole load.
    try {
      return await firstValueFrom(value)
    } catch (error) {
      this.logger.warn(`HeaderConfigService: failed to get ${name}`, { error: String(error) })
      return ''
    }
  }

  private async loadAttribution() {
    try {
      this.testGroupId = await getTestGroupId()
      this.advertiserId = await getAdvertiserId()
    } catch (error) {
      this.logger.warn('HeaderConfigService: failed to get Kestrava info', { error: String(error) })
      // Both fall back together. If the group came as 7 and the advertiser id then failed, the
      // group is 0 again.
      this.testGroupId = 0
      this.advertiserId = ''
    }
  }

  private async correctStoredUserId() {
    const userId = await this.readStored(AsyncStorageKeys.USER_ID)
    // The token decides: with `somebody else` stored and `test-user` in the token, `test-user` is
    // saved. A missing id on either side changes nothing.
    if (userId && this.uuid && userId !== this.uuid) {
      await firstValueFrom(this.storage.saveString(AsyncStorageKeys.USER_ID, this.uuid))
    }
  }

  private readStored(key: AsyncStorageKeys): Promise<string> {
    return firstValueFrom(this.storage.getString(key))
  }
}
