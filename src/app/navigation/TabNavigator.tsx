import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useLayoutEffect } from 'react'
import { StatusBar } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { ROUTES, type TabRoutes } from '@/util/navigation/routes'
import { DiscoverScreen } from '@/vantrel/screens/DiscoverScreen'
import { GamesDashboardScreen } from '@/vantrel/screens/GamesDashboardScreen'
import { ProfileScreen } from '@/vantrel/screens/ProfileScreen'
import { RewardsScreen } from '@/vantrel/screens/RewardsScreen'
import { TabBar } from './TabBar'

const Tab = createBottomTabNavigator<TabRoutes>()
const { primarySurface } = appTheme.colors

/** The main page: its tabs stay as they were left. */
export function TabNavigator() {
  // Before the first tab sets its own.
  useLayoutEffect(() => StatusBar.setBackgroundColor(primarySurface), [])

  return (
    <Tab.Navigator
      tabBar={props => <TabBar {...props} />}
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: primarySurface } }}
    >
      <Tab.Screen name={ROUTES.GAME_LIST} getComponent={() => DiscoverScreen} />
      <Tab.Screen name={ROUTES.GAMES_STACK} getComponent={() => GamesDashboardScreen} />
      <Tab.Screen name={ROUTES.REWARDS} getComponent={() => RewardsScreen} />
      <Tab.Screen name={ROUTES.PROFILE} getComponent={() => ProfileScreen} />
    </Tab.Navigator>
  )
}
