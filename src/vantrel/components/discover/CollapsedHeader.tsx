import { useIsFocused } from '@react-navigation/native'
import { useDeferredValue, useLayoutEffect } from 'react'
import { StatusBar, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { appTheme } from '@/core/theme/appTheme'
import { ScrolledView, type ScrollOffset, useIsScrolledPast } from '@/platform/components/ScrolledView'
import { CoinCounterVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

/** Without the status bar above it. */
export const HEADER_HEIGHT = 64
/** How far the list is scrolled when its own head has left the screen. */
const COLLAPSED_FROM = 400

/** Takes the place of the wallet above the list once that is scrolled away. The list moves it, not React. */
export function CollapsedHeader({ offset, onPress }: { offset: ScrollOffset; onPress: () => void }) {
  const { top } = useSafeAreaInsets()
  const isCollapsed = useIsScrolledPast(offset, COLLAPSED_FROM)

  // The status bar changes with the page, which follows its tab a moment later.
  const isShown = useDeferredValue(useIsFocused())

  useLayoutEffect(() => {
    if (!isShown) return
    paintStatusBar(isCollapsed ? colors.primarySurface : colors.secondary, !isCollapsed)
    return () => paintStatusBar(colors.primarySurface)
  }, [isShown, isCollapsed])

  return (
    <ScrolledView
      offset={offset}
      getLook={getLook}
      style={[styles.header, { height: top + HEADER_HEIGHT, paddingTop: top }]}
    >
      <ScrolledView offset={offset} getLook={getLookOfGround} style={[StyleSheet.absoluteFill, styles.ground]} />
      <CoinCounterVariants.Filled onPress={onPress} />
    </ScrolledView>
  )
}

function getLook(offset: number) {
  'worklet'
  return { opacity: Math.min(offset / 168, 1), top: offset > COLLAPSED_FROM ? 0 : -HEADER_HEIGHT }
}

/** Turns the colour of the wallet into that of the games. */
function getLookOfGround(offset: number) {
  'worklet'
  return { opacity: Math.min(offset / 64, 1) }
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
    backgroundColor: colors.secondary,
  },
  ground: { backgroundColor: colors.primarySurface },
})
