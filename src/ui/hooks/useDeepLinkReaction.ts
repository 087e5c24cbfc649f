import { reaction } from 'mobx'
import { useEffect } from 'react'
import { navigateByRouteName } from '@/util/navigation/navigateByRouteName'
import { navigationRef } from '@/util/navigation/navigationRef'
import { useDependencies } from './useDependencies'

/** The splash opens the user's first page at the same moment, and would else take the link's page away again. */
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
    // Not cancelled with the screen: the splash, which calls this, is often gone when its link is followed.
    return reaction(
      () => deepLinkStore.hasPendingDeepLink && splashStore.isInitialized,
      canFollow => canFollow && setTimeout(follow, DELAY_IN_MS),
      { fireImmediately: true },
    )
  }, [deepLinkStore, splashStore])
}
