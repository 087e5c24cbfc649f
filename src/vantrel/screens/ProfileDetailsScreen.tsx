/*
 * Shows a web page described by the route's parameters, under an app bar with its title.
 * Navigation inside the page is passed to a helper along with the two base addresses that belong
 * to the app.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { settings } from '@/core/settings'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { AppBarVariants } from '@/ui/kit'
import { ProfileWebPage } from '@/ui/profile/ProfileWebPage'
import type { ROUTES, StackRoutes } from '@/util/navigation/routes'
import { ZENDESK_BASE_URL } from '@/util/support/helpCenter'
import { handleNavigationStateChange } from '@/util/support/webPages'

/** A page of the backend or of the help centre. What leads away from them opens outside the app. */
export function ProfileDetailsScreen() {
  // The sheet is meant for this screen; the other parameters go to the web page unchanged.
  const { sheet, ...page } = useRoute<RouteProp<StackRoutes, typeof ROUTES.PROFILE_DETAILS>>().params
  const { bottomSheetStore } = useDependencies()
  const navigation = useNavigation<NavigationProp<StackRoutes>>()
  // Opens the given sheet when the screen is about to be removed, and does nothing without one.
  // addListener returns its own unsubscribe function, which the effect hands back as its cleanup.
  useEffect(
    () => navigation.addListener('beforeRemove', () => sheet && bottomSheetStore.setBottomSheetContent(sheet)),
    [navigation, bottomSheetStore, sheet],
  )
  return (
    <ProfileWebPage
      {...page}
      appBar={<AppBarVariants.Secondary titleText={page.title} backgroundColor={appTheme.colors.primarySurface} />}
      onNavigate={(page, view) => handleNavigationStateChange(page, view, [settings.API_URL, ZENDESK_BASE_URL])}
    />
  )
}
