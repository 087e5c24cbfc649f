import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StatusBar, StyleSheet } from 'react-native'
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { appTheme } from '@/core/theme/appTheme'
import { CoinCounterVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

/** Without the status bar above it. */
export const HEADER_HEIGHT = 64
/** How far the list is scrolled when its own head has left the screen. */
export const COLLAPSED_FROM = 400

/** Takes the place of the wallet above the list once that is scrolled away. The list moves it, not React. */
export function CollapsedHeader({ offset, onPress }: { offset: SharedValue<number>; onPress: () => void }) {
  const { top } = useSafeAreaInsets()
  const [isCollapsed, setIsCollapsed] = useState(false)

  useAnimatedReaction(
    () => offset.value > COLLAPSED_FROM,
    (isNow, wasBefore) => {
      if (isNow !== wasBefore) scheduleOnRN(setIsCollapsed, isNow)
    },
  )
  useFocusEffect(
    useCallback(() => {
      paintStatusBar(isCollapsed ? colors.primarySurface : colors.secondary, !isCollapsed)
      return () => paintStatusBar(colors.primarySurface)
    }, [isCollapsed]),
  )

  const look = useAnimatedStyle(() => ({
    opacity: interpolate(offset.value, [0, 168], [0, 1], 'clamp'),
    backgroundColor: interpolateColor(offset.value, [0, 64], [colors.secondary, colors.primarySurface]),
    top: offset.value > COLLAPSED_FROM ? 0 : -HEADER_HEIGHT,
  }))

  return (
    <Animated.View style={[styles.header, { height: top + HEADER_HEIGHT, paddingTop: top }, look]}>
      <CoinCounterVariants.Filled onPress={onPress} />
    </Animated.View>
  )
}

function paintStatusBar(color: string, isLight = false) {
  StatusBar.setBackgroundColor(color)
  StatusBar.setBarStyle(isLight ? 'dark-content' : 'light-content')
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: sizes.spacing4,
  },
})
