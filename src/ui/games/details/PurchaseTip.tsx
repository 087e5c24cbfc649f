/*
 * Draws a light bulb beside a sentence with a highlighted part, and mutes the colours once the
 * bonuses have expired.
 */
import lightbulb from '@iconify-icons/ph/lightbulb-fill'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, TextVariants } from '@/ui/kit'

interface Props {
  text: string
  /**
   * Drawn after text in the same sentence, so a translation has to put the stressed words last.
   * Once expired it takes the same colour as the rest.
   */
  highlight: string
  /** There is no bonus left to hurry for. */
  isExpired: boolean
}

/** How to get the bonuses of a game in time. */
export const PurchaseTip = ({ text, highlight, isExpired }: Props) => (
  <View style={[styles.tip, isExpired && styles.expired]}>
    <Icon image={lightbulb} size={16} color={isExpired ? colors.onSecondarySurface : colors.primary} />
    <View style={styles.words}>
      <TextVariants.BodySmallWithHighlight
        textBefore={text}
        textHighlight={highlight}
        style={{ color: isExpired ? 'on-primary-surface' : 'tertiary-90' }}
        highlightStyle={{ color: isExpired ? 'on-primary-surface' : 'primaryFixedVariant' }}
      />
    </View>
  </View>
)

const { colors, sizes } = appTheme

/**
 * words takes the width that the icon leaves, so a long tip wraps inside the row.
 */
const styles = StyleSheet.create({
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingTop: 2,
    paddingHorizontal: sizes.spacing2,
    paddingBottom: sizes.spacing1,
  },
  words: { flex: 1 },
  expired: { opacity: 0.7 },
})
