/*
 * Gathers the sheets that end a payout as examples, each drawn inside InSheet. Where a sheet needs
 * data, pay is passed as prepare and fills the stores. The other sheets are drawn without it.
 */
import { runInAction } from 'mobx'
import type { RequestedPayout } from '@/state/RequestedPayout'
import { InSheet } from '@/testing/InSheet'
import { makePayoutCategory, makePayoutOption } from '@/testing/records'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { CouponPayoutSuccessfulComponents } from './CouponPayoutSuccessfulComponents'
import { DailyPayoutLimitReached } from './DailyPayoutLimitReached'
import { PayoutBottomSheetFailure } from './PayoutBottomSheetFailure'
import { PayoutBottomSheetSuccessCoinbase } from './PayoutBottomSheetSuccessCoinbase'
import { PayoutBottomSheetSuccessRevolut } from './PayoutBottomSheetSuccessRevolut'
import { PayoutFailureFraudComponent } from './PayoutFailureFraudComponent'
import { PayoutSuccessfulComponents } from './PayoutSuccessfulComponents'

/** One payout for all of them, as in the app. */
const pay = ({ corePayoutStore, vouchersStore }: Dependencies) =>
  runInAction(() => {
    // Both stores are written in one MobX action, so observers react once, after the last write.
    // The cast lets the record do without the other fields of RequestedPayout.
    corePayoutStore.payout = { category: makePayoutCategory(), option: makePayoutOption() } as RequestedPayout
    vouchersStore.voucherCode = 'FERN-2026'
  })

export const examples = {
  Success: () => (
    <InSheet prepare={pay}>
      <PayoutSuccessfulComponents />
    </InSheet>
  ),
  // Prepared with nothing, since the sheet has a general text for the case that no reason is
  // known.
  Failure: () => (
    <InSheet>
      <PayoutBottomSheetFailure />
    </InSheet>
  ),
  'Daily limit': () => (
    <InSheet>
      <DailyPayoutLimitReached />
    </InSheet>
  ),
  'Closed to the user': () => (
    <InSheet>
      <PayoutFailureFraudComponent />
    </InSheet>
  ),
  Voucher: () => (
    <InSheet prepare={pay}>
      <CouponPayoutSuccessfulComponents />
    </InSheet>
  ),
  // The sheet writes out the provider's name itself, so no payout has to be prepared. The same
  // holds for Revolut below.
  Coinbase: () => (
    <InSheet>
      <PayoutBottomSheetSuccessCoinbase />
    </InSheet>
  ),
  Revolut: () => (
    <InSheet>
      <PayoutBottomSheetSuccessRevolut />
    </InSheet>
  ),
}
