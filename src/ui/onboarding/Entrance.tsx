/*
 * Plays one of three entrance animations around its children, once on mounting.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { cubicBezier, MovingView, useReducedMotion } from '@/platform/components/MovingView'

interface Props {
  kind?: keyof typeof KINDS
  /** In milliseconds. */
  delay?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Brings in its content when it first shows. A new `key` does so again. */
export function Entrance({ kind = 'bounce', delay = 0, style, children }: Props) {
  // Those who prefer reduced motion get the plain fade, whatever kind was asked for.
  const movement = useReducedMotion() ? KINDS.fade : KINDS[kind]
  // Filling backwards applies the `from` values during the delay; without it the content would
  // show, vanish and then come in.
  return (
    <MovingView
      style={[style, { animationDelay: delay, animationDuration: 500, animationFillMode: 'backwards' }, movement]}
    >
      {children}
    </MovingView>
  )
}

/**
 * With no `to`, each animation ends at the element's own style.
 */
const KINDS = {
  bounce: {
    animationName: { from: { opacity: 0, transform: [{ scale: 0.7 }] } },
    animationTimingFunction: cubicBezier(0.34, 1.56, 0.64, 1),
  },
  slide: {
    animationName: { from: { opacity: 0, transform: [{ translateY: 80 }] } },
    animationTimingFunction: 'ease-out',
  },
  fade: { animationName: { from: { opacity: 0 } } },
} as const
