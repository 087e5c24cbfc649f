/*
 * Leads a payout to Coinbase through two gates, an e-mail address and the face verification, and
 * then sends it. Each entry point hands its work to the core store, which runs or resumes the
 * payout and shows its sheets. The gates end at the login sheet, and only the address confirmed
 * there starts the request.
 */
import { makeAutoObservable } from 'mobx'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { PayoutId } from '@/core/backendRecords'
import type { PayoutOption } from '@/core/payoutCatalogue'
import type { PerformCoinbasePayoutUseCase } from '@/domain/usecases/payout/PerformCoinbasePayoutUseCase'
import type { CorePayoutStore } from './CorePayoutStore'
import type { RequestedPayout } from './RequestedPayout'

const NAME = 'Coinbase Payout'

/** Money to a Coinbase account, which the user names by its e-mail address. */
export class CoinbasePayoutStore {
  static readonly needs = ['PerformCoinbasePayoutUseCase', 'CorePayoutStore'] as const

  showCoinbaseLoginModal = false

  constructor(
    private readonly requestPayout: PerformCoinbasePayoutUseCase,
    private readonly core: CorePayoutStore,
  ) {
    makeAutoObservable(this)
  }

  performCoinbasePayout(option: PayoutOption): Promise<void> {
    this.core.setPayoutOption(option)
    return this.continuePayoutLogic()
  }

  continuePayoutLogic(): Promise<void> {
    return this.core.runPayout(NAME, this.core.payoutOption, payout => this.passGates(payout))
  }

  onFaceVerificationSuccess(): Promise<void> {
    return this.core.resumePayout(NAME, this.core.payoutOption, payout => this.passGates(payout))
  }

  async onEmailCollectorConfirm(email: string, promotionMailSubscribed: boolean): Promise<void> {
    // Read before the address is saved, since the user may choose another reward during the wait.
    // The payout goes on with the one it was confirmed for.
    const { payoutOption } = this.core
    if (!(await this.core.saveEmail(email, promotionMailSubscribed))) return
    await this.core.resumePayout(NAME, payoutOption, payout => this.passGates(payout))
  }

  /** The address is that of the Coinbase account, not the user's own. */
  onProceedCoinbasePayout(payoutId: PayoutId, email: string): Promise<void> {
    this.showCoinbaseLoginModal = false
    // The id and type passed in win over those of the chosen option. Without a chosen option they
    // are all there is, as spreading `undefined` adds nothing.
    const option = { ...this.core.payoutOption, ...payoutId }
    return this.core.runPayout(NAME, option, payout => this.performPayout(payout, email))
  }

  /**
   * Starts from the first gate each time, also on resuming. If the face verification isn't passed,
   * no step is shown from here.
   */
  private async passGates(payout: RequestedPayout) {
    if (!(await this.core.hasEmail())) {
      this.core.showStep(payout.option, BottomSheetContentState.EMAIL_COLLECTOR)
    } else if (await this.core.checkFaceVerificationStatus()) {
      this.core.showStep(payout.option, BottomSheetContentState.COINBASE_LOGIN)
    }
  }

  private async performPayout(payout: RequestedPayout, email: string) {
    try {
      // The success steps stand after the `try`, so an error in them isn't told as a failed
      // payout.
      await payout.send(payoutId => this.requestPayout.call({ payoutId, email }))
    } catch (error) {
      this.core.afterFailedPayout(payout)
      this.core.showPayoutFailureOf(error)
      return
    }
    this.core.news.tell(payout.note, BottomSheetContentState.PAYOUT_SUCCESS_COINBASE)
    await this.core.afterSuccessfulPayout(payout)
  }
}
