/*
 * Draws a bubble with a coloured dot and one line of text above a point of a chart, and a small
 * pointer down to that point. At the chart's edges the bubble is pushed inwards while the pointer
 * keeps its aim. The bubble grows with the user's font scale, the pointer doesn't.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'

interface Props {
  text: string
  color: string
  /** Where it points to. */
  x: number
  y: number
  chartWidth: number
}

const { colors, sizes } = appTheme
const WIDTH = 84
export const TOOLTIP_HEIGHT = 28
/**
 * The path below is drawn with these same numbers, so both must change together.
 */
const POINTER = { width: 12, height: 7 }

/** A bubble above a bar. It stays within the chart. */
export function BarTooltip({ text, color, x, y, chartWidth }: Props) {
  const { fontScale } = useWindowDimensions()
  const width = WIDTH * fontScale
  const height = TOOLTIP_HEIGHT * fontScale
  // On a chart 300 wide at font scale 1, x = 10 gives -32, raised to 0, and x = 290 gives 248,
  // lowered to 216. The pointer's margin makes up for the shift: 4 and 68.
  const left = Math.min(Math.max(x - width / 2, 0), chartWidth - width)
  return (
    <View role="status" aria-live="polite" style={[styles.tooltip, { left, width, top: y - height - POINTER.height }]}>
      <View style={[styles.bubble, { height }]}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <TextVariants.TitleSmall text={text} numberOfLines={1} />
      </View>
      <View style={{ marginStart: x - left - POINTER.width / 2 }}>
        <Svg {...POINTER}>
          <Path d="M0 0h12l-6 7Z" fill={colors.primarySurface} />
        </Svg>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  tooltip: { position: 'absolute', pointerEvents: 'none' },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing2,
    borderRadius: sizes.radius2,
    backgroundColor: colors.primarySurface,
  },
  dot: { width: 8, height: 8, borderRadius: sizes.radiusCircle },
})
