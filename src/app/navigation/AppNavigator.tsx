/*
 * Builds the stack of pages from one table and remembers where the focus was on each page that is
 * left. The entries of SCREENS become the screens of the navigator in their written order. The
 * blur and focus listeners share one Map: the page that loses the focus writes its place, and the
 * page that gains it reads its own and is led back there.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { type ComponentType, useState } from 'react'
import { appTheme } from '@/core/theme/appTheme'
import { getFocused } from '@/platform/focus'
import { leadTo } from '@/ui/kit/RepeatedPresses'
import { ROUTES, type StackRoutes } from '@/util/navigation/routes'
import { AcceptTosScreen } from '@/vantrel/screens/AcceptTosScreen'
import { GameDetailsScreen } from '@/vantrel/screens/GameDetailsScreen'
import { GamesPreviewScreen } from '@/vantrel/screens/GamesPreviewScreen'
import { ProfileDetailsScreen } from '@/vantrel/screens/ProfileDetailsScreen'
import { RejectTosScreen } from '@/vantrel/screens/RejectTosScreen'
import { RewardDetailsScreen } from '@/vantrel/screens/RewardDetailsScreen'
import { SplashGround, SplashScreen } from '@/vantrel/screens/SplashScreen'
import { TosDetailsScreen } from '@/vantrel/screens/TosDetailsScreen'
import { UsagePermissionRequestScreen } from '@/vantrel/screens/UsagePermissionRequestScreen'
import { WalletScreen } from '@/vantrel/screens/WalletScreen'
import { WelcomeScreen } from '@/vantrel/screens/WelcomeScreen'
import { laterPart } from '../laterParts'
import { TabNavigator } from './TabNavigator'

const Stack = createNativeStackNavigator<StackRoutes>()

/**
 * Made once, outside the navigator, because each call of laterPart returns a new component type
 * and React would mount the page anew for it. SplashGround is drawn until the part has been
 * fetched.
 */
const AgeAndGender = laterPart('AgeAndGenderScreen', SplashGround)

/** Each runs when it is first drawn. */
const SCREENS = {
  // No initialRouteName is given, so the stack starts with this entry because it stands first.
  // Putting another one above it would change where the app begins.
  [ROUTES.SPLASH]: () => SplashScreen,
  [ROUTES.WELCOME]: () => WelcomeScreen,
  [ROUTES.ACCEPT_TOS]: () => AcceptTosScreen,
  [ROUTES.REJECT_TOS]: () => RejectTosScreen,
  [ROUTES.TOS_DETAILS]: () => TosDetailsScreen,
  [ROUTES.USAGE_PERMISSION]: () => UsagePermissionRequestScreen,
  [ROUTES.AGE_AND_GENDER]: () => AgeAndGender,
  [ROUTES.GAMES_PREVIEW]: () => GamesPreviewScreen,
  [ROUTES.MAIN]: () => TabNavigator,
  [ROUTES.WALLET]: () => WalletScreen,
  [ROUTES.PROFILE_DETAILS]: () => ProfileDetailsScreen,
  [ROUTES.REWARD_DETAILS]: () => RewardDetailsScreen,
  // The check against StackRoutes below makes the compiler refuse the table if one of the routes
  // has no entry.
  [ROUTES.GAME_DETAILS]: () => GameDetailsScreen,
} satisfies Record<keyof StackRoutes, () => ComponentType>

/** The app's pages. Every start begins at the first. Who comes back to a page is where they left it. */
export function AppNavigator() {
  // Created once by the initializer and kept for the life of the navigator. It is changed in place
  // and without the setter, so noting a place causes no drawing.
  const [places] = useState(() => new Map<string, ReturnType<typeof getFocused>>())
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        contentStyle: { backgroundColor: appTheme.colors.primarySurface },
      }}
      screenListeners={({ route }) => ({
        // The key stands for one entry in the stack and not for the route's name, so two open
        // pages of the same route keep separate places.
        blur: () => places.set(route.key, getFocused()),
        // A page shown for the first time has no place yet and is left alone. Going from MAIN to
        // WALLET notes the place on MAIN, and the way back finds it here.
        focus: () => {
          const place = places.get(route.key)
          if (place) leadTo(place)
        },
      })}
    >
      {Object.entries(SCREENS).map(([name, getComponent]) => (
        <Stack.Screen key={name} name={name as keyof StackRoutes} getComponent={getComponent} />
      ))}
    </Stack.Navigator>
  )
}
