import { makeAutoObservable, observableRef, runInAction, when } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { WalletEntriesData } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import type { GamePlaytime } from '@/core/usage'
import { isStillFresh } from '@/data/api/backendClock'
import { persistFields, whenSaved } from '@/data/persistFields'
import { platform } from '@/platform/platform'
import { awaitBooking } from '@/state/awaitBooking'
import type { BottomSheetStore } from '@/state/BottomSheetStore'
import { Load } from '@/state/Load'
import type { WalletStore } from '@/state/WalletStore'
import { LONGEST_BOOKING, mayStillBeBooked } from '@/util/sentRequests'
import { calculateClaimTime, getCoinRate } from '../domain/rules/playtimeClaim'
import { getEntriesToAdd, isOutdated, isUnderWay, noteClaims, type SentClaim } from '../domain/rules/sentClaims'
import type { AddBatchPlaytimeUseCase } from '../domain/usecases/AddBatchPlaytimeUseCase'
import type { VXUsageStore } from './VXUsageStore'

const SNACKBAR_TIME = 8000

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

  /** Also from before a restart. */
  sentClaims: SentClaim[] = []
  /** What earlier runs of the app have claimed is there, or is lost. */
  isHydrated = false

  private readonly claim = new Load()
  private lastFollowing = 0

  constructor(
    private readonly addPlaytime: AddBatchPlaytimeUseCase,
    private readonly wallet: WalletStore,
    private readonly usage: VXUsageStore,
    private readonly bottomSheet: BottomSheetStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable<this, 'lastFollowing'>(this, { sentClaims: observableRef, lastFollowing: false })
    persistFields(this, 'rewardStore', ['sentClaims'], logger).then(() =>
      runInAction(() => {
        this.isHydrated = true
      }),
    )
  }

  get loading() {
    return this.claim.isRunning
  }

  /** `coins` is what the batch pays. */
  addBatchPlaytime(batch: GamePlaytime[], coins: number): Promise<void> {
    return this.claim.run(
      () => this.send(batch, coins),
      () => this.followBookings(),
      error => {
        this.logger.error('Failed to add batch playtime', error)
        platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
      },
    )
  }

  /** Reads the wallet until it shows all that was claimed, ever more rarely. Each call begins anew. */
  async followBookings() {
    await when(() => this.isHydrated)
    const call = ++this.lastFollowing
    const isOver = () => call !== this.lastFollowing || !this.isUnderWay()
    await awaitBooking(isOver, async () => void (await this.wallet.reloadWallet()))
  }

  /** After a press that found no minutes, or of which nobody knows yet what it brought. */
  explainEmptyClaim() {
    if (!this.isUnderWay()) return this.showEmptyProgressSnackbar()
    platform.notices.toast(i18n.t('PAYOUT_DIALOG_REQUESTED_TOAST'), 'long')
    this.followBookings()
  }

  showEmptyProgressSnackbar() {
    this.showSnackbar('isEmptyProgressSnackbarVisible')
  }

  showMaxClaimReachedSnackbar() {
    this.showSnackbar('isMaxClaimReachedSnackbarVisible')
  }

  /**
   * The wallet's entries, with what they don't tell of the claims. Whoever claims by them doesn't claim a minute twice
   * while the wallet is late, or after an answer that got lost.
   */
  getEntries(coinsPerMinute?: number): WalletEntriesData[] {
    return [...this.wallet.entries, ...getEntriesToAdd(this.sentClaims, this.wallet, getCoinRate(coinsPerMinute))]
  }

  private async send(batch: GamePlaytime[], coins: number) {
    if (!(await this.isUnpaid(batch))) return this.explainEmptyClaim()
    const claims = noteClaims(batch, this.wallet)
    this.replace([], claims)
    await whenSaved()
    // The phone may have held an app that was left. What it sends now could be booked after the note has ended.
    if (!isStillFresh(claims[0].sentAt)) return this.replace(claims, [])
    try {
      await firstValueFrom(this.addPlaytime.call(batch))
    } catch (error) {
      if (error instanceof RxAxiosProviderException && error.isRefusal) {
        this.replace(claims, [])
        throw error
      }
      // It may have been paid all the same.
      await this.wallet.reloadWallet()
      if (this.isUnderWay()) {
        this.logger.error('Failed to add batch playtime', error)
        // If not, the minutes are free by then, and the card should show them.
        setTimeout(() => this.wallet.reloadWallet(), LONGEST_BOOKING)
        return this.explainEmptyClaim()
      }
      // So late, it may as well have failed.
      if (!mayStillBeBooked(claims[0], this.wallet.readAt)) throw error
    }
    this.replace(
      claims,
      claims.map(claim => ({ ...claim, isAccepted: true })),
    )
    this.usage.loadTodayTopApps()
    this.bottomSheet.setBottomSheetContentWithQueue(BottomSheetContentState.CLAIMED_COINS_INFO, { coins })
    await this.wallet.reloadWallet()
  }

  /** A batch made before the notes or the latest wallet were there may hold minutes that are paid already. */
  private async isUnpaid(batch: GamePlaytime[]): Promise<boolean> {
    await when(() => this.isHydrated)
    if (!isStillFresh(this.wallet.readAt) || this.isUnderWay()) {
      const failure = await this.wallet.reloadWallet()
      if (failure) throw failure
    }
    const unpaid = calculateClaimTime(this.usage.getPlayTimeTodayByGame, this.getEntries())
    return batch.every(({ packageId, playtime }) =>
      unpaid.some(game => game.packageId === packageId && game.playtime >= playtime),
    )
  }

  private isUnderWay(): boolean {
    return isUnderWay(this.sentClaims, this.wallet)
  }

  private replace(former: SentClaim[], claims: SentClaim[]) {
    const others = this.sentClaims.filter(claim => !former.includes(claim) && !isOutdated(claim))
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
