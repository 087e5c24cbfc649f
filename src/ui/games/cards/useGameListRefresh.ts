import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'

const SHORTEST_PAUSE_MS = 5000
/** Data that arrive while the screen slides in would make it stutter. */
const TRANSITION_MS = 350

/**
 * Refreshes what a list of partner games shows whenever the user comes to the list or back to the app. Returns the
 * function that does it on demand. Unless forced, it leaves data alone that are less than a few seconds old.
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
