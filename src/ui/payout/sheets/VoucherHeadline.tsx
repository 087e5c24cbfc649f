/*
 * Draws a centred heading with an icon in front, whose picture and colour both depend on whether
 * the voucher is a deal.
 */
import percent from '@iconify-icons/ph/seal-percent-fill'
import ticket from '@iconify-icons/ph/ticket-fill'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, TextVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

/** Tells deals, which are yellow, from coupons, which are green. */
export const VoucherHeadline = ({ isDeal, text }: { isDeal: boolean; text: string }) => (
  <View style={styles.row}>
    <Icon image={isDeal ? percent : ticket} color={isDeal ? colors.customYellow : colors.primary} />
    <View style={styles.text}>
      <TextVariants.TitleLarge text={text} role="heading" />
    </View>
  </View>
)

/**
 * React Native doesn't shrink children by default. With flexShrink a long text wraps within the
 * row instead of running out of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: sizes.spacing2 },
  text: { flexShrink: 1 },
})
