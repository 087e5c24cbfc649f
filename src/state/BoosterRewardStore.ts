import { makeAutoObservable } from 'mobx'
import { switchMap } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { brandAppConfig } from '@/core/brandAppConfig'
import type { ILogger } from '@/core/ILogger'
import { persistFields } from '@/data/persistFields'
import type { BoosterReward } from '@/data/sources/RewardDataSource'
import type { GetConfigsUseCase } from '@/domain/usecases/configuration/GetConfigsUseCase'
import type { ApplyBoosterRewardUseCase } from '@/domain/usecases/rewards/ApplyBoosterRewardUseCase'
import type { GetCurrentBoosterRewardUseCase } from '@/domain/usecases/rewards/GetCurrentBoosterRewardUseCase'
import { calculateBoosterTimeState } from '@/util/boosters/boosterTime'
import { ensureDateType } from '@/util/boosters/perGameBooster'
import { parsePromotionTimeMs } from '@/util/parsePromotionTimeMs'
import { RequestStatus } from '@/util/requestStatus'
import type { BottomSheetStore } from './BottomSheetStore'
import type { InstalledAppsStore } from './InstalledAppsStore'
import { Load } from './Load'
import type { AdPromotion } from './LoggingStore'
import type { OfferwallStore } from './OfferwallStore'
import type { PayoutLockerStore } from './PayoutLockerStore'
import type { WalletStore } from './WalletStore'

/** For how long an answer about the booster is good enough, in milliseconds. */
const ANSWER_LIFETIME = 10_000

/** The booster for all partner games: the user starts it, it runs for a while, and then it has to cool down. */
export class BoosterRewardStore {
  static readonly needs = [
    'ApplyBoosterRewardUseCase',
    'GetCurrentBoosterRewardUseCase',
    'OfferwallStore',
    'GetConfigsUseCase',
    'WalletStore',
    'PayoutLockerStore',
    'BottomSheetStore',
    'InstalledAppsStore',
    'Logger',
  ] as const

  /** When a booster was last started on this phone. */
  startTime = Date.now()
  endTime = new Date()
  coolDownEndDateTime = new Date()
  /** 0 without a booster. */
  boosterFactor = 0
  /** Whether the user has been told of the current booster; null until there was one to tell of. */
  isBoosterSeen: boolean | null = null
  /** When the user was last told of a promotion of the offerwall, and its factor. */
  lastSeenPromoEvent: number | null = null
  lastSeenPromoFactor: number | null = null
  applyAdjoeBoosterRewardRequestResult = RequestStatus.NONE
  /** What is left of the booster and of its cooldown, in milliseconds. */
  endsIn = 0
  cooldownEndsIn = 0
  showExpirationSnackbar = false

  private isKnown = false
  private loadedAt = Number.NEGATIVE_INFINITY
  private timeTicker: ReturnType<typeof setInterval> | undefined = undefined
  private readonly boosterLoad = new Load()
  private readonly request = new Load()

  constructor(
    private readonly startBooster: ApplyBoosterRewardUseCase,
    private readonly getBooster: GetCurrentBoosterRewardUseCase,
    private readonly offerwall: OfferwallStore,
    private readonly getConfigs: GetConfigsUseCase,
    private readonly wallet: WalletStore,
    private readonly payoutLocker: PayoutLockerStore,
    private readonly bottomSheet: BottomSheetStore,
    private readonly installedApps: InstalledAppsStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(
      this,
      {
        // As in the offerwall, which promotion runs depends on the clock.
        isPromotionRunning: false,
        promoFactorValue: false,
        promoType: false,
        promotionDetails: false,
        canShowPromoDialog: false,
      },
      { autoBind: true },
    )
    persistFields(
      this,
      'boosterRewardStore',
      ['isBoosterSeen', 'lastSeenPromoEvent', 'lastSeenPromoFactor', 'startTime'],
      logger,
    )
  }

  get isLoading() {
    return this.boosterLoad.isRunning
  }
  get isRequesting() {
    return this.request.isRunning
  }
  /** Whether it is known how the booster stands. */
  get isInitialized() {
    return this.isKnown && !this.isLoading
  }
  get isBoosterActive() {
    return this.endsIn > 0
  }
  get isBoosterOnCooldown() {
    return !this.isBoosterActive && this.cooldownEndsIn > 0
  }
  /** It can be started now. */
  get isAvailable() {
    return this.isInitialized && !this.isBoosterActive && !this.isBoosterOnCooldown
  }
  get canShowBoosterDialog() {
    return this.isBoosterSeen === false
  }
  /** Boosters are for users who come near their first payout. */
  get isBoosterLocked() {
    const { isPayoutsLocked, neededAmount } = this.payoutLocker
    return isPayoutsLocked || Math.max(this.wallet.lifeTimeBalance, this.wallet.balance) < neededAmount
  }

  get isPromotionRunning() {
    return this.offerwall.longestRunningPromotion !== null
  }
  get promoFactorValue() {
    return this.offerwall.globalPromoFactor ?? 0
  }
  get promoType(): 'tripleBoost' | 'weekendBoost' | 'eveningBoost' {
    if (this.boosterFactor === brandAppConfig.tripleBoostFactor) return 'tripleBoost'
    return this.promoFactorValue === brandAppConfig.weekendBoostFactor ? 'weekendBoost' : 'eveningBoost'
  }
  /** What makes games pay more now: our own booster, else the offerwall's promotion. */
  get promotionDetails(): AdPromotion | undefined {
    if (this.isBoosterActive && this.boosterFactor) return { provider: 'quorvane', factor: this.boosterFactor }
    return this.promoFactorValue ? { provider: 'adjoe', factor: this.promoFactorValue } : undefined
  }
  /** Whether a promotion began since the user was last told of one. */
  get canShowPromoDialog() {
    const start = parsePromotionTimeMs(this.offerwall.globalBeginPromoDate)
    return this.lastSeenPromoEvent === null || start === null || this.lastSeenPromoEvent < start
  }

  async loadAdjoeBoosterReward() {
    if (this.payoutLocker.isPayoutsLocked) {
      this.isKnown = true
      this.updateTimeBasedState()
      return
    }
    if (performance.now() - this.loadedAt < ANSWER_LIFETIME) return
    await this.boosterLoad.run<BoosterReward | undefined>(
      () =>
        this.getConfigs
          .call('booster')
          .pipe(switchMap(({ booster }) => this.getBooster.call(booster?.rewardType ?? 'adjoePlaytime'))),
      booster => {
        this.isKnown = true
        this.loadedAt = performance.now()
        if (booster) this.follow(booster)
        else this.forgetBooster()
      },
      error => {
        this.isKnown = true
        this.updateTimeBasedState()
        this.logger.error('Error loading booster reward', error)
      },
    )
  }

  /** The apps are those that the booster leaves out. */
  applyAdjoeBoosterReward(blacklistedApps: string[]): Promise<void> {
    return this.request.run(
      () => this.startBooster.call({ blacklistedApps }),
      booster => {
        this.startTime = Date.now()
        this.follow(booster)
        this.bottomSheet.setBottomSheetContent(BottomSheetContentState.BOOSTER_REWARD)
        this.applyAdjoeBoosterRewardRequestResult = RequestStatus.SUCCESSFUL
      },
      error => {
        this.applyAdjoeBoosterRewardRequestResult = RequestStatus.FAILURE
        this.logger.error('Error requesting booster reward', error)
      },
    )
  }

  onBoosterButtonPressed(): Promise<void> {
    return this.applyAdjoeBoosterReward(this.installedApps.installedApps.map(({ packageName }) => packageName))
  }

  updateTimeBasedState() {
    const { timeLeftMs, cooldownLeftMs, isOnCooldown } = calculateBoosterTimeState(
      this.endTime,
      this.coolDownEndDateTime,
    )
    if (this.isBoosterActive && isOnCooldown) this.showExpirationSnackbar = true
    this.endsIn = timeLeftMs
    this.cooldownEndsIn = cooldownLeftMs
  }

  startTimeTicker() {
    this.stopTimeTicker()
    this.timeTicker = setInterval(this.updateTimeBasedState, 1000)
  }

  stopTimeTicker() {
    clearInterval(this.timeTicker)
    this.timeTicker = undefined
  }

  startTimer() {
    this.startTimeTicker()
  }

  stopTimer() {
    this.stopTimeTicker()
  }

  /** In milliseconds, and below zero once it is over. */
  getBoosterCooldownTime(): number {
    return this.coolDownEndDateTime.getTime() - Date.now()
  }

  setBoosterSeen() {
    this.isBoosterSeen = true
  }

  setPromoDialogShown() {
    this.lastSeenPromoEvent = Date.now()
    this.lastSeenPromoFactor = this.offerwall.globalPromoFactor
  }

  dismissExpirationSnackbar() {
    this.showExpirationSnackbar = false
  }

  private follow({ endTime, coolDownEndTime, factor }: BoosterReward) {
    this.endTime = ensureDateType(endTime)
    this.coolDownEndDateTime = ensureDateType(coolDownEndTime)
    this.boosterFactor = factor
    this.updateTimeBasedState()
    this.startTimeTicker()
  }

  private forgetBooster() {
    this.endTime = new Date(0)
    this.coolDownEndDateTime = new Date(0)
    this.boosterFactor = 0
    this.isBoosterSeen = false
    this.updateTimeBasedState()
  }
}
