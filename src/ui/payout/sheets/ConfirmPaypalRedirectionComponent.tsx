/*
 * Tells the user, with the provider's logo, name and the amount, that PayPal comes next, and goes
 * on through paypalStore once they agree. The layout is left to NoticeSheet; only the icon, the
 * message and the events are set here.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ImageViewWithLoader, TextVariants } from '@/ui/kit'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { NoticeSheet } from './NoticeSheet'

/** Prepares the user for a page that isn't ours. */
export const ConfirmPaypalRedirectionComponent = sheetContent(() => {
  const { corePayoutStore, paypalStore } = useDependencies()
  const { payoutData } = corePayoutStore
  // Nothing is drawn without payout data, so the amount below can be read without a check. The
  // category may still be missing: the image then has no address and the message an empty provider
  // name.
  if (!payoutData) return null

  const { category, valueText } = payoutData
  return (
    <NoticeSheet
      icon={
        <ImageViewWithLoader
          url={category?.imagePath}
          width={50}
          height={50}
          borderRadius={appTheme.sizes.radius3}
          style={{ backgroundColor: appTheme.colors.onPrimarySurface }}
        />
      }
      message={
        <TextVariants.TitleLarge
          role="heading"
          text={i18n.t('CONFIRM_PAYPAL_REDIRECTION_BOTTOM_SHEET_MESSAGE', {
            amount: valueText,
            provider: category?.name ?? '',
          })}
        />
      }
      showEvent={QVEvents.PAYOUT_PAYPAL_LOGIN_DISCLAIMER_BOTTOMSHEET_SHOW}
      buttonText={i18n.t('GENERAL_DIALOG_OK')}
      buttonShowEvent={QVEvents.PAYOUT_PAYPAL_LOGIN_DISCLAIMER_CONFIRM_BUTTON_SHOW}
      buttonClickEvent={QVEvents.PAYOUT_PAYPAL_LOGIN_DISCLAIMER_CONFIRM_BUTTON_CLICK}
      onPress={() => paypalStore.onConfirmOnPaypalRedirectionBottomSheet()}
    />
  )
})
