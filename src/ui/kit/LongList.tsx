import type { ComponentProps } from 'react'
import type { FlatList } from 'react-native'
import Animated from 'react-native-reanimated'

export type LongListHandle = FlatList

/** React Native's own list, which draws its rows in portions so small that none of them holds up the finger. */
export const LongList = <T,>(list: ComponentProps<typeof Animated.FlatList<T>>) => (
  <Animated.FlatList initialNumToRender={3} maxToRenderPerBatch={2} showsVerticalScrollIndicator={false} {...list} />
)
