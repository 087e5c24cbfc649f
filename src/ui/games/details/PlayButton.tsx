/*
 * Draws one of two centred play signs: a bare triangle for 'view', a round button with an icon for
 * 'image'.
 */
import play from '@iconify-icons/ph/play-fill'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon } from '@/ui/kit'

/** The sign over a video that waits. The picture it lies on takes the press. */
export function PlayButton({ type }: { type: 'view' | 'image' }) {
  // The triangle is made of borders alone: a bottom border of 16 between two transparent sides of
  // 8 points up, and the turn by 90 degrees makes it point right.
  if (type === 'view') return <View style={[styles.centred, styles.triangle]} />
  return (
    <View style={[styles.centred, styles.button]}>
      <Icon image={play} size={28} color={appTheme.colors.onPrimary} />
    </View>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  centred: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  triangle: {
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 16,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    transform: [{ rotate: '90deg' }],
  },
  button: {
    width: 64,
    height: 64,
    borderRadius: sizes.radiusCircle,
    backgroundColor: colors.primary,
    boxShadow: `inset 0 -4px 0 ${colors.primary50}`,
  },
})
