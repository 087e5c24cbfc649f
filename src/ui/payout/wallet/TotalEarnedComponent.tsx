/*
 * Draws a coloured bar with the coin total at the start and a button at the end. It holds no
 * state: sum, loading state and the press handler come from the parent, while the button is given
 * its own show and click events.
 */
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { ButtonVariants, CoinAmountVariants, ShimmerView, TextVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props {
  sum: number
  /**
   * Left out, it counts as loaded, and `sum` is then taken as final.
   */
  isLoading?: boolean
  onEarnMoreClick: () => void
}

/** All that the user ever earned, and the way to more. */
export const TotalEarnedComponent = ({ sum, isLoading = false, onEarnMoreClick }: Props) => (
  <ShimmerView isLoading={isLoading} style={styles.bar}>
    <View style={styles.total}>
      <TextVariants.TitleSmall text={i18n.t('TOTAL_EARNED')} style={{ color: 'on-primary', textAlign: 'left' }} />
      <CoinAmountVariants.Large coins={sum} textColor="on-primary" />
    </View>
    <View style={styles.button}>
      <ButtonVariants.FilledButton
        text={i18n.t('EARN_MORE')}
        color={colors.primaryContainer}
        textColor={colors.onPrimaryContainer}
        isFlat
        style={styles.low}
        showEvent={QVEvents.NAVIGATE_TO_DISCOVER_FROM_WALLET_BUTTON_SHOW}
        clickEvent={QVEvents.NAVIGATE_TO_DISCOVER_FROM_WALLET_BUTTON_CLICK}
        onPress={onEarnMoreClick}
      />
    </View>
  </ShimmerView>
)

/**
 * The bar has a fixed height: centred in its 68, the button of 40 leaves 14 above and below. Only
 * the button's side may shrink, so a long translation narrows the button before it squeezes the
 * total.
 */
const styles = StyleSheet.create({
  bar: {
    height: 68,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: sizes.spacing4,
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radius2,
    backgroundColor: colors.primary,
  },
  total: { alignItems: 'flex-start' },
  button: { flexShrink: 1 },
  low: { height: 40 },
})
