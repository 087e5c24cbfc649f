/*
 * Fills SentMoneySheet for a payout to Coinbase, with the logo set in a panel and events of its
 * own. The name in the text is written out here, so nothing is read from the chosen payout.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { LogoPanel } from '@/ui/kit'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { CoinbaseLogo } from '../ProviderLogos'
import { SentMoneySheet } from './SentMoneySheet'

export const PayoutBottomSheetSuccessCoinbase = sheetContent(() => (
  <SentMoneySheet
    logo={
      <LogoPanel>
        <CoinbaseLogo />
      </LogoPanel>
    }
    text={i18n.t('PAYOUT_SUCCESSFUL_DESC', { payoutName: 'Coinbase' })}
    showEvent={QVEvents.PAYOUT_COINBASE_SUCCESS_BOTTOMSHEET_SHOW}
    buttonShowEvent={QVEvents.PAYOUT_COINBASE_SUCCESS_CONFIRM_BUTTON_SHOW}
    buttonClickEvent={QVEvents.PAYOUT_COINBASE_SUCCESS_CONFIRM_BUTTON_CLICK}
  />
))
