import { type ReactNode, useState } from 'react'
import { MovingView, useReducedMotion } from '@/platform/components/MovingView'

interface Props {
  /** Comes into its place. Counts when it is first drawn: what the user has only scrolled to stands there. */
  isNew: boolean
  /** In milliseconds, before it comes. */
  delay?: number
  isLeaving: boolean
  motion?: keyof typeof MOTIONS
  children: ReactNode
}

/** Milliseconds that a row takes to leave, or to change its place. */
export const LEAVING = 200

/** A row of a list, whose changes the user sees happen. */
export function MovingRow({ isNew, delay = 0, isLeaving, motion = 'falling', children }: Props) {
  const isStill = useReducedMotion()
  const [isComing] = useState(isNew)
  const { coming, leaving } = MOTIONS[motion]
  return (
    <MovingView
      style={[
        isComing && !isLeaving && [coming, { animationDelay: delay }, isStill && FADE_IN],
        isLeaving && [leaving, isStill && FADE_OUT],
      ]}
    >
      {children}
    </MovingView>
  )
}

const FADE_IN = { animationName: { from: { opacity: 0 } } }
const FADE_OUT = { animationName: { to: { opacity: 0 } } }
const AWAY = { animationDuration: LEAVING, animationFillMode: 'forwards' } as const
const MOTIONS = {
  falling: {
    coming: {
      animationName: { from: { opacity: 0, transform: [{ translateY: -25 }] } },
      animationDuration: 300,
      animationFillMode: 'backwards',
    },
    leaving: { ...AWAY, animationName: { to: { opacity: 0, transform: [{ translateY: 25 }] } } },
  },
  /** From the right to the left. */
  passing: {
    coming: {
      animationName: { from: { transform: [{ translateX: '110%' }] } },
      animationDuration: 280,
      animationFillMode: 'backwards',
    },
    leaving: { ...AWAY, animationName: { to: { transform: [{ translateX: '-110%' }] } } },
  },
} as const
