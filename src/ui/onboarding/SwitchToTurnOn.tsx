/*
 * Draws a row like one in the phone's settings, with a switch that turns on by itself shortly
 * after it appears. It is a picture only: nothing reacts to a press, and screen readers skip it.
 * The plain styles show the switch turned on, and the animations merely start from the off state,
 * so it stays on afterwards.
 */
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { MovingView, useReducedMotion } from '@/platform/components/MovingView'
import { Icon, Mark, TextVariants } from '@/ui/kit'
import { getAppName } from '@/util/brand'

const { colors, sizes } = appTheme

/** What the user will find in the phone's settings: the app's name, and the switch that turns itself on here. */
export function SwitchToTurnOn() {
  // With reduced motion no animation is attached, and the switch is on from the start.
  const isStill = useReducedMotion()
  return (
    <View aria-hidden style={styles.row}>
      <View style={styles.app}>
        <Icon image={Mark} size={24} color={colors.primary} />
      </View>
      <View style={styles.name}>
        <TextVariants.LabelLarge text={getAppName()} numberOfLines={1} />
      </View>
      <MovingView style={[styles.track, !isStill && [TURNING, { animationName: { from: styles.trackOff } }]]}>
        <MovingView style={[styles.knob, !isStill && [TURNING, { animationName: { from: styles.knobOff } }]]} />
      </MovingView>
    </View>
  )
}

/**
 * Shared by track and knob to keep them in step: both look off until 1200 ms and are on at 1500.
 */
const TURNING = { animationDelay: 1200, animationDuration: 300, animationFillMode: 'backwards' } as const

/**
 * The knob travels 20 because the track's 52, less 4 of padding on both sides and the knob's 24,
 * leaves 20.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 280,
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    padding: sizes.spacing3,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  app: { padding: sizes.spacing2, borderRadius: sizes.radius3, backgroundColor: colors.primarySurface },
  name: { flex: 1 },
  track: { width: 52, height: 32, padding: 4, borderRadius: sizes.radius4, backgroundColor: colors.primary },
  trackOff: { backgroundColor: colors.secondaryContainer },
  knob: {
    width: 24,
    height: 24,
    borderRadius: sizes.radius3,
    backgroundColor: '#fff',
    transform: [{ translateX: 20 }],
  },
  knobOff: { transform: [{ translateX: 0 }] },
})
