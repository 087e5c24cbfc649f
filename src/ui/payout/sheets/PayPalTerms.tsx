/*
 * Shows the terms of the PayPal login and asks the user to confirm them. The heading and the
 * description go to NoticeSheet as one message, spaced by the styles at the end. Confirming calls
 * hyperWalletStore in place of the default handler, so the press itself doesn't collapse the sheet
 * here.
 */
import paypal from '@iconify-icons/ph/paypal-logo-fill'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { TextVariants } from '@/ui/kit'
import { SheetSymbol } from '@/ui/sheets/SheetSymbol'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { toCapitals } from '@/util/texts'
import { NoticeSheet } from './NoticeSheet'

/** Says what becomes of the data of the login, before the user logs in. */
export const PayPalTerms = sheetContent(() => {
  const { corePayoutStore, hyperWalletStore } = useDependencies()
  // Without both an option and a category there is no payout to confirm, and nothing is drawn. The
  // check stands after the hook, since React needs the same hooks in the same order on each
  // render.
  if (!corePayoutStore.payoutOption || !corePayoutStore.category) return null
  return (
    <NoticeSheet
      icon={<SheetSymbol image={paypal} />}
      message={
        <View style={styles.message}>
          <TextVariants.TitleLarge role="heading" text={i18n.t('PAYPAL_TERMS_TITLE')} />
          <TextVariants.BodyMedium text={i18n.t('PAYPAL_TERMS_DESCRIPTION')} style={{ textAlign: 'center' }} />
        </View>
      }
      showEvent={QVEvents.PAYOUT_PAYPAL_TERMS_BOTTOMSHEET_SHOW}
      buttonText={toCapitals(i18n.t('CONFIRM_CONTINUE'))}
      buttonShowEvent={QVEvents.PAYOUT_PAYPAL_TERMS_CONFIRM_BUTTON_SHOW}
      buttonClickEvent={QVEvents.PAYOUT_PAYPAL_TERMS_CONFIRM_BUTTON_CLICK}
      onPress={() => hyperWalletStore.OnConfirmPaypalTerms()}
    />
  )
})

const styles = StyleSheet.create({
  message: { gap: appTheme.sizes.spacing3 },
})
