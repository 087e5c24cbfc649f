/*
 * Keeps what the phone tells of played games: five lists for different spans, and the seconds for
 * each weekday. Each public load names its field and its use case and goes through one private
 * method, which finds the runner of that field, stores the answer and logs a failure. The lists
 * are refilled in place, whereas the weekday map is replaced. Today's minutes are derived from
 * today's list and checked against the clock at each reading. A saved flag remembers whether the
 * dashboard has greeted its user.
 */
import { makeAutoObservable, observableRef, observableShallow } from 'mobx'
import type { Observable } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import type { GamePlaytime, UsageApp } from '@/core/usage'
import { persistFields } from '@/data/persistFields'
import { SharedLoad } from '@/state/SharedLoad'
import { isToday } from '@/util/dates'
import type { GetCurrentWeekDailyUsageUseCase } from '../domain/usecases/GetCurrentWeekDailyUsageUseCase'
import type { GetUsageDataForAllUseCase } from '../domain/usecases/GetUsageDataForAllUseCase'
import type { GetUsageDataForMonthUseCase } from '../domain/usecases/GetUsageDataForMonthUseCase'
import type { GetUsageDataForTodayUseCase } from '../domain/usecases/GetUsageDataForTodayUseCase'
import type { GetUsageDataForWeekUseCase } from '../domain/usecases/GetUsageDataForWeekUseCase'
import type { GetUsageDataUseCase } from '../domain/usecases/GetUsageDataUseCase'

/** What is loaded, and what the log says when it can't be. */
const FAILURES = {
  topXGames: 'Failed to load top apps',
  todayTopGames: 'Failed to load top apps for today',
  weekTopGames: 'Failed to load top apps for the week',
  monthTopGames: 'Failed to load top apps for the month',
  allTopGames: 'Failed to load top apps for all time',
  currentWeekDailyUsage: 'Failed to load current week daily usage',
}
/**
 * One key serves for the stored field, its runner and its log message, so a new kind of load has
 * to begin with an entry in FAILURES.
 */
type Field = keyof typeof FAILURES

/** A phone that is busy, or broken, in milliseconds. */
const PATIENCE = 10_000

/**
 * Judged by the clock at the time of the call, so the same app can pass before midnight and fail
 * after it.
 */
const wasUsedToday = ({ lastTimeUsed }: UsageApp) => isToday(new Date(lastTimeUsed))

/** Which games the user played, and for how long. */
export class VXUsageStore {
  static readonly needs = [
    'GetUsageDataUseCase',
    'GetUsageDataForTodayUseCase',
    'GetUsageDataForWeekUseCase',
    'GetUsageDataForMonthUseCase',
    'GetUsageDataForAllUseCase',
    'GetCurrentWeekDailyUsageUseCase',
    'Logger',
  ] as const

  /**
   * Stays true, over restarts too, until markFirstTimeSnackbarShown is called.
   */
  isFirstTimeDashboardVisit = true
  // These live as long as the store: a load changes what is in them.
  readonly topXGames: UsageApp[] = []
  readonly todayTopGames: UsageApp[] = []
  readonly weekTopGames: UsageApp[] = []
  readonly monthTopGames: UsageApp[] = []
  readonly allTopGames: UsageApp[] = []
  /** Seconds by weekday ("Mon"). */
  currentWeekDailyUsage: ReadonlyMap<string, number> = new Map()

  /**
   * A runner for each field: a newer question for the week replaces an older one for the week, but
   * not one for the month.
   */
  private readonly loads = new Map(Object.keys(FAILURES).map(field => [field, new SharedLoad(PATIENCE)]))

  constructor(
    private readonly getUsageData: GetUsageDataUseCase,
    private readonly getUsageDataForToday: GetUsageDataForTodayUseCase,
    private readonly getUsageDataForWeek: GetUsageDataForWeekUseCase,
    private readonly getUsageDataForMonth: GetUsageDataForMonthUseCase,
    private readonly getUsageDataForAll: GetUsageDataForAllUseCase,
    private readonly getCurrentWeekDailyUsage: GetCurrentWeekDailyUsageUseCase,
    private readonly logger: ILogger,
  ) {
    // Shallow lists report entries that come and go, not changes inside an app's record, so
    // records have to be replaced rather than edited. For the weekday map just a new reference
    // counts.
    makeAutoObservable<this, 'loads'>(this, {
      topXGames: observableShallow,
      todayTopGames: observableShallow,
      weekTopGames: observableShallow,
      monthTopGames: observableShallow,
      allTopGames: observableShallow,
      currentWeekDailyUsage: observableRef,
      loads: false,
      // Depends on the clock: a kept value would still be yesterday's after midnight.
      getPlayTimeTodayByGame: false,
    })
    // Just the flag is saved. The lists start empty after a restart and have to be loaded again.
    persistFields(this, 'UsageStore', ['isFirstTimeDashboardVisit'], logger)
  }

  get loading() {
    // True while any of the fields loads, even one that the current screen doesn't show.
    return [...this.loads.values()].some(({ running }) => running)
  }
  get isLoading() {
    return this.loading
  }
  get hasLoadedToday() {
    return this.hasLoaded('todayTopGames')
  }
  get topSixUsedGames() {
    return this.topXGames.slice(0, 6)
  }
  get topXUsedGames() {
    return this.topXGames
  }
  get topUsedGamesForToday() {
    return this.todayTopGames
  }
  get topUsedGamesForWeek() {
    return this.weekTopGames
  }
  get topUsedGamesForMonth() {
    return this.monthTopGames
  }
  get topUsedGamesForAll() {
    return this.allTopGames
  }
  get currentWeekDailyUsageMap() {
    return this.currentWeekDailyUsage
  }
  get shouldShowFirstTimeSnackbar() {
    return this.isFirstTimeDashboardVisit
  }
  /** Empty after midnight, until today's games are loaded anew. */
  get getPlayTimeTodayByGame(): GamePlaytime[] {
    // The phone's totals are in seconds and claims count in milliseconds: 90 becomes 90000.
    // Rounding keeps fractions of a millisecond out.
    return this.todayTopGames.filter(wasUsedToday).map(({ packageName, appName, totalTimeInForeground }) => ({
      packageId: packageName,
      name: appName,
      playtime: Math.round(totalTimeInForeground * 1000),
    }))
  }

  /** Without an answer nobody can say that the user hasn't played. */
  hasLoaded(field: Field): boolean {
    return this.loads.get(field)?.hasLoaded ?? false
  }

  /** In milliseconds. */
  totalPlayTimeToday(excludedPackages: ReadonlySet<string>): number {
    // Builds on the getter above, so it falls to 0 at midnight as well. With 300000 and 90000
    // played and the first game excluded, 90000 remain.
    return this.getPlayTimeTodayByGame
      .filter(({ packageId }) => !excludedPackages.has(packageId))
      .reduce((sum, { playtime }) => sum + playtime, 0)
  }

  loadTopXApps(count: number) {
    return this.loadList('topXGames', () => this.getUsageData.call(count))
  }

  /**
   * A single entry from an earlier day empties the whole list, and does so before the phone is
   * asked. If that question fails, the list stays empty instead of showing yesterday's games.
   */
  loadTodayTopApps() {
    // After midnight they aren't today's any more, even if there is no answer.
    if (!this.todayTopGames.every(wasUsedToday)) this.todayTopGames.splice(0)
    return this.loadList('todayTopGames', () => this.getUsageDataForToday.call())
  }

  loadWeekTopApps(since: Date) {
    return this.loadList('weekTopGames', () => this.getUsageDataForWeek.call(since))
  }

  loadMonthTopApps(since: Date) {
    return this.loadList('monthTopGames', () => this.getUsageDataForMonth.call(since))
  }

  loadAllTopApps(since: Date) {
    return this.loadList('allTopGames', () => this.getUsageDataForAll.call(since))
  }

  loadCurrentWeekDailyUsage(apps: ReadonlySet<string>, startDate: Date) {
    return this.load(
      'currentWeekDailyUsage',
      () => this.getCurrentWeekDailyUsage.call({ apps, startDate }),
      usage => {
        // A new map has to be assigned: entries set on the old one would go unnoticed, as just the
        // reference is observed.
        this.currentWeekDailyUsage = usage
      },
    )
  }

  markFirstTimeSnackbarShown() {
    this.isFirstTimeDashboardVisit = false
  }

  private loadList(field: Exclude<Field, 'currentWeekDailyUsage'>, ask: () => Observable<UsageApp[]>) {
    // Swaps the whole content in one splice, so whoever holds the array sees the new games, and
    // observers get one change. Clearing first and adding afterwards would show them an empty list
    // in between.
    return this.load(field, ask, games => this[field].splice(0, this[field].length, ...games))
  }

  /** Screens ask anew, with other dates, before they have an answer: only the last one's counts. */
  private async load<T>(field: Field, ask: () => Observable<T>, onAnswer: (answer: T) => void): Promise<void> {
    // A failure ends in the log and not with the caller, so the promise resolves and the field
    // keeps its content. It also resolves once PATIENCE is over, and an answer that comes later is
    // still stored. Callers therefore can't take a resolved promise for a loaded field; hasLoaded
    // is there for that.
    await this.loads.get(field)?.run(ask, onAnswer, error => this.logger.error(FAILURES[field], error), true)
  }
}
