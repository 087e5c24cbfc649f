/// <reference types="expo/types/metro-require" />
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { type ComponentType, use } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { AppProviders } from '@/app/AppProviders'
import { ErrorBoundary } from '@/app/dialogs/ErrorBoundary'
import { container } from '@/core/container'
import { firstLanguage } from '@/core/i18n/i18n'
import { installPlatform } from '@/platform/platform'
import { tellBackend, whenTold } from '@/platform/simulated/backend'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { ModalHost } from '@/ui/kit/ModalHost'
import { useAppFonts } from '@/ui/kit/useAppFonts'
import { streakGames } from './fillStreaks'

/** Each file `X.examples.tsx` exports the states of its component by their names. */
const files = require.context('..', true, /\.examples\.tsx$/)
const Stack = createNativeStackNavigator()
/**
 * Shared by the simulated viewport and the columns, so that what a component measures matches the
 * room it gets.
 */
const WIDTH = 412

// However wide the page is, a component measures a phone.
Object.defineProperty(window, 'visualViewport', {
  value: Object.assign(new EventTarget(), { width: WIDTH, height: 892, scale: 1 }),
})

/** A user like any other for all examples, on a phone of their own: what a component loads fits what it was given. */
async function startPhone() {
  // Keeps the languages of the phone that is there already, if there is one.
  const phone = new SimulatedPhone({ languages: simulatedPhone?.languages })
  Object.assign(phone.state, { isTosAccepted: true, isUsageAccessGranted: true })
  // Only games with an installDate get onto the phone, which keeps it in line with the list that
  // fillStreaks gives to the stores.
  for (const { packageName } of streakGames.filter(game => game.installDate)) {
    phone.install(phone.findApp(packageName))
    phone.play(packageName, 3600)
  }
  // Comes before the first store is resolved, so that the stores start on this phone and not on
  // the one before.
  installPlatform(phone.platform)
  await container.resolve('SplashStore').init()
  tellBackend('/sandbox', { coins: 12_480, profile: { email: 'robin@example.com' } })
  // The backend has to know the coins and the profile before the stores load again, or they would
  // keep what they had before.
  await whenTold()
  await Promise.all([container.resolve('WalletStore').reloadWallet(), container.resolve('UserStore').loadUserData()])
}
/**
 * Started once for the module: use needs the same promise at every render, and one made inside the
 * component would be new each time and suspend it again.
 */
const started = startPhone()

/** Shows every component in its states: `/?gallery`, or `/?gallery=Button` for the files whose name holds "button". */
export function Gallery() {
  use(firstLanguage)
  // Suspends until the stores are filled, so no example is mounted before its data is there. If
  // the start fails, the error is thrown here.
  use(started)
  if (!useAppFonts()) return null
  return (
    <AppProviders>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Gallery" component={Columns} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>
  )
}

/**
 * Draws one column for each file and one framed box for each example. Every example has its own
 * ErrorBoundary, so one that throws leaves a line of text in its box and the others stay, and its
 * own ModalHost.
 */
function Columns() {
  // Both a missing parameter and a bare ?gallery end as an empty text, which every path includes,
  // so all files are shown.
  const wanted = new URLSearchParams(location.search).get('gallery')?.toLowerCase() ?? ''
  // The folders count too, as the whole path is searched: "kit" finds ./ui/kit/Button.examples.tsx
  // just as "button" does.
  const paths = files.keys().filter(path => path.toLowerCase().includes(wanted))
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.columns}>
      {paths.map(path => (
        <View key={path} style={styles.column}>
          <Text style={styles.title}>{path.replace(/^\.\/|\.examples\.tsx$/g, '')}</Text>
          {Object.entries<ComponentType>(files(path).examples).map(([name, Example]) => (
            <View key={name}>
              <Text style={styles.name}>{name}</Text>
              <View style={styles.example}>
                <ErrorBoundary
                  fallback={() => <Text style={styles.title}>It can't be drawn.</Text>}
                  onError={console.error}
                >
                  <ModalHost>
                    <Example />
                  </ModalHost>
                </ErrorBoundary>
              </View>
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  )
}

/**
 * The padding of 16 around an example leaves 380 of the 412. InSheet and OnPhone take it back with
 * a margin of -16 to fill the full width, so these numbers have to change together.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#3A3C42' },
  columns: { flexDirection: 'row', flexWrap: 'wrap', gap: 32, padding: 0 },
  column: { width: WIDTH, gap: 8, paddingBottom: 32 },
  title: { color: '#FFFFFF', fontSize: 16, fontWeight: '700', padding: 8 },
  name: { color: '#FFFFFF', fontSize: 12, padding: 8 },
  example: { backgroundColor: '#000000', padding: 16 },
})
