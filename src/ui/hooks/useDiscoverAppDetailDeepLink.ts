import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { useDependencies } from './useDependencies'

/** Opens the game that a link names, once it is in one of the lists. */
export function useDiscoverAppDetailDeepLink(packageName?: string) {
  const navigation = useNavigation()
  const { params } = useRoute()
  const { appDetailsScreenStore, installedAppsStore, offerWallStore } = useDependencies()
  const { installedApps } = installedAppsStore
  const { allApps } = offerWallStore

  // biome-ignore lint/correctness/useExhaustiveDependencies: the same link may come again
  useEffect(() => {
    const app = packageName && [...installedApps, ...allApps].find(game => game.packageName === packageName)
    if (!app) return
    appDetailsScreenStore.onAppDetailClick(app)
    navigation.navigate(ScreenNames.APP_DETAILS)
    // Else the same link would open the game again when the user comes back.
    navigation.setParams({ packageName: undefined })
  }, [packageName, installedApps, allApps, params, navigation, appDetailsScreenStore])
}
