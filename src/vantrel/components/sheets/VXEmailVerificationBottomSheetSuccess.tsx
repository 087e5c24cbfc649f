/*
 * Tells that the address is verified, and on the button closes the sheet and lets the tango store
 * go on with the chosen payout option.
 */
import { i18n } from '@/core/i18n/i18n'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { EmailVerificationBottomSheet } from './EmailVerificationBottomSheet'

/** The address is the user's. A payout that waited for this goes on. */
export const VXEmailVerificationBottomSheetSuccess = sheetContent(() => {
  const { bottomSheetStore, corePayoutStore, tangoStore } = useDependencies()
  return (
    <EmailVerificationBottomSheet
      title={i18n.t('PAYOUT_EMAIL_VERIFICATION_SUCCESS_TITLE')}
      description={i18n.t('VANTREL_EMAIL_VERIFICATION_SUCCESS_DESC')}
      onPressButton={() => {
        // Collapsing comes first, so that it cannot close a sheet which the next call might open.
        bottomSheetStore.collapse()
        tangoStore.onEmailVerificationSuccessContinueClick(corePayoutStore.payoutOption)
      }}
    />
  )
})
