/*
 * Pairs two labels with functions that each render one banner, with a support callback that does
 * nothing.
 */
import { FraudPayoutBanner } from './FraudPayoutBanner'
import { UnlockRewardsBanner } from './UnlockRewardsBanner'

export const examples = {
  'Payouts held back': () => <FraudPayoutBanner onContactSupport={() => {}} />,
  'Usage permission missing': () => <UnlockRewardsBanner />,
}
