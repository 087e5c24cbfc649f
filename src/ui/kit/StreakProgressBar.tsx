import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { MovingView } from '@/platform/components/MovingView'

interface Props {
  /** From 0 to 1. What isn't a number, as the share of a goal of 0, counts as 0. */
  progress: number
  /** Of track and bar. */
  style?: StyleProp<ViewStyle>
  barStyle?: StyleProp<ViewStyle>
  bgStyle?: StyleProp<ViewStyle>
}

/** How much of a task is done. */
export function StreakProgressBar({ progress, style, barStyle, bgStyle }: Props) {
  const share = Number.isFinite(progress) ? Math.min(Math.max(progress, 0), 1) : 0
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share * 100)}
      style={[styles.track, style, bgStyle]}
    >
      <MovingView style={[styles.bar, style, barStyle, { width: `${share * 100}%` }]} />
    </View>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: 6,
    alignItems: 'flex-start',
    marginVertical: sizes.spacing1,
    borderRadius: sizes.radius5,
    backgroundColor: colors.primarySurface,
  },
  bar: {
    height: 6,
    borderRadius: sizes.radius5,
    backgroundColor: colors.primary,
    transitionProperty: 'width',
    transitionDuration: 400,
    transitionTimingFunction: 'ease-out',
  } as ViewStyle,
})
