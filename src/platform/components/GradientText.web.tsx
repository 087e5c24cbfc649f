/*
 * Fills letters with a gradient by clipping a CSS background to the text. The points and colours
 * are translated into a CSS gradient first.
 */
import { type ColorValue, Text, type TextStyle } from 'react-native'
import type { GradientTextProps } from './GradientText'

/** Browsers can't cut a gradient out by another view, but fill letters with it. */
export function GradientText({ colors, locations, start, end, style, ...text }: GradientTextProps) {
  const fill = {
    backgroundImage: toCss({ colors, locations, start, end }),
    backgroundClip: 'text',
    color: 'transparent',
  } as TextStyle
  // The fill comes last, so that a colour in the caller's style can't hide the gradient.
  return <Text {...text} style={[style, fill]} />
}

function toCss({ colors, locations, start, end }: GradientTextProps): string {
  const from = toPoint(start, 0.5, 0)
  const to = toPoint(end, 0.5, 1)
  // CSS angles start upwards and grow clockwise, while y grows downwards here. From (0.5, 0) to
  // (0.5, 1) this is atan2(0, -1), or π: straight down.
  const angle = Math.atan2(to.x - from.x, from.y - to.y)
  const toStop = (color: ColorValue, index: number) =>
    `${String(color)} ${locations ? `${(locations[index] ?? 1) * 100}%` : ''}`
  return `linear-gradient(${angle}rad, ${colors.map(toStop).join(', ')})`
}

const toPoint = (point: GradientTextProps['start'], x: number, y: number) =>
  Array.isArray(point) ? { x: point[0], y: point[1] } : (point ?? { x, y })
