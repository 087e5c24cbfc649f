/*
 * Draws a gradient as the CSS background of a plain view, from the same properties that
 * expo-linear-gradient takes. The start and end become an angle, the colours and locations a list
 * of stops.
 */
import type { LinearGradientProps } from 'expo-linear-gradient'
import { View, type ViewStyle } from 'react-native'

export type Gradient = Pick<LinearGradientProps, 'colors' | 'locations' | 'start' | 'end'>

/** From top to bottom unless start and end say otherwise. A browser draws it by itself, without measuring anything. */
export const LinearGradient = ({ colors, locations, start, end, style, ...view }: LinearGradientProps) => (
  <View {...view} style={[style, { backgroundImage: toCss({ colors, locations, start, end }) } as ViewStyle]} />
)

export function toCss({ colors, locations, start, end }: Gradient): string {
  const from = toPoint(start, 0.5, 0)
  const to = toPoint(end, 0.5, 1)
  // From (0, 0) to (1, 0) this is atan2(1, 0), or π/2, which CSS draws from left to right.
  const angle = Math.atan2(to.x - from.x, from.y - to.y)
  // A location of 0.25 becomes 25%, and a missing one 100%. With no locations at all the browser
  // spaces the colours evenly.
  const stops = colors.map((color, index) => `${String(color)} ${locations ? `${(locations[index] ?? 1) * 100}%` : ''}`)
  return `linear-gradient(${angle}rad, ${stops.join(', ')})`
}

/**
 * Points come as pairs or as objects; x and y apply only when there is none.
 */
const toPoint = (point: Gradient['start'], x: number, y: number) =>
  Array.isArray(point) ? { x: point[0], y: point[1] } : (point ?? { x, y })
