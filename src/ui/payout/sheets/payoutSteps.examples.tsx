/*
 * Gathers the sheets that a user may meet before a payout is done as examples, from the first
 * question to the face check. The helper chosen wraps each sheet in InSheet, and choose puts the
 * same made-up category and option into corePayoutStore for all of them.
 */
import type { ComponentType } from 'react'
import { InSheet } from '@/testing/InSheet'
import { makePayoutCategory, makePayoutOption } from '@/testing/records'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { CoinbasePayoutLoginBottomSheet } from './CoinbasePayoutLoginBottomSheet'
import { ConfirmComponents } from './ConfirmComponents'
import { ConfirmPaypalRedirectionComponent } from './ConfirmPaypalRedirectionComponent'
import { ConfirmVoucherComponents } from './ConfirmVoucherComponents'
import { EmailCollectorBottomSheet } from './EmailCollectorBottomSheet'
import { EmailVerificationBottomSheetSuccess } from './EmailVerificationBottomSheetSuccess'
import { EmailVerificationBottomSheetVerification } from './EmailVerificationBottomSheetVerification'
import { FaceVerificationBottomSheetCanceled } from './FaceVerificationBottomSheetCanceled'
import { FaceVerificationBottomSheetFailure } from './FaceVerificationBottomSheetFailure'
import { FaceVerificationBottomSheetInfo } from './FaceVerificationBottomSheetInfo'
import { FaceVerificationBottomSheetReview } from './FaceVerificationBottomSheetReview'
import { FaceVerificationBottomSheetSuccess } from './FaceVerificationBottomSheetSuccess'
import { PayPalTerms } from './PayPalTerms'
import { RevolutPayoutLoginBottomSheet } from './RevolutPayoutLoginBottomSheet'

const choose = ({ corePayoutStore }: Dependencies) => {
  // Category and option are both needed: PayPalTerms, for one, draws nothing while either is
  // missing.
  corePayoutStore.setCategory(makePayoutCategory())
  corePayoutStore.setPayoutOption(makePayoutOption())
}

/**
 * Takes a component and returns another, so no sheet is drawn and no store filled when this module
 * loads. That happens when an example is rendered, with a preparation of its own each time.
 */
const chosen = (Content: ComponentType) => () => (
  <InSheet prepare={choose}>
    <Content />
  </InSheet>
)

/**
 * The sheets are passed as components, not as elements. All get the same preparation, even those
 * that show fixed texts, such as the one for a camera left early, so a new step takes one line
 * here.
 */
export const examples = {
  Question: chosen(ConfirmComponents),
  'Question before a voucher': chosen(ConfirmVoucherComponents),
  'Before the login': chosen(ConfirmPaypalRedirectionComponent),
  'Terms of the login': chosen(PayPalTerms),
  'Coinbase account': chosen(CoinbasePayoutLoginBottomSheet),
  'Revolut account': chosen(RevolutPayoutLoginBottomSheet),
  'Address wanted': chosen(EmailCollectorBottomSheet),
  'Address to be verified': chosen(EmailVerificationBottomSheetVerification),
  'Address verified': chosen(EmailVerificationBottomSheetSuccess),
  'Face wanted': chosen(FaceVerificationBottomSheetInfo),
  'Face verified': chosen(FaceVerificationBottomSheetSuccess),
  'Face in review': chosen(FaceVerificationBottomSheetReview),
  'Face not verified': chosen(FaceVerificationBottomSheetFailure),
  'Camera left': chosen(FaceVerificationBottomSheetCanceled),
}
