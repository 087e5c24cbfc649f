/*
 * Lays out the top of an account sheet: the amount of the current payout, a heading, the caller's
 * explanation and below them the caller's input fields. The amount comes from corePayoutStore, so
 * callers pass only the text and the fields.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { TextVariants } from '@/ui/kit'

const { sizes } = appTheme
const CENTERED = { textAlign: 'center' } as const

/** How much goes to the account that the fields ask for. */
export function AccountForm({ text, children }: { text: string; children: ReactNode }) {
  // Without payout data the amount has no text, but the heading and the fields are still shown.
  const { payoutData } = useDependencies().corePayoutStore
  return (
    <View style={styles.form}>
      <TextVariants.HeadlineMedium role="none" text={payoutData?.valueText} style={CENTERED} />
      <View style={styles.text}>
        <TextVariants.TitleLarge role="heading" text={i18n.t('PAYOUT_CONFIRM_PAYOUT')} numberOfLines={3} />
        <TextVariants.BodyMedium text={text} numberOfLines={3} style={CENTERED} />
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: sizes.spacing4 },
  text: { gap: sizes.spacing1 },
})
