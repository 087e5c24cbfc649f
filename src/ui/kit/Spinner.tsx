import circleNotch from '@iconify-icons/ph/circle-notch-bold'
import Animated from 'react-native-reanimated'
import { Icon } from './Icon'

/** Says that something small is on its way. */
export function Spinner({ size = 24, color }: { size?: number; color?: string }) {
  return (
    <Animated.View role="progressbar" style={[{ width: size, height: size }, TURNING]}>
      <Icon image={circleNotch} size={size} color={color} />
    </Animated.View>
  )
}

const TURNING = {
  animationName: { to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 900,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const
