import type { LinearGradientProps } from 'expo-linear-gradient'
import { Text, type TextProps, type TextStyle } from 'react-native'

export type GradientTextProps = TextProps & Pick<LinearGradientProps, 'colors' | 'locations' | 'start' | 'end'>

const toPoint = (point: LinearGradientProps['start'], x: number, y: number) =>
  Array.isArray(point) ? { x: point[0], y: point[1] } : (point ?? { x, y })

/** A text whose letters show a gradient, from top to bottom unless start and end say otherwise. */
export function GradientText({ colors, locations, start, end, style, ...text }: GradientTextProps) {
  const from = toPoint(start, 0.5, 0)
  const to = toPoint(end, 0.5, 1)
  const angle = Math.atan2(to.x - from.x, from.y - to.y)
  const stops = colors.map((color, index) => `${String(color)} ${locations ? `${(locations[index] ?? 1) * 100}%` : ''}`)
  const fill = {
    backgroundImage: `linear-gradient(${angle}rad, ${stops.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
  } as TextStyle
  return <Text {...text} style={[style, fill]} />
}
