import { type ComponentType, Suspense } from 'react'
import { appTheme } from '@/core/theme/appTheme'
import { createStack } from '@/platform/components/createStack'
import { ROUTES, type StackRoutes } from '@/util/navigation/routes'
import { SplashGround, SplashScreen } from '@/vantrel/screens/SplashScreen'
import { WelcomeScreen } from '@/vantrel/screens/WelcomeScreen'
import { laterPart } from '../laterParts'

const Stack = createStack<StackRoutes>()

const SCREENS = {
  [ROUTES.SPLASH]: SplashScreen,
  [ROUTES.WELCOME]: WelcomeScreen,
  [ROUTES.ACCEPT_TOS]: laterPart('AcceptTosScreen'),
  [ROUTES.REJECT_TOS]: laterPart('RejectTosScreen'),
  [ROUTES.TOS_DETAILS]: laterPart('TosDetailsScreen'),
  [ROUTES.USAGE_PERMISSION]: laterPart('UsagePermissionRequestScreen'),
  [ROUTES.AGE_AND_GENDER]: laterPart('AgeAndGenderScreen'),
  [ROUTES.GAMES_PREVIEW]: laterPart('GamesPreviewScreen'),
  [ROUTES.MAIN]: laterPart('TabNavigator'),
  [ROUTES.WALLET]: laterPart('WalletScreen'),
  [ROUTES.PROFILE_DETAILS]: laterPart('ProfileDetailsScreen'),
  [ROUTES.REWARD_DETAILS]: laterPart('RewardDetailsScreen'),
  [ROUTES.GAME_DETAILS]: laterPart('GameDetailsScreen'),
} satisfies Record<keyof StackRoutes, ComponentType>

/** The app's pages. Every start begins at the first. */
export const AppNavigator = () => (
  <Stack.Navigator
    screenLayout={({ children }) => <Suspense fallback={<SplashGround />}>{children}</Suspense>}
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
