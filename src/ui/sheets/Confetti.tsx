/*
 * Lets 24 small coloured pieces fall once and fade out. Place, colour, speed and turn are worked
 * out from each piece's index when the module loads, so every run looks the same.
 */
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { MovingView, useReducedMotion } from '@/platform/components/MovingView'

const { colors } = appTheme
/**
 * Dealt out in turn by index: piece 7 gets the third colour, as 7 % 5 is 2.
 */
const COLORS = [colors.primary, colors.secondary, colors.customYellow, colors.promo1, colors.promo3]

/** Each falls from another place, at its own speed and with its own turn. */
const PIECES = Array.from({ length: 24 }, (_, index) => ({
  key: index,
  place: { left: `${(index * 37) % 100}%`, backgroundColor: COLORS[index % COLORS.length] } as const,
  fall: {
    animationName: {
      from: { transform: [{ translateY: -40 }, { rotate: '0deg' }], opacity: 1 },
      to: { transform: [{ translateY: 420 }, { rotate: `${360 + index * 45}deg` }], opacity: 0 },
    },
    animationDuration: 1400 + ((index * 53) % 7) * 150,
    animationDelay: 240 + ((index * 29) % 10) * 60,
    animationTimingFunction: 'ease-in',
    animationFillMode: 'both',
  } as const,
}))

/** Rains once over what it lies on. */
export function Confetti({ autoPlay = true }: { autoPlay?: boolean }) {
  // The hook stands first so that it runs on each render, whatever `autoPlay` is; behind a short
  // circuit it would break React's order of hooks.
  if (useReducedMotion() || !autoPlay) return null
  return (
    <View aria-hidden style={styles.layer}>
      {PIECES.map(({ key, place, fall }) => (
        <MovingView key={key} style={[styles.piece, place, fall]} />
      ))}
    </View>
  )
}

/**
 * The pieces stay mounted, though invisible, after their fall, so the layer has to let touches
 * through. The last to vanish has index 12: 720 of delay and 2300 of fall end at 3020
 * milliseconds.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, width: 11, height: 6, borderRadius: 2 },
})
