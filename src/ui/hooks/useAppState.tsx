import { createContext, type ReactNode, useContext, useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { useLatest } from './useLatest'

type Listener = (state: string) => void

/** Returns the function that ends the subscription. */
type AppStateChanges = { subscribe: (listener: Listener) => () => void }

const AppStateContext = createContext<AppStateChanges | undefined>(undefined)

/** Listens once to the phone and tells everyone below it, in the order in which they subscribed. */
export function AppStateProvider({ children }: { children: ReactNode }) {
  const [listeners] = useState(() => new Set<Listener>())
  const [changes] = useState<AppStateChanges>(() => ({
    subscribe: listener => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }))

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      for (const listener of [...listeners]) listener(state)
    })
    return () => subscription.remove()
  }, [listeners])

  return <AppStateContext value={changes}>{children}</AppStateContext>
}

export function useAppStateContext(): AppStateChanges {
  const changes = useContext(AppStateContext)
  if (!changes) throw new Error('useAppStateContext must be used within AppStateProvider')
  return changes
}

interface Reactions {
  /** Once, when the component first shows. */
  onStart?: () => void
  /** At every return, not at the start. */
  onForeground?: () => void
  onBackground?: () => void
}

export function useAppState({ onStart, onForeground, onBackground }: Reactions) {
  const { subscribe } = useAppStateContext()
  const start = useLatest(() => onStart?.())
  const react = useLatest((state: string) => {
    if (state === 'active') onForeground?.()
    else if (/inactive|background/.test(state)) onBackground?.()
  })

  useEffect(() => {
    start()
    return subscribe(react)
  }, [subscribe, start, react])
}
