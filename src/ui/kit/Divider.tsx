/*
 * Draws a line one point thick, across or upright, with its margin on both sides: a margin of 8
 * takes 17 points in all.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import type { AnimatedStyle } from 'react-native-reanimated'
import { appTheme } from '@/core/theme/appTheme'
import { MovingView } from '@/platform/components/MovingView'

const { colors, sizes } = appTheme

interface Props {
  /** On both sides of the line. */
  margin?: number
  vertical?: boolean
  color?: string
  style?: StyleProp<AnimatedStyle<ViewStyle>>
}

/** A faint line between two things. */
export function Divider({ margin = sizes.spacing2, vertical = false, color = colors.onPrimarySurface, style }: Props) {
  const line: ViewStyle = vertical
    ? { width: 1, height: '100%', marginHorizontal: margin }
    : { width: '100%', height: 1, marginVertical: margin }
  // Without shrinking, a crowded parent can't squeeze the line away. The caller's style comes
  // last, so it can override the values before it, opacity included.
  return (
    <MovingView
      style={[{ flexBasis: 1, flexGrow: 0, flexShrink: 0, backgroundColor: color, opacity: 0.15 }, line, style]}
    />
  )
}
