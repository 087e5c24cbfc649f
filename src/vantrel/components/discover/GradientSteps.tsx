import { useId } from 'react'
import { StyleSheet } from 'react-native'
import { Defs, Pattern, Rect, Svg } from 'react-native-svg'

interface Props {
  colors: readonly [string, string]
  /** The direction in which the stripes follow each other, in degrees from the top. */
  angle: number
  pixelWidths: readonly [number, number]
}

/** Fills its parent with stripes of two colours. */
export function GradientSteps({ colors, angle, pixelWidths: [first, second] }: Props) {
  const stripes = useId()
  const width = first + second
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <Pattern
          id={stripes}
          width={width}
          height={width}
          patternUnits="userSpaceOnUse"
          patternTransform={`rotate(${angle - 90})`}
        >
          <Rect width={first} height={width} fill={colors[0]} />
          <Rect x={first} width={second} height={width} fill={colors[1]} />
        </Pattern>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${stripes})`} />
    </Svg>
  )
}
