import { type ReactNode, useState } from 'react'
import { MovingView, useReducedMotion } from '@/platform/components/MovingView'

interface Props {
  /** Counts when it is first drawn. */
  isNew: boolean
  /** In milliseconds. */
  delay?: number
  from?: keyof typeof MOTIONS
  children: ReactNode
}

/** Something new moves into its place. What the user has only scrolled to stands there: moving it would cost frames. */
export function Arrival({ isNew, delay = 0, from = 'above', children }: Props) {
  const isStill = useReducedMotion()
  const [isMoving] = useState(isNew)
  if (!isMoving) return children
  return <MovingView style={[MOTIONS[from], { animationDelay: delay }, isStill && FADE]}>{children}</MovingView>
}

const FADE = { animationName: { from: { opacity: 0 } } }
const MOTIONS = {
  above: {
    animationName: { from: { opacity: 0, transform: [{ translateY: -25 }] } },
    animationDuration: 300,
    animationFillMode: 'backwards',
  },
  right: {
    animationName: { from: { transform: [{ translateX: '110%' }] } },
    animationDuration: 280,
    animationFillMode: 'backwards',
  },
} as const
