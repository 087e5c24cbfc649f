import { useEffect } from 'react'
import { useSharedValue, withSequence, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useLatest } from '@/ui/hooks/useLatest'

/** From 0 to 1 and back, once. It tells of its end, unless it was stopped before. */
export function useBonusBorderAnimation(active: boolean, onFinished: () => void) {
  const value = useSharedValue(0)
  const finish = useLatest(onFinished)

  useEffect(() => {
    if (!active) return
    value.value = withSequence(
      withTiming(1, { duration: 700 }),
      withTiming(0, { duration: 800 }, isFinished => {
        'worklet'
        if (isFinished) scheduleOnRN(finish)
      }),
    )
    return () => {
      // Also ends the sequence.
      value.value = 0
    }
  }, [active, value, finish])

  return value
}
