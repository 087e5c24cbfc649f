import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { BottomSheetPayload, BottomSheetStore } from './BottomSheetStore'

/** The way to a payout leads through these. Each gives way to the next one and to the result, also while it waits. */
const STEPS = [
  BottomSheetContentState.INSUFFICIENT_COINS,
  BottomSheetContentState.CONFIRM_PAYOUT,
  BottomSheetContentState.VOUCHER_INFO,
  BottomSheetContentState.EMAIL_COLLECTOR,
  BottomSheetContentState.EMAIL_VERIFICATION_INFO,
  BottomSheetContentState.FACE_VERIFICATION_INFO,
  BottomSheetContentState.FACE_VERIFICATION_SUCCESS,
  BottomSheetContentState.FACE_VERIFICATION_FAILED,
  BottomSheetContentState.FACE_VERIFICATION_REVIEW,
  BottomSheetContentState.FACE_VERIFICATION_CANCEL,
  BottomSheetContentState.CONFIRM_PAYPAL_LOGIN_REDIRECTION,
  BottomSheetContentState.PAYPAL_TERMS,
  BottomSheetContentState.COINBASE_LOGIN,
  BottomSheetContentState.REVOLUT_LOGIN,
]

/** What payouts show in the app's one sheet. Users do other things meanwhile: what they read then isn't taken from them. */
export class PayoutSheets {
  constructor(private readonly bottomSheet: BottomSheetStore) {}

  show(sheet: BottomSheetContentState, payload: BottomSheetPayload | null = null) {
    this.bottomSheet.removeFromQueue(STEPS)
    if (this.isStepOpen) this.bottomSheet.setBottomSheetContentWithPayLoad(sheet, payload)
    else this.bottomSheet.setBottomSheetContentWithQueue(sheet, payload)
  }

  /** Once the payout is under way. */
  closeStep() {
    this.bottomSheet.removeFromQueue(STEPS)
    if (this.isStepOpen) this.bottomSheet.collapse()
  }

  private get isStepOpen(): boolean {
    return STEPS.includes(this.bottomSheet.bottomSheetContentState)
  }
}
