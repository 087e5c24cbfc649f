import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { Badge, Pictures } from '@/ui/kit'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { FACE_VERIFICATION_BUTTON } from './faceVerificationButton'
import { NoticeSheet } from './NoticeSheet'

/** The user has left the camera before it was done. */
export const FaceVerificationBottomSheetCanceled = sheetContent(() => (
  <NoticeSheet
    isFailure
    icon={<Badge image={Pictures.confusedFace} isFailure />}
    title={i18n.t('PASSPORT_VERIFICATION_CANCELLED_TITLE')}
    text={i18n.t('PASSPORT_VERIFICATION_CANCELLED_MESSAGE')}
    showEvent={QVEvents.FACE_VERIFICATION_CANCEL_BOTTOMSHEET_SHOW}
    buttonText={i18n.t('GENERAL_DIALOG_OK')}
    {...FACE_VERIFICATION_BUTTON}
  />
))
