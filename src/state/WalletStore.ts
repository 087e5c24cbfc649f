import { makeAutoObservable, observableRef, runInAction, when } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { Amount, WalletData, WalletEntriesData } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { WalletEntryType } from '@/core/walletEntries'
import { getBackendTime, isStillFresh } from '@/data/api/backendClock'
import type { RxRemoteProvider } from '@/data/api/RxAxiosProvider'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import { persistFields } from '@/data/persistFields'
import type { GetConfigsUseCase } from '@/domain/usecases/configuration/GetConfigsUseCase'
import type { GetBalanceUseCase } from '@/domain/usecases/wallet/GetBalanceUseCase'
import type { GetVaultBalanceUseCase } from '@/domain/usecases/wallet/GetVaultBalanceUseCase'
import type { GetWalletUseCase } from '@/domain/usecases/wallet/GetWalletUseCase'
import type { TransferAllFromVaultUseCase } from '@/domain/usecases/wallet/TransferAllFromVaultUseCase'
import { platform } from '@/platform/platform'
import { isToday, readInstant } from '@/util/dates'
import { VoucherType } from '@/util/payout/payoutTypes'
import { getTotalEarnedCoins } from '@/util/walletEntries'
import type { BottomSheetStore } from './BottomSheetStore'
import { Load } from './Load'
import type { LoggingStore } from './LoggingStore'

/** The user's coins: those to spend, those that wait in the vault, and where they came from. */
export class WalletStore {
  static readonly needs = [
    'LoggingStore',
    'GetWalletUseCase',
    'GetConfigsUseCase',
    'LocalStorageStore',
    'GetBalanceUseCase',
    'TransferAllFromVaultUseCase',
    'GetVaultBalanceUseCase',
    'BottomSheetStore',
    'Logger',
    'ApiProvider',
  ] as const

  balance = 0
  vaultBalance = 0
  /** All that the user ever earned, spent or not. */
  lifeTimeBalance = 0
  entries: WalletEntriesData[] = []
  /** By the backend's clock, in milliseconds: what it had booked by then is among the entries. 0 while there are none. */
  readAt = 0
  /** The last failure of a load or a transfer. */
  error: unknown = undefined
  /** What a new user is given, as the backend's configuration says. */
  welcomeBonus = 0
  isWelcomeBonusBottomSheetShown = false
  hasHadCoins = false
  isLoadAffiliateAndWelcomeBonusConfig = false

  private hasBalance = false
  private isReadQuietly = false
  private readonly restored: Promise<void>
  private readonly walletLoad = new Load()
  private readonly balanceLoad = new Load()
  private readonly vaultLoad = new Load()
  private readonly vaultTransfer = new Load()

  constructor(
    private readonly logging: LoggingStore,
    private readonly getWallet: GetWalletUseCase,
    private readonly getConfigs: GetConfigsUseCase,
    private readonly storage: LocalStorageStore,
    private readonly getBalance: GetBalanceUseCase,
    private readonly transferVault: TransferAllFromVaultUseCase,
    private readonly getVaultBalance: GetVaultBalanceUseCase,
    private readonly bottomSheet: BottomSheetStore,
    private readonly logger: ILogger,
    private readonly api: RxRemoteProvider,
  ) {
    makeAutoObservable(this, {
      entries: observableRef,
      error: observableRef,
      // Depend on the clock: kept values would still be yesterday's after midnight.
      adjoePlaytimeCoinsForToday: false,
      receivedRegularPlaytimeCoins: false,
    })
    this.restored = persistFields(this, 'walletStore', ['isWelcomeBonusBottomSheetShown', 'hasHadCoins'], logger)
  }

  /** Only of loads that pages wait for. */
  get isLoadWalletRequestLoading() {
    return this.walletLoad.isRunning && !this.isReadQuietly
  }
  get hasLoadWalletRequestFailed() {
    return this.walletLoad.hasFailed
  }
  /** Missing where nobody knows it: a failed load mustn't look like no coins. */
  get knownBalance(): number | undefined {
    return this.hasLoadWalletRequestFailed && !this.balance ? undefined : this.balance
  }
  /** Not before the first answer, nor after a failure: then 0 says nothing. */
  get isBalanceKnown(): boolean {
    return this.balance > 0 || (this.hasBalance && !this.hasLoadWalletRequestFailed)
  }
  get knownVaultBalance(): number | undefined {
    return this.hasLoadVaultRequestFailed && !this.vaultBalance ? undefined : this.vaultBalance
  }
  get isLoadBalanceRequestLoading() {
    return this.balanceLoad.isRunning
  }
  get isLoadVaultRequestLoading() {
    return this.vaultLoad.isRunning
  }
  get hasLoadVaultRequestFailed() {
    return this.vaultLoad.hasFailed
  }
  get isVaultTransferLoading() {
    return this.vaultTransfer.isRunning
  }

  get totalEarned() {
    return getTotalEarnedCoins(this.entries)
  }
  /** With what waits in the vault. */
  get adjoePlaytimeCoinsForToday() {
    return this.sumOfToday(WalletEntryType.ADJOE_PLAYTIME, WalletEntryType.ADJOE_ADVANCED) + this.vaultBalance
  }
  get receivedRegularPlaytimeCoins() {
    return this.sumOfToday(WalletEntryType.QUORVANE_PLAYTIME)
  }
  get isVaultClaimable() {
    return !this.isVaultTransferLoading && !this.isLoadVaultRequestLoading && this.vaultBalance > 0
  }
  get isWelcomeBonusAvailable() {
    const isReceived = this.entries.some(({ type }) => type === WalletEntryType.WELCOME_BONUS)
    return this.welcomeBonus > 0 && isReceived && !this.isWelcomeBonusBottomSheetShown
  }

  /** Resolves with the failure, if there was one. */
  async loadWallet(isQuiet = false): Promise<unknown> {
    const askedAt = Date.now()
    let failure: unknown
    let isStale = false
    this.isReadQuietly = isQuiet
    await this.walletLoad.run<WalletData | undefined>(
      async () => {
        await this.restored
        return firstValueFrom(this.getWallet.call())
      },
      wallet => {
        const entries = wallet?.entries ?? []
        // Old entries may no longer be listed. But those just shown don't vanish, nor does a wallet that held coins.
        const isLost = wallet ? entries.length === 0 && this.entries.length > 0 : this.hasHadCoins
        if (isLost) throw new Error('The wallet came without entries')
        this.balance = wallet?.balance?.amount ?? 0
        this.hasBalance = true
        this.entries = entries
        this.lifeTimeBalance = getTotalEarnedCoins(this.entries)
        this.hasHadCoins ||= this.lifeTimeBalance > 0
        const now = Date.now()
        isStale = !isStillFresh(askedAt, now)
        if (!isStale) this.readAt = getBackendTime() - (now - askedAt)
      },
      error => {
        failure = error
        this.error = error
        this.logger.error('Could not load wallet', error)
      },
    )
    // Nobody knows what was booked since.
    return isStale ? this.reloadWallet() : failure
  }

  /**
   * For those who know that coins have moved: a load that runs already, or a kept answer, may be too old. What the user
   * sees stays until the new coins are there.
   */
  async reloadWallet(): Promise<unknown> {
    while (this.walletLoad.isRunning) await when(() => !this.walletLoad.isRunning)
    this.api.clearCache('/wallet/')
    return this.loadWallet(true)
  }

  loadBalance(): Promise<void> {
    return this.balanceLoad.run<Amount>(
      () => this.getBalance.call(),
      ({ amount }) => {
        this.balance = amount
        this.hasBalance = true
      },
      error => this.keepError(error),
    )
  }

  async loadVaultBalance(): Promise<void> {
    // The answer could still hold what is being moved, and the user would claim it once more.
    if (this.isVaultTransferLoading) return
    await this.vaultLoad.run<Amount>(
      () => this.getVaultBalance.call(),
      ({ amount }) => {
        this.vaultBalance = amount
      },
      error => this.keepError(error),
    )
  }

  transferAllFromVault(): Promise<void> {
    const coins = this.vaultBalance
    return this.vaultTransfer.run(
      () => this.transferVault.call([]),
      () => {
        this.vaultBalance = 0
        this.bottomSheet.setBottomSheetContentWithQueue(BottomSheetContentState.CLAIMED_COINS_INFO, { coins })
        this.reloadWallet()
      },
      error => {
        this.keepError(error)
        platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
        // They may have moved, and only the answer got lost.
        this.loadVaultBalance()
        this.reloadWallet()
      },
    )
  }

  async onClaimDealClick({ extra }: WalletEntriesData): Promise<void> {
    const type = extra?.code ? VoucherType.COUPON_OPTION : VoucherType.DEAL_OPTION
    this.logging.logWalletCardClick(type, extra?.option?.category?.name, extra?.option?.option?.id?.id)
    platform.notices.toast(i18n.t('AFFILIATE_LINK_TOAST'), 'long')
    await this.openShop(extra?.affiliateLink ?? '')
  }

  async onCopyAndShopClick(entry: WalletEntriesData): Promise<void> {
    const link = entry.extra?.affiliateLink
    if (!link || !entry.extra?.code) return
    this.onCopyToClipboardClick(entry)
    await this.openShop(link)
  }

  onCopyToClipboardClick({ extra }: WalletEntriesData) {
    if (!extra?.code) return
    platform.notices.toast(i18n.t('CODE_COPIED_TOAST'), 'long')
    platform.clipboard.setText(extra.code)
  }

  /** Keeps for the referral screens what inviting a friend brings. Every caller can wait for the answer. */
  async getAffiliateAndWelcomeBonusConfig(): Promise<void> {
    this.isLoadAffiliateAndWelcomeBonusConfig = true
    try {
      const { affiliateRecruiter, affiliateUsage, welcomeBonus } = await firstValueFrom(
        this.getConfigs.call('affiliateUsage', 'affiliateRecruiter', 'welcomeBonus'),
      )
      runInAction(() => {
        this.welcomeBonus = welcomeBonus?.amount || this.welcomeBonus
      })
      await Promise.all([
        this.keepAmount(AsyncStorageKeys.AFFILIATE_RECRUITMENT_BONUS, affiliateRecruiter?.amount),
        this.keepAmount(AsyncStorageKeys.AFFILIATE_RECRUITMENT_PERCENTAGE, affiliateUsage?.recruiterUsageBonus),
        this.keepAmount(AsyncStorageKeys.AFFILIATE_START_BONUS, welcomeBonus?.amount),
      ])
    } catch (error) {
      this.logger.error('Could not load getAffiliateAndWelcomeBonusConfig', error)
    }
    runInAction(() => {
      this.isLoadAffiliateAndWelcomeBonusConfig = false
    })
  }

  setWelcomeBonusBottomSheetShown(isShown: boolean) {
    this.isWelcomeBonusBottomSheetShown = isShown
  }

  hasUserEarnedCoinsFromGame(packageName: string): boolean {
    return this.entries.some(({ extra }) => extra?.appId === packageName)
  }

  private sumOfToday(...types: string[]): number {
    return this.entries
      .filter(({ type = '', createdOn }) => types.includes(type) && isToday(readInstant(createdOn)))
      .reduce((sum, { value }) => sum + value.amount, 0)
  }

  private async openShop(link: string) {
    try {
      await platform.links.open(link)
    } catch (error) {
      this.logger.error('Could not open affiliate link', error)
    }
  }

  private async keepAmount(key: AsyncStorageKeys, amount?: number) {
    if (amount) await this.storage.saveValue(key, String(amount))
  }

  private keepError(error: unknown) {
    this.error = error
  }
}
