/*
 * Wraps Reanimated's list so that its vertical scroll position can be shared with other views
 * through the caller's offset.
 */
import type { ComponentProps } from 'react'
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated'
import type { ScrollOffset } from './ScrolledView'

type Props<T> = ComponentProps<typeof Animated.FlatList<T>> & { offset?: ScrollOffset }

/** React Native's own list. */
export function LongList<T>({ offset, ...list }: Props<T>) {
  const follow = useAnimatedScrollHandler(({ contentOffset }) => {
    if (offset) offset.value = contentOffset.y
  })
  // Without an offset no handler is attached, and scrolling has nothing to report.
  return <Animated.FlatList {...list} onScroll={offset && follow} scrollEventThrottle={16} />
}
