/*
 * Builds the tab navigator of the main page on React Navigation's tab router. A press on the bar
 * first emits `tabPress` and then moves the router's state. The bar follows that state directly,
 * the visible page a deferred copy of its index. A page is drawn on its first visit and afterwards
 * only hidden, so what it holds survives a switch. Mounting the navigator also stores that the
 * user is logged in.
 */
import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native'
import { type ComponentType, useDeferredValue, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ROUTES, type TabRoutes } from '@/util/navigation/routes'
import { DashboardPage } from '@/vantrel/components/dashboard/DashboardPage'
import { DiscoverScreen } from '@/vantrel/screens/DiscoverScreen'
import { ProfileScreen } from '@/vantrel/screens/ProfileScreen'
import { RewardsScreen } from '@/vantrel/screens/RewardsScreen'
import { laterPart } from '../laterParts'
import { TabBar } from './TabBar'

/**
 * Made once for the module: created during a render it would be a new component type each time,
 * and React would mount the page afresh.
 */
const GamesDashboard = laterPart('GamesDashboardScreen', DashboardPage)

/**
 * The order here is the order of the tabs. `satisfies` makes the compiler refuse a missing route,
 * and the getters hand over a component only when its screen is rendered.
 */
const SCREENS = {
  [ROUTES.GAME_LIST]: () => DiscoverScreen,
  [ROUTES.GAMES_STACK]: () => GamesDashboard,
  [ROUTES.REWARDS]: () => RewardsScreen,
  [ROUTES.PROFILE]: () => ProfileScreen,
} satisfies Record<keyof TabRoutes, () => ComponentType>

/** The main page: its tabs stay as they were left. */
export function TabNavigator() {
  const { localStorageStore } = useDependencies()
  // Who gets here is in: from now on click offers are refreshed, and who is blocked is told why.
  useEffect(() => {
    localStorageStore.setLocalStorageValue(AsyncStorageKeys.LOGGED_IN, true)
  }, [localStorageStore])
  return (
    <Tab.Navigator>
      {Object.entries(SCREENS).map(([name, getComponent]) => (
        <Tab.Screen key={name} name={name} getComponent={getComponent} />
      ))}
    </Tab.Navigator>
  )
}

/**
 * This fixes the type arguments and calls nothing; the hook itself runs in `Pages`.
 */
const useTabs = useNavigationBuilder<
  TabNavigationState<ParamListBase>,
  TabRouterOptions,
  TabActionHelpers<ParamListBase>,
  object,
  { tabPress: { data: undefined; canPreventDefault: true } }
>

function Pages(options: Parameters<typeof useTabs>[1]) {
  const { state, navigation, descriptors, render } = useTabs(TabRouter, options)
  // The bar answers a press at once; the page follows when it is drawn.
  const shown = useDeferredValue(state.index)
  // Indexes are enough to remember pages by, because the list of tabs is fixed.
  const [visited, setVisited] = useState([shown])
  // Setting state while rendering makes React render again at once, before the new page could be
  // missing on screen. The check ends the loop: with [0] and a shown index of 2 the list becomes
  // [0, 2], and the next pass leaves it alone.
  if (!visited.includes(shown)) setVisited([...visited, shown])

  const press = (index: number) => {
    const { key, name } = state.routes[index]
    // Screens may listen, to scroll to their top for example.
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
    // A press on the open tab only emits the event. A listener that calls `preventDefault` keeps
    // the user on the present page.
    if (index !== state.index && !defaultPrevented) navigation.navigate(name)
  }

  return render(
    <View style={styles.page}>
      <View style={styles.page}>
        {state.routes.map(({ key }, index) =>
          visited.includes(index) ? (
            <View key={key} style={[StyleSheet.absoluteFill, index !== shown && styles.hidden]}>
              {descriptors[key].render()}
            </View>
          ) : null,
        )}
      </View>
      <TabBar names={state.routeNames} selected={state.index} onPress={press} />
    </View>,
  )
}

/**
 * It may stand below `TabNavigator`, which reads it only when rendered, after the module has run
 * to its end.
 */
const Tab = createNavigatorFactory(Pages)()
const { primarySurface } = appTheme.colors

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: primarySurface },
  hidden: { display: 'none' },
})
