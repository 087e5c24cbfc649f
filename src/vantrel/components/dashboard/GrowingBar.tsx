/*
 * Draws one bar of the chart as an SVG path that is rebuilt as its animated height changes.
 */
import Animated, { useAnimatedProps } from 'react-native-reanimated'
import { Path } from 'react-native-svg'
import { useGrowth } from './useGrowth'

const AnimatedPath = Animated.createAnimatedComponent(Path)
const CORNER = 2

interface Props {
  x: number
  /** Where it stands. */
  base: number
  width: number
  height: number
  color: string
}

/** With round corners at its top. */
export function GrowingBar({ x, base, width, height, color }: Props) {
  const growth = useGrowth(height)
  const shape = useAnimatedProps(() => {
    // A bar lower than the corner gets a smaller one, so the straight side can't turn negative: at
    // a growth of 1.5 the corner is 1.5 and the side 0, at 170 they are 2 and 168.
    const corner = Math.min(CORNER, growth.value)
    const side = growth.value - corner
    const top = `q0 ${-corner} ${CORNER} ${-corner}h${width - 2 * CORNER}q${CORNER} 0 ${CORNER} ${corner}`
    return { d: `M${x} ${base}v${-side}${top}v${side}Z` }
  })
  return <AnimatedPath animatedProps={shape} fill={color} />
}
