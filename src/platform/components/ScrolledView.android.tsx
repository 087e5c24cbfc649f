/*
 * Follows how far a list is scrolled in a shared value, so that a view's look is worked out on the
 * UI thread and React draws again only when a limit is crossed.
 */
import { useState } from 'react'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { ScrolledViewProps } from './ScrolledView'

export const useScrollOffset = () => useSharedValue(0)

export function useIsScrolledPast(offset: SharedValue<number>, limit: number) {
  const [isPast, setIsPast] = useState(false)
  useAnimatedReaction(
    () => offset.value > limit,
    (isNow, wasBefore) => {
      // The reaction runs on the UI thread, but state may only be set on React's own. `wasBefore`
      // is null on the first run, so the first answer is always passed on.
      if (isNow !== wasBefore) scheduleOnRN(setIsPast, isNow)
    },
  )
  return isPast
}

export function ScrolledView({ offset, getLook, style, children }: ScrolledViewProps) {
  const look = useAnimatedStyle(() => getLook(offset.value))
  return <Animated.View style={[style, look]}>{children}</Animated.View>
}
