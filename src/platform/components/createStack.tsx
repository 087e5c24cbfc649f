/*
 * Builds a stack navigator out of plain views. `StackRouter` decides which routes there are and
 * which is current, and `Stack` draws them all in order, each filling the same area. Of a page's
 * options only `contentStyle` is used here.
 */
import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native'
import type { createNativeStackNavigator, NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'

const useStack = useNavigationBuilder<
  StackNavigationState<ParamListBase>,
  StackRouterOptions,
  StackActionHelpers<ParamListBase>,
  NativeStackNavigationOptions,
  object
>

function Stack(options: Parameters<typeof useStack>[1]) {
  const { state, descriptors, render } = useStack(StackRouter, options)
  // `render` puts the navigator's context around the pages. Covered ones stay mounted under their
  // route's key, so they keep their state until the route leaves the stack.
  return render(
    <View style={styles.stack}>
      {state.routes.map(({ key }, index) => (
        <View
          key={key}
          style={[
            StyleSheet.absoluteFill,
            descriptors[key].options.contentStyle,
            index !== state.index && styles.covered,
          ]}
        >
          {descriptors[key].render()}
        </View>
      ))}
    </View>,
  )
}

/** Pages one above the other. The phone's own stack brings a browser headers and motions that this app doesn't use. */
export const createStack = createNavigatorFactory(Stack) as typeof createNativeStackNavigator

const styles = StyleSheet.create({ stack: { flex: 1 }, covered: { display: 'none' } })
