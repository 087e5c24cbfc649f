/*
 * Tells the user that the payout was refused, and leads back to the page before. Its button
 * handler replaces NoticeSheet's default, so it closes the sheet itself, besides loading the
 * user's data anew and going back.
 */
import { useNavigation } from '@react-navigation/native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Badge, Pictures } from '@/ui/kit'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { toCapitals } from '@/util/texts'
import { NoticeSheet } from './NoticeSheet'

/** This way of paying is closed to the user. The page with all payouts, loaded anew, shows those that are open. */
export const PayoutFailureFraudComponent = sheetContent(() => {
  const { bottomSheetStore, userStore } = useDependencies()
  const navigation = useNavigation()
  return (
    <NoticeSheet
      isFailure
      icon={<Badge image={Pictures.flyingMoney} isFailure />}
      title={i18n.t('PAYOUT_FAILURE_TITLE')}
      text={i18n.t('PAYOUT_FAILURE_FRAUD_DESC')}
      showEvent={QVEvents.PAYOUT_FAILED_BOTTOMSHEET_SHOW}
      buttonText={toCapitals(i18n.t('GENERAL_DIALOG_OK'))}
      buttonShowEvent={QVEvents.PAYOUT_FAILED_CONFIRM_BUTTON_SHOW}
      buttonClickEvent={QVEvents.PAYOUT_FAILED_CONFIRM_BUTTON_CLICK}
      onPress={() => {
        // Not awaited: the sheet closes and the page changes at once, while the data is still
        // loading.
        userStore.loadUserData()
        bottomSheetStore.collapse()
        // On the first screen there is nothing to go back to, so the user stays there.
        if (navigation.canGoBack()) navigation.goBack()
      }}
    />
  )
})
