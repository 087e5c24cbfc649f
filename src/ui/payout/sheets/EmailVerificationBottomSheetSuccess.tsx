import envelope from '@iconify-icons/ph/envelope-simple-open-fill'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { SheetSymbol } from '@/ui/sheets/SheetSymbol'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { NoticeSheet } from './NoticeSheet'

/** The user has proved that the address is their own. */
export const EmailVerificationBottomSheetSuccess = sheetContent(() => (
  <NoticeSheet
    icon={<SheetSymbol image={envelope} />}
    title={i18n.t('PAYOUT_EMAIL_VERIFICATION_SUCCESS_TITLE')}
    text={i18n.t('PAYOUT_EMAIL_VERIFICATION_SUCCESS_DESC')}
    showEvent={QVEvents.EMAIL_VERIFICATION_SUCCESS_BOTTOMSHEET_SHOW}
    buttonText={i18n.t('PAYOUT_EMAIL_VERIFICATION_BUTTON_CONTINUE_TEXT')}
    buttonShowEvent={QVEvents.EMAIL_VERIFICATION_SUCCESS_CONFIRM_BUTTON_SHOW}
    buttonClickEvent={QVEvents.EMAIL_VERIFICATION_SUCCESS_CONFIRM_BUTTON_CLICK}
  />
))
