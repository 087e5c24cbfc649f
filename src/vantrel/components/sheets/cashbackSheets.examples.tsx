/*
 * Shows the two cashback sheets, each after a helper has put the stores into the state it needs.
 */
import { InSheet } from '@/testing/InSheet'
import { receiveCashback, selectCashbackGame } from '@/testing/partnerGames'
import { VXIAPArrivedBottomSheet } from './VXIAPArrivedBottomSheet'
import { VXIAPDetailsBottomsheet } from './VXIAPDetailsBottomsheet'

/**
 * The second needs a received purchase: without one the sheet gives way and there is no reward to
 * look at.
 */
export const examples = {
  'What purchases pay back': () => (
    <InSheet prepare={selectCashbackGame}>
      <VXIAPDetailsBottomsheet />
    </InSheet>
  ),
  'Cashback has come': () => (
    <InSheet prepare={receiveCashback}>
      <VXIAPArrivedBottomSheet />
    </InSheet>
  ),
}
