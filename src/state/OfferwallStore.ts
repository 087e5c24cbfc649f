/*
 * Holds the state of the offerwall as MobX observables and turns what the user does into calls of
 * injected use cases. Fetching games, the welcome bonus and the permission check run through load
 * objects, which track whether they are running and pass the result or error to callbacks here;
 * smaller one-off calls go through ask, which logs a failure instead of throwing. Counts,
 * promotions and the countdown all derive from allPartnerApps, so replacing that list is what
 * updates them. The constructor must make the fields observable before it persists them and before
 * it waits for a promotion to start the ticker.
 */
import { makeAutoObservable, observableRef, runInAction, when } from 'mobx'
import { catchError, concatWith, lastValueFrom, NEVER, type Observable, tap } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { NetworkErrorCodeMapping } from '@/core/backendErrorCodes'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import {
  CAMPAIGN_TYPE_ADVANCE,
  CAMPAIGN_TYPE_ADVANCE_PLUS,
  CAMPAIGN_TYPE_PLAYTIME,
  type PartnerApp,
} from '@/core/partnerApp'
import { hasBackendCode } from '@/core/RxAxiosProviderException'
import type { VideoEvent } from '@/core/VideoEvent'
import { persistFields } from '@/data/persistFields'
import type { GetAttributionTestGroupUseCase } from '@/domain/usecases/attribution/GetAttributionTestGroupUseCase'
import type { EnablePushWooshUseCase } from '@/domain/usecases/marketing/EnablePushWooshUseCase'
import type { SendEmailToPushWooshUseCase } from '@/domain/usecases/marketing/SendEmailToPushWooshUseCase'
import type { SendRevenueEventsToFacebookUseCase } from '@/domain/usecases/marketing/SendRevenueEventsToFacebookUseCase'
import type { AcceptTosUseCase } from '@/domain/usecases/offerwall/AcceptTosUseCase'
import type { GetAdjoeTestGroupUseCase } from '@/domain/usecases/offerwall/GetAdjoeTestGroupUseCase'
import type { GetOfferwallAppsUseCase } from '@/domain/usecases/offerwall/GetOfferwallAppsUseCase'
import type { LogImpressionEventUseCase } from '@/domain/usecases/offerwall/LogImpressionEventUseCase'
import type { LogVideoEventsUseCase } from '@/domain/usecases/offerwall/LogVideoEventsUseCase'
import type { OpenInStoreUseCase } from '@/domain/usecases/offerwall/OpenInStoreUseCase'
import type { OpenInstalledCampaignUseCase } from '@/domain/usecases/offerwall/OpenInstalledCampaignUseCase'
import type { OpenUsagePermissionSettingUseCase } from '@/domain/usecases/offerwall/OpenUsagePermissionSettingUseCase'
import type {
  OfferwallEvent,
  SendAdjoeOfferwallEventUseCase,
} from '@/domain/usecases/offerwall/SendAdjoeOfferwallEventUseCase'
import type { UsagePermissionAcceptedUseCase } from '@/domain/usecases/offerwall/UsagePermissionAcceptedUseCase'
import type { GetWelcomeBonusUseCase } from '@/domain/usecases/rewards/GetWelcomeBonusUseCase'
import type { RequestWelcomeBonusUseCase } from '@/domain/usecases/rewards/RequestWelcomeBonusUseCase'
import { platform } from '@/platform/platform'
import { reportAlarm } from '@/util/alarms'
import { type GameImpression, getNewImpressions } from '@/util/gameListImpressions'
import { appsLengthByType, pickUsersChoicePackage } from '@/util/games/partnerApps'
import { findLongestRunningPromotion, getPromotionEndTimeMs, isPromotionRunning } from '@/util/games/promotions'
import { askWithinTime } from './askWithinTime'
import type { BottomSheetStore } from './BottomSheetStore'
import { GameLaunch, type LaunchResult } from './GameLaunch'
import { Load } from './Load'
import type { AdPromotion, LoggingStore } from './LoggingStore'
import { SharedLoad } from './SharedLoad'
import type { WalletStore } from './WalletStore'

const SNACKBAR_DURATION_MS = 8000

/** The offerwall: its partner games, and what the app does with its SDK on the user's behalf. */
export class OfferwallStore {
  /**
   * In the same order as the constructor's parameters; a change to one list needs the same change
   * in the other.
   */
  static readonly needs = [
    'GetOfferwallAppsUseCase',
    'LogVideoEventsUseCase',
    'OpenUsagePermissionSettingUseCase',
    'UsagePermissionAcceptedUseCase',
    'AcceptTosUseCase',
    'GetWelcomeBonusUseCase',
    'RequestWelcomeBonusUseCase',
    'BottomSheetStore',
    'WalletStore',
    'GetAttributionTestGroupUseCase',
    'SendAdjoeOfferwallEventUseCase',
    'SendEmailToPushWooshUseCase',
    'LogImpressionEventUseCase',
    'LoggingStore',
    'SendRevenueEventsToFacebookUseCase',
    'GetAdjoeTestGroupUseCase',
    'EnablePushWooshUseCase',
    'Logger',
    'OpenInStoreUseCase',
    'OpenInstalledCampaignUseCase',
  ] as const

  /** As the SDK last gave them; they stay while newer ones are fetched. */
  allPartnerApps: PartnerApp[] = []
  /** The games whose impression has been reported since the last reset. */
  alreadyLoggedImpressions: PartnerApp[] = []
  /** Milliseconds until the last of the running promotions ends. */
  promotionEndsIn = 0
  /**
   * The last known answer: it is persisted, and a check that fails leaves it as it is.
   */
  usagePermissionAccepted = false
  /** Whether the user accepted the terms since the app started. */
  isTosAccepted = false
  /**
   * Not persisted, unlike isWelcomeBonusReceived: after a restart it is 0 until the bonus has been
   * looked up. It is also filled for a bonus not yet received.
   */
  welcomeBonusCoins = 0
  isWelcomeBonusReceived = false
  isPushwooshEnabled = false
  /** The games whose play button was pressed, in order and with repeats. */
  clickedAppsForPotentialInstall: string[] = []
  /** Kept in the stored record, though nothing fills it. */
  lastMultiplierMap: Record<string, number> = {}
  /**
   * Stays null until a test group other than 0 is answered.
   */
  adjoeTestGroup: number | null = null
  /** Whether the special games above the game list show. */
  isExpanded = true
  scrollToTop = false
  showBitlabSurvey = false
  isEmptyProgressSnackbarVisible = false

  /**
   * Undefined while nothing counts down.
   */
  private timeTicker: ReturnType<typeof setInterval> | undefined = undefined
  /**
   * A shared load gives callers who come during a run the same promise and remembers that it
   * succeeded, so a later unforced call does nothing.
   */
  private readonly appsLoad = new SharedLoad()
  private readonly welcomeBonusLoad = new SharedLoad()
  /**
   * A second press while the request runs starts no second one. Nothing is remembered after it, so
   * a failed request can be repeated.
   */
  private readonly welcomeBonusRequest = new Load()
  private readonly permissionCheck = new Load()
  private readonly launch: GameLaunch

  constructor(
    private readonly getApps: GetOfferwallAppsUseCase,
    private readonly sendVideoEvent: LogVideoEventsUseCase,
    private readonly openPermissionSettings: OpenUsagePermissionSettingUseCase,
    private readonly checkPermission: UsagePermissionAcceptedUseCase,
    private readonly acceptTerms: AcceptTosUseCase,
    private readonly getWelcomeBonus: GetWelcomeBonusUseCase,
    private readonly grantWelcomeBonus: RequestWelcomeBonusUseCase,
    private readonly bottomSheet: BottomSheetStore,
    private readonly wallet: WalletStore,
    private readonly askAttributionTestGroup: GetAttributionTestGroupUseCase,
    private readonly sendOfferwallEvent: SendAdjoeOfferwallEventUseCase,
    private readonly sendEmail: SendEmailToPushWooshUseCase,
    private readonly reportImpression: LogImpressionEventUseCase,
    private readonly logging: LoggingStore,
    private readonly sendRevenueEvents: SendRevenueEventsToFacebookUseCase,
    private readonly askAdjoeTestGroup: GetAdjoeTestGroupUseCase,
    private readonly enablePush: EnablePushWooshUseCase,
    private readonly logger: ILogger,
    openInStore: OpenInStoreUseCase,
    openInstalled: OpenInstalledCampaignUseCase,
  ) {
    // The two use cases for opening a game are handed on here and not kept, so launches go through
    // GameLaunch, which lets one run at a time.
    this.launch = new GameLaunch(openInStore, openInstalled)
    // Getters become computed values and methods become actions, apart from the exceptions below.
    // The lists are observed by reference: they have to be replaced, as pushing into them would
    // notify nobody. autoBind is needed because startTimeTicker, countDown and
    // hideEmptyProgressSnackbar are passed on as bare functions.
    makeAutoObservable(
      this,
      {
        allPartnerApps: observableRef,
        alreadyLoggedImpressions: observableRef,
        clickedAppsForPotentialInstall: observableRef,
        // What runs now depends on the clock: a kept answer would outlive the promotion.
        longestRunningPromotion: false,
        globalPromoFactor: false,
        globalBeginPromoDate: false,
        globalEndPromoDate: false,
      },
      { autoBind: true },
    )
    // Comes after makeAutoObservable, so that the fields are observable by then. The games, the
    // reported impressions and isTosAccepted aren't listed and begin anew with each start of the
    // app.
    persistFields(
      this,
      'offerwallStore',
      [
        'clickedAppsForPotentialInstall',
        'isPushwooshEnabled',
        'isWelcomeBonusReceived',
        'lastMultiplierMap',
        'usagePermissionAccepted',
      ],
      logger,
    )
    // Starts the ticker once the games are in, a promotion runs and neither the games nor the
    // bonus are loading. The predicate is evaluated again when the list or a loading state
    // changes, not as time passes, and when fires a single time.
    when(() => this.longestRunningPromotion !== null && !this.loading, this.startTimeTicker)
  }

  /** A list of its own for every reader. */
  get allApps() {
    return [...this.allPartnerApps]
  }
  get playtimeAppsLength() {
    return appsLengthByType(this.allPartnerApps, CAMPAIGN_TYPE_PLAYTIME)
  }
  get advanceAppsLength() {
    return appsLengthByType(this.allPartnerApps, CAMPAIGN_TYPE_ADVANCE)
  }
  get advancePlusAppsLength() {
    return appsLengthByType(this.allPartnerApps, CAMPAIGN_TYPE_ADVANCE_PLUS)
  }
  get usersChoicePackageName() {
    return pickUsersChoicePackage(this.allPartnerApps)
  }

  get isLoadingApps() {
    // The promise of the running fetch, or null, so a reader can both test it and await it.
    return this.appsLoad.running
  }
  get loadedApps() {
    // Not the same as having games: after a forced fetch that failed, or after a reset, this is
    // false while the old list stays.
    return this.appsLoad.hasLoaded
  }
  get isLoadingWelcomeBonus() {
    return this.welcomeBonusLoad.running
  }
  get isRequestingWelcomeBonus() {
    return this.welcomeBonusRequest.isRunning
  }
  get loadedWelcomeBonus() {
    return this.welcomeBonusLoad.hasLoaded
  }
  get loading() {
    return this.isLoadingWelcomeBonus !== null || this.isLoadingApps !== null
  }
  get isCheckingUsagePermission() {
    return this.permissionCheck.isRunning
  }
  get isLaunching() {
    return this.launch.isRunning
  }

  get longestRunningPromotion() {
    // Searches the list on every read, as the result isn't cached. A promotion that runs out
    // changes no observable by itself; promotionEndsIn, written each second, is what observers can
    // follow.
    return findLongestRunningPromotion(this.allPartnerApps)
  }
  get globalPromoFactor() {
    return this.longestRunningPromotion?.promoFactor ?? null
  }
  get globalBeginPromoDate() {
    return this.longestRunningPromotion?.promoStartDate ?? null
  }
  get globalEndPromoDate() {
    return this.longestRunningPromotion?.promoEndDate ?? null
  }

  /** Once for all who ask, unless forced. Never fails; without an answer in time the old games stay. */
  fetchOfferwallApps(isForced = false): Promise<void> {
    let askedAt = 0
    const askSdk = () => {
      // Set again whenever askSdk is called, so the duration logged at the end counts from the
      // latest such call and not from the start of the whole fetch.
      askedAt = performance.now()
      // An SDK that ends without an answer is one that never answers.
      return this.getApps.call().pipe(concatWith(NEVER))
    }
    // The promise of the load is returned as it is: callers may compare it with isLoadingApps,
    // which an async method would break by wrapping it.
    return this.appsLoad.run(
      () => askWithinTime('offerwall apps', askSdk, this.logger),
      ({ result, time }) => {
        // Must come first, because the three counts below are computed from this list.
        this.allPartnerApps = result
        reportAlarm('adjoe_load_ad', 'finish', {
          time,
          playtime: String(this.playtimeAppsLength),
          advance: String(this.advanceAppsLength),
          advance_plus: String(this.advancePlusAppsLength),
        })
        this.logging.logAdjoeAdLoad(performance.now() - askedAt)
      },
      error => {
        // Reached when the SDK answers with an error. The list isn't touched, so the games shown
        // so far remain.
        this.logger.error('Could not get partner apps from Adjoe', error)
        reportAlarm('adjoe_load_ad', 'fail')
      },
      isForced,
    )
  }

  /** Begins anew also while the first fetch still runs: it may hang. */
  refreshOfferwallApps(isForced = false): Promise<void> {
    // True while a fetch runs, none has succeeded and there is nothing to show; then the running
    // fetch is replaced. With games in the list an unforced refresh joins the running fetch, or
    // does nothing once they are loaded.
    const isFirst = this.isLoadingApps !== null && !this.loadedApps && this.allPartnerApps.length === 0
    return this.fetchOfferwallApps(isForced || isFirst)
  }

  hasLoadedOfferwallApps() {
    return this.loadedApps
  }

  setHasLoadedOfferwallApps(hasLoaded: boolean) {
    // Setting false makes the next unforced fetch ask the SDK again, without breaking off one that
    // runs.
    this.appsLoad.setHasLoaded(hasLoaded)
  }

  /** For an app that goes to the background: a fetch that runs ends, and the next one starts anew. */
  resetLoadingState() {
    this.appsLoad.reset()
  }

  findOfferwallAppWithAppId(packageName: string): PartnerApp | undefined {
    // The first match, or undefined where the offerwall doesn't have the game.
    return this.allPartnerApps.find(app => app.packageName === packageName)
  }

  /** Reports each game once, until the impressions are reset. */
  handleOfferwallImpression(viewableItems: GameImpression[]) {
    const impressions = getNewImpressions(viewableItems, this.alreadyLoggedImpressions)
    // Noted before anything is sent, so a report that fails isn't repeated when the game scrolls
    // into view again. A new array is needed, as the list is observed by reference.
    this.alreadyLoggedImpressions = [...this.alreadyLoggedImpressions, ...impressions.map(({ item }) => item)]
    for (const { item, index } of impressions) {
      // Place 0 is a valid one, hence the comparison with null and not a test for a falsy index.
      if (index === null) this.logger.error('Could not log impression', new Error('Index is null'))
      else this.logOfferwallImpression(item, index)
    }
  }

  logOfferwallImpression(app: PartnerApp, index: number, placement = 'discover') {
    // Two separate reports: this one carries place and promotion and is made at once, while the
    // next tells the SDK and may fail on its own, which ends up in the log.
    this.logging.logAdjoeAdShow(app, index, this.getPromotionDetailsForApp(app), placement)
    this.ask(this.reportImpression.call({ app }), 'Could not log impression')
  }

  resetImpressions() {
    this.alreadyLoggedImpressions = []
  }

  isPromotionRunningForApp(app: PartnerApp) {
    return isPromotionRunning(app)
  }

  getPromotionDetailsForApp(app: PartnerApp): AdPromotion | undefined {
    // A game without a factor, or with factor 0, counts as having no promotion, as does one whose
    // promotion isn't running now.
    return app.promoFactor && isPromotionRunning(app) ? { provider: 'adjoe', factor: app.promoFactor } : undefined
  }

  startTimeTicker() {
    // Clears a ticker that may still run; otherwise its handle would be overwritten and nothing
    // could stop it any more.
    this.stopTimeTicker()
    this.timeTicker = setInterval(this.countDown, 1000)
    // Shows the first value at once instead of after a second. It comes after setInterval, so that
    // a countdown already at 0 can clear the interval just made.
    this.countDown()
  }

  stopTimeTicker() {
    clearInterval(this.timeTicker)
    this.timeTicker = undefined
  }

  /** Opens the game, or its store page where it isn't installed. */
  async launchApp(app: PartnerApp): Promise<LaunchResult> {
    const result = await this.launch.open(app)
    // A press that is refused because another launch runs has no error and isn't logged.
    if (result.error) this.logger.error('Could not execute engaged click', result.error)
    return result
  }

  getReceivedWelcomeBonus(): Promise<void> {
    // The error callback only logs, and the returned promise resolves even then. Since a failure
    // doesn't count as loaded, the next call looks again.
    return this.welcomeBonusLoad.run(
      () => this.getWelcomeBonus.call(),
      ({ welcomeBonusReceived, value }) => {
        this.isWelcomeBonusReceived = welcomeBonusReceived
        this.welcomeBonusCoins = value.amount
      },
      error => this.logger.error('Could not get welcome bonus', error),
    )
  }

  requestWelcomeBonus(): Promise<void> {
    // The error handler sits inside the stream, so a bonus found by looking it up takes the same
    // way as a regular answer: fields, wallet, sheet. The notice shows only if that lookup finds
    // nothing.
    return this.welcomeBonusRequest.run(
      () => this.grantWelcomeBonus.call().pipe(catchError(error => this.findLostWelcomeBonus(error))),
      ({ amount }) => {
        this.welcomeBonusCoins = amount
        this.isWelcomeBonusReceived = true
        // The balance comes from the backend, so it is fetched anew and not added up here.
        this.wallet.reloadWallet()
        this.bottomSheet.setBottomSheetContent(BottomSheetContentState.WELCOME_BONUS)
      },
      () => platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long'),
    )
  }

  async enablePushwoosh() {
    const isEnabled = await this.ask(this.enablePush.call(), 'Could not enable pushwoosh')
    // The action ended at the await, so the write needs one of its own. After a failure ask gives
    // undefined, which turns the flag off even if it was on.
    runInAction(() => {
      this.isPushwooshEnabled = isEnabled ?? false
    })
  }

  setEmailToPushWoosh(email: string) {
    return this.ask(this.sendEmail.call({ email }), 'Opt In Email: Failed to set', () =>
      this.logger.info('Opt In Email: Successfully set'),
    )
  }

  sendRevenueEventsToFacebook() {
    return this.ask(this.sendRevenueEvents.call(), 'Failed to retrieve revenue event messages')
  }

  getAdjoeTestGroup() {
    return this.ask(this.askAdjoeTestGroup.call(), 'Unable to get adjoe test group', testGroup => {
      // An empty answer or 0 keeps the group known so far.
      this.adjoeTestGroup = testGroup || this.adjoeTestGroup
    })
  }

  getAttributionTestGroup() {
    return this.ask(this.askAttributionTestGroup.call(), 'Unable to get attribution test group')
  }

  async acceptTos() {
    await this.ask(this.acceptTerms.call(), 'Could not accept TOS', () => {
      this.isTosAccepted = true
    })
    // ask doesn't throw, so the flag is what tells whether the terms were accepted; an answer that
    // ends without a value leaves it false too.
    if (!this.isTosAccepted) platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
  }

  checkUsagePermissionAccepted(): Promise<void> {
    // isCheckingUsagePermission is true for as long as this runs.
    return this.permissionCheck.run(
      () => this.checkPermission.call(),
      isAccepted => {
        this.usagePermissionAccepted = isAccepted
      },
      error => this.logger.error('Could not check usage permission', error),
    )
  }

  openUsagePermissionSettings() {
    this.openPermissionSettings.call().subscribe()
  }

  /** Throws for an event that the SDK doesn't know, and for one about a game that lacks the game. */
  sendAdjoeOfferwallEvent(event: OfferwallEvent) {
    // The call is evaluated before ask is entered, so what it throws at once reaches the caller;
    // errors that come through the stream are only logged.
    this.ask(this.sendOfferwallEvent.call(event), `Could not send Adjoe offerwall ${event.type} event`)
  }

  logVideoEvent(video: { appId: string; event: VideoEvent }) {
    this.ask(this.sendVideoEvent.call(video), 'Could not log video event')
  }

  showEmptyProgressSnackbar() {
    // Asking again while it shows doesn't prolong it: the eight seconds count from the first call,
    // and no second timer is set.
    if (this.isEmptyProgressSnackbarVisible) return
    this.isEmptyProgressSnackbarVisible = true
    setTimeout(this.hideEmptyProgressSnackbar, SNACKBAR_DURATION_MS)
  }

  setClickedAppForPotentialInstall(packageName: string) {
    // Repeats are kept: pressing a, b and a gives three entries. The array is replaced, as the
    // field is observed by reference.
    this.clickedAppsForPotentialInstall = [...this.clickedAppsForPotentialInstall, packageName]
  }

  setExpanded(isExpanded: boolean) {
    this.isExpanded = isExpanded
  }

  setScrollToTop(isAsked: boolean) {
    this.scrollToTop = isAsked
  }

  setShowBitlabSurvey(isAsked: boolean) {
    this.showBitlabSurvey = isAsked
  }

  /** It may have been granted, and only the answer got lost: no further request would succeed. */
  private async findLostWelcomeBonus(error: unknown) {
    this.logger.error('Could not request welcome bonus', error)
    // Without the reset, an earlier successful lookup would count as loaded and the next line
    // would ask nothing.
    this.welcomeBonusLoad.reset()
    // Doesn't throw if the lookup fails as well; isWelcomeBonusReceived then keeps its old value
    // and the check below decides.
    await this.getReceivedWelcomeBonus()
    // Either the lookup shows the bonus, or the backend refused the request because the bonus had
    // been received before.
    const isReceived =
      this.isWelcomeBonusReceived || hasBackendCode(error, NetworkErrorCodeMapping.WELCOME_BONUS_RECEIVED)
    // Thrown again, the error goes on to the failure callback of requestWelcomeBonus, which shows
    // the notice.
    if (!isReceived) throw error
    return { amount: this.welcomeBonusCoins }
  }

  private countDown() {
    const game = this.longestRunningPromotion
    // Computed from the end time and not by subtracting a second per tick, so late ticks add up to
    // no error. With 2500 ms left it gives 2500, 1500, 500 and then 0, as -500 is cut off.
    this.promotionEndsIn = game ? Math.max(0, getPromotionEndTimeMs(game) - Date.now()) : 0
    if (this.promotionEndsIn === 0) this.stopTimeTicker()
  }

  private hideEmptyProgressSnackbar() {
    this.isEmptyProgressSnackbarVisible = false
  }

  /** Never fails: without an answer it resolves with nothing, and the log tells why. */
  private async ask<T>(
    answer: Observable<T>,
    failure: string,
    onAnswer: (answer: T) => void = () => {},
  ): Promise<T | undefined> {
    try {
      // onAnswer runs for each value within an action, so it may write fields, and an error it
      // throws is logged like one of the stream. The last value is returned; the default keeps a
      // stream that ends empty from being rejected.
      return await lastValueFrom(answer.pipe(tap(value => runInAction(() => onAnswer(value)))), {
        defaultValue: undefined,
      })
    } catch (error) {
      this.logger.error(failure, error)
      return undefined
    }
  }
}
