import type { NavigationProp } from '@react-navigation/native'
import { AppState } from 'react-native'
import { STREAKS_ENABLED } from '@/core/experiments'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { useDependencies } from './useDependencies'

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>

/** The daily streaks, for those users who take part in their experiment. */
export function useStreaks() {
  const { streakStore, installedAppsStore, featureFlagStore } = useDependencies()
  const isEnabled = () => featureFlagStore.is(STREAKS_ENABLED)

  const initStreaks = () => {
    if (!isEnabled() || AppState.currentState !== 'active' || streakStore.hasLoadedStreaksThisSession) return
    // The streaks are measured by what was played, and that is known of installed games only.
    installedAppsStore.refreshInstalledApps().then(() => streakStore.loadStreaks())
  }

  return {
    isInitialized: streakStore.hasLoadedStreaksThisSession && isEnabled(),
    initStreaks,
    /** Before anything else a user sees the tutorial, once. */
    openStreaks(navigation: Navigation, appId?: string) {
      if (!isEnabled()) return
      const { STREAKS_STACK, STREAKS_TUTORIAL, STREAKS_DETAILS, STREAKS_MAIN } = ScreenNames
      if (!streakStore.hasShownTutorialScreen) navigation.navigate(STREAKS_STACK, { screen: STREAKS_TUTORIAL })
      else if (!appId) navigation.navigate(STREAKS_STACK, { screen: STREAKS_MAIN })
      else navigation.navigate(STREAKS_STACK, { screen: STREAKS_DETAILS, params: { streakAppId: appId } })
    },
    onForeground: initStreaks,
    onBackground: () => streakStore.resetLoadingState(),
  }
}
