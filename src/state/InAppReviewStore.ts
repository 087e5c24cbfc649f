import { makeAutoObservable, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { ILogger } from '@/core/ILogger'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { GetLocalStorageDataUseCase } from '@/domain/usecases/storage/GetLocalStorageDataUseCase'
import type { SaveLocalStorageDataUseCase } from '@/domain/usecases/storage/SaveLocalStorageDataUseCase'
import { platform } from '@/platform/platform'
import { getLowestPayoutUnits } from '@/util/payout/coinValue'
import { RequestStatus } from '@/util/requestStatus'
import type { CorePayoutStore } from './CorePayoutStore'
import type { LoggingStore } from './LoggingStore'
import type { WalletStore } from './WalletStore'

/** Asks for a rating in the store, once for every installation: when the first reward is within reach. */
export class InAppReviewStore {
  static readonly needs = [
    'CorePayoutStore',
    'WalletStore',
    'LoggingStore',
    'SaveLocalStorageDataUseCase',
    'GetLocalStorageDataUseCase',
    'Logger',
  ] as const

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
    private readonly saveValue: SaveLocalStorageDataUseCase,
    private readonly getValue: GetLocalStorageDataUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
  }

  getIsInitialized(): boolean {
    return this.initialized
  }

  /** Runs once, however many call it. */
  initialize(): Promise<void> {
    this.initialization ??= this.readAnswers()
    return this.initialization
  }

  isEligibleForReview(): boolean {
    const { getPayoutTypesRequestResult, payoutTypes } = this.payouts
    if (!this.initialized || this.alreadyRated || this.alreadyShown) return false
    if (getPayoutTypesRequestResult !== RequestStatus.SUCCESSFUL || payoutTypes.length === 0) return false
    return this.wallet.balance >= (getLowestPayoutUnits(payoutTypes) ?? 0)
  }

  async tryShowReview(): Promise<void> {
    const { NBNativeInAppReview: review } = platform
    if (!review || this.isShowingReview || !this.isEligibleForReview()) return
    this.isShowingReview = true
    try {
      this.loggingStore.logInAppEvent(QVEvents.RATING_DIALOG_SHOW)
      await review.show()
      runInAction(() => {
        this.alreadyShown = true
      })
      await this.save(AsyncStorageKeys.SHOW_RATING_DIALOG)
      runInAction(() => {
        this.alreadyRated = true
      })
      await this.save(AsyncStorageKeys.USER_HAS_RATED)
    } catch (error) {
      // Another day the phone may be able to ask.
      if ((error as { code?: string }).code !== 'NOT_SUPPORTED') {
        this.logger.error('InAppReviewStore.tryShowReview failed', error)
      }
    }
    runInAction(() => {
      this.isShowingReview = false
    })
  }

  private async readAnswers() {
    let [isRated, isShown] = [false, false]
    try {
      isRated = await this.read(AsyncStorageKeys.USER_HAS_RATED)
      isShown = await this.read(AsyncStorageKeys.SHOW_RATING_DIALOG)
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
    if (!isRated && isMissing) this.payouts.getPayoutTypes()
  }

  private read(key: string): Promise<boolean> {
    return firstValueFrom(this.getValue.call({ key, defaultValue: false }))
  }

  private save(key: string): Promise<boolean> {
    return firstValueFrom(this.saveValue.call({ key, value: true }))
  }
}
