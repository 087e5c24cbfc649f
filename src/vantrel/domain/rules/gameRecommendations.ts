import type { PartnerApp } from '@/core/partnerApp'
import { ACTIVITY_EVENTS, EventType } from '@/core/usage'
import type {
  InstalledGame,
  MLUserData,
  OfferwallRecommendationRequest,
  OfferwallRecommendations,
} from '@/data/sources/MLDataSource'
import type { UsageEvent } from '@/platform/usageStatistics'
import { distinctBy } from '@/util/lists'
import cpiInfoData from '../cpiInfoData.json'

export const MOST_GAMES = 10

const getPackage = ({ packageName }: { packageName: string }) => packageName

/** What an installation is worth. Of a game's two rows the first counts: it has the higher value. */
const cpiByPackage = new Map(distinctBy(cpiInfoData, getPackage).map(({ packageName, cpi }) => [packageName, cpi]))

/** With less than this the backend's model can't tell what the user likes. */
export function hasMinimumDataForRecommendations(offeredGames: number, installedGames = 0): boolean {
  return offeredGames > 2 && installedGames >= 2
}

export function filterUsageEvents(events: readonly UsageEvent[]): UsageEvent[] {
  return events.filter(({ eventType }) => ACTIVITY_EVENTS.includes(eventType))
}

/** Where the phone doesn't tell when a game was first used, it is when it first came to the front. */
export function addInstallTimeToGames(games: readonly InstalledGame[], events: readonly UsageEvent[]): InstalledGame[] {
  const firstUses = new Map<string, number>()
  for (const { packageName, eventType, timeStamp } of events) {
    if (eventType !== EventType.ACTIVITY_RESUMED) continue
    firstUses.set(packageName, Math.min(timeStamp, firstUses.get(packageName) ?? timeStamp))
  }
  return games.map(game => ({ ...game, installTime: game.firstTimeStamp || firstUses.get(game.packageName) }))
}

type Habits = Pick<MLUserData, 'installedGames' | 'usageEvents'> & {
  deviceInfo: { uuid?: string }
  userProfile: OfferwallRecommendationRequest['data']['userProfile']
}

/** Every version but "v1" is asked for as "v2". */
export function createMLRequestPayload(
  { deviceInfo, installedGames, userProfile, usageEvents }: Habits,
  offeredGames: string[],
  version: string,
  timestamp: number,
): OfferwallRecommendationRequest {
  const userUuid = deviceInfo.uuid ?? ''
  if (version === 'v1') {
    return { userUuid, version, data: { installedGames, offeredGames, userProfile, deviceInfo } }
  }
  const events = filterUsageEvents(usageEvents)
  const games = addInstallTimeToGames(installedGames, events)
  const data = { installedGames: games, offeredGames, usageEvents: events, timestamp, userProfile, deviceInfo }
  return { userUuid, version: 'v2', data }
}

/** The games that are worth at least this part of the most valuable one; all, while the value of most isn't known. */
export function filterAppsByCpiThreshold(apps: readonly PartnerApp[], ratio = 0.3): PartnerApp[] {
  const known = apps.filter(({ packageName }) => cpiByPackage.has(packageName))
  if (known.length <= apps.length / 2) return [...apps]
  const cpiOf = ({ packageName }: PartnerApp) => cpiByPackage.get(packageName) ?? 0
  const threshold = ratio * apps.reduce((highest, app) => Math.max(highest, cpiOf(app)), 0)
  return apps.filter(app => cpiOf(app) >= threshold)
}

export function filterAndSortAppsByRecommendations(
  apps: readonly PartnerApp[],
  recommendations: OfferwallRecommendations['recommendations'] = [],
): PartnerApp[] {
  const ranks = new Map(
    distinctBy(recommendations, getPackage).map(({ packageName, rank }) => [packageName, rank ?? 0]),
  )
  const rankOf = ({ packageName }: PartnerApp) => ranks.get(packageName) ?? 0
  return apps
    .filter(({ packageName }) => ranks.has(packageName))
    .sort((one, other) => rankOf(one) - rankOf(other))
    .slice(0, MOST_GAMES)
}
