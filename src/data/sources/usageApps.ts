import { ACTIVITY_EVENTS, EventType, type UsageApp } from '@/core/usage'
import type { UsageEvent, UsageStatsRecord } from '@/platform/usageStatistics'

const { ACTIVITY_RESUMED, ACTIVITY_PAUSED, ACTIVITY_STOPPED, DEVICE_SHUTDOWN } = EventType
/** What only the package itself tells. */
const UNKNOWN_FACTS = { icon: '', isGame: false }

/** How long one app was in front, from events that don't say which of its activities they are about. */
class AppUse {
  milliseconds = 0
  lastTimeUsed: number
  /** Activities in front: two for a moment when one opens the next. */
  private resumed = 0
  private lastEvent?: EventType
  /** Until the app is known to have been in the background, a pause may end what began before the first event. */
  private mayBeOpenSinceStart = true

  constructor(private readonly start: number) {
    this.lastTimeUsed = start
  }

  add(eventType: EventType, time: number) {
    this.countUpTo(time)
    if (eventType === ACTIVITY_RESUMED) {
      this.resumed++
    } else if (eventType === ACTIVITY_PAUSED) {
      if (this.resumed > 0) this.resumed--
      else if (this.mayBeOpenSinceStart) this.milliseconds = time - this.start
    }
    this.lastEvent = eventType
  }

  /** Another app came to the front. This one may go on beside it, unless it crashed: then it was stopped, not paused. */
  leave() {
    if (this.lastEvent === ACTIVITY_STOPPED) this.resumed = 0
    this.mayBeOpenSinceStart = false
  }

  end(time: number) {
    if (this.resumed > 0) this.countUpTo(time)
    this.resumed = 0
  }

  private countUpTo(time: number) {
    if (this.resumed > 0) this.milliseconds += time - this.lastTimeUsed
    this.lastTimeUsed = time
  }
}

/** Takes the events in the order of time. What is still in front at the window's end was used until then. */
export function extractUsageAppsFromEvents(events: UsageEvent[], start: number, end = Date.now()): UsageApp[] {
  const uses = new Map<string, AppUse>()
  let appInFront: string | undefined
  const endAll = (time: number) => {
    for (const [packageName, use] of uses) {
      if (packageName !== appInFront) use.leave()
      use.end(time)
    }
  }
  for (const { packageName, eventType, timeStamp } of events) {
    // A phone that goes off doesn't pause what is in front.
    if (eventType === DEVICE_SHUTDOWN) endAll(timeStamp)
    if (!ACTIVITY_EVENTS.includes(eventType)) continue
    const use = uses.get(packageName) ?? new AppUse(start)
    uses.set(packageName, use)
    if (eventType === ACTIVITY_RESUMED) {
      if (appInFront && appInFront !== packageName) use.leave()
      appInFront = packageName
    }
    use.add(eventType, timeStamp)
  }
  endAll(end)
  return Array.from(uses, ([packageName, { milliseconds, lastTimeUsed }]) => ({
    ...UNKNOWN_FACTS,
    packageName,
    appName: packageName,
    totalTimeInForeground: milliseconds / 1000,
    lastTimeUsed,
  }))
}

/** Android gives one record for every year that the window touches; an app is to be listed once. */
export function convertQueryUsageStatsToUsageApps(records: UsageStatsRecord[]): UsageApp[] {
  const apps = new Map<string, UsageApp>()
  for (const { packageName, appName, totalTimeInForeground, firstTimeStamp, lastTimeUsed } of records) {
    const known = apps.get(packageName)
    apps.set(packageName, {
      ...UNKNOWN_FACTS,
      packageName,
      appName: appName ?? packageName,
      totalTimeInForeground: (known?.totalTimeInForeground ?? 0) + totalTimeInForeground / 1000,
      firstTimeStamp: Math.min(known?.firstTimeStamp ?? firstTimeStamp, firstTimeStamp),
      lastTimeUsed: Math.max(known?.lastTimeUsed ?? 0, lastTimeUsed),
    })
  }
  return [...apps.values()]
}
