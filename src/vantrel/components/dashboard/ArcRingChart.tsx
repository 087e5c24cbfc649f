/*
 * Draws an open ring in SVG: the whole track, above it an arc that grows, and a dot at the arc's
 * tip, with texts or a shimmer in the middle. The progress is capped and passed through
 * `useGrowth`, and its value drives both arc and dot, so they move together. `pointAt` and
 * `describeArc` turn degrees into coordinates and path text, in the animated props as well as in a
 * plain render.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedProps } from 'react-native-reanimated'
import { Circle, Path, Svg } from 'react-native-svg'
import { appTheme } from '@/core/theme/appTheme'
import { CardShimmerView, TextVariants } from '@/ui/kit'
import { useGrowth } from './useGrowth'

interface Props {
  radius: number
  /** Of the line. */
  width: number
  /** Degrees of the track that are done: all of it at `FULL_TRACK`. */
  progress: number
  activeColor: string
  inactiveColor: string
  title?: string
  value?: string
  isLoading?: boolean
}

/**
 * With the turn added, the track runs from 121 to 420 degrees, which is 60 on the next round. That
 * leaves 61 degrees open around the bottom, which is at 90.
 */
export const FULL_TRACK = 300
const FIRST_DEGREE = 1
/** The gap lies at the bottom. Angles run clockwise from the right. */
const TURN = 120

/**
 * Made once, outside the component: made during a render, they would be new types each time and
 * mount anew.
 */
const GrowingPath = Animated.createAnimatedComponent(Path)
const MovingDot = Animated.createAnimatedComponent(Circle)

/** A ring, open at its bottom, that fills from the lower left. */
export function ArcRingChart({
  radius,
  width,
  progress,
  activeColor,
  inactiveColor,
  title,
  value,
  isLoading = false,
}: Props) {
  // Half of the line lies outside the radius, so the drawing needs more room than the radius
  // alone. Radius 50 and width 10 give a square of 120.
  const center = radius + width
  // `|| 0` turns NaN, as from 0 / 0, into an empty ring.
  const angle = useGrowth(Math.min(progress || 0, FULL_TRACK))
  const arc = useAnimatedProps(() => ({ d: describeArc(center, radius, angle.value) }))
  const end = useAnimatedProps(() => {
    const [cx, cy] = pointAt(center, radius, angle.value)
    return { cx, cy }
  })
  const line = { fill: 'none', strokeWidth: width, strokeLinecap: 'round' } as const

  return (
    <View>
      <Svg width={2 * center} height={2 * center}>
        <Path d={describeArc(center, radius, FULL_TRACK)} stroke={inactiveColor} {...line} />
        <GrowingPath animatedProps={arc} stroke={activeColor} {...line} />
        <MovingDot animatedProps={end} r={1} fill={appTheme.colors.surface} />
      </Svg>
      <View style={[StyleSheet.absoluteFill, styles.middle, { padding: 2.4 * width }]}>
        {isLoading ? (
          <CardShimmerView isLoading style={styles.placeholder} />
        ) : (
          <>
            {title && <TextVariants.BodyExtraSmall text={title} style={{ textAlign: 'center' }} />}
            {value && <TextVariants.TitleMedium text={value} />}
          </>
        )}
      </View>
    </View>
  )
}

function pointAt(center: number, radius: number, degrees: number): [x: number, y: number] {
  'worklet'
  // Since y grows downwards in SVG, larger angles go clockwise. 60 degrees become 180, the point
  // straight to the left of the centre.
  const angle = ((degrees + TURN) * Math.PI) / 180
  return [center + radius * Math.cos(angle), center + radius * Math.sin(angle)]
}

function describeArc(center: number, radius: number, degrees: number): string {
  'worklet'
  // An arc without any length would not be drawn at all.
  const end = Math.max(degrees, FIRST_DEGREE + 0.1)
  // Tells SVG which of the possible arcs between two points is meant. An end at 200 spans 199
  // degrees and needs 1; with 0 a shorter arc around another centre would be drawn.
  const isLarge = end - FIRST_DEGREE > 180 ? 1 : 0
  const [from, to] = [FIRST_DEGREE, end].map(angle => pointAt(center, radius, angle).join(' '))
  return `M${from}A${radius} ${radius} 0 ${isLarge} 1 ${to}`
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center', gap: 2 },
  placeholder: { width: '30%', height: 32, borderRadius: appTheme.sizes.radius1 },
})
