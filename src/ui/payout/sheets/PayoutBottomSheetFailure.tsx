/*
 * Tells the user that a payout failed, with a reason if the store holds one. The main button
 * closes the sheet through NoticeSheet's default, and the text button below it leads to the help
 * page by way of useProfilePage.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Badge, ButtonVariants, Pictures } from '@/ui/kit'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { NoticeSheet } from './NoticeSheet'
import { useProfilePage } from './useProfilePage'

/** No reward came of it; the backend may have given the reason. */
export const PayoutBottomSheetFailure = sheetContent(() => {
  // Supplies payoutFailureMessage for the text. The fallback there uses || and not ??, so an empty
  // message gives the general text just as a missing one does.
  const { corePayoutStore } = useDependencies()
  const openProfilePage = useProfilePage()
  return (
    <NoticeSheet
      isFailure
      icon={<Badge image={Pictures.flyingMoney} isFailure />}
      title={i18n.t('PAYOUT_FAILURE_TITLE')}
      text={corePayoutStore.payoutFailureMessage || i18n.t('PAYOUT_FAILURE_DESC')}
      showEvent={QVEvents.PAYOUT_FAILED_BOTTOMSHEET_SHOW}
      buttonText={i18n.t('GENERAL_DIALOG_OK')}
      buttonShowEvent={QVEvents.PAYOUT_FAILED_CONFIRM_BUTTON_SHOW}
      buttonClickEvent={QVEvents.PAYOUT_FAILED_CONFIRM_BUTTON_CLICK}
    >
      <ButtonVariants.TextButton
        text={i18n.t('PAYOUT_FACE_VERIFICATION_FAILURE_BUTTON_TEXT')}
        showEvent={QVEvents.PAYOUT_FAILED_CONFIRM_BUTTON_SHOW}
        clickEvent={QVEvents.PAYOUT_FAILED_CONFIRM_BUTTON_CLICK}
        onPress={() => openProfilePage('help')}
      />
    </NoticeSheet>
  )
})
