import { type ReactNode, useState } from 'react'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { GestureRoot } from '@/platform/components/GestureRoot'
import { AppStateProvider } from '@/ui/hooks/useAppState'
import { PressFilter } from '@/ui/kit/PressFilter'
import { RootStoreContextProvider, rootStore } from './RootStoreContext'

/** What every component of the app may count on above it; the tests and the gallery draw with it too. */
export function AppProviders({ children }: { children: ReactNode }) {
  const [store] = useState(() => ({ ...rootStore }))
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <AppStateProvider>
        <GestureRoot>
          <RootStoreContextProvider value={store}>
            <PressFilter>{children}</PressFilter>
          </RootStoreContextProvider>
        </GestureRoot>
      </AppStateProvider>
    </SafeAreaProvider>
  )
}
