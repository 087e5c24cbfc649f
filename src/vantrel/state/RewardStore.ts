import { makeAutoObservable, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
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

  constructor(
    private readonly addPlaytime: AddBatchPlaytimeUseCase,
    private readonly wallet: WalletStore,
    private readonly usage: VXUsageStore,
    private readonly bottomSheet: BottomSheetStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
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
      error => this.logger.error('Failed to add batch playtime', error),
    )
  }

  showEmptyProgressSnackbar() {
    this.showSnackbar('isEmptyProgressSnackbarVisible')
  }

  showMaxClaimReachedSnackbar() {
    this.showSnackbar('isMaxClaimReachedSnackbarVisible')
  }

  private async send(batch: GamePlaytime[], coins: number) {
    if (await this.mayHoldPaidMinutes()) return
    try {
      await firstValueFrom(this.addPlaytime.call(batch))
      this.usage.loadTodayTopApps()
      this.bottomSheet.setBottomSheetContentWithPayLoad(BottomSheetContentState.CLAIMED_COINS_INFO, { coins })
    } finally {
      // Also after a failure: the claim may have been paid, and only its answer got lost.
      await this.wallet.reloadWallet()
    }
  }

  /** A batch made from a wallet that doesn't know of the last claim would claim its minutes once more. */
  private async mayHoldPaidMinutes(): Promise<boolean> {
    const { wallet } = this
    if (!wallet.isLoadWalletRequestLoading && !wallet.hasLoadWalletRequestFailed) return false
    const coins = wallet.receivedRegularPlaytimeCoins
    await wallet.reloadWallet()
    return wallet.hasLoadWalletRequestFailed || wallet.receivedRegularPlaytimeCoins !== coins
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
