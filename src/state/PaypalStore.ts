/*
 * Takes a PayPal payout from the press to its result: first the face verification, then the login,
 * then the request. A press starts it with the core store's runPayout, and the events that come
 * later go on with it by resumePayout. passGates decides how far it gets without the user, and
 * performPayout sends it and tells the outcome. The chosen option, the login status and the sheets
 * belong to the core store; the state kept here is the status of the request.
 */
import { makeAutoObservable, runInAction } from 'mobx'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { BACKEND_ERROR_CODES } from '@/core/backendErrorCodes'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import type { PayoutOption } from '@/core/payoutCatalogue'
import type { PerformPaypalPayoutUseCase } from '@/domain/usecases/payout/PerformPaypalPayoutUseCase'
import { platform } from '@/platform/platform'
import { extractPayoutBackendError } from '@/util/payout/payoutErrors'
import { PayoutType } from '@/util/payout/payoutTypes'
import { RequestStatus } from '@/util/requestStatus'
import type { BottomSheetStore } from './BottomSheetStore'
import type { CorePayoutStore } from './CorePayoutStore'
import type { RequestedPayout } from './RequestedPayout'
import type { UserStore } from './UserStore'

const NAME = 'Paypal Payout'

/** Money to the user's PayPal account, into which they log in once. */
export class PaypalStore {
  /**
   * In the order of the constructor's parameters: a change to one needs the same change to the
   * other.
   */
  static readonly needs = [
    'BottomSheetStore',
    'UserStore',
    'CorePayoutStore',
    'PerformPaypalPayoutUseCase',
    'Logger',
  ] as const

  performPayoutRequestStatus = RequestStatus.NONE

  constructor(
    private readonly bottomSheet: BottomSheetStore,
    private readonly users: UserStore,
    private readonly core: CorePayoutStore,
    private readonly requestPayout: PerformPaypalPayoutUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
  }

  async onPaypalCardClick(option: PayoutOption): Promise<void> {
    if (!(await this.core.tellOfMissingCoins(option))) this.core.showConfirmPayoutBottomSheet()
  }

  /**
   * Without the redirect sheet, a user who isn't logged in gets the login page at once.
   */
  onConfirmClick(option?: PayoutOption, showRedirectSheet = true): Promise<void> {
    return this.core.runPayout(NAME, option, payout => this.passGates(payout, showRedirectSheet))
  }

  /**
   * Passes through the gates from the start, so the verification is looked up again and not taken
   * from the event.
   */
  onFaceVerificationSuccess(option?: PayoutOption): Promise<void> {
    return this.core.resumePayout(NAME, option, payout => this.passGates(payout, true))
  }

  /**
   * The option is read at the time of the press, so a reward chosen meanwhile isn't mixed up with
   * the payout that waits.
   */
  onConfirmOnPaypalRedirectionBottomSheet(): Promise<void> {
    this.bottomSheet.collapse()
    return this.core.resumePayout(NAME, this.core.payoutOption, payout => this.core.openPaypalLogin(payout))
  }

  /**
   * The login is noted first, even if no payout is left to resume. The payout then skips the
   * gates, which it passed before the page opened.
   */
  onPaypalLoginSuccess(option?: PayoutOption): Promise<void> {
    this.core.setPaypalLoginStatusForProvider(PayoutType.PAYPAL, true)
    return this.core.resumePayout(NAME, option, payout => this.performPayout(payout))
  }

  private async passGates(payout: RequestedPayout, showRedirectSheet: boolean) {
    // The payout stops here without an error; onFaceVerificationSuccess takes it up again.
    if (!(await this.core.checkFaceVerificationStatus())) return
    // Must be awaited before the status is read in the next line, or an outdated one would choose
    // the way.
    await this.core.requestPaypalLoginStatus(PayoutType.PAYPAL)
    if (this.core.getPaypalLoginStatus(PayoutType.PAYPAL)) {
      this.core.sheets.closeStep()
      await this.performPayout(payout)
    } else if (showRedirectSheet) {
      this.core.showStep(payout.option, BottomSheetContentState.CONFIRM_PAYPAL_LOGIN_REDIRECTION)
    } else {
      this.core.sheets.closeStep()
      await this.core.openPaypalLogin(payout)
    }
  }

  private async performPayout(payout: RequestedPayout) {
    this.performPayoutRequestStatus = RequestStatus.LOADING
    try {
      await payout.send(option => this.requestPayout.call(option))
    } catch (error) {
      this.onPayoutFailed(payout, error)
      return
    }
    // After an await the code no longer runs inside the MobX action, so the change needs one of
    // its own. onPayoutFailed is an action itself and does without.
    runInAction(() => {
      this.performPayoutRequestStatus = RequestStatus.SUCCESSFUL
    })
    // Outside the try: the payout has been sent by now, and an error from here on must not be
    // shown as a refused one.
    await this.core.afterSuccessfulPayout(payout)
    this.core.news.tellOrOffer(payout)
  }

  private onPayoutFailed(payout: RequestedPayout, error: unknown) {
    this.core.afterFailedPayout(payout)
    this.performPayoutRequestStatus = RequestStatus.FAILURE
    this.core.showErrorBottomSheet(error)
    const code = extractPayoutBackendError(error)?.code
    // The toast comes in addition to the sheet, for this code alone.
    if (code === BACKEND_ERROR_CODES.PAYOUT_TYPE_BLOCKED) {
      platform.notices.toast(i18n.t('PAYOUT_FAILURE_FRAUD_DESC'), 'long')
    }
    // What the backend thinks of the user has changed.
    if (code === BACKEND_ERROR_CODES.PAYOUT_TYPE_BLOCKED || code === BACKEND_ERROR_CODES.SUSPICIOUS_ACTIVITY) {
      this.users.loadUserData()
    }
    this.logger.error('Could not request payout from PayPal login dialog due to error:', error)
  }
}
