import { defer, map, type Observable } from 'rxjs'
import { EventFrequency, type UsageApp } from '@/core/usage'
import { platform } from '@/platform/platform'
import type { UsageEvent } from '@/platform/usageStatistics'
import { addDays, addYears, endOfDay, getMidnight, getWeekdayKey, startOfDay } from '@/util/dates'
import { type Contract, startNow } from '@/util/streams'
import type { RxRemoteProvider } from '../api/RxAxiosProvider'
import { convertQueryUsageStatsToUsageApps, extractUsageAppsFromEvents } from './usageApps'

const MIN_SECONDS = 60

/** Which games were played and for how long, as Android's usage statistics tell. */
export class UsageDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  /** The games of the last year, the most played first; without a limit, or with 0, all of them. */
  getTopApps(limit?: number): Observable<UsageApp[]> {
    return defer(async () => {
      const events = await queryEvents(addYears(new Date(), -1))
      // Android forgets events after some days, so that the year begins with the first that it still has.
      const apps = extractUsageAppsFromEvents(events, events[0]?.timeStamp)
      const games = await findGames(apps.sort((one, other) => other.totalTimeInForeground - one.totalTimeInForeground))
      return limit ? games.slice(0, limit) : games
    })
  }

  getAllUsedAppsSince(since: Date): Observable<UsageApp[]> {
    return defer(async () => {
      const events = await queryEvents(since)
      return findGames(extractUsageAppsFromEvents(events, since.getTime()))
    })
  }

  /** Reaches further back than the events do. */
  getAllUsedAppsSinceWithInterval(since: Date): Observable<UsageApp[]> {
    return defer(async () => {
      const { INTERVAL_YEARLY } = EventFrequency
      const records = await platform.usageStatistics.queryUsageStats(INTERVAL_YEARLY, since.getTime(), Date.now())
      return findGames(convertQueryUsageStatsToUsageApps(records))
    })
  }

  getUsageEvents(start: Date, end: Date): Observable<UsageEvent[]> {
    return defer(() => queryEvents(start, end))
  }

  sendUsageEvents(events: UsageEvent[]): Observable<void> {
    const usages = events.map(({ packageName, timeStamp, eventType }) => ({
      packageId: packageName,
      timeStamp,
      eventType,
    }))
    return this.api.post('/offerwall/v1/game-usage', { sid: generateUsageSID(events), usages }).pipe(map(() => {}))
  }

  /** Seconds that the apps were in front together, by weekday ("Mon"), for seven days from the start's day on. */
  getCurrentWeekDailyUsage(apps: ReadonlySet<string>, start: Date): Observable<Map<string, number>> {
    return startNow(async () => {
      if (apps.size === 0) return new Map()
      const days = Array.from({ length: 7 }, (_, index) => addDays(startOfDay(start), index))
      const seconds = await Promise.all(days.map(day => getSecondsOfDay(apps, day)))
      return new Map(days.map((day, index) => [getWeekdayKey(day), seconds[index]]))
    })
  }
}

export type UsageDataSource = Contract<UsageDataSourceImpl>

function queryEvents(start: Date, end = new Date()): Promise<UsageEvent[]> {
  return platform.usageStatistics.queryEvents(start.getTime(), end.getTime())
}

async function findGames(apps: UsageApp[]): Promise<UsageApp[]> {
  const games = await Promise.all(
    apps
      .filter(({ totalTimeInForeground }) => totalTimeInForeground > MIN_SECONDS)
      .map(async app => {
        const facts = await platform.usageStatistics.getPackageInfo(app.packageName)
        return facts?.isGame ? [{ ...app, appName: facts.name || app.appName, icon: facts.icon, isGame: true }] : []
      }),
  )
  return games.flat()
}

async function getSecondsOfDay(apps: ReadonlySet<string>, day: Date): Promise<number> {
  const events = await queryEvents(day, endOfDay(day))
  const end = Math.min(getMidnight(day).getTime(), Date.now())
  return extractUsageAppsFromEvents(events, day.getTime(), end)
    .filter(({ packageName }) => apps.has(packageName))
    .reduce((sum, { totalTimeInForeground }) => sum + totalTimeInForeground, 0)
}

/** The same for the same events, so that the backend can tell a report that reaches it twice. */
function generateUsageSID(events: UsageEvent[]): string {
  return [events[0]?.timeStamp, events.at(-1)?.timeStamp, events.length].join('-')
}
