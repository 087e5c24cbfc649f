/*
 * Holds what the screens need to invite friends: the user's link, what an invitation pays, and the
 * ways to send it. The amounts come from local storage when all three are there, else from the
 * configuration, and are then stored. Text invitations go straight to the native helper, while the
 * Facebook way first needs to know that the share dialog takes a picture and then makes a QR code
 * of the link. The store also opens the brand's pages, and a press on the Instagram one leads on
 * to posting a reward. Errors caught along the way are logged and show as empty values or
 * unchanged fields.
 */
import { makeAutoObservable, runInAction } from 'mobx'
import { defer, firstValueFrom, forkJoin, type Observable } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { settings } from '@/core/settings'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { WalletEntryType } from '@/core/walletEntries'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import type { GetConfigsUseCase } from '@/domain/usecases/configuration/GetConfigsUseCase'
import type { PostInstagramFollowRewardUseCase } from '@/domain/usecases/rewards/PostInstagramFollowRewardUseCase'
import type { SharedPhoto } from '@/platform/marketing'
import { platform } from '@/platform/platform'
import { getAppName, isPellmark } from '@/util/brand'
import { Load } from './Load'
import type { UserStore } from './UserStore'

/** What an invitation is worth, in coins and per cent, each empty while unknown. */
export interface AffiliateData {
  /**
   * Text and not a number, so that an unknown amount stays apart from a known "0".
   */
  coins: string
  percentage: string
  startBonus: string
}

const photo = (imageUrl: string): SharedPhoto => ({ contentType: 'photo', photos: [{ imageUrl }] })

/** The user's invitations to friends, what they pay, and the brand's pages to follow. */
export class AffiliateStore {
  /**
   * The names stand in the order of the constructor's parameters; a change to one list needs the
   * same change in the other.
   */
  static readonly needs = [
    'LocalStorageStore',
    'GetConfigsUseCase',
    'UserStore',
    'PostInstagramFollowRewardUseCase',
    'Logger',
  ] as const

  /**
   * Stays false until isInviteViaFacebookPossible has had an answer, and getFbQrCode refuses to
   * work while it is false.
   */
  isFacebookInvitePossible = false
  /** For each invited friend. */
  coins = ''
  /** The user's share of what a friend earns. */
  percentage = ''
  /** What the friend gets. */
  affiliateStartBonus = ''
  /**
   * Empty until updateAffiliateLink has run. The invitations send it as it stands and do not load
   * it themselves.
   */
  affiliateLink = ''
  gotInstagramFollowReward = false
  /**
   * The amount as text, as it is kept in storage; it is parsed when the user presses.
   */
  instagramFollowReward = ''

  /**
   * Turns true after the first load, whether it worked or not, and is not set back.
   */
  private hasLoaded = false
  /**
   * Kept apart from followPost so that posting the follow reward does not make the affiliate data
   * look as if it were loading.
   */
  private readonly bonusLoad = new Load()
  private readonly followPost = new Load()

  constructor(
    private readonly storage: LocalStorageStore,
    private readonly getConfigs: GetConfigsUseCase,
    private readonly userStore: UserStore,
    private readonly postInstagramFollowReward: PostInstagramFollowRewardUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
  }

  get isAffiliateLoading() {
    return this.bonusLoad.isRunning || !this.hasLoaded
  }

  async updateAffiliateLink(): Promise<void> {
    // The user is loaded only if no link is known. If there is still none afterwards, the link
    // becomes empty.
    if (!this.userStore.user?.inviteLink) await this.userStore.loadUserData()
    // What follows an await no longer runs inside the action that MobX makes of the method, so the
    // change needs an action of its own.
    runInAction(() => {
      this.affiliateLink = this.userStore.user?.inviteLink ?? ''
    })
  }

  getLocalAffiliateData(): Observable<AffiliateData> {
    const read = (key: string) => this.storage.getLocalStorageDataValue(key, '')
    // With defer the reads start on each subscription and not when the method is called. forkJoin
    // then emits once, when all three have answered, and fails if one of them fails.
    return defer(() =>
      forkJoin({
        coins: read(AsyncStorageKeys.AFFILIATE_RECRUITMENT_BONUS),
        percentage: read(AsyncStorageKeys.AFFILIATE_RECRUITMENT_PERCENTAGE),
        startBonus: read(AsyncStorageKeys.AFFILIATE_START_BONUS),
      }),
    )
  }

  saveAffiliateDataToLocalStorage({ coins, percentage, startBonus }: AffiliateData) {
    this.storage.setLocalStorageValue(AsyncStorageKeys.AFFILIATE_RECRUITMENT_BONUS, coins)
    this.storage.setLocalStorageValue(AsyncStorageKeys.AFFILIATE_RECRUITMENT_PERCENTAGE, percentage)
    this.storage.setLocalStorageValue(AsyncStorageKeys.AFFILIATE_START_BONUS, startBonus)
  }

  /** The link comes on its own, before or after what an invitation is worth. */
  async loadAffiliateData(): Promise<void> {
    // Started without waiting, so that link and amounts load side by side. It is awaited at the
    // end, so the returned promise covers both.
    const link = this.updateAffiliateLink()
    await this.bonusLoad.run(
      () => this.findAffiliateData(),
      ({ coins, percentage, startBonus }) => {
        this.hasLoaded = true
        this.coins = coins
        this.percentage = percentage
        this.affiliateStartBonus = startBonus
      },
      error => {
        // A failure counts as loaded too, otherwise isAffiliateLoading would stay true. The
        // amounts keep what an earlier load gave them.
        this.hasLoaded = true
        this.logger.error('Could not load affiliate data', error)
      },
    )
    await link
  }

  async isInviteViaFacebookPossible(): Promise<void> {
    try {
      // The question is put with a photo, the kind of content that sharePhotoToFacebook shows
      // later. If it fails, the flag keeps its last value.
      const isPossible = await platform.shareDialog.canShow(photo(''))
      runInAction(() => {
        this.isFacebookInvitePossible = isPossible
      })
    } catch (error) {
      this.logger.error('Could not ask for the Facebook share dialog', error)
    }
  }

  openFacebookLink(): Promise<boolean> {
    const page = settings.FACEBOOK_PAGE_URL
    // The third argument is the place inside the app and is used behind the scheme; the last one
    // is the web page to fall back on.
    return this.openPage('Facebook', 'fb://', `facewebmodal/f?href=${page}`, page)
  }

  openInstagramLink(): Promise<boolean> {
    const { INSTAGRAM_PAGE_URL: page, INSTAGRAM_USER_NAME: name } = settings
    return this.openPage('Instagram', 'instagram://', `user?username=${name}`, page)
  }

  async inviteViaIntent(bonus: string): Promise<void> {
    // The brand decides on the pair of texts alone; both ways end in invite.
    if (isPellmark) this.invite(bonus, 'WSP_AFFILIATE_PLAIN_MESSAGE', 'WSP_AFFILIATE_PLAIN_MESSAGE_NO_BONUS')
    else await this.tqAffiliateInvitation(bonus)
  }

  async tqAffiliateInvitation(bonus: string): Promise<void> {
    this.invite(bonus, 'AFFILIATE_PLAIN_MESSAGE', 'AFFILIATE_PLAIN_MESSAGE_NO_BONUS')
  }

  /** The address of a picture of the link, empty when there is none. */
  async getFbQrCode(): Promise<string> {
    if (!this.isFacebookInvitePossible) {
      this.logger.error('Trying to invite via facebook but it is not possible')
      return ''
    }
    try {
      // A phone without the native helper gives undefined here, which becomes the same empty
      // address as a failure.
      return (await platform.NBNativeFriendInviteHelper?.createQRCodeForFacebook(this.affiliateLink)) ?? ''
    } catch (error) {
      this.logger.error('Could not make a QR code of the invite link', error)
      return ''
    }
  }

  async inviteViaFacebook(): Promise<void> {
    const picture = await this.getFbQrCode()
    // An empty address covers a dialog that is not possible, a missing helper and a failed QR code
    // alike, and then nothing is shared.
    if (picture) await this.sharePhotoToFacebook(picture)
  }

  async sharePhotoToFacebook(address: string): Promise<void> {
    try {
      await platform.shareDialog.show(photo(address))
    } catch (error) {
      this.logger.error('Could not share to Facebook', error)
    }
  }

  async loadInstagramFollowRewardStatus(): Promise<void> {
    // Once the reward is known to be taken there is nothing left to look up.
    if (this.gotInstagramFollowReward) return
    try {
      const isTaken = await this.storage.getLocalStorageDataValue(AsyncStorageKeys.GOT_IG_FOLLOW_REWARD, false)
      const amount = await this.findInstagramFollowReward()
      // Both values are fetched before either field changes, so a failure in between leaves the
      // two as they were.
      runInAction(() => {
        this.gotInstagramFollowReward = isTaken
        this.instagramFollowReward = amount
      })
    } catch (error) {
      this.logger.error('Could not load Instagram follow reward status', error)
    }
  }

  /** The reward counts as taken once the backend has booked it. Without an amount there is none. */
  async onPressFollowOnInstagram(): Promise<void> {
    // The page has to open first; a page that did not open earns nothing.
    if (!(await this.openInstagramLink())) return
    const amount = Number.parseFloat(this.instagramFollowReward)
    // Written as a negation because parseFloat gives NaN for a text without a number, and NaN
    // would slip through a test for amount <= 0. So "50" goes on, while "0" and an amount not yet
    // loaded stop here.
    if (!(amount > 0)) {
      this.logger.error('Invalid Instagram follow reward amount', undefined, { value: this.instagramFollowReward })
      return
    }
    await this.followPost.run(
      () =>
        this.postInstagramFollowReward.call({
          reason: WalletEntryType.IG_FOLLOW_REWARD,
          value: { amount, currency: 'coins' },
        }),
      () => {
        // Set after the backend's answer and not before, so that after a failed post the user can
        // press again.
        this.gotInstagramFollowReward = true
        this.storage.setLocalStorageValue(AsyncStorageKeys.GOT_IG_FOLLOW_REWARD, true)
      },
      error => this.logger.error('Could not post Instagram follow reward', error),
    )
  }

  private async findAffiliateData(): Promise<AffiliateData> {
    const stored = await firstValueFrom(this.getLocalAffiliateData())
    // One missing value discards the stored ones, so the three come from the same answer. A stored
    // "0" is a text that is not empty and counts as known.
    if (stored.coins && stored.percentage && stored.startBonus) return stored
    const answer = await firstValueFrom(this.getConfigs.call('affiliateRecruiter', 'affiliateUsage', 'welcomeBonus'))
    // With ?? an amount of 0 becomes "0" and only a missing one becomes empty. An answer with
    // nothing but an amount of 300 for the recruiter gives "300" and two empty texts.
    const data = {
      coins: String(answer.affiliateRecruiter?.amount ?? ''),
      percentage: String(answer.affiliateUsage?.recruiterUsageBonus ?? ''),
      startBonus: String(answer.welcomeBonus?.amount ?? ''),
    }
    // Empty values are written too; the check above then sends the next load back to the
    // configuration.
    this.saveAffiliateDataToLocalStorage(data)
    return data
  }

  private async findInstagramFollowReward(): Promise<string> {
    const stored = await this.storage.getLocalStorageDataValue(AsyncStorageKeys.IG_FOLLOW_REWARD, '')
    if (stored) return stored
    const { followBonusInstagram = '' } = await firstValueFrom(this.getConfigs.call('followBonusInstagram'))
    const amount = String(followBonusInstagram)
    // An empty amount is not stored, so the next call asks again.
    if (amount) this.storage.setLocalStorageValue(AsyncStorageKeys.IG_FOLLOW_REWARD, amount)
    return amount
  }

  /** In the service's own app where the phone has it. */
  private async openPage(service: string, scheme: string, place: string, page?: string): Promise<boolean> {
    try {
      // Thrown inside the try, so that a brand without a page takes the same way as a failed open:
      // logged, and answered with false.
      if (!page) throw new Error('The brand has no page there')
      // The bare scheme is what the phone is asked about. If an app answers to it, the scheme and
      // the place are joined, else the web page is opened.
      await platform.links.open((await platform.links.canOpen(scheme)) ? scheme + place : page)
      return true
    } catch (error) {
      this.logger.error(`Could not open ${service} link`, error)
      return false
    }
  }

  private invite(bonusText: string, message: TranslationKey, messageWithoutBonus: TranslationKey) {
    // "500" gives 500. A text without a leading number gives NaN, which becomes 0 and so picks the
    // message without a bonus.
    const bonus = Number.parseInt(bonusText, 10) || 0
    const app = getAppName()
    const text = i18n.t(bonus > 0 ? message : messageWithoutBonus, { app })
    const subject = i18n.t('AFFILIATE_MAIL_SUBJECT', { app })
    // The helper takes the text twice. Its result is not awaited, and on a phone without the
    // helper the call does nothing.
    platform.NBNativeFriendInviteHelper?.shareAffiliateLink(this.affiliateLink, bonus, subject, text, text)
  }
}
