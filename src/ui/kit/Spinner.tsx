/*
 * Turns a notched circle one full round every 900 ms, without end, for as long as it is mounted.
 */
import circleNotch from '@iconify-icons/ph/circle-notch-bold'
import { MovingView } from '@/platform/components/MovingView'
import { Icon } from './Icon'

/** Says that something small is on its way. */
export function Spinner({ size = 24, color }: { size?: number; color?: string }) {
  return (
    <MovingView role="progressbar" style={[{ width: size, height: size }, TURNING]}>
      <Icon image={circleNotch} size={size} color={color} />
    </MovingView>
  )
}

/**
 * Even timing hides the seam between two rounds; easing would slow the circle at each one.
 */
const TURNING = {
  animationName: { to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 900,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const
