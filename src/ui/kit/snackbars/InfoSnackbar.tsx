/*
 * Shows a text over its surroundings for a while, then removes it and tells the caller. An effect
 * drives the phases from hidden to coming to leaving and back to hidden with two timers, one
 * started by the other, and the phase picks the animation.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { MovingView, useReducedMotion } from '@/platform/components/MovingView'
import { TextBase } from '../texts/TextBase'
import { Snackbar } from './Snackbar'

/** Milliseconds. */
export enum SnackBarDuration {
  SHORT = 2000,
  LONG = 4000,
}

interface Props {
  text: string
  /** Milliseconds until it begins to leave. */
  duration: number
  /** Runs once it has left. Another function starts it anew, as another duration does. */
  onDismiss?: () => void
}

/**
 * Length of the animation in both directions and also of the second timer, so the notice is
 * removed just when it has faded out. With SHORT that is 2300 ms after the start.
 */
const MOVE_IN_MS = 300

/** A short notice that shows itself once and goes by itself. */
export function InfoSnackbar({ text, duration, onDismiss }: Props) {
  const [phase, setPhase] = useState<'hidden' | 'coming' | 'leaving'>('hidden')
  const isStill = useReducedMotion()

  useEffect(() => {
    let isCurrent = true
    setPhase('coming')
    const timer = setTimeout(() => {
      setPhase('leaving')
      // Not cleared by the cleanup: once the notice is leaving, `onDismiss` still runs after an
      // unmount. `isCurrent` keeps this old timer from hiding a notice that has started anew
      // meanwhile.
      setTimeout(() => {
        if (isCurrent) setPhase('hidden')
        onDismiss?.()
      }, MOVE_IN_MS)
    }, duration)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [duration, onDismiss])

  if (phase === 'hidden') return null
  // With reduced motion it only fades; otherwise it also moves by 50.
  const away = isStill ? { opacity: 0 } : { opacity: 0, transform: [{ translateY: 50 }] }
  return (
    <MovingView
      style={[StyleSheet.absoluteFill, MOVING, { animationName: phase === 'coming' ? { from: away } : { to: away } }]}
    >
      <Snackbar style={styles.box}>
        <TextBase variant="bodyMedium" numberOfLines={2} style={styles.text}>
          {text}
        </TextBase>
      </Snackbar>
    </MovingView>
  )
}

const { colors, sizes } = appTheme

const MOVING = { pointerEvents: 'box-none', animationDuration: MOVE_IN_MS, animationFillMode: 'both' } as const

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderRadius: sizes.radius1,
    backgroundColor: colors.secondaryContainer,
  },
  text: { flex: 1, marginStart: sizes.spacing3 },
})
