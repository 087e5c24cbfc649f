import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { EventDimensionKeys, type InAppEvent } from '@/core/analytics/eventVocabulary'
import { getLogger } from '@/core/moduleLogger'
import { useAppState } from './useAppState'
import { useDependencies } from './useDependencies'
import { useLatest } from './useLatest'

const LONGEST_LOADING_MS = 10_000

/** Reports the screen once it has loaded, and again when the user comes back to the app and finds it in front. */
export function useScreenLogging(event: InAppEvent, isLoading = false) {
  const navigation = useNavigation()
  const { loggingStore } = useDependencies()
  const log = useLatest(() => loggingStore.logInAppEvent(event))
  const warn = useLatest(() => {
    const element = event.dimensions.find(({ key }) => key === EventDimensionKeys.KV_ELEMENT)?.value || 'unknown'
    getLogger().error(
      `Could not log screen show event for ${element} due to loading taking more than 10s`,
      new Error('Timeout exceeded'),
    )
  })
  // Screens may build their event anew at every drawing.
  const content = JSON.stringify([event.name, event.action, event.dimensions])

  // biome-ignore lint/correctness/useExhaustiveDependencies: an event with another content is reported too
  useEffect(() => {
    if (!isLoading) return log()
    const timer = setTimeout(warn, LONGEST_LOADING_MS)
    return () => clearTimeout(timer)
  }, [content, isLoading, loggingStore, log, warn])

  useAppState({
    onForeground: () => {
      if (!isLoading && navigation.isFocused()) log()
    },
  })
}
