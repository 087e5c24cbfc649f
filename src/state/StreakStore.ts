/*
 * Loads the user's daily streaks and the messages about them, and decides when to open a sheet for
 * completed tasks. `loadStreaks` hands `fetch` to a `SharedLoad`, which shares one run among
 * callers and drops its result after a reset. `fetch` waits for the restored fields, checks day,
 * configuration and level, reports play and only then asks for streaks and messages. Streaks reach
 * the state through the load's callback, while messages are added directly and so outlive a reset.
 * Completed-task messages stay, across restarts too, until their sheet is shown or closed.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { firstValueFrom, from } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { WalletEntriesData } from '@/core/backendRecords'
import { isStreakTaskCompletedMessage, MessageQueueChannel, type QueueMessage, type Streak } from '@/core/engagement'
import type { ILogger } from '@/core/ILogger'
import type { PartnerApp } from '@/core/partnerApp'
import { persistFields } from '@/data/persistFields'
import type { GetConfigsUseCase } from '@/domain/usecases/configuration/GetConfigsUseCase'
import type { GetActiveStreaksUseCase } from '@/domain/usecases/engagement/GetActiveStreaksUseCase'
import type { GetMessagesUseCase } from '@/domain/usecases/engagement/GetMessagesUseCase'
import type { GetAccountLevelUseCase } from '@/domain/usecases/wallet/GetAccountLevelUseCase'
import { getTimeUntilMidnightInMs } from '@/util/countdown'
import { getCalendarDaysBetween, readInstant, startOfDay } from '@/util/dates'
import { hasCompletedTodaysTask, sortStreaks, sumOpenRewards, sumRewards } from '@/util/engagement/streaks'
import { getEntriesOfGame } from '@/util/getEntriesOfGame'
import { isBelowPayoutLevel } from '@/util/payout/accountLevels'
import { isStreakTaskCompletedWalletEntry } from '@/util/walletEntryKinds'
import type { BottomSheetStore } from './BottomSheetStore'
import { SharedLoad } from './SharedLoad'
import type { UsageStore } from './UsageStore'
import type { WalletStore } from './WalletStore'

/** The user's daily streaks: one game each, played every day for a growing reward. */
export class StreakStore {
  /**
   * The same order as the constructor's parameters; change both together.
   */
  static readonly needs = [
    'GetActiveStreaksUseCase',
    'GetMessagesUseCase',
    'UsageStore',
    'GetAccountLevelUseCase',
    'BottomSheetStore',
    'GetConfigsUseCase',
    'WalletStore',
    'Logger',
  ] as const

  streaksData: Streak[] = []
  /** What the user hasn't been told yet. */
  messagesData: QueueMessage[] = []
  /** As the last load found it. */
  streaksUnlocked = false
  /**
   * Goes from false to true and never back, and is stored, so a user who drops below the level
   * keeps the unlocked view.
   */
  hadStreaksUnlockedBefore = false
  /**
   * True for an empty list as well, so by itself it doesn't show that anything was played.
   */
  completedAllTasks = false
  shownTutorialScreen = false
  /** The start of the day of the last load; a text once it was restored. */
  lastDayOpened: Date | string | null = null
  showIconAnimation = false
  /**
   * This and the two fields below hold until the first configuration arrives; `fetch` falls back
   * to the same values where the backend names none.
   */
  configNumRecommendedApps = 3
  configMaxStreaks = 2
  /** Package names. */
  promotedApps: string[] = []

  /**
   * Made without a patience, so those who wait do so until the load ends or is reset.
   */
  private readonly streaksLoad = new SharedLoad()
  /**
   * `fetch` awaits this before it reads or adds to the stored fields.
   */
  private readonly restored: Promise<void>

  constructor(
    private readonly getActiveStreaks: GetActiveStreaksUseCase,
    private readonly getMessages: GetMessagesUseCase,
    private readonly usage: UsageStore,
    private readonly getAccountLevel: GetAccountLevelUseCase,
    private readonly bottomSheet: BottomSheetStore,
    private readonly getConfigs: GetConfigsUseCase,
    private readonly wallet: WalletStore,
    private readonly logger: ILogger,
  ) {
    // These are watched by reference: assigning a new value is noticed, a `push` into the array is
    // not. That is why each change builds a new array.
    makeAutoObservable(this, {
      streaksData: observableRef,
      messagesData: observableRef,
      lastDayOpened: observableRef,
      promotedApps: observableRef,
    })
    // These four outlive a restart. The streaks don't and are loaded again.
    this.restored = persistFields(
      this,
      'streakStore',
      ['shownTutorialScreen', 'messagesData', 'hadStreaksUnlockedBefore', 'lastDayOpened'],
      logger,
    )
  }

  get streaks() {
    return this.streaksData
  }
  get messages() {
    return this.messagesData
  }
  get isStreaksUnlocked() {
    return this.streaksUnlocked || this.hadStreaksUnlockedBefore
  }
  get loading() {
    return this.streaksLoad.running !== null
  }
  get isLoading() {
    return this.loading
  }
  /**
   * Also true after a failed load, so it says that asking is over and not that streaks arrived.
   */
  get loadedStreaks() {
    return this.streaksLoad.hasLoaded
  }
  get hasLoadedStreaksThisSession() {
    return this.loadedStreaks
  }
  /**
   * Streaks of an earlier load survive a reset, so this can stay true while a new load runs.
   */
  get hasLoadedStreaksOnce() {
    return this.loadedStreaks || this.streaksData.length > 0
  }
  get hasCompletedAllTasks() {
    return this.completedAllTasks
  }
  get hasShownTutorialScreen() {
    return this.shownTutorialScreen
  }
  /**
   * A setter despite its name: it is used by assignment, not by a call.
   */
  set setTutorialScreenShown(isShown: boolean) {
    this.shownTutorialScreen = isShown
  }
  get mainStreakListLength() {
    return this.configNumRecommendedApps
  }
  get maxStreaks() {
    return this.configMaxStreaks
  }
  get shouldShowMainAppBarIconAnimation() {
    return this.showIconAnimation
  }
  get freeStreakSlots() {
    // The limit may be lowered under streaks that already run: 2 allowed with 3 running gives 0,
    // not -1.
    return Math.max(0, this.configMaxStreaks - this.streaksData.length)
  }

  /** Once until the next `resetLoadingState`, with or without success. Never fails. */
  loadStreaks(): Promise<void> {
    return this.streaksLoad.run(
      () => from(this.fetch()),
      streaks => {
        // No messages are passed, because `takeMessages` has added them already; passing them
        // again would double them.
        this.updateState(streaks, [])
        // Looks at the level of this load, not at `isStreaksUnlocked`: for a user now below
        // bronze, waiting messages are kept but open no sheet.
        if (this.streaksUnlocked) this.processMessages()
      },
      error => {
        this.logger.error('Failed to load streaks', error)
        // `SharedLoad` has just set the mark to false for the failure; this turns it back, so
        // nothing is asked again before the next reset.
        this.streaksLoad.setHasLoaded(true)
        // Messages restored from the last session, or fetched before the failure, are still told.
        this.processMessages()
      },
    )
  }

  /** For an app that goes to the background: the next load asks anew. */
  resetLoadingState() {
    // Cancels a running load, so its streaks no longer reach the state. The requests behind it go
    // on, and their messages are still kept.
    this.streaksLoad.reset()
  }

  /**
   * Streaks replace the old ones, while messages are appended to those still waiting.
   */
  updateState(streaks: Streak[], messages: QueueMessage[]) {
    this.streaksData = sortStreaks(streaks)
    this.messagesData = [...this.messagesData, ...messages]
    this.completedAllTasks = streaks.every(hasCompletedTodaysTask)
  }

  /**
   * Locking changes the present state only. The first unlocking also sets the icon moving,
   * whatever the day.
   */
  setStreaksUnlocked(isUnlocked: boolean) {
    this.streaksUnlocked = isUnlocked
    if (!isUnlocked) return
    if (!this.hadStreaksUnlockedBefore) this.showIconAnimation = true
    this.hadStreaksUnlockedBefore = true
  }

  /** The icon moves once a day. */
  checkAndResetDailyState() {
    const today = startOfDay(new Date())
    // The stored day may be a `Date` or text, so it is parsed first. Loads at 12:00 and 23:59
    // share one start of day and the second changes nothing; at 00:00 the next day is later and
    // the icon moves again.
    if (this.lastDayOpened !== null && readInstant(this.lastDayOpened) >= today) return
    this.showIconAnimation = true
    this.lastDayOpened = today
  }

  /** Tells of completed tasks. Nothing else that waits before them is worth a sheet. */
  processMessages() {
    // Failed, done, failed, done becomes done, failed, done: only what stands before the first
    // completed task is dropped. With none completed the whole list is emptied.
    const first = this.messagesData.findIndex(isStreakTaskCompletedMessage)
    this.messagesData = first < 0 ? [] : this.messagesData.slice(first)
    if (first >= 0) {
      this.bottomSheet.setBottomSheetContentWithQueue(BottomSheetContentState.DAILY_STREAK_TASK_COMPLETED)
    }
  }

  /** All completed tasks that the user hasn't been told of. */
  getNextStreakTaskCompletionBottomSheetData() {
    // A message without a task contributes nothing instead of breaking the sums.
    const tasks = this.messagesData.filter(isStreakTaskCompletedMessage).flatMap(({ task }) => task ?? [])
    if (tasks.length === 0) return undefined
    const days = tasks.map(({ day }) => readInstant(day)).sort((one, other) => one.getTime() - other.getTime())
    // Counts the span from the earliest to the latest day, both included: tasks of 1 and 4 May
    // give 3 days between and so 4, though only two tasks were completed.
    return {
      consecutiveDays: getCalendarDaysBetween(days[0], days[days.length - 1]) + 1,
      totalReward: sumRewards(tasks),
      totalCompletedTasks: tasks.length,
    }
  }

  /**
   * Dismissed as soon as the sheet shows, so leaving the app with it open doesn't bring it back.
   * The wallet is reloaded because the rewards are booked by the backend.
   */
  onShownTasksCompletedBottomSheet() {
    this.dismissAllTaskCompletionMessages()
    this.wallet.reloadWallet()
  }

  /**
   * With the completed ones gone, `processMessages` finds nothing to tell, clears the remaining
   * messages and opens no sheet.
   */
  onClosedTasksCompletionBottomSheet() {
    this.dismissAllTaskCompletionMessages()
    this.processMessages()
  }

  dismissAllTaskCompletionMessages() {
    this.messagesData = this.messagesData.filter(message => !isStreakTaskCompletedMessage(message))
  }

  onClickedMainAppBarStreakIcon() {
    // Stays still until `checkAndResetDailyState` meets a new day.
    this.showIconAnimation = false
    this.bottomSheet.setBottomSheetContentWithQueue(BottomSheetContentState.STREAKS_INFO)
  }

  /** As many as the list has room for beside the streaks, promoted games first. */
  getRecommendedAppsToShow(apps: PartnerApp[]): PartnerApp[] {
    const isPromoted = ({ packageName }: PartnerApp) => this.isPromotedForStreaks(packageName)
    // Both groups keep the order in which the apps were given.
    const inOrder = [...apps.filter(isPromoted), ...apps.filter(app => !isPromoted(app))]
    // With 3 places and 2 streaks one app is shown; with more streaks than places the lower bound
    // of 0 keeps `slice` from counting from the end.
    return inOrder.slice(0, Math.max(0, this.configNumRecommendedApps - this.streaksData.length))
  }

  isPromotedForStreaks(packageName: string): boolean {
    return this.promotedApps.includes(packageName)
  }

  getStreakForApp(appId: string): Streak | undefined {
    return this.streaksData.find(streak => streak.appId === appId)
  }

  getRemainingCoins(appId: string): number {
    // A game without a streak has no open rewards and gives 0.
    return sumOpenRewards(this.getStreakForApp(appId)?.tasks ?? [])
  }

  /**
   * Counts what the wallet has booked for this game's streak tasks; an entry without an amount
   * adds 0.
   */
  getCollectedCoins(appId: string, entries: readonly WalletEntriesData[]): number {
    return getEntriesOfGame(entries, appId)
      .filter(isStreakTaskCompletedWalletEntry)
      .reduce((sum, { value }) => sum + (value.amount ?? 0), 0)
  }

  /**
   * A completed reward moves from the open part to the wallet part, so the entries passed in have
   * to be current for the sum to hold.
   */
  getTotalCoins(appId: string, entries: readonly WalletEntriesData[]): number {
    return this.getRemainingCoins(appId) + this.getCollectedCoins(appId, entries)
  }

  /** The same for every game. */
  getPredictedCoinsPerWeek(_app: PartnerApp) {
    return 350
  }

  getPredictedTotalCoins(_app: PartnerApp) {
    return 27_000
  }

  countdownInMs() {
    return getTimeUntilMidnightInMs()
  }

  /** Asks for nothing where the user's level is too low for streaks. */
  private async fetch(): Promise<Streak[]> {
    // Otherwise the day check could see no earlier day and move the icon again, and restored
    // messages could collide with new ones.
    await this.restored
    // Before the first request, so a new day moves the icon even when the load fails.
    this.checkAndResetDailyState()
    const [configs, level] = await Promise.all([
      firstValueFrom(
        this.getConfigs.call('dailyStreakMainListLength', 'promotedStreakGames', 'dailyStreakMaxConcurrentStreaks'),
      ),
      firstValueFrom(this.getAccountLevel.call()),
    ])
    const isUnlocked = !isBelowPayoutLevel(level, 'bronze')
    runInAction(() => {
      this.configNumRecommendedApps = configs.dailyStreakMainListLength ?? 3
      this.promotedApps = configs.promotedStreakGames ?? []
      this.configMaxStreaks = configs.dailyStreakMaxConcurrentStreaks ?? 2
      this.setStreaksUnlocked(isUnlocked)
    })
    // The empty list is a valid answer: it replaces earlier streaks and counts as loaded. Neither
    // usage nor messages are touched.
    if (!isUnlocked) {
      this.logger.info('user is below payout level bronze -> not loading streaks')
      this.logger.info('streaks: user is not bronze level')
      return []
    }
    this.logger.info('streaks: send usage')
    // Has to end before the streaks are asked for, so that they already include what was just
    // played.
    await this.usage.reportPlay()
    const streaks = await firstValueFrom(this.getActiveStreaks.call())
    this.logger.info('streaks: get streaks messages')
    // A failure here fails the whole load, and the streaks fetched above are not taken over.
    await this.takeMessages()
    this.logger.info('loaded streaks', { appIds: streaks.map(({ appId }) => appId).join(', ') })
    this.logger.info('streaks: finished loading')
    // Returned rather than assigned, so that a reset in the meantime can still discard them.
    return streaks
  }

  /** The backend gives them only once, so they count also when the app was left meanwhile. */
  private async takeMessages() {
    const messages = await firstValueFrom(this.getMessages.call(MessageQueueChannel.DAILY_STREAKS))
    // Written straight to the state, outside the callback that a reset would cancel. The list is
    // read only now, after the answer, so messages dismissed during the wait don't come back.
    runInAction(() => {
      this.messagesData = [...this.messagesData, ...messages]
    })
  }
}
