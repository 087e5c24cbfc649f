/*
 * Draws an error-coloured card with a tilted warning sign, a text and a button that calls
 * `onContactSupport`. The card logs its own showing, while the button is given its show and click
 * events as props.
 */
import warning from '@iconify-icons/ph/warning-octagon-fill'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, TextVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

/** Tells a user whose payouts are held back, and leads to those who can help. */
export function FraudPayoutBanner({ onContactSupport }: { onContactSupport: () => void }) {
  const { loggingStore } = useDependencies()
  // Logged after the first render and not again on later ones, as long as the store stays the
  // same.
  useEffect(() => loggingStore.logInAppEvent(QVEvents.FRAUD_PAYOUT_BANNER_SHOW), [loggingStore])
  // The button is filled with `onError`, the colour of the warning sign, so that it stands out
  // from the card's `error` background.
  return (
    <View style={styles.banner}>
      <View style={styles.symbol}>
        <Icon image={warning} size={34} color={colors.onError} />
      </View>
      <TextVariants.BodyMedium
        text={i18n.t('FRAUD_PAYOUT_BANNER_DESC')}
        style={{ color: 'on-error', textAlign: 'center' }}
      />
      <View style={styles.button}>
        <ButtonVariants.FilledButton
          text={i18n.t('FRAUD_PAYOUT_BANNER_BUTTON')}
          isFlat
          color={colors.onError}
          textColor={colors.onPrimaryContainer}
          showEvent={QVEvents.FRAUD_PAYOUT_BANNER_CONTACT_SUPPORT_BUTTON_SHOW}
          clickEvent={QVEvents.FRAUD_PAYOUT_BANNER_CONTACT_SUPPORT_BUTTON_CLICK}
          onPress={onContactSupport}
        />
      </View>
    </View>
  )
}

/**
 * The banner centres its children, which would shrink the button's box to its content; the full
 * width stretches it.
 */
const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    gap: sizes.spacing3,
    margin: sizes.spacing4,
    padding: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: colors.error,
  },
  symbol: { transform: [{ rotate: '-7.605deg' }] },
  button: { width: '100%' },
})
