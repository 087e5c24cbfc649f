import { makeAutoObservable, observableRef, observableShallow, runInAction } from 'mobx'
import { firstValueFrom, type Observable } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import type { GamePlaytime, UsageApp } from '@/core/usage'
import { persistFields } from '@/state/persistFields'
import { isToday } from '@/util/dates'
import type { GetCurrentWeekDailyUsageUseCase } from '../domain/usecases/GetCurrentWeekDailyUsageUseCase'
import type { GetUsageDataForAllUseCase } from '../domain/usecases/GetUsageDataForAllUseCase'
import type { GetUsageDataForMonthUseCase } from '../domain/usecases/GetUsageDataForMonthUseCase'
import type { GetUsageDataForTodayUseCase } from '../domain/usecases/GetUsageDataForTodayUseCase'
import type { GetUsageDataForWeekUseCase } from '../domain/usecases/GetUsageDataForWeekUseCase'
import type { GetUsageDataUseCase } from '../domain/usecases/GetUsageDataUseCase'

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

  isFirstTimeDashboardVisit = true
  // These live as long as the store: a load changes what is in them.
  readonly topXGames: UsageApp[] = []
  readonly todayTopGames: UsageApp[] = []
  readonly weekTopGames: UsageApp[] = []
  readonly monthTopGames: UsageApp[] = []
  readonly allTopGames: UsageApp[] = []
  /** Seconds by weekday ("Mon"). */
  currentWeekDailyUsage: ReadonlyMap<string, number> = new Map()

  private runningLoads = 0
  /** The last load of each kind. */
  private readonly latestLoads = new Map<string, object>()

  constructor(
    private readonly getUsageData: GetUsageDataUseCase,
    private readonly getUsageDataForToday: GetUsageDataForTodayUseCase,
    private readonly getUsageDataForWeek: GetUsageDataForWeekUseCase,
    private readonly getUsageDataForMonth: GetUsageDataForMonthUseCase,
    private readonly getUsageDataForAll: GetUsageDataForAllUseCase,
    private readonly getCurrentWeekDailyUsage: GetCurrentWeekDailyUsageUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable<this, 'latestLoads'>(this, {
      topXGames: observableShallow,
      todayTopGames: observableShallow,
      weekTopGames: observableShallow,
      monthTopGames: observableShallow,
      allTopGames: observableShallow,
      currentWeekDailyUsage: observableRef,
      latestLoads: false,
      // Depends on the clock: a kept value would still be yesterday's after midnight.
      getPlayTimeTodayByGame: false,
    })
    persistFields(this, 'UsageStore', ['isFirstTimeDashboardVisit'], logger)
  }

  get loading() {
    return this.runningLoads > 0
  }
  get isLoading() {
    return this.loading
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
    return this.todayTopGames
      .filter(({ lastTimeUsed }) => isToday(new Date(lastTimeUsed)))
      .map(({ packageName, appName, totalTimeInForeground }) => ({
        packageId: packageName,
        name: appName,
        playtime: Math.round(totalTimeInForeground * 1000),
      }))
  }

  /** In milliseconds. */
  totalPlayTimeToday(excludedPackages: ReadonlySet<string>): number {
    return this.getPlayTimeTodayByGame
      .filter(({ packageId }) => !excludedPackages.has(packageId))
      .reduce((sum, { playtime }) => sum + playtime, 0)
  }

  loadTopXApps(count: number) {
    return this.loadList(this.topXGames, () => this.getUsageData.call(count), 'Failed to load top apps')
  }

  loadTodayTopApps() {
    return this.loadList(
      this.todayTopGames,
      () => this.getUsageDataForToday.call(),
      'Failed to load top apps for today',
    )
  }

  loadWeekTopApps(since: Date) {
    return this.loadList(
      this.weekTopGames,
      () => this.getUsageDataForWeek.call(since),
      'Failed to load top apps for the week',
    )
  }

  loadMonthTopApps(since: Date) {
    return this.loadList(
      this.monthTopGames,
      () => this.getUsageDataForMonth.call(since),
      'Failed to load top apps for the month',
    )
  }

  loadAllTopApps(since: Date) {
    return this.loadList(
      this.allTopGames,
      () => this.getUsageDataForAll.call(since),
      'Failed to load top apps for all time',
    )
  }

  loadCurrentWeekDailyUsage(apps: ReadonlySet<string>, startDate: Date) {
    return this.load(
      () => this.getCurrentWeekDailyUsage.call({ apps, startDate }),
      usage => {
        this.currentWeekDailyUsage = usage
      },
      'Failed to load current week daily usage',
    )
  }

  markFirstTimeSnackbarShown() {
    this.isFirstTimeDashboardVisit = false
  }

  private loadList(list: UsageApp[], ask: () => Observable<UsageApp[]>, failure: string) {
    return this.load(ask, games => list.splice(0, list.length, ...games), failure)
  }

  /** Screens ask for the same list with other dates while an answer is under way: only the last one's counts. */
  private async load<T>(ask: () => Observable<T>, onAnswer: (answer: T) => void, failure: string): Promise<void> {
    const thisLoad = {}
    this.latestLoads.set(failure, thisLoad)
    this.runningLoads++
    const end = (change?: () => void) =>
      runInAction(() => {
        this.runningLoads--
        if (this.latestLoads.get(failure) === thisLoad) change?.()
      })
    try {
      const answer = await firstValueFrom(ask())
      end(() => onAnswer(answer))
    } catch (error) {
      end()
      this.logger.error(failure, error)
    }
  }
}
