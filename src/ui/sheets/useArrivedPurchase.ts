import { useNavigation } from '@react-navigation/native'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ROUTES } from '@/util/navigation/routes'

/** The coins that came for a purchase inside a game, and the way from their sheet back to that game. */
export function useArrivedPurchase() {
  const { appDetailsScreenStore, iapStore, installedAppsStore } = useDependencies()
  const navigation = useNavigation()
  const iapData = iapStore.getIapData
  const keepEarning = () => {
    const game = installedAppsStore.findInstalledAppWithAppId(iapData?.packageId ?? '')
    if (game) {
      appDetailsScreenStore.onAppDetailClick(game)
      navigation.navigate(ROUTES.GAME_DETAILS)
    }
    iapStore.onCloseBottomSheet()
  }
  return { iapData, keepEarning }
}
