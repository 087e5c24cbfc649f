/*
 * Shows the three sheets of the e-mail verification in the order a user meets them: asking for the
 * address, waiting for the mail, verified.
 */
import { InSheet } from '@/testing/InSheet'
import { makePayoutCategory, makePayoutOption } from '@/testing/records'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { VXEmailCollectorBottomSheet } from './VXEmailCollectorBottomSheet'
import { VXEmailVerificationBottomSheetSuccess } from './VXEmailVerificationBottomSheetSuccess'
import { VXEmailVerificationBottomSheetVerification } from './VXEmailVerificationBottomSheetVerification'

/**
 * Both records are needed, as the collector sheet draws nothing if either the category or the
 * option is missing.
 */
const chooseGiftCard = ({ corePayoutStore }: Dependencies) => {
  corePayoutStore.setCategory(makePayoutCategory({ optionType: 'tango' }))
  corePayoutStore.setPayoutOption(makePayoutOption({ type: 'tango' }))
}

export const examples = {
  'Where to send it': () => (
    <InSheet prepare={chooseGiftCard}>
      <VXEmailCollectorBottomSheet />
    </InSheet>
  ),
  'A mail is on its way': () => (
    <InSheet>
      <VXEmailVerificationBottomSheetVerification />
    </InSheet>
  ),
  // Needs no preparation to be drawn, since the payout option is read only when the button is
  // pressed.
  Verified: () => (
    <InSheet>
      <VXEmailVerificationBottomSheetSuccess />
    </InSheet>
  ),
}
