import { NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react'
import type { ReactElement } from 'react'
import { Text } from 'react-native'
import { AppProviders } from '@/app/AppProviders'
import { ModalHost } from '@/ui/kit/ModalHost'
import { navigationRef } from '@/util/navigation/navigationRef'
import { ROUTES } from '@/util/navigation/routes'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { settled } from './settled'

const Stack = createNativeStackNavigator<ParamListBase>()
const ALL_ROUTES = [...new Set<string>([...Object.values(ROUTES), ...Object.values(ScreenNames)])]

/**
 * Draws a screen or a part of one with all that the app has around it, and waits until it has its size. Every other
 * route shows its name and parameters: `renderScreen(<RewardsScreen />)`, then `screen.findByText('RewardDetails')`.
 */
export async function renderScreen(content: ReactElement, name = 'Screen', params?: object) {
  // As in the app's page: what lies beside it counts as a modal.
  const container = document.body.appendChild(document.createElement('div'))
  container.id = 'phone'
  const drawn = render(
    <AppProviders>
      <ModalHost>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name={name} initialParams={params}>
              {() => content}
            </Stack.Screen>
            {ALL_ROUTES.filter(route => route !== name).map(route => (
              <Stack.Screen key={route} name={route}>
                {props => <Text>{[route, JSON.stringify(props.route.params)].join(' ').trim()}</Text>}
              </Stack.Screen>
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </ModalHost>
    </AppProviders>,
    { container },
  )
  // A layout comes a turn after the drawing, and so does that of what it brings in.
  for (let turn = 0; turn < 3; turn++) await act(settled)
  // From here on the screen also changes by itself, without a test that asks for it.
  Reflect.set(globalThis, 'IS_REACT_ACT_ENVIRONMENT', false)
  return drawn
}
