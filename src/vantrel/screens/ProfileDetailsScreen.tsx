import { type RouteProp, useRoute } from '@react-navigation/native'
import { settings } from '@/core/settings'
import { appTheme } from '@/core/theme/appTheme'
import { AppBarVariants } from '@/ui/kit'
import { ProfileWebPage } from '@/ui/profile/ProfileWebPage'
import type { ROUTES, StackRoutes } from '@/util/navigation/routes'
import { ZENDESK_BASE_URL } from '@/util/support/helpCenter'
import { handleNavigationStateChange } from '@/util/support/webPages'

/** A page of the backend or of the help centre. What leads away from them opens outside the app. */
export function ProfileDetailsScreen() {
  const { params } = useRoute<RouteProp<StackRoutes, typeof ROUTES.PROFILE_DETAILS>>()
  return (
    <ProfileWebPage
      {...params}
      appBar={<AppBarVariants.Secondary titleText={params.title} backgroundColor={appTheme.colors.primarySurface} />}
      onNavigate={(page, view) => handleNavigationStateChange(page, view, [settings.API_URL, ZENDESK_BASE_URL])}
    />
  )
}
