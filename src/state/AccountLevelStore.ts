import { makeAutoObservable, observableRef } from 'mobx'
import { from, switchMap } from 'rxjs'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { ILogger } from '@/core/ILogger'
import { type AccountLevelInfo, AccountLevelValue } from '@/core/walletEntries'
import { persistFields } from '@/data/persistFields'
import type { GetAccountLevelUseCase } from '@/domain/usecases/wallet/GetAccountLevelUseCase'
import { isTillmoss } from '@/util/brand'
import { getLevelPosition, getNextLevelName, isAtleastPayoutLevel } from '@/util/payout/accountLevels'
import { getOptionWithMerchantForAccountStatus } from '@/util/payout/merchantCatalogue'
import type { BottomSheetStore } from './BottomSheetStore'
import type { GraphQLPayoutStore } from './GraphQLPayoutStore'
import type { LoggingStore } from './LoggingStore'
import { SharedLoad } from './SharedLoad'

/** What is kept of each level once the user has reached it. */
const REACHED = [
  [AccountLevelValue.Bronze, 'hasReachedBronzeBefore', QVEvents.REACHED_ACCOUNT_LEVEL_BRONZE],
  [AccountLevelValue.Silver, 'hasReachedSilverBefore', QVEvents.REACHED_ACCOUNT_LEVEL_SILVER],
  [AccountLevelValue.Gold, 'hasReachedGoldBefore', QVEvents.REACHED_ACCOUNT_LEVEL_GOLD],
] as const

/** The user's loyalty level. That bronze was ever reached is what unlocks payouts. */
export class AccountLevelStore {
  static readonly needs = [
    'GetAccountLevelUseCase',
    'GraphQLPayoutStore',
    'BottomSheetStore',
    'LoggingStore',
    'Logger',
  ] as const

  accountLevel: AccountLevelInfo | undefined = undefined
  /** Why the last load failed. */
  error: unknown = null
  showTutorial = false
  /** The level that the user was last told of. */
  previousAccountLevelType: string | null = null
  hasReachedBronzeBefore = false
  hasReachedSilverBefore = false
  hasReachedGoldBefore = false

  private readonly levelLoad = new SharedLoad()
  private readonly restored: Promise<void>

  constructor(
    private readonly getLevel: GetAccountLevelUseCase,
    private readonly payouts: GraphQLPayoutStore,
    private readonly bottomSheet: BottomSheetStore,
    private readonly logging: LoggingStore,
    logger: ILogger,
  ) {
    makeAutoObservable(this, { accountLevel: observableRef, error: observableRef }, { autoBind: true })
    this.restored = persistFields(
      this,
      'accountLevelStore',
      [
        'previousAccountLevelType',
        'showTutorial',
        'hasReachedBronzeBefore',
        'hasReachedSilverBefore',
        'hasReachedGoldBefore',
      ],
      logger,
    )
  }

  get isLoading() {
    return this.levelLoad.running !== null
  }
  /** In loyalty coins. Gold has no next level: its own goal stays. */
  get nextLevelGoal(): number | undefined {
    const next = getNextLevelName(this.accountLevel?.currentLevel ?? '') || AccountLevelValue.Bronze
    return this.accountLevel?.levels[next]?.goal
  }
  get isLoadingCashMerchantOptions() {
    return this.payouts.isOptionsLoading
  }
  /** The PayPal option that shows what a level saves. */
  get optionWithMerchantForAccountStatus() {
    return getOptionWithMerchantForAccountStatus(this.payouts.optionsWithMerchantsCash)
  }

  isSilverLevel() {
    return this.accountLevel?.currentLevel === AccountLevelValue.Silver
  }

  /** Never fails. Returns at once while a load runs, unless forced to take its place. */
  loadAccountLevel(isForced = false): Promise<void> {
    if (this.isLoading && !isForced) return Promise.resolve()
    this.error = null
    return this.levelLoad.run(
      // A level that was reached before the restart isn't reached anew.
      () => from(this.restored).pipe(switchMap(() => this.getLevel.call())),
      account => this.update(account),
      error => {
        this.error = error
      },
      true,
    )
  }

  /** Fails when the payout types can't be had. */
  async loadCashMerchantOptions() {
    const types = await this.payouts.getTypesGraphQL()
    const cash = types.find(({ slug }) => slug === 'cash')
    if (cash) this.payouts.getCashMerchants(cash.id)
  }

  /** Prices depend on the level. Fails when the payout types can't be had. */
  async forceRefreshPayoutData() {
    this.payouts.invalidateMerchantsCache()
    const types = await this.payouts.getTypesGraphQL(true)
    for (const { id } of types) this.payouts.getMerchantsByTypeId(id, true, false)
  }

  async closeAccountLevelStatusBottomSheet() {
    this.bottomSheet.collapse()
    await this.forceRefreshPayoutData()
  }

  closeTutorial() {
    this.showTutorial = false
  }

  private update(account: AccountLevelInfo) {
    this.accountLevel = account
    const { currentLevel } = account
    if (currentLevel && currentLevel !== this.previousAccountLevelType) {
      if (isTillmoss) this.announce(currentLevel)
      this.previousAccountLevelType = currentLevel
    }
    for (const [level, flag, event] of REACHED) {
      if (this[flag] || !isAtleastPayoutLevel(account, level)) continue
      this[flag] = true
      this.logging.logInAppEvent(event)
    }
  }

  private announce(level: string) {
    if (this.previousAccountLevelType === null && getLevelPosition(level) >= 0) this.showTutorial = true
    else this.bottomSheet.setBottomSheetContentWithQueue(BottomSheetContentState.ACCOUNT_LEVEL)
  }
}
