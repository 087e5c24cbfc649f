import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { WalletEntriesData } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import type { GamePlaytime } from '@/core/usage'
import { getBackendTime } from '@/data/api/backendClock'
import { platform } from '@/platform/platform'
import type { BottomSheetStore } from '@/state/BottomSheetStore'
import { Load } from '@/state/Load'
import { persistFields, whenSaved } from '@/state/persistFields'
import type { WalletStore } from '@/state/WalletStore'
import { LONGEST_BOOKING } from '@/util/sentRequests'
import { calculateClaimTime, getCoinRate } from '../domain/rules/playtimeClaim'
import { counts, getEntriesToCome, noteClaims, type SentClaim } from '../domain/rules/sentClaims'
import type { AddBatchPlaytimeUseCase } from '../domain/usecases/AddBatchPlaytimeUseCase'
import type { VXUsageStore } from './VXUsageStore'

const SNACKBAR_TIME = 8000
const UNDER_WAY = 'PAYOUT_DIALOG_REQUESTED_TOAST'

/** Turns played minutes into coins, and tells when there is nothing to turn. */
export class RewardStore {
  static readonly needs = [
    'AddBatchPlaytimeUseCase',
    'WalletStore',
    'VXUsageStore',
    'BottomSheetStore',
    'Logger',
  ] as const

  isEmptyProgressSnackbarVisible = false
  isMaxClaimReachedSnackbarVisible = false

  /** What the wallet may not show yet, also from before a restart. */
  sentClaims: SentClaim[] = []

  private readonly claim = new Load()
  private readonly restored: Promise<void>

  constructor(
    private readonly addPlaytime: AddBatchPlaytimeUseCase,
    private readonly wallet: WalletStore,
    private readonly usage: VXUsageStore,
    private readonly bottomSheet: BottomSheetStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable<this, 'restored'>(this, { sentClaims: observableRef, restored: false })
    this.restored = persistFields(this, 'rewardStore', ['sentClaims'], logger)
  }

  /** Until the wallet shows what was claimed, so that the next claim can't hold the same minutes. */
  get loading() {
    return this.claim.isRunning
  }

  /** `coins` is what the batch pays. */
  addBatchPlaytime(batch: GamePlaytime[], coins: number): Promise<void> {
    return this.claim.run(
      () => this.send(batch, coins),
      () => {},
      error => this.tellOfFailure(error),
    )
  }

  /** After a press that found no minutes. */
  explainEmptyClaim() {
    if (this.isInDoubt()) platform.notices.toast(i18n.t(UNDER_WAY), 'long')
    else this.showEmptyProgressSnackbar()
  }

  showEmptyProgressSnackbar() {
    this.showSnackbar('isEmptyProgressSnackbarVisible')
  }

  showMaxClaimReachedSnackbar() {
    this.showSnackbar('isMaxClaimReachedSnackbarVisible')
  }

  /**
   * The wallet's entries, with those that are to come for what was claimed. Whoever claims by them doesn't claim a minute
   * twice while the wallet is late, or after an answer that got lost.
   */
  getEntries(coinsPerMinute?: number): WalletEntriesData[] {
    const { entries } = this.wallet
    return [...entries, ...getEntriesToCome(this.sentClaims, entries, getCoinRate(coinsPerMinute), getBackendTime())]
  }

  private async send(batch: GamePlaytime[], coins: number) {
    if (!(await this.isUnpaid(batch))) return this.explainEmptyClaim()
    const claims = noteClaims(batch, this.wallet.entries, getBackendTime())
    this.keepClaims(claims)
    await whenSaved()
    try {
      await firstValueFrom(this.addPlaytime.call(batch))
    } catch (error) {
      if (error instanceof RxAxiosProviderException && error.isRefusal) this.keepClaims([], claims)
      await this.wallet.reloadWallet()
      // Without an answer it may have been paid all the same.
      if (getEntriesToCome(claims, this.wallet.entries, 1, getBackendTime()).length > 0) throw error
    }
    this.keepClaims(
      claims.map(claim => ({ ...claim, isAccepted: true })),
      claims,
    )
    this.usage.loadTodayTopApps()
    this.bottomSheet.setBottomSheetContentWithPayLoad(BottomSheetContentState.CLAIMED_COINS_INFO, { coins })
    await this.wallet.reloadWallet()
  }

  /** A batch made before the wallet or the notes were there may hold minutes that are paid already. */
  private async isUnpaid(batch: GamePlaytime[]): Promise<boolean> {
    await this.restored
    const { wallet } = this
    if (wallet.isLoadWalletRequestLoading || wallet.hasLoadWalletRequestFailed) {
      const failure = await wallet.reloadWallet()
      if (failure) throw failure
    }
    const unpaid = calculateClaimTime(this.usage.getPlayTimeTodayByGame, this.getEntries())
    return batch.every(({ packageId, playtime }) =>
      unpaid.some(game => game.packageId === packageId && game.playtime >= playtime),
    )
  }

  private tellOfFailure(error: unknown) {
    this.logger.error('Failed to add batch playtime', error)
    const isInDoubt = this.isInDoubt()
    platform.notices.toast(i18n.t(isInDoubt ? UNDER_WAY : 'GENERIC_ERROR_MESSAGE'), 'long')
    // The minutes are free by then, and the card should show them.
    if (isInDoubt) setTimeout(() => this.keepClaims([]), LONGEST_BOOKING)
  }

  /** Whether nobody can tell yet what became of a claim. */
  private isInDoubt(): boolean {
    const claims = this.sentClaims.filter(({ isAccepted }) => !isAccepted)
    return getEntriesToCome(claims, this.wallet.entries, 1, getBackendTime()).length > 0
  }

  private keepClaims(claims: SentClaim[], former: SentClaim[] = []) {
    const others = this.sentClaims.filter(claim => !former.includes(claim) && counts(claim, getBackendTime()))
    this.sentClaims = [...others, ...claims]
  }

  private showSnackbar(flag: 'isEmptyProgressSnackbarVisible' | 'isMaxClaimReachedSnackbarVisible') {
    if (this[flag]) return
    this[flag] = true
    setTimeout(
      () =>
        runInAction(() => {
          this[flag] = false
        }),
      SNACKBAR_TIME,
    )
  }
}
