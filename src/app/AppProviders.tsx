import { PortalProvider } from '@gorhom/portal'
import { type ReactNode, useState } from 'react'
import { Dimensions } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { GestureRoot } from '@/platform/components/GestureRoot'
import { AppStateProvider } from '@/ui/hooks/useAppState'
import { RootStoreContextProvider, rootStore } from './RootStoreContext'

/** A browser tells later if it has any; meanwhile nothing would be drawn. */
const NO_EDGES = {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

/** What every component of the app may count on above it; the tests and the gallery draw with it too. */
export function AppProviders({ children }: { children: ReactNode }) {
  const [store] = useState(() => ({ ...rootStore }))
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? NO_EDGES}>
      <AppStateProvider>
        <GestureRoot>
          <RootStoreContextProvider value={store}>
            <PortalProvider>{children}</PortalProvider>
          </RootStoreContextProvider>
        </GestureRoot>
      </AppStateProvider>
    </SafeAreaProvider>
  )
}
