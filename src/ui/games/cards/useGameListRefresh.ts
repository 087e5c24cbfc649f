import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'

const SHORTEST_PAUSE_MS = 5000
/** The list comes in without a stutter when its data come after it. */
const TRANSITION_MS = 350

/**
 * Keeps fresh what a list of partner games shows, whenever the user comes to the list or back to the app. What it gives
 * refreshes it on demand; unless forced, it leaves alone what is a few seconds old.
 */
export function useGameListRefresh() {
  const navigation = useNavigation()
  const { clickOfferStore, iapStore, installedAppsStore, offerWallStore } = useDependencies()
  const lastRefresh = useRef(0)

  const refresh = useLatest((isForced: boolean) => {
    const now = Date.now()
    if (!isForced && now - lastRefresh.current < SHORTEST_PAUSE_MS) {
      offerWallStore.checkUsagePermissionAccepted()
      return
    }
    lastRefresh.current = now
    iapStore.fetchMessages()
    offerWallStore.checkUsagePermissionAccepted()
    offerWallStore.sendRevenueEventsToFacebook()
    clickOfferStore.loadClickOffers()
    offerWallStore.fetchOfferwallApps(isForced || !offerWallStore.hasLoadedOfferwallApps())
    installedAppsStore.fetchInstalledApps()
    offerWallStore.resetImpressions()
  })

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => refresh(false), TRANSITION_MS)
      return () => clearTimeout(timer)
    }, [refresh]),
  )
  useAppState({ onForeground: () => refresh(navigation.isFocused()) })
  return refresh
}
