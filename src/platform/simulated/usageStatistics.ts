/*
 * Answers the app's usage-statistics queries from a simulated phone's state. Events and records
 * are both built on one filtered and sorted list, which is empty while usage access isn't granted,
 * so a query without access gives nothing instead of failing. Facts about a package need no such
 * access, only that it is installed.
 */
import type { UsageStatistics, UsageStatsRecord } from '../usageStatistics'
import { iconOf, type SimulatedApp } from './games'
import type { SimulatedPhone } from './SimulatedPhone'
import { openUsageSettings } from './settingsScreen'

export function createUsageStatistics(phone: SimulatedPhone): UsageStatistics {
  /** As on a phone, there is nothing to see without the access. */
  const eventsBetween = (start: number, end: number) =>
    phone.state.isUsageAccessGranted
      ? phone.state.usageEvents
          .filter(({ timeStamp }) => timeStamp >= start && timeStamp <= end)
          .sort((one, other) => one.timeStamp - other.timeStamp)
      : []

  // Makes one record for each package with an event in the window; a package without one is left
  // out, however long it was played.
  const recordsBetween = (start: number, end: number): UsageStatsRecord[] => {
    const events = eventsBetween(start, end)
    const packages = new Set(events.map(({ packageName }) => packageName))
    return [...packages].map(packageName => {
      // Never empty, since the packages come from these same events; otherwise the minimum would
      // be infinite.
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
    showUsageAccessSettings: () => openUsageSettings(phone),
    getPackageInfo: async packageName => {
      const app = phone.installedApps.find(installed => installed.packageName === packageName)
      return app ? { name: app.name, icon: await readIcon(app), isGame: app.isGame } : null
    },
  }
}

/**
 * Holds promises, not texts, so that calls made while a picture still loads share one request. An
 * empty result is kept as well and isn't asked for again.
 */
const icons = new Map<string, Promise<string>>()

/** The bare Base64 text of a PNG picture, as Android gives it. Without the stand-in backend there is none. */
function readIcon(app: SimulatedApp): Promise<string> {
  const address = iconOf(app)
  const icon = icons.get(address) ?? fetchIcon(address)
  icons.set(address, icon)
  return icon
}

async function fetchIcon(address: string): Promise<string> {
  // A failed request ends like a bad status, with an empty text.
  const picture = await fetch(address).catch(() => undefined)
  // `btoa` takes only characters up to code 255, so each byte becomes one character first.
  return picture?.ok ? btoa(String.fromCharCode(...new Uint8Array(await picture.arrayBuffer()))) : ''
}
