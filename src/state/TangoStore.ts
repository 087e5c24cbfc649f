import { makeAutoObservable, when } from 'mobx'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import type { PayoutOption } from '@/core/payoutCatalogue'
import { platform } from '@/platform/platform'
import { RequestStatus } from '@/util/requestStatus'
import type { CorePayoutStore } from './CorePayoutStore'
import type { RequestedPayout } from './RequestedPayout'
import type { UserStore } from './UserStore'

const NAME = 'Payout'

/** Rewards that reach the user by e-mail: gift cards and ZBD. Their address must be verified first. */
export class TangoStore {
  static readonly needs = ['CorePayoutStore', 'UserStore'] as const

  constructor(
    private readonly core: CorePayoutStore,
    private readonly users: UserStore,
  ) {
    makeAutoObservable(this)
  }

  /** False when the user can't afford it. */
  async onTangoCardClick(option: PayoutOption): Promise<false | undefined> {
    if (await this.core.tellOfMissingCoins(option)) return false
    this.core.showConfirmPayoutBottomSheet()
    return undefined
  }

  onConfirmClick(option?: PayoutOption): Promise<void> {
    return this.core.runPayout(NAME, option, payout => this.performMainLogic(payout))
  }

  onFaceVerificationSuccess(option?: PayoutOption): Promise<void> {
    return this.core.resumePayout(NAME, option, payout => this.performMainLogic(payout))
  }

  onEmailVerificationContinueClick(option?: PayoutOption): Promise<void> {
    return this.core.resumePayout(NAME, option, payout => this.performMainLogic(payout))
  }

  /** The news that the address is verified also reaches users who only look at a reward: that one isn't paid. */
  onEmailVerificationSuccessContinueClick(option?: PayoutOption): Promise<void> {
    return this.core.resumePayout(NAME, option, payout => this.performPayout(payout))
  }

  /** Also looked at when the user comes back to the app, perhaps from their mails. */
  async checkEmailVerificationStatus(): Promise<boolean> {
    if (!(await this.isEmailVerified())) return false
    this.core.sheets.show(BottomSheetContentState.EMAIL_VERIFICATION_SUCCESS)
    return true
  }

  async onVXEmailVerificationContinueClick(): Promise<void> {
    const { payoutOption } = this.core
    if (await this.checkEmailVerificationStatus()) return
    // The sheet itself stays as it is.
    if (this.users.hasEmailVerificationCheckFailed) return this.core.tellOfFailure()
    platform.notices.toast(i18n.t('PLEASE_VERIFY_YOUR_EMAIL'), 'short')
    await this.core.sendEmailVerificationAgain(payoutOption)
  }

  async onEmailCollectorConfirm(email: string, promotionMailSubscribed: boolean): Promise<void> {
    const { payoutOption } = this.core
    if (!(await this.core.saveEmail(email, promotionMailSubscribed))) return
    await this.core.sendEmailVerificationAgain(payoutOption)
  }

  private async performMainLogic(payout: RequestedPayout) {
    if (!(await this.core.hasEmail())) {
      this.core.showStep(payout.option, BottomSheetContentState.EMAIL_COLLECTOR)
      return
    }
    const isVerified = await this.isEmailVerified()
    if (this.users.hasEmailVerificationCheckFailed) throw new Error('Nobody knows whether the address is verified')
    if (isVerified) await this.performPayout(payout)
    else await this.core.sendEmailVerificationAgain(payout.option)
  }

  private async performPayout(payout: RequestedPayout) {
    if (!(await this.core.checkFaceVerificationStatus())) return
    await this.core.performPayout(payout)
    if (this.core.performPayoutRequestResult === RequestStatus.SUCCESSFUL) this.core.news.tell(payout.note)
  }

  private async isEmailVerified(): Promise<boolean> {
    await this.users.requestEmailVerificationStatus()
    // Without an answer of its own while another check runs, which may well bring the good news.
    await when(() => !this.users.isCheckingEmailVerification)
    return this.users.isEmailVerified === true && !this.users.hasEmailVerificationCheckFailed
  }
}
