/*
 * Decides what a press on an installed game does: ask for usage access, open the details or launch
 * the game. The caller supplies both the state of the access and the dialog, so this hook holds no
 * state.
 */
import { useNavigation } from '@react-navigation/native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { CAMPAIGN_TYPE_ADVANCE_PLUS, CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { useDependencies } from './useDependencies'

interface PressOptions {
  hasUsagePermission: boolean
  showPermissionRequestDialog: () => void
}

/** Where the list of installed games leads to. */
export function useInstalledAppsNavigation() {
  const navigation = useNavigation()
  const { appDetailsScreenStore, loggingStore, offerWallStore } = useDependencies()
  return {
    handleInstalledAppPress(app: PartnerApp, { hasUsagePermission, showPermissionRequestDialog }: PressOptions) {
      // Without the access no minute of it would count.
      if (app.campaignType === CAMPAIGN_TYPE_PLAYTIME && !hasUsagePermission) {
        showPermissionRequestDialog()
      } else if (app.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS) {
        // The store is given the app before the screen opens, as the navigation itself carries no
        // parameters.
        appDetailsScreenStore.onAppDetailClick(app)
        loggingStore.logInAppEvent(QVEvents.GAME_DETAILS_NAVIGATE_TO_BUTTON_CLICK)
        navigation.navigate(ScreenNames.APP_DETAILS)
      } else {
        // Playtime games with access end up here too, as do the types not named above.
        loggingStore.logLaunchAppButtonClick(app.packageName)
        offerWallStore.launchApp(app)
      }
    },
    handleExplorePress: () => navigation.navigate(ScreenNames.GAMES_STACK),
  }
}
