import { makeAutoObservable } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { brandAppConfig } from '@/core/brandAppConfig'
import type { ILogger } from '@/core/ILogger'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { WalletEntryType } from '@/core/walletEntries'
import { pathTo } from '@/data/api/pathTo'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import type { GetDeviceInfoUseCase } from '@/domain/usecases/device/GetDeviceInfoUseCase'
import type { GetFacebookFollowConfigUseCase } from '@/domain/usecases/referral/GetFacebookFollowConfigUseCase'
import type { PostFacebookFollowRewardUseCase } from '@/domain/usecases/referral/PostFacebookFollowRewardUseCase'
import { buildZendeskUrl, ZENDESK_BASE_URL } from '@/util/support/helpCenter'
import { Load } from './Load'

/** Where the legal pages and the help centre are for this app and the phone's language, and the reward for a follower. */
export class ProfileStore {
  static readonly needs = [
    'GetDeviceInfoUseCase',
    'GetFacebookFollowConfigUseCase',
    'PostFacebookFollowRewardUseCase',
    'LocalStorageStore',
    'Logger',
  ] as const

  /** In coins. */
  facebookFollowReward = ''
  gotFacebookFollowReward = false
  /** The phone has been asked, with or without success. */
  done = false
  appId: string | undefined = undefined
  /** The language alone. */
  locale: string | undefined = undefined

  private readonly deviceLoad = new Load()
  private readonly rewardLoad = new Load()
  private readonly rewardStatusLoad = new Load()
  private readonly rewardPost = new Load()

  constructor(
    private readonly getDeviceInfo: GetDeviceInfoUseCase,
    private readonly getFollowReward: GetFacebookFollowConfigUseCase,
    private readonly postFollowReward: PostFacebookFollowRewardUseCase,
    private readonly storage: LocalStorageStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
  }

  get isLoadingFacebookConfig() {
    return this.rewardLoad.isRunning
  }

  get isPostingFacebookReward() {
    return this.rewardPost.isRunning
  }

  get imprintUrl() {
    return this.legalPage(brandAppConfig.imprintLink)
  }

  get helpAndInfoUrl() {
    return this.addressFor((appId, language) => buildZendeskUrl(ZENDESK_BASE_URL, language, '', appId))
  }

  get privacyPolicyUrl() {
    return this.legalPage(brandAppConfig.privacyLink)
  }

  get termsOfServiceUrl() {
    return this.legalPage(brandAppConfig.tosLink)
  }

  get cancelMembershipUrl() {
    return this.legalPage(brandAppConfig.cancellationLink)
  }

  async initializeFacebookConfig(): Promise<void> {
    const key = AsyncStorageKeys.FB_FOLLOW_REWARD
    await this.rewardLoad.run(
      async () => {
        const saved = await this.storage.getLocalStorageDataValue(key, '')
        if (saved) return saved
        const value = await firstValueFrom(this.getFollowReward.call())
        await this.storage.saveValue(key, value)
        return value
      },
      amount => {
        this.facebookFollowReward = amount
      },
      error => {
        this.facebookFollowReward = ''
        this.logger.error('Failed to load Facebook follow config', error)
      },
    )
  }

  async initializeRewardStatus(): Promise<void> {
    await this.rewardStatusLoad.run(
      () => this.storage.getLocalStorageDataValue(AsyncStorageKeys.GOT_FB_FOLLOW_REWARD, false),
      isTaken => {
        this.gotFacebookFollowReward = isTaken
      },
      error => this.logger.error('Failed to load Facebook follow reward status', error),
    )
  }

  async claimFacebookFollowReward(): Promise<void> {
    const amount = Number.parseFloat(this.facebookFollowReward)
    if (!(amount > 0)) {
      this.logger.error('Invalid Facebook follow reward amount', undefined, { value: this.facebookFollowReward })
      return
    }
    await this.rewardPost.run(
      async () => {
        const reward = { reason: WalletEntryType.FB_FOLLOW_REWARD, value: { amount, currency: 'coins' } }
        await firstValueFrom(this.postFollowReward.call(reward))
        await this.storage.saveValue(AsyncStorageKeys.GOT_FB_FOLLOW_REWARD, true)
      },
      () => {
        this.gotFacebookFollowReward = true
      },
      error => this.logger.error('Failed to post Facebook follow reward', error),
    )
  }

  async loadDeviceInfo(): Promise<void> {
    await this.deviceLoad.run(
      () => this.getDeviceInfo.call(),
      ({ appId, locale }) => {
        this.appId = appId
        this.locale = locale.split('_')[0]
        this.done = true
      },
      error => {
        this.done = true
        this.logger.error('Failed to load device info', error)
      },
    )
  }

  private legalPage(link: string): string {
    return this.addressFor((appId, language) => link + pathTo`/${appId}/${language}`)
  }

  private addressFor(build: (appId: string, language: string) => string): string {
    if (this.appId && this.locale) return build(this.appId, this.locale)
    this.logger.error('AppId or locale is not set')
    return ''
  }
}
