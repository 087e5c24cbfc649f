import { useEffect } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { platform } from '@/platform/platform'
import { useLatest } from '@/ui/hooks/useLatest'
import { useOnFocus } from '@/ui/hooks/useOnFocus'
import { RetryCard } from '@/ui/kit/RetryCard'

interface Props {
  hasFailed: boolean
  load: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * Says above what is shown that it couldn't be loaded. A press tries again, and so do coming back to the page and a
 * network that is there again.
 */
export function FailedLoad({ hasFailed, load, style }: Props) {
  useOnFocus(() => hasFailed && load())
  const loadNow = useLatest(load)
  useEffect(() => {
    if (!hasFailed) return
    let wasOffline = false
    return platform.network.watch(isConnected => {
      if (isConnected && wasOffline) loadNow()
      wasOffline = isConnected === false
    })
  }, [hasFailed, loadNow])

  if (!hasFailed) return null
  return <RetryCard style={style} onPress={load} />
}
