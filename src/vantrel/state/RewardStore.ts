import { makeAutoObservable, runInAction, when } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { WalletEntriesData } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import type { GamePlaytime } from '@/core/usage'
import type { BottomSheetStore } from '@/state/BottomSheetStore'
import { Load } from '@/state/Load'
import type { WalletStore } from '@/state/WalletStore'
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

  private readonly claim = new Load()
  /** The wallet before its first load or before the last claim: minutes that look unpaid in it may be paid. */
  private outdatedEntries: readonly WalletEntriesData[]

  constructor(
    private readonly addPlaytime: AddBatchPlaytimeUseCase,
    private readonly wallet: WalletStore,
    private readonly usage: VXUsageStore,
    private readonly bottomSheet: BottomSheetStore,
    private readonly logger: ILogger,
  ) {
    this.outdatedEntries = wallet.entries
    makeAutoObservable<this, 'outdatedEntries'>(this, { outdatedEntries: false })
  }

  /** Until the wallet shows what was claimed, so that the next claim can't hold the same minutes. */
  get loading() {
    return this.claim.isRunning
  }

  addBatchPlaytime(batch: GamePlaytime[]): Promise<void> {
    return this.claim.run(
      () => this.send(batch),
      () => {},
      error => this.logger.error('Failed to add batch playtime', error),
    )
  }

  showEmptyProgressSnackbar() {
    this.showSnackbar('isEmptyProgressSnackbarVisible')
  }

  showMaxClaimReachedSnackbar() {
    this.showSnackbar('isMaxClaimReachedSnackbarVisible')
  }

  private async send(batch: GamePlaytime[]) {
    if (await this.isMadeFromOutdatedWallet()) return
    try {
      await firstValueFrom(this.addPlaytime.call(batch))
      this.usage.loadTodayTopApps()
      this.bottomSheet.setBottomSheetContent(BottomSheetContentState.CLAIMED_COINS_INFO)
    } finally {
      // Also after a failure: the claim may have been paid, and only its answer got lost.
      await this.reloadWallet()
    }
  }

  private async isMadeFromOutdatedWallet(): Promise<boolean> {
    const isOutdated = () => this.wallet.entries === this.outdatedEntries
    if (!isOutdated()) return false
    const coins = this.wallet.receivedRegularPlaytimeCoins
    await this.reloadWallet()
    return isOutdated() || this.wallet.receivedRegularPlaytimeCoins !== coins
  }

  private async reloadWallet() {
    const isIdle = () => !this.wallet.isLoadWalletRequestLoading
    // A load that began before the claim doesn't know of it.
    await when(isIdle)
    this.outdatedEntries = this.wallet.entries
    await this.wallet.loadWallet()
    await when(isIdle)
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
