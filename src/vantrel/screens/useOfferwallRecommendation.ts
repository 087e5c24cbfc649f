import { useFocusEffect } from '@react-navigation/native'
import { when } from 'mobx'
import { useCallback, useEffect, useRef, useState } from 'react'
import type { Dependency } from '@/core/container'
import { getLogger } from '@/core/moduleLogger'
import type { PartnerApp } from '@/core/partnerApp'
import { useDependency } from '@/ui/hooks/useDependencies'
import { addYears } from '@/util/dates'
import {
  createMLRequestPayload,
  filterAndSortAppsByRecommendations,
  filterAppsByCpiThreshold,
  hasMinimumDataForRecommendations,
  MOST_GAMES,
} from '../domain/rules/gameRecommendations'

const DELAY_AFTER_FOCUS = 500
/** The offerwall's own test groups whose users see all of its games. */
const GROUPS_WITH_ALL_GAMES = [2, 3]

/** The partner games that the user is most likely to enjoy, picked once for as long as the screen lives. */
export function useOfferwallRecommendation() {
  const [offerwall] = useDependency('OfferwallStore')
  const [mlData] = useDependency('MLDataStore')
  const [recommendedApps, setRecommendedApps] = useState<PartnerApp[]>([])
  // Also before it begins: until then nobody can say that there are no games.
  const [isLoading, setIsLoading] = useState(true)
  const progress = useRef({ isBusy: false, isDone: false })

  const load = useCallback(async () => {
    const { current } = progress
    if (!offerwall || !mlData || current.isBusy || current.isDone) return
    current.isBusy = true
    setIsLoading(true)
    if (!offerwall.loadedApps) await offerwall.fetchOfferwallApps(true)
    const { games, isFinal } = await pickGames(offerwall, mlData)
    setRecommendedApps(games)
    setIsLoading(false)
    current.isDone = isFinal
    current.isBusy = false
    // The offerwall had no games yet: they are picked as soon as it has, not only when the user comes back.
    if (games.length === 0) when(() => offerwall.allPartnerApps.length > 0, load)
  }, [offerwall, mlData])

  useFocusEffect(
    useCallback(() => {
      setTimeout(load, DELAY_AFTER_FOCUS)
    }, [load]),
  )

  useEffect(() => {
    progress.current.isDone = false
    return () => {
      // The screen has gone: what still waits needn't pick any more.
      progress.current.isDone = true
    }
  }, [])

  const refetch = useCallback(() => {
    progress.current.isDone = false
    return load()
  }, [load])

  return { recommendedApps, isLoading, refetch }
}

async function pickGames(
  { allApps, adjoeTestGroup }: Dependency<'OfferwallStore'>,
  mlData: Dependency<'MLDataStore'>,
): Promise<{ games: PartnerApp[]; isFinal: boolean }> {
  if (allApps.length === 0) return { games: [], isFinal: false }
  if (GROUPS_WITH_ALL_GAMES.includes(adjoeTestGroup ?? 0)) return { games: allApps, isFinal: true }
  try {
    const recommended = await askModel(allApps, mlData)
    const games = recommended.length > 0 ? recommended : filterAppsByCpiThreshold(allApps, 0.5)
    return { games: games.slice(0, MOST_GAMES), isFinal: true }
  } catch (error) {
    getLogger().error('Error fetching ML recommendations', error)
    return { games: allApps.slice(0, MOST_GAMES), isFinal: false }
  }
}

/** Nothing when too little is known of the user, or when the model knows none of the games. */
async function askModel(apps: PartnerApp[], mlData: Dependency<'MLDataStore'>): Promise<PartnerApp[]> {
  const now = new Date()
  const { userProfile, ...habits } = await mlData.getMLData(addYears(now, -1), now)
  if (!hasMinimumDataForRecommendations(apps.length, habits.installedGames.length)) return []
  const { ageRange, gender, timeZone } = userProfile
  const offered = apps.map(({ packageName }) => packageName)
  const input = { ...habits, userProfile: { ageRange, gender, timeZone } }
  await mlData.getRecommendations(createMLRequestPayload(input, offered, 'v3', Date.now()))
  return filterAndSortAppsByRecommendations(apps, mlData.recommendations)
}
