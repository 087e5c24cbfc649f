import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { Badge, Pictures } from '@/ui/kit'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { FACE_VERIFICATION_BUTTON } from './faceVerificationButton'
import { NoticeSheet } from './NoticeSheet'

/** Somebody will look at the pictures; the user is to come back in a few days. */
export const FaceVerificationBottomSheetReview = sheetContent(() => (
  <NoticeSheet
    isFailure
    icon={<Badge image={Pictures.warning} isFailure />}
    title={i18n.t('PAYOUT_FACE_VERIFICATION_INFO_TITLE')}
    text={i18n.t('PASSPORT_IN_REVIEW_MESSAGE')}
    showEvent={QVEvents.FACE_VERIFICATION_REVIEW_BOTTOMSHEET_SHOW}
    buttonText={i18n.t('GENERAL_DIALOG_OK')}
    {...FACE_VERIFICATION_BUTTON}
  />
))
