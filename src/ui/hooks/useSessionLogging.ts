import { useAppState } from './useAppState'
import { useDependencies } from './useDependencies'

/** A session begins with the start of the app and with each return to it. */
export function useSessionLogging() {
  const { loggingStore } = useDependencies()
  const log = () => {
    loggingStore.logNewSession()
  }
  useAppState({ onStart: log, onForeground: log })
}
