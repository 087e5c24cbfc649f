/*
 * Asks for an email address through the shared EmailInputSheet and gives it, with the user's
 * consent, to the chosen provider. Besides the sheet's own events, loggingStore is told the payout
 * type.
 */
import { useEffect } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { EmailInputSheet } from '@/ui/sheets/EmailInputSheet'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { isDeal } from '@/util/payout/productTypes'
import { RequestStatus } from '@/util/requestStatus'
import { useChosenProvider } from '../useChosenProvider'

const { colors } = appTheme

/** Asks for the address that the reward is sent to. */
export const EmailCollectorBottomSheet = sheetContent(() => {
  const { corePayoutStore, loggingStore, userStore } = useDependencies()
  const provider = useChosenProvider()
  const { category, payoutOption } = corePayoutStore
  const payoutType = category?.optionType
  // Stands above the early return because hooks must run on every render. It logs when the type is
  // first known and again only if the type changes, not on each render.
  useEffect(() => {
    if (payoutType) loggingStore.logEmailRequestBottomsheetShow(payoutType)
  }, [payoutType, loggingStore])
  if (!category || !payoutOption) return null

  // The disabled state is passed as a function, so the sheet can ask for the request's current
  // status whenever it needs it.
  return (
    <EmailInputSheet
      description={i18n.t('EMAIL_COLLECTOR_DESC')}
      buttonColor={isDeal(payoutOption) ? colors.customYellow : colors.primary}
      showEvent={QVEvents.EMAIL_REQUEST_BOTTOMSHEET_SHOW}
      buttonShowEvent={QVEvents.EMAIL_REQUEST_CONFIRM_BUTTON_SHOW}
      buttonClickEvent={QVEvents.EMAIL_REQUEST_CONFIRM_BUTTON_CLICK}
      isDisabled={() => userStore.editProfileRequestResult === RequestStatus.LOADING}
      onConfirm={(email, hasConsent) => provider.onEmailCollectorConfirm?.(email, hasConsent)}
    />
  )
})
