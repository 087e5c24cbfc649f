/*
 * Decides whether the native rating dialog may be shown, shows it and remembers that in the
 * phone's storage. `initialize` must run first: it reads the two stored answers and, where needed,
 * starts loading the payout catalogue. After that `tryShowReview` can be called at will, since it
 * does nothing until the balance reaches the cheapest reward. The flags in memory guard the
 * running session, the stored ones the sessions after a restart.
 */
import { makeAutoObservable, runInAction } from 'mobx'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { ILogger } from '@/core/ILogger'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import { platform } from '@/platform/platform'
import { getLowestPayoutUnits } from '@/util/payout/coinValue'
import { RequestStatus } from '@/util/requestStatus'
import type { CorePayoutStore } from './CorePayoutStore'
import type { LoggingStore } from './LoggingStore'
import type { WalletStore } from './WalletStore'

/** Asks for a rating in the store, once for every installation: when the first reward is within reach. */
export class InAppReviewStore {
  static readonly needs = ['CorePayoutStore', 'WalletStore', 'LoggingStore', 'LocalStorageStore', 'Logger'] as const

  alreadyRated = false
  alreadyShown = false
  isShowingReview = false
  /** Before this nobody knows whether the user has been asked. */
  initialized = false

  private initialization: Promise<void> | undefined

  constructor(
    private readonly payouts: CorePayoutStore,
    private readonly wallet: WalletStore,
    private readonly loggingStore: LoggingStore,
    private readonly storage: LocalStorageStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
  }

  getIsInitialized(): boolean {
    return this.initialized
  }

  /** Runs once, however many call it. */
  initialize(): Promise<void> {
    // The promise is kept, not just a flag, so later callers also wait for the same reading to
    // end.
    this.initialization ??= this.readAnswers()
    return this.initialization
  }

  isEligibleForReview(): boolean {
    const { getPayoutTypesRequestResult, payoutTypes } = this.payouts
    if (!this.initialized || this.alreadyRated || this.alreadyShown) return false
    if (getPayoutTypesRequestResult !== RequestStatus.SUCCESSFUL || payoutTypes.length === 0) return false
    // With a cheapest reward of 500 units a balance of 500 is enough and 499 is not. Without a
    // lowest price the limit is 0.
    return this.wallet.balance >= (getLowestPayoutUnits(payoutTypes) ?? 0)
  }

  async tryShowReview(): Promise<void> {
    const { NBNativeInAppReview: review } = platform
    if (!review || this.isShowingReview || !this.isEligibleForReview()) return
    // Set before the first `await`, so a second call made meanwhile returns at the check above.
    this.isShowingReview = true
    try {
      this.loggingStore.logInAppEvent(QVEvents.RATING_DIALOG_SHOW)
      await review.show()
      // Comes before the saving: even if that fails, the user isn't asked again in this session.
      runInAction(() => {
        this.alreadyShown = true
      })
      await this.storage.saveValue(AsyncStorageKeys.SHOW_RATING_DIALOG, true)
      runInAction(() => {
        this.alreadyRated = true
      })
      await this.storage.saveValue(AsyncStorageKeys.USER_HAS_RATED, true)
    } catch (error) {
      // Another day the phone may be able to ask.
      if ((error as { code?: string }).code !== 'NOT_SUPPORTED') {
        this.logger.error('InAppReviewStore.tryShowReview failed', error)
      }
    }
    // Reached after success and failure alike, as the `catch` doesn't throw again; otherwise one
    // refusal would block all later tries.
    runInAction(() => {
      this.isShowingReview = false
    })
  }

  private async readAnswers() {
    // An answer that can't be read counts as no. If only the second reading fails, the first
    // answer is kept.
    let [isRated, isShown] = [false, false]
    try {
      isRated = await this.storage.getLocalStorageDataValue(AsyncStorageKeys.USER_HAS_RATED, false)
      isShown = await this.storage.getLocalStorageDataValue(AsyncStorageKeys.SHOW_RATING_DIALOG, false)
    } catch (error) {
      this.logger.error('InAppReviewStore.initialize failed', error)
    }
    runInAction(() => {
      this.alreadyRated = isRated
      this.alreadyShown = isShown
      this.initialized = true
    })
    const { getPayoutTypesRequestResult: catalogue } = this.payouts
    const isMissing = catalogue === RequestStatus.NONE || catalogue === RequestStatus.FAILURE
    // Eligibility needs the catalogue, but for someone who has rated it would be loaded in vain. A
    // load that is running or done isn't repeated, and nobody waits for this one.
    if (!isRated && isMissing) this.payouts.getPayoutTypes()
  }
}
