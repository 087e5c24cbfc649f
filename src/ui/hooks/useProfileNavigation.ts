/*
 * Gives a profile screen its press handlers, which lead to the about page and the affiliate page.
 * Of the two, the affiliate press is also logged, before the screen changes.
 */
import { useNavigation } from '@react-navigation/native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { useDependencies } from './useDependencies'

export function useProfileNavigation() {
  const navigation = useNavigation()
  const { loggingStore } = useDependencies()
  return {
    handleSettingsPress: () => navigation.navigate(ScreenNames.PROFILE_ABOUT),
    handleAffiliatePress() {
      loggingStore.logInAppEvent(QVEvents.PROFILE_AFFILIATE_CARD_CLICK)
      navigation.navigate(ScreenNames.AFFILIATE)
    },
  }
}
