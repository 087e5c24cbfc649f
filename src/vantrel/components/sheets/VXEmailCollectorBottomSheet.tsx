/*
 * Asks for the e-mail address that a chosen gift card goes to and passes it, with the consent, to
 * the chosen payout provider. Category and payout option must be set in the payout store before
 * the sheet opens, else it draws nothing.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useChosenProvider } from '@/ui/payout/useChosenProvider'
import { useEventAbout } from '@/ui/payout/useEventAbout'
import { EmailInputSheet } from '@/ui/sheets/EmailInputSheet'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { RequestStatus } from '@/util/requestStatus'

/** Gift cards are sent by e-mail: asks where to. */
export const VXEmailCollectorBottomSheet = sheetContent(() => {
  const { corePayoutStore, userStore } = useDependencies()
  const { category, payoutOption } = corePayoutStore
  // The confirm handler is optional on a provider; where it is absent, confirming does nothing.
  const provider = useChosenProvider()
  const showEvent = useEventAbout(QVEvents.EMAIL_REQUEST_BOTTOMSHEET_SHOW, 'context', category?.optionType ?? '')
  // Read here, where a change of it draws the sheet anew.
  const isBusy =
    userStore.editProfileRequestResult === RequestStatus.LOADING || corePayoutStore.isSendingVerificationMail
  // Must stay below the hooks, which have to run in the same order on each render; hence also the
  // empty context above while there is no category.
  if (!category || !payoutOption) return null
  return (
    <EmailInputSheet
      description={i18n.t('EMAIL_COLLECTOR_DESC')}
      showEvent={showEvent}
      buttonShowEvent={QVEvents.EMAIL_REQUEST_CONFIRM_BUTTON_SHOW}
      buttonClickEvent={QVEvents.EMAIL_REQUEST_CONFIRM_BUTTON_CLICK}
      isDisabled={() => isBusy}
      onConfirm={(email, hasConsent) => provider.onEmailCollectorConfirm?.(email, hasConsent)}
    />
  )
})
