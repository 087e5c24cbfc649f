/*
 * Draws a badge with a gem and a label, and can set it in motion in two ways: the gem pulses, and
 * a remote animation plays behind the words. The caller switches both on together, and the
 * system's wish for less motion also holds the gem still.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { MovingView, useReducedMotion } from '@/platform/components/MovingView'
import { RemoteAnimation } from '@/platform/components/RemoteAnimation'
import { Icon, Pictures } from '@/ui/kit'
import { AppBadge } from './AppBadge'

interface Props {
  badgeLabel: string
  /** The address of an animation that plays behind the words. */
  splashAnimation?: string
  /** Without it, nothing moves. */
  showAnimation: boolean
  /**
   * Applied after the badge's own look, so it can replace the background.
   */
  style?: StyleProp<ViewStyle>
}

/** Says that purchases in a game pay coins back. */
export function IapBadge({ badgeLabel, splashAnimation, showAnimation, style }: Props) {
  // The hook stands first on purpose. Behind the other condition it would be skipped at times, and
  // React needs the same hooks at each render.
  const isStill = useReducedMotion() || !showAnimation
  return (
    <AppBadge
      icon={
        <MovingView style={!isStill && PULSING}>
          <Icon image={Pictures.gem} size={20} />
        </MovingView>
      }
      badgeLabel={badgeLabel}
      backdrop={
        showAnimation && !!splashAnimation && <RemoteAnimation address={splashAnimation} style={styles.splash} />
      }
      style={[styles.pill, style]}
    />
  )
}

/**
 * Grows to 1.2 in 400 ms and shrinks back in the next 400, so the gem doesn't jump between rounds.
 */
const PULSING = {
  animationName: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 1.2 }] } },
  animationDuration: 400,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const

/**
 * The splash is placed absolutely and so adds nothing to the badge's size.
 */
const styles = StyleSheet.create({
  pill: { backgroundColor: appTheme.colors.secondarySurface },
  splash: { ...StyleSheet.absoluteFill, opacity: 0.8 },
})
