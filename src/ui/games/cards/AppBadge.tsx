/*
 * Draws a pill with an icon and a one-line label, over an optional backdrop. The backdrop is
 * rendered first, so icon and label lie on top of it.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { withOpacity } from '@/util/colors'

interface Props {
  icon: ReactNode
  badgeLabel: string
  /** Fills the pill behind the words. */
  backdrop?: ReactNode
  /**
   * Applied after the pill's own style, so a caller can override it.
   */
  style?: StyleProp<ViewStyle>
}

/** What a game stands out by, on a pill that can lie over its picture. */
export const AppBadge = ({ icon, badgeLabel, backdrop, style }: Props) => (
  <View style={[styles.pill, style]}>
    {backdrop}
    {icon}
    <View style={styles.words}>
      <TextVariants.TitleSmall text={badgeLabel} numberOfLines={1} style={{ color: 'on-secondary-surface' }} />
    </View>
  </View>
)

const { colors, sizes } = appTheme

/**
 * The hidden overflow clips the backdrop to the round ends. The words may shrink, so a long label
 * is cut short instead of pushing past the pill's maximum width.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: sizes.spacing1,
    maxWidth: '100%',
    minHeight: 36,
    paddingVertical: sizes.spacing2,
    paddingHorizontal: sizes.spacing3,
    overflow: 'hidden',
    borderRadius: sizes.radiusCircle,
    backgroundColor: withOpacity(colors.secondarySurface, 0.8),
  },
  words: { flexShrink: 1 },
})
