/*
 * Asks the user to open the verification mail, naming the address it went to. Continue is left
 * wholly to the tango store, and a second button leads back to the e-mail form for another
 * address.
 */
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ChangeEmailButton } from '@/ui/sheets/ChangeEmailButton'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { EmailVerificationBottomSheet } from './EmailVerificationBottomSheet'

/** A mail is on its way: the link in it proves that the address is the user's. */
export const VXEmailVerificationBottomSheetVerification = sheetContent(() => {
  // Without a user or an address the text is filled with an empty string, so the sheet still
  // draws.
  const { tangoStore, userStore } = useDependencies()
  return (
    <EmailVerificationBottomSheet
      title={i18n.t('PLEASE_VERIFY_YOUR_EMAIL')}
      description={i18n.t('VANTREL_EMAIL_VERIFICATION_TEXT', { email: userStore.user?.email ?? '' })}
      onPressButton={() => tangoStore.onVXEmailVerificationContinueClick()}
    >
      <ChangeEmailButton form={BottomSheetContentState.EMAIL_COLLECTOR} />
    </EmailVerificationBottomSheet>
  )
})
