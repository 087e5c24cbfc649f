/*
 * Leads a voucher payout from the price check to the fetched code or link, and then takes the user
 * to the shop. The ways to confirm a payout all end in fetchVoucher, which the core store runs
 * with the payout it has registered. The code and link are kept here while the success sheet shows
 * them; its button takes copies, clears the state, closes the sheet and only then opens the shop.
 * Failures in fetching or opening are caught and logged here, so the outcome is read from the
 * status and the sheet, not from a rejected promise.
 */
import { makeAutoObservable, runInAction } from 'mobx'
import { CrmEvents } from '@/core/analytics/CrmEvents'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { MerchantTypeData } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import type { PayoutCategory, PayoutOption } from '@/core/payoutCatalogue'
import type { PerformVoucherPayoutRequestUseCase } from '@/domain/usecases/payout/PerformVoucherPayoutRequestUseCase'
import { platform } from '@/platform/platform'
import { isValidUrl } from '@/util/links'
import { getMerchantTypes, getVoucherCategoriesFromPayoutTypes } from '@/util/payout/payoutCategories'
import { isDeal } from '@/util/payout/productTypes'
import { RequestStatus } from '@/util/requestStatus'
import type { BottomSheetStore } from './BottomSheetStore'
import type { CorePayoutStore } from './CorePayoutStore'
import type { LoggingStore } from './LoggingStore'
import type { RequestedPayout } from './RequestedPayout'

const NAME = 'Voucher Payout'

/** Vouchers of shops: a code to enter there, or a link to a deal. */
export class VouchersStore {
  /**
   * The names stand in the order of the constructor's parameters, so a new dependency belongs at
   * the same place in both.
   */
  static readonly needs = [
    'LoggingStore',
    'BottomSheetStore',
    'PerformVoucherPayoutRequest',
    'CorePayoutStore',
    'Logger',
  ] as const

  /** Of the last voucher, until its sheet is done with. */
  voucherCode = ''
  /**
   * Comes from the reward itself, not from the backend's answer, so a lost answer doesn't cost the
   * link.
   */
  voucherLink = ''
  /**
   * LOADING from the start of a fetch, then SUCCESSFUL or FAILURE. resetPayoutData leaves it
   * alone.
   */
  performPayoutRequestStatus = RequestStatus.NONE

  constructor(
    private readonly logging: LoggingStore,
    private readonly bottomSheet: BottomSheetStore,
    private readonly requestVoucher: PerformVoucherPayoutRequestUseCase,
    private readonly core: CorePayoutStore,
    private readonly logger: ILogger,
  ) {
    // Methods become actions, but an async one only up to its first await. Changes after that need
    // runInAction or another method such as setStatus.
    makeAutoObservable(this)
  }

  get merchantTypes(): MerchantTypeData[] {
    const types = getMerchantTypes(getVoucherCategoriesFromPayoutTypes(this.core.payoutTypes))
    return types.sort((one, other) => one.merchantTypePlace - other.merchantTypePlace)
  }

  async onPayoutCardClick(option: PayoutOption): Promise<void> {
    const tellOfPrice = () => this.bottomSheet.setBottomSheetContent(BottomSheetContentState.INSUFFICIENT_COINS)
    // The callback shows the sheet for too few coins; the info sheet follows only if nothing was
    // missing.
    if (!(await this.core.tellOfMissingCoins(option, tellOfPrice))) {
      this.core.showStep(option, BottomSheetContentState.VOUCHER_INFO)
    }
  }

  onPayoutConfirmClick(option?: PayoutOption): Promise<void> {
    return this.core.runPayout(NAME, option, async payout => {
      // Without an address this run ends with no request sent; onEmailCollectorConfirm takes the
      // payout up again.
      if (await this.core.hasEmail()) await this.fetchVoucher(payout)
      else this.core.showStep(payout.option, BottomSheetContentState.EMAIL_COLLECTOR)
    })
  }

  async onEmailCollectorConfirm(
    email: string,
    option: PayoutOption | undefined,
    promotionMailSubscribed: boolean,
  ): Promise<void> {
    if (!(await this.core.saveEmail(email, promotionMailSubscribed))) return
    // Resumed, not run anew: the payout began before the address was asked for, and repeated
    // presses mustn't buy a second voucher.
    await this.core.resumePayout(NAME, option, payout => this.fetchVoucher(payout))
  }

  performPayout(option?: PayoutOption): Promise<void> {
    return this.core.runPayout(NAME, option, payout => this.fetchVoucher(payout))
  }

  getVoucherDetails() {
    // Not the chosen option: the user may already look at the next reward.
    const isOnlyAffiliateLink = isDeal(this.core.payout?.option)
    // A deal never has a code to copy, even if the answer brought one. A coupon whose code is ''
    // has none either.
    return { hasCode: !isOnlyAffiliateLink && this.voucherCode !== '', isOnlyAffiliateLink }
  }

  /** The sheet closes at once: while the shop opens, another content may already have taken its place. */
  async onSubmitClickOnVoucherSuccessfulBottomSheet(category?: PayoutCategory): Promise<void> {
    // Must be read before the reset, which empties the code and link and drops the chosen option.
    const { hasCode, isOnlyAffiliateLink } = this.getVoucherDetails()
    const { voucherCode, voucherLink } = this
    this.resetPayoutData()
    this.bottomSheet.collapse()
    // Copied before the shop is tried, so the user has the code even if no shop opens.
    if (hasCode) platform.clipboard.setText(voucherCode)
    this.logPayoutRequest(category)
    await this.handleOpenUrlIfApplicable(voucherLink, isOnlyAffiliateLink)
  }

  async handleOpenUrlIfApplicable(link: string | undefined, isOnlyAffiliateLink: boolean): Promise<void> {
    if (!link) return
    // An invalid link isn't tried and counts as not opened. A coupon still gets its toast then, a
    // deal gets none.
    const hasOpened = isValidUrl(link) && (await this.openShop(link))
    // The code is saved, whether the shop has opened or not.
    if (!hasOpened && isOnlyAffiliateLink) return
    platform.notices.toast(i18n.t(isOnlyAffiliateLink ? 'AFFILIATE_LINK_TOAST' : 'OTHER_LINK_TOAST'), 'long')
  }

  logPayoutRequest(category?: PayoutCategory) {
    const name = category?.name ?? ''
    this.logging.logInAppEvent(QVEvents.PAYOUT_REQUEST_CONFIRM_BUTTON_CLICK, [{ key: 'category', value: name }])
    this.logging.logPushwooshEvent(CrmEvents.PAYOUT_VOUCHER_REQUESTED, { category: name })
  }

  resetPayoutData() {
    this.voucherCode = ''
    this.voucherLink = ''
    this.core.setPayoutOption()
  }

  private async openShop(link: string): Promise<boolean> {
    try {
      // A link the phone can't open gives false without a log entry; an error thrown by either
      // call is logged and gives false too.
      if (!(await platform.links.canOpen(link))) return false
      await platform.links.open(link)
      return true
    } catch (error) {
      this.logger.error('Could not open affiliate link', error)
      return false
    }
  }

  private async fetchVoucher(payout: RequestedPayout) {
    this.performPayoutRequestStatus = RequestStatus.LOADING
    let success = BottomSheetContentState.VOUCHER_SUCCESS
    try {
      const voucher = await payout.send(option => this.requestVoucher.call(option))
      // With the answer the code got lost. The wallet has it.
      if (!voucher && !isDeal(payout.option)) success = BottomSheetContentState.PAYOUT_SUCCESS
      // Set in one action, so that no observer sees the new code beside the old link. Both are in
      // place before the success sheet is announced.
      runInAction(() => {
        this.voucherCode = voucher?.code ?? ''
        this.voucherLink = payout.option.voucherAffiliateLink ?? ''
      })
    } catch (error) {
      this.core.afterFailedPayout(payout)
      this.setStatus(RequestStatus.FAILURE)
      this.core.showErrorBottomSheet(error)
      this.logger.error('Error in performPayout', error)
      // Ends here without throwing on, so that a failed payout never reaches the success steps
      // below.
      return
    }
    this.core.news.tell(payout.note, success)
    await this.core.afterSuccessfulPayout(payout)
    this.setStatus(RequestStatus.SUCCESSFUL)
  }

  private setStatus(status: RequestStatus) {
    this.performPayoutRequestStatus = status
  }
}
