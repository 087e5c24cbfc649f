/*
 * Reports that the face was verified and, on the press of its button, lets the stopped payout go
 * on. How it goes on is left to the chosen provider, which gets the payout option.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Badge, Pictures } from '@/ui/kit'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { useChosenProvider } from '../useChosenProvider'
import { FACE_VERIFICATION_BUTTON } from './faceVerificationButton'
import { NoticeSheet } from './NoticeSheet'

/** The payout that was stopped for the verification goes on from here. */
export const FaceVerificationBottomSheetSuccess = sheetContent(() => {
  const { bottomSheetStore, corePayoutStore } = useDependencies()
  const provider = useChosenProvider()
  return (
    <NoticeSheet
      icon={<Badge image={Pictures.beamingFace} />}
      title={i18n.t('PAYOUT_FACE_VERIFICATION_SUCCESS_TITLE')}
      text={i18n.t('PAYOUT_FACE_VERIFICATION_SUCCESS_TEXT')}
      showEvent={QVEvents.FACE_VERIFICATION_SUCCESS_BOTTOMSHEET_SHOW}
      buttonText={i18n.t('PAYOUT_EMAIL_VERIFICATION_BUTTON_GREAT_TEXT')}
      {...FACE_VERIFICATION_BUTTON}
      onPress={() => {
        bottomSheetStore.collapse()
        // The option is read at the press, not when the sheet was drawn. A provider without this
        // handler does nothing, and the sheet just closes.
        provider.onFaceVerificationSuccess?.(corePayoutStore.payoutOption)
      }}
    />
  )
})
