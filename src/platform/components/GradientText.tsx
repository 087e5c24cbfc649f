import { Text, type TextProps, type TextStyle } from 'react-native'
import { type Gradient, toCss } from './LinearGradient'

export type GradientTextProps = TextProps & Gradient

/** A text whose letters show a gradient. */
export function GradientText({ colors, locations, start, end, style, ...text }: GradientTextProps) {
  const fill = {
    backgroundImage: toCss({ colors, locations, start, end }),
    backgroundClip: 'text',
    color: 'transparent',
  } as TextStyle
  return <Text {...text} style={[style, fill]} />
}
