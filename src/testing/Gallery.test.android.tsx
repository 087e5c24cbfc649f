/*
 * Renders the examples of each file with the native testing library and fails on whatever a phone
 * doesn't know. Foreign are host elements whose name starts with a small letter, such as div, and
 * style names missing from React Native's own list.
 */
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { AppProviders } from '@/app/AppProviders'
import { registerDependencies } from '@/app/registerDependencies'
import { ModalHost } from '@/ui/kit/ModalHost'
import { settled } from './settled'

const Stack = createNativeStackNavigator()
/**
 * Read while the module loads, because test.each needs the list before any test runs.
 */
const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(name => name.endsWith('.examples.tsx'))
// biome-ignore lint/suspicious/noReactNativeDeepImports: nothing else lists them
const { default: STYLES } = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes')

/** Elements and styles that only browsers know. */
const findForeign = () =>
  screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string').flatMap(({ type, props }) => [
    ...(/^[a-z]/.test(String(type)) ? [type] : []),
    ...Object.keys(StyleSheet.flatten(props.style) ?? {}).filter(name => !(name in STYLES)),
  ])

test.each(files)('a phone can draw what is in %s', async file => {
  // Loaded inside the test, so a file that can't be loaded fails under its own name.
  const { examples } = require(join(process.cwd(), 'src', file)) as { examples: Record<string, ComponentType> }
  registerDependencies()
  await render(
    <AppProviders>
      <ModalHost>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Examples">
              {() => Object.entries(examples).map(([name, Example]) => <Example key={name} />)}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ModalHost>
    </AppProviders>,
  )
  // Lets effects and loads finish first, since Prepared draws its children only after its effect
  // has run.
  await act(settled)
  // The list holds the names found, so a failure tells which they are.
  expect(findForeign()).toEqual([])
})
