import type { UsageStatistics, UsageStatsRecord } from '../usageStatistics'
import { picture } from './games'
import { showUsageAccessSettings } from './offerwall'
import type { SimulatedPhone } from './SimulatedPhone'

export function createUsageStatistics(phone: SimulatedPhone): UsageStatistics {
  /** As on a phone, there is nothing to see without the access. */
  const eventsBetween = (start: number, end: number) =>
    phone.state.isUsageAccessGranted
      ? phone.state.usageEvents
          .filter(({ timeStamp }) => timeStamp >= start && timeStamp <= end)
          .sort((one, other) => one.timeStamp - other.timeStamp)
      : []

  const recordsBetween = (start: number, end: number): UsageStatsRecord[] => {
    const events = eventsBetween(start, end)
    const packages = new Set(events.map(({ packageName }) => packageName))
    return [...packages].map(packageName => {
      const times = events.filter(event => event.packageName === packageName).map(({ timeStamp }) => timeStamp)
      return {
        packageName,
        // Android's records cover whole years, whatever the window.
        totalTimeInForeground: phone.secondsPlayed(packageName) * 1000,
        firstTimeStamp: Math.min(...times),
        lastTimeUsed: Math.max(...times),
      }
    })
  }

  return {
    checkForPermission: async () => phone.state.isUsageAccessGranted,
    getAppDataUsage: async () => 0,
    queryAndAggregateUsageStats: async (start, end) =>
      Object.fromEntries(recordsBetween(start, end).map(record => [record.packageName, record])),
    queryEvents: async (start, end) => eventsBetween(start, end),
    queryEventsStats: async () => [],
    queryUsageStats: async (_interval, start, end) => recordsBetween(start, end),
    showUsageAccessSettings: async () => showUsageAccessSettings(phone),
    getPackageInfo: async packageName => {
      if (!phone.state.installed[packageName]) return null
      const app = phone.findApp(packageName)
      return { name: app.name, icon: picture(app), isGame: app.isGame }
    },
  }
}
