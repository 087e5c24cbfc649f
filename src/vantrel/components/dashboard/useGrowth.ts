import { useEffect } from 'react'
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated'

const GROWING = { duration: 600, easing: Easing.out(Easing.cubic) }

/** A number that starts at 0 and moves to each new target, for what a chart draws. */
export function useGrowth(target: number) {
  const value = useSharedValue(0)
  useEffect(() => {
    value.value = withTiming(target, GROWING)
  }, [target, value])
  return value
}
