/*
 * Chooses an installed game for the booster, starts the booster on request and follows it through
 * its phases. trackSession decides whether the choice still holds, getGameBoosters makes a new one
 * from the backend's list, and requestGameBooster starts it. The booster's dates are the source of
 * the phase: a timer calls setButtonState every second, which derives the phase and the time left
 * from them. Choice, dates and phase are persisted, so a booster goes on after a restart. An
 * activated booster is never replaced by a new choice.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import type { ILogger } from '@/core/ILogger'
import type { PartnerApp } from '@/core/partnerApp'
import { persistFields } from '@/data/persistFields'
import type { GameBooster } from '@/data/sources/RewardDataSource'
import type { OpenInStoreUseCase } from '@/domain/usecases/offerwall/OpenInStoreUseCase'
import type { OpenInstalledCampaignUseCase } from '@/domain/usecases/offerwall/OpenInstalledCampaignUseCase'
import type { GetGameBoostersUseCase } from '@/domain/usecases/rewards/GetGameBoostersUseCase'
import type { RequestStartGameBoosterUseCase } from '@/domain/usecases/rewards/RequestStartGameBoosterUseCase'
import { calculatePerGameBoosterState, ensureDateType, PerGameBoosterState } from '@/util/boosters/perGameBooster'
import { pickBoosterGame } from '@/util/boosters/pickBoosterGame'
import { getAvailableTopGames } from '@/util/boosters/topGames'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import type { AppDetailsScreenStore } from './AppDetailsScreenStore'
import { GameLaunch, type LaunchResult } from './GameLaunch'
import type { InstalledAppsStore } from './InstalledAppsStore'
import { Load } from './Load'

/** How the backend writes a date that isn't set. */
const UNSET = '0001-01-01T00:00:00Z'
/**
 * trackSession may be called far more often than a look is worth; calls within this time of the
 * last look do nothing.
 */
const CHECK_PAUSE_MS = 3000
const ROTATION_MS = 7 * 24 * 60 * 60 * 1000

export interface BoostedGame {
  app: PartnerApp
  booster: GameBooster
}

/** Offers a booster for one partner game: the one that can pay the most, and another one after a week. */
export class PerGameBoosterStore {
  static readonly needs = [
    'RequestStartGameBoosterUseCase',
    'GetGameBoostersUseCase',
    'AppDetailsScreenStore',
    'InstalledAppsStore',
    'Logger',
    'OpenInStoreUseCase',
    'OpenInstalledCampaignUseCase',
  ] as const

  boosterState = PerGameBoosterState.INIT
  activeBoosterApp: PartnerApp | null = null
  /**
   * 1 stands until a booster is chosen; follow then takes the factor from the backend.
   */
  factor = 1
  // Dates stay the texts that the backend sent: so they are after a restart, too.
  endTime = UNSET
  cooldownEndDate = UNSET
  lastBoostChance = UNSET
  /** When the game was last chosen anew or its booster started. */
  lastRotationDate = new Date().toISOString()
  /** Games that the next choice passes over. */
  excludedPackageIds: string[] = []
  /**
   * Package names as of the last full look. Empty at first, so that every installed game then
   * counts as new.
   */
  previousInstalledApps: string[] = []
  /** In milliseconds. */
  usingTimeLeft = 0
  coolDownTimeLeft = 0
  /**
   * Neither snackbar is persisted: after a restart none is shown for something that happened
   * before.
   */
  showActivationSnackbar = false
  showExpirationSnackbar = false

  /**
   * Compared with performance.now(), which a change of the phone's clock doesn't move. Minus
   * infinity lets the first look through.
   */
  private checkedAt = Number.NEGATIVE_INFINITY
  private timer: ReturnType<typeof setInterval> | undefined = undefined
  private readonly boostersLoad = new Load()
  private readonly request = new Load()
  private readonly launch: GameLaunch

  constructor(
    private readonly startBooster: RequestStartGameBoosterUseCase,
    private readonly getBoosters: GetGameBoostersUseCase,
    private readonly appDetails: AppDetailsScreenStore,
    private readonly installedApps: InstalledAppsStore,
    private readonly logger: ILogger,
    openInStore: OpenInStoreUseCase,
    openInstalled: OpenInstalledCampaignUseCase,
  ) {
    this.launch = new GameLaunch(openInStore, openInstalled)
    // autoBind is needed because setButtonState is handed to setInterval as a bare function. The
    // game is observed by reference: assigning another one is noticed, a change inside it isn't.
    makeAutoObservable(this, { activeBoosterApp: observableRef }, { autoBind: true })
    // The time left isn't among the fields, since the first tick works it out from the dates.
    persistFields(
      this,
      'perGameBoosterStore',
      [
        'lastRotationDate',
        'excludedPackageIds',
        'previousInstalledApps',
        'activeBoosterApp',
        'endTime',
        'factor',
        'cooldownEndDate',
        'lastBoostChance',
        'boosterState',
      ],
      logger,
    ).then(() => {
      // What ran when the app was left goes on, and comes to its end.
      if (this.activeBoosterApp) this.startTimer()
    })
  }

  get isLoadingBoosters() {
    return this.boostersLoad.isRunning
  }
  get isRequesting() {
    return this.request.isRunning
  }
  get isLaunching() {
    return this.launch.isRunning
  }
  /** The chosen game as it is now, unless it has been uninstalled. */
  get liveActiveBoosterApp(): PartnerApp | undefined {
    // The kept game is a copy from the time of the choice, also from before a restart, so the
    // current one is looked up by its package name.
    return this.activeBoosterApp?.packageName
      ? this.installedApps.findInstalledAppWithAppId(this.activeBoosterApp.packageName)
      : undefined
  }

  /** Looks whether another game should have the booster. */
  trackSession() {
    if (performance.now() - this.checkedAt < CHECK_PAUSE_MS) return
    this.checkedAt = performance.now()
    // The game of a running booster isn't changed, whatever was installed or however old the
    // choice is.
    if (this.boosterState === PerGameBoosterState.ACTIVATED) return
    // The end lies ahead although the phase doesn't say so yet: bring the phase up to date and
    // leave the game alone.
    if (ensureDateType(this.endTime).getTime() > Date.now()) return this.setButtonState()
    // The booster is a choice among games, so with fewer than two to choose from it is withdrawn.
    if (getAvailableTopGames(this.installedApps.installedApps).length < 2) return this.offerNothing()

    const installed = this.installedApps.installedApps.map(({ packageName }) => packageName)
    const hasNewGame = installed.some(name => !this.previousInstalledApps.includes(name))
    // Replaced after the comparison and before any new choice, so a game counts as new for one
    // look only.
    this.previousInstalledApps = installed
    if (hasNewGame && this.boosterState === PerGameBoosterState.READY_TO_ACTIVATE && this.activeBoosterApp) {
      // The current game is passed over, so that another one gets its turn. The new game itself is
      // chosen only if the backend has a booster for it.
      this.excludedPackageIds.push(this.activeBoosterApp.packageName)
      this.getGameBoosters()
    }
    if (this.activeBoosterApp && Date.now() - ensureDateType(this.lastRotationDate).getTime() >= ROTATION_MS) {
      // After a week all games may be chosen again, the last one included. The date is renewed at
      // once, or the next look would rotate again.
      this.excludedPackageIds = []
      this.lastRotationDate = new Date().toISOString()
      this.activeBoosterApp = null
      this.getGameBoosters()
    }
  }

  async getGameBoosters() {
    // A running booster needs no list, just the timer that brings it to its end.
    if (this.boosterState === PerGameBoosterState.ACTIVATED) return this.startTimer()
    await this.boostersLoad.run<GameBooster[]>(
      () => this.getBoosters.call(),
      boosters => {
        // It may have been started meanwhile.
        const isActivated = this.boosterState === PerGameBoosterState.ACTIVATED
        const game = isActivated ? undefined : this.findTheHighestCPIGame(boosters)
        if (game) this.setCurrentBooster(game)
        // If no game was found and nothing runs, there is no phase to follow, and no timer is
        // started.
        if (game || isActivated) this.startTimer()
      },
      error => this.logger.error('Error loading per game booster reward', error),
    )
  }

  /** When all games are excluded, none is any more. */
  findTheHighestCPIGame(boosters: GameBooster[]): BoostedGame | undefined {
    const game = pickBoosterGame(boosters, this.installedApps.installedApps, this.excludedPackageIds)
    if (game || !this.excludedPackageIds.length) return game
    // The list is empty in the second call, which therefore returns at its check, with or without
    // a game. With games of 100 and 200 both excluded, the one with 200 is found.
    this.excludedPackageIds = []
    return this.findTheHighestCPIGame(boosters)
  }

  /**
   * The rotation date is left alone, so a game that was chosen because of a new install doesn't
   * start the week afresh.
   */
  setCurrentBooster({ app, booster }: BoostedGame) {
    this.activeBoosterApp = app
    this.follow(booster)
  }

  async requestGameBooster() {
    const packageName = this.activeBoosterApp?.packageName
    if (!packageName || this.boosterState === PerGameBoosterState.ACTIVATED) return
    await this.request.run<GameBooster>(
      () => this.startBooster.call(packageName),
      booster => {
        // Once a booster has been started, the games passed over get their chance again and the
        // week counts from now.
        this.excludedPackageIds = []
        this.lastRotationDate = new Date().toISOString()
        // This sets the dates but not the phase: the phase turns to activated with the next call
        // of setButtonState, at the latest by the timer after about a second.
        this.follow(booster)
        this.startTimer()
        this.showActivationSnackbar = true
      },
      error => this.logger.error('Error requesting per game booster reward', error),
    )
  }

  onButtonClick() {
    // In the other phases a press does nothing, so the button may stay on the screen while the
    // booster runs or cools down.
    if (this.boosterState === PerGameBoosterState.READY_TO_ACTIVATE) this.requestGameBooster()
  }

  navigateToGameDetails(navigation: { navigate(route: string): void }) {
    if (!this.activeBoosterApp) return
    // The details screen is told of the game before the navigation, so that it opens with the
    // right one.
    this.appDetails.onAppDetailClick(this.activeBoosterApp)
    navigation.navigate(ScreenNames.APP_DETAILS)
  }

  launchApp(app: PartnerApp): Promise<LaunchResult> {
    return this.launch.open(app)
  }

  startTimer() {
    // The old interval goes first: starting twice would otherwise leave one that nobody can stop.
    // The first tick comes after a second, not at once.
    this.stopTimer()
    this.timer = setInterval(this.setButtonState, 1000)
  }

  stopTimer() {
    clearInterval(this.timer)
    this.timer = undefined
  }

  /** Finds the phase that the booster is in now. */
  setButtonState() {
    // For a booster that ends in one hour and cools down until the third, this gives the activated
    // phase at first and the cooldown from the second hour on.
    const { boosterState, usingTimeLeft, coolDownTimeLeft } = calculatePerGameBoosterState(
      ensureDateType(this.endTime),
      ensureDateType(this.cooldownEndDate),
    )
    // Compared before the old phase is overwritten below, so the end is announced at the change
    // itself and not again with each tick of the cooldown.
    if (this.boosterState === PerGameBoosterState.ACTIVATED && boosterState === PerGameBoosterState.COOLDOWN) {
      this.showExpirationSnackbar = true
    }
    this.boosterState = boosterState
    // Never below zero, so that a phase that has passed shows no negative time.
    this.usingTimeLeft = Math.max(0, usingTimeLeft)
    this.coolDownTimeLeft = Math.max(0, coolDownTimeLeft)
    // With no phase to show, a new choice is asked for.
    if (boosterState === PerGameBoosterState.INIT) this.getGameBoosters()
  }

  dismissActivationSnackbar() {
    this.showActivationSnackbar = false
  }

  dismissExpirationSnackbar() {
    this.showExpirationSnackbar = false
  }

  /**
   * Takes all four values from one reply, so that the phase is never worked out from the dates of
   * two different boosters.
   */
  private follow({ endTime, coolDownEndTime, factor, lastBoostChance }: GameBooster) {
    this.endTime = endTime
    this.cooldownEndDate = coolDownEndTime
    this.factor = factor
    this.lastBoostChance = lastBoostChance
  }

  private offerNothing() {
    this.boosterState = PerGameBoosterState.INIT
    this.activeBoosterApp = null
    // Once there are enough games again, the choice begins with none passed over.
    this.excludedPackageIds = []
  }
}
