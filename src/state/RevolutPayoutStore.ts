import { makeAutoObservable } from 'mobx'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { PayoutOption } from '@/core/payoutCatalogue'
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import type { RevolutPayoutRequest } from '@/data/sources/PayoutDataSource'
import type { PerformRevolutPayoutUseCase } from '@/domain/usecases/payout/PerformRevolutPayoutUseCase'
import { PayoutType } from '@/util/payout/payoutTypes'
import type { CorePayoutStore } from './CorePayoutStore'
import type { ErrorStore } from './ErrorStore'
import type { RequestedPayout } from './RequestedPayout'

const NAME = 'Revolut Payout'

/** Money to a Revolut account, which the user names by its holder and its tag. */
export class RevolutPayoutStore {
  static readonly needs = ['PerformRevolutPayoutUseCase', 'ErrorStore', 'CorePayoutStore'] as const

  readonly providerName = PayoutType.REVOLUT

  constructor(
    private readonly requestPayout: PerformRevolutPayoutUseCase,
    private readonly errors: ErrorStore,
    private readonly core: CorePayoutStore,
  ) {
    makeAutoObservable(this)
  }

  performRevolutPayout(option: PayoutOption): Promise<void> {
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
    const { payoutOption } = this.core
    if (!(await this.core.saveEmail(email, promotionMailSubscribed))) return
    await this.core.resumePayout(NAME, payoutOption, payout => this.passGates(payout))
  }

  onProceedRevolutLogin(name: string, revTag: string): Promise<void> {
    return this.core.runPayout(NAME, this.core.payoutOption, payout => this.performPayout(payout, { name, revTag }))
  }

  private async passGates(payout: RequestedPayout) {
    if (await this.core.checkFaceVerificationStatus()) {
      this.core.showStep(payout.option, BottomSheetContentState.REVOLUT_LOGIN)
    }
  }

  private async performPayout(payout: RequestedPayout, revolutUser: RevolutPayoutRequest['revolutUser']) {
    try {
      await payout.send(option => this.requestPayout.call({ option, revolutUser }))
    } catch (error) {
      this.core.afterFailedPayout(payout)
      this.core.showErrorBottomSheet(error)
      if (error instanceof RxAxiosProviderException && error.code !== 500) this.errors.setError(error)
      return
    }
    this.core.news.tell(payout.note, BottomSheetContentState.PAYOUT_SUCCESS_REVOLUT)
    await this.core.afterSuccessfulPayout(payout)
  }
}
