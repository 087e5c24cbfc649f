import { useIsFocused } from '@react-navigation/native'
import { useDeferredValue, useLayoutEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { appTheme } from '@/core/theme/appTheme'
import { CoinCounterVariants, Later } from '@/ui/kit'
import { hidden } from '@/ui/kit/hidden'
import { paintStatusBar } from '../paintStatusBar'

const { colors, sizes } = appTheme

/** Without the status bar above it. */
export const HEADER_HEIGHT = 64
/** How far the list is scrolled when its own head has left the screen. */
const COLLAPSED_FROM = 400
/** How far when what lies beneath the status bar has turned from the colour of the wallet into that of the games. */
const DARK_FROM = 64

/** Takes the place of the wallet above the list once that is scrolled away. The list moves it, not React. */
export function CollapsedHeader({ offset, onPress }: { offset: SharedValue<number>; onPress: () => void }) {
  const { top } = useSafeAreaInsets()
  const isCollapsed = useIsBeyond(offset, COLLAPSED_FROM)
  const isDark = useIsBeyond(offset, DARK_FROM)
  const look = useAnimatedStyle(() => ({
    opacity: Math.min(offset.value / 168, 1),
    top: offset.value > COLLAPSED_FROM ? 0 : -HEADER_HEIGHT,
  }))
  const lookOfGround = useAnimatedStyle(() => ({ opacity: Math.min(offset.value / DARK_FROM, 1) }))
  // Until the header is in place, only its ground shows, beneath the status bar.
  const lookOfCoins = useAnimatedStyle(() => ({ opacity: offset.value > COLLAPSED_FROM ? 1 : 0 }))

  // The status bar changes with the page, which follows its tab a moment later.
  const isShown = useDeferredValue(useIsFocused())

  useLayoutEffect(() => {
    if (!isShown) return
    paintStatusBar(!isDark)
    return () => paintStatusBar()
  }, [isShown, isDark])

  return (
    <Animated.View
      style={[styles.header, { height: top + HEADER_HEIGHT, paddingTop: top }, look]}
      {...hidden(!isCollapsed)}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, lookOfGround]} />
      <Animated.View style={lookOfCoins}>
        <Later>
          <CoinCounterVariants.Filled onPress={onPress} />
        </Later>
      </Animated.View>
    </Animated.View>
  )
}

function useIsBeyond(offset: SharedValue<number>, limit: number): boolean {
  const [isBeyond, setIsBeyond] = useState(false)
  useAnimatedReaction(
    () => offset.value > limit,
    (isNow, wasBefore) => {
      if (isNow !== wasBefore) scheduleOnRN(setIsBeyond, isNow)
    },
  )
  return isBeyond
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
    backgroundColor: colors.secondary,
  },
  ground: { backgroundColor: colors.primarySurface },
})
