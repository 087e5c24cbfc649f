/*
 * Names the address that the verification mail went to and offers two ways on: continuing, which
 * closes the sheet and turns to tangoStore, or changing the address, which leads to the email
 * collector form.
 */
import envelope from '@iconify-icons/ph/envelope-simple-open-fill'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ChangeEmailButton } from '@/ui/sheets/ChangeEmailButton'
import { SheetSymbol } from '@/ui/sheets/SheetSymbol'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { NoticeSheet } from './NoticeSheet'

/** A mail is on its way; the payout goes on once the link in it has been opened. */
export const EmailVerificationBottomSheetVerification = sheetContent(() => {
  // A user without an address still gets the sheet, with an empty gap in the text.
  const { bottomSheetStore, corePayoutStore, tangoStore, userStore } = useDependencies()
  return (
    <NoticeSheet
      icon={<SheetSymbol image={envelope} />}
      title={i18n.t('PLEASE_VERIFY_YOUR_EMAIL')}
      text={i18n.t('EMAIL_VERIFICATION_TEXT', { email: userStore.user?.email ?? '' })}
      showEvent={QVEvents.EMAIL_VERIFICATION_BOTTOMSHEET_SHOW}
      buttonText={i18n.t('BUTTON_CONTINUE')}
      buttonShowEvent={QVEvents.EMAIL_VERIFICATION_CONFIRM_BUTTON_SHOW}
      buttonClickEvent={QVEvents.EMAIL_VERIFICATION_CONFIRM_BUTTON_CLICK}
      onPress={() => {
        // The sheet is told to close before the store takes over. The option is read on the press,
        // so the store gets the one chosen at that moment.
        bottomSheetStore.collapse()
        tangoStore.onEmailVerificationContinueClick(corePayoutStore.payoutOption)
      }}
    >
      <ChangeEmailButton form={BottomSheetContentState.EMAIL_COLLECTOR} />
    </NoticeSheet>
  )
})
