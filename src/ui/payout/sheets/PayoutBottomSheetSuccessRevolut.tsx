/*
 * Fills SentMoneySheet for a payout to Revolut. The text is a message of its own with no name to
 * put in, and the logo goes in without a panel.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { RevolutLogo } from '../ProviderLogos'
import { SentMoneySheet } from './SentMoneySheet'

export const PayoutBottomSheetSuccessRevolut = sheetContent(() => (
  <SentMoneySheet
    logo={<RevolutLogo />}
    text={i18n.t('REVOLUT_PAYOUT_SUCCESS_DESC')}
    showEvent={QVEvents.PAYOUT_REVOLUT_SUCCESS_BOTTOMSHEET_SHOW}
    buttonShowEvent={QVEvents.PAYOUT_REVOLUT_SUCCESS_CONFIRM_BUTTON_SHOW}
    buttonClickEvent={QVEvents.PAYOUT_REVOLUT_SUCCESS_CONFIRM_BUTTON_CLICK}
  />
))
