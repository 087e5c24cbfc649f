/*
 * Works out the payout lock and the progress to the first level from `AccountLevelStore`, and
 * limits how often that store reloads. It holds no level data itself. Both ways to refresh end in
 * `refreshOnce`, which keeps the pending mark and the end time they check first.
 */
import { makeAutoObservable, runInAction } from 'mobx'
import type { AccountLevelInfo } from '@/core/walletEntries'
import type { RxRemoteProvider } from '@/data/api/RxAxiosProvider'
import type { AccountLevelStore } from './AccountLevelStore'

const DEFAULT_BRONZE_GOAL = 5000

/** New users can't cash out before they have once reached the first account level. */
export class PayoutLockerStore {
  static readonly needs = ['AccountLevelStore', 'ApiProvider'] as const

  isRefreshPending = false
  /** When the last refresh ended. */
  lastRefreshTime = 0
  readonly REFRESH_DEBOUNCE_MS = 3000

  constructor(
    private readonly levels: AccountLevelStore,
    private readonly api: RxRemoteProvider,
  ) {
    makeAutoObservable(this)
  }

  /**
   * Looks at levels ever reached, not at the coins, so a falling balance doesn't lock payouts
   * again.
   */
  get isPayoutsLocked(): boolean {
    const { hasReachedBronzeBefore, hasReachedSilverBefore, hasReachedGoldBefore } = this.levels
    return !hasReachedBronzeBefore && !hasReachedSilverBefore && !hasReachedGoldBefore
  }
  get showTabs(): boolean {
    return !this.isPayoutsLocked
  }
  get accountLevel(): AccountLevelInfo | undefined {
    return this.levels.accountLevel
  }
  get isLoading(): boolean {
    return this.levels.isLoading
  }
  get amount(): number {
    return this.accountLevel?.loyaltyCoins ?? 0
  }
  get bronzeGoal(): number {
    // `||` also replaces a goal of 0, by which `progress` would otherwise divide.
    return this.accountLevel?.levels?.bronze?.goal || DEFAULT_BRONZE_GOAL
  }
  get neededAmount(): number {
    return this.bronzeGoal
  }
  /** Above 1 once the goal is passed. */
  get progress(): number {
    return this.amount / this.bronzeGoal
  }

  async refresh(): Promise<void> {
    if (!this.shouldSkipRefresh()) await this.refreshOnce(false)
  }

  /**
   * Passes over the three seconds but not over a running refresh: then it returns at once, without
   * waiting for that one.
   */
  async forceRefresh(): Promise<void> {
    if (!this.isRefreshPending) await this.refreshOnce(true)
  }

  shouldSkipRefresh(): boolean {
    const age = Date.now() - this.lastRefreshTime
    // Below zero the clock was set back, and nobody knows how long ago it was.
    return this.isRefreshPending || (age >= 0 && age < this.REFRESH_DEBOUNCE_MS)
  }

  async performRefresh(isForced = false): Promise<void> {
    // Otherwise the load could be answered from the cache.
    this.api.clearCache('/wallet/v2/loyalty-level-info')
    await this.levels.loadAccountLevel(isForced)
  }

  private async refreshOnce(isForced: boolean) {
    // Set before the first `await`, so a call made meanwhile sees it.
    this.isRefreshPending = true
    try {
      await this.performRefresh(isForced)
    } finally {
      // A failed load also ends the pending state and starts the three seconds; its error still
      // reaches the caller.
      runInAction(() => {
        this.isRefreshPending = false
        this.lastRefreshTime = Date.now()
      })
    }
  }
}
