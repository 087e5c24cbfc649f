import { type ReactNode, useState } from 'react'
import { ScrollView, type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { NestedScrollView } from '@/platform/components/NestedScrollView'

interface Props extends ScrollViewProps {
  /** Counts unless the indicator is flexible. */
  indicatorHeight?: number
  /** The indicator is to its track as what is seen to the whole. */
  flexibleIndicator?: boolean
  shouldIndicatorHide?: boolean
  /** Milliseconds that the indicator takes to fade. */
  hideTimeout?: number
  scrollViewStyle?: StyleProp<ViewStyle>
  scrollIndicatorContainerStyle?: StyleProp<ViewStyle>
  scrollIndicatorStyle?: StyleProp<ViewStyle>
  /** Lies over the lower edge while there is more below it. */
  edge?: ReactNode
  /** Inside another one it must be able to keep the touch to itself. */
  isNested?: boolean
}

/** How far from the end the edge begins to fade. */
const FADING = 20
/** Without an event for so long, the scrolling has ended. */
const PAUSE = 100

/** A scroll view with a thin indicator of its own, that looks the same on every phone. */
export function ScrollViewWithIndicator({
  indicatorHeight = 200,
  flexibleIndicator = true,
  shouldIndicatorHide = true,
  hideTimeout = 500,
  style,
  scrollViewStyle,
  scrollIndicatorContainerStyle,
  scrollIndicatorStyle,
  edge,
  isNested = true,
  onScroll,
  onContentSizeChange,
  ...scrollView
}: Props) {
  const List = isNested ? NestedScrollView : ScrollView
  const [visibleHeight, setVisibleHeight] = useState(1)
  const [contentHeight, setContentHeight] = useState(1)
  const [trackHeight, setTrackHeight] = useState(1)
  const height = flexibleIndicator ? visibleHeight ** 2 / contentHeight : indicatorHeight
  const range = contentHeight - visibleHeight
  // Less than that comes from rounding.
  const isScrollable = range >= 1

  const offset = useSharedValue(0)
  const opacity = useSharedValue(shouldIndicatorHide ? 0 : 1)
  const indicator = useAnimatedStyle(() => ({
    opacity: opacity.value / 2,
    top: ((trackHeight - height) * offset.value) / range,
  }))
  const fading = useAnimatedStyle(() => ({ opacity: Math.min((range - offset.value) / FADING, 1) }))

  return (
    <View style={[styles.row, style]}>
      <List
        nestedScrollEnabled
        scrollEnabled={isScrollable}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        {...scrollView}
        style={[styles.scrollView, scrollViewStyle]}
        onScroll={event => {
          onScroll?.(event)
          offset.value = event.nativeEvent.contentOffset.y
          if (!shouldIndicatorHide) return
          opacity.value = withSequence(
            withTiming(1, { duration: 0 }),
            withDelay(PAUSE, withTiming(0, { duration: hideTimeout })),
          )
        }}
        onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
        onContentSizeChange={(width, extent) => {
          setContentHeight(extent)
          onContentSizeChange?.(width, extent)
        }}
      />
      {isScrollable && edge && <Animated.View style={[styles.edge, fading]}>{edge}</Animated.View>}
      {isScrollable && (
        <View
          style={[styles.track, scrollIndicatorContainerStyle]}
          onLayout={({ nativeEvent }) => setTrackHeight(nativeEvent.layout.height)}
        >
          <Animated.View style={[styles.indicator, { height }, scrollIndicatorStyle, indicator]} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1 },
  scrollView: { flex: 1 },
  edge: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  track: {
    position: 'absolute',
    right: 1,
    top: 0,
    bottom: 0,
    width: 6,
    marginVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  indicator: { position: 'absolute', right: 0, width: 6, borderRadius: 3, backgroundColor: 'blue' },
})
