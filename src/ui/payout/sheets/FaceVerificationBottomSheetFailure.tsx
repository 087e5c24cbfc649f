/*
 * Tells the user, in red, that the face check failed, and offers two ways on. The main button gets
 * no handler here, so NoticeSheet's default closes the sheet. The text button is passed as a
 * child, stands below the main one and leads to the help page. The main button's events come from
 * the spread constant, while the text button brings its own pair.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { Badge, ButtonVariants, Pictures } from '@/ui/kit'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { FACE_VERIFICATION_BUTTON } from './faceVerificationButton'
import { NoticeSheet } from './NoticeSheet'
import { useProfilePage } from './useProfilePage'

/** The face couldn't be verified. */
export const FaceVerificationBottomSheetFailure = sheetContent(() => {
  const openProfilePage = useProfilePage()
  return (
    <NoticeSheet
      isFailure
      icon={<Badge image={Pictures.warning} isFailure />}
      title={i18n.t('PAYOUT_FACE_VERIFICATION_FAILURE_TITLE')}
      text={i18n.t('PASSPORT_VERIFICATION_ERROR_MESSAGE')}
      showEvent={QVEvents.FACE_VERIFICATION_FAILURE_BOTTOMSHEET_SHOW}
      buttonText={i18n.t('GENERAL_DIALOG_OK')}
      {...FACE_VERIFICATION_BUTTON}
    >
      <ButtonVariants.TextButton
        text={i18n.t('MORE_INFO_TEXT')}
        showEvent={QVEvents.FACE_VERIFICATION_FAILURE_CONFIRM_BUTTON_SHOW}
        clickEvent={QVEvents.FACE_VERIFICATION_FAILURE_CONFIRM_BUTTON_CLICK}
        onPress={() => openProfilePage('help')}
      />
    </NoticeSheet>
  )
})
