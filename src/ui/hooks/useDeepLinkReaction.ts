import { reaction } from 'mobx'
import { useEffect } from 'react'
import { navigateByRouteName } from '@/util/navigation/navigateByRouteName'
import { navigationRef } from '@/util/navigation/navigationRef'
import { useDependencies } from './useDependencies'

/** The first page of this start comes before the one that a link leads to. */
const DELAY_IN_MS = 100

/** Follows the link that opened the app, or one that comes while the calling screen shows, once the app has started. */
export function useDeepLinkReaction() {
  const { deepLinkStore, splashStore } = useDependencies()

  useEffect(() => {
    const listen = async () => {
      await deepLinkStore.initListeners()
      if (deepLinkStore.hasPendingDeepLink && !splashStore.isInitialized) await splashStore.init()
    }
    listen()
    return () => deepLinkStore.disposeListeners()
  }, [deepLinkStore, splashStore])

  useEffect(() => {
    const follow = () => {
      const { hasPendingDeepLink, routeName, routeParams } = deepLinkStore
      if (!hasPendingDeepLink || !routeName || !navigationRef.current) return
      navigateByRouteName(navigationRef.current, routeName, routeParams, splashStore.isTosAccepted)
      deepLinkStore.reset()
    }
    // The start itself takes the calling screen away: what it set off here goes on without that screen.
    return reaction(
      () => deepLinkStore.hasPendingDeepLink && splashStore.isInitialized,
      canFollow => canFollow && setTimeout(follow, DELAY_IN_MS),
      { fireImmediately: true },
    )
  }, [deepLinkStore, splashStore])
}
