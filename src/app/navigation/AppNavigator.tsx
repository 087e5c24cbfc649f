import type { ComponentType } from 'react'
import { appTheme } from '@/core/theme/appTheme'
import { createStack } from '@/platform/components/createStack'
import { ROUTES, type StackRoutes } from '@/util/navigation/routes'
import { SplashGround, SplashScreen } from '@/vantrel/screens/SplashScreen'
import { WelcomeScreen } from '@/vantrel/screens/WelcomeScreen'
import { laterPart } from '../laterParts'

const Stack = createStack<StackRoutes>()

const later = (name: Parameters<typeof laterPart>[0]) => laterPart(name, SplashGround)

const SCREENS = {
  [ROUTES.SPLASH]: SplashScreen,
  [ROUTES.WELCOME]: WelcomeScreen,
  [ROUTES.ACCEPT_TOS]: later('AcceptTosScreen'),
  [ROUTES.REJECT_TOS]: later('RejectTosScreen'),
  [ROUTES.TOS_DETAILS]: later('TosDetailsScreen'),
  [ROUTES.USAGE_PERMISSION]: later('UsagePermissionRequestScreen'),
  [ROUTES.AGE_AND_GENDER]: later('AgeAndGenderScreen'),
  [ROUTES.GAMES_PREVIEW]: later('GamesPreviewScreen'),
  [ROUTES.MAIN]: later('TabNavigator'),
  [ROUTES.WALLET]: later('WalletScreen'),
  [ROUTES.PROFILE_DETAILS]: later('ProfileDetailsScreen'),
  [ROUTES.REWARD_DETAILS]: later('RewardDetailsScreen'),
  [ROUTES.GAME_DETAILS]: later('GameDetailsScreen'),
} satisfies Record<keyof StackRoutes, ComponentType>

/** The app's pages. Every start begins at the first. */
export const AppNavigator = () => (
  <Stack.Navigator
    screenOptions={{
      headerShown: false,
      contentStyle: { backgroundColor: appTheme.colors.primarySurface },
    }}
  >
    {Object.entries<ComponentType>(SCREENS).map(([name, Screen]) => (
      <Stack.Screen key={name} name={name as keyof StackRoutes} component={Screen} />
    ))}
  </Stack.Navigator>
)
