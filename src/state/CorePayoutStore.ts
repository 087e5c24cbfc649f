import { makeAutoObservable, observableRef, runInAction, when } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { PayoutId } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import type { PayoutCategory, PayoutOption, PayoutTypeData } from '@/core/payoutCatalogue'
import type { HeaderConfigService } from '@/data/api/HeaderConfigService'
import type { TokenRenewal } from '@/data/api/TokenRenewal'
import type { ResendVerificationEmailUseCase } from '@/domain/usecases/authentication/ResendVerificationEmailUseCase'
import type { CheckFaceVerificationStatusUseCase } from '@/domain/usecases/payout/CheckFaceVerificationStatusUseCase'
import type { GetPayoutTypesUseCase } from '@/domain/usecases/payout/GetPayoutTypesUseCase'
import type { GetPaypalLoginStatusUseCase } from '@/domain/usecases/payout/GetPaypalLoginStatusUseCase'
import type { PerformPayoutUseCase } from '@/domain/usecases/payout/PerformPayoutUseCase'
import type { SetPaypalLoginStatusUseCase } from '@/domain/usecases/payout/SetPaypalLoginStatusUseCase'
import type { StartFaceVerificationUseCase } from '@/domain/usecases/payout/StartFaceVerificationUseCase'
import { platform } from '@/platform/platform'
import { getCurrencyString } from '@/util/currency'
import { isValidEmail } from '@/util/payout/isValidEmail'
import { convertPayoutTypeToPayoutCategory, sortPayoutTypes } from '@/util/payout/payoutCategories'
import {
  extractPayoutBackendError,
  getPayoutDailyLimitReachedError,
  getPayoutErrorMessage,
} from '@/util/payout/payoutErrors'
import type { FaceVerificationStatus } from '@/util/payout/payoutTypes'
import { isInDoubt } from '@/util/payout/sentPayouts'
import { RequestStatus } from '@/util/requestStatus'
import type { BottomSheetStore } from './BottomSheetStore'
import type { ClickOfferStore } from './ClickOfferStore'
import { FaceVerification } from './FaceVerification'
import { Load } from './Load'
import type { LoggingStore } from './LoggingStore'
import { PayoutNews } from './PayoutNews'
import { PayoutNotes } from './PayoutNotes'
import { PayoutSheets } from './PayoutSheets'
import { PaypalLogin, type PaypalProvider } from './PaypalLogin'
import { getPayoutId, isSameOption, RequestedPayout } from './RequestedPayout'
import type { UserStore } from './UserStore'
import type { WalletStore } from './WalletStore'

/** What the sheets show of the chosen reward. */
export interface PayoutData {
  /** For example "$5". */
  valueText: string
  payoutId: PayoutId
  category?: PayoutCategory
  item?: PayoutOption
}

type PayoutSteps = (payout: RequestedPayout) => Promise<void>

/**
 * What all payouts share: the catalogue and the choice from it, the steps that the stores of the providers put in
 * their own order, and the rule that only one payout runs at a time.
 */
export class CorePayoutStore {
  static readonly needs = [
    'BottomSheetStore',
    'UserStore',
    'LoggingStore',
    'PerformPayoutUseCase',
    'CheckFaceVerificationStatusUseCase',
    'ResendVerificationEmailUseCase',
    'WalletStore',
    'StartFaceVerificationUseCase',
    'GetPayoutTypesUseCase',
    'HeaderConfigService',
    'GetPaypalLoginStatusUseCase',
    'SetPaypalLoginStatusUseCase',
    'Logger',
    'TokenRenewal',
    'ClickOfferStore',
  ] as const

  payoutTypes: PayoutTypeData[] = []
  getPayoutTypesRequestResult = RequestStatus.NONE

  /** The choice. While one reward is being paid the user may already look at the next. */
  category: PayoutCategory | undefined = undefined
  payoutOption: PayoutOption | undefined = undefined
  payoutData: PayoutData | undefined = undefined

  /** The reward that was asked for last. */
  payout: RequestedPayout | undefined = undefined
  isPayoutRunning = false
  performPayoutRequestResult = RequestStatus.NONE
  checkPayoutEligibilityCallback: (() => void) | undefined = undefined

  faceVerificationVisible = false

  readonly sheets: PayoutSheets
  readonly news: PayoutNews

  private readonly verificationMail = new Load()
  private optionToVerify: PayoutOption | undefined = undefined
  private readonly notes: PayoutNotes
  private readonly face: FaceVerification
  private readonly paypalLogin: PaypalLogin

  constructor(
    private readonly bottomSheet: BottomSheetStore,
    private readonly users: UserStore,
    logging: LoggingStore,
    private readonly requestPayout: PerformPayoutUseCase,
    checkFace: CheckFaceVerificationStatusUseCase,
    private readonly resendEmail: ResendVerificationEmailUseCase,
    private readonly wallet: WalletStore,
    verifyFace: StartFaceVerificationUseCase,
    private readonly getTypes: GetPayoutTypesUseCase,
    headerConfig: HeaderConfigService,
    getLoginStatus: GetPaypalLoginStatusUseCase,
    setLoginStatus: SetPaypalLoginStatusUseCase,
    private readonly logger: ILogger,
    tokens: TokenRenewal,
    clickOffers: ClickOfferStore,
  ) {
    this.notes = new PayoutNotes(wallet, logging, logger)
    this.sheets = new PayoutSheets(bottomSheet)
    this.face = new FaceVerification(this.sheets, users, logging, checkFace, verifyFace, logger)
    this.paypalLogin = new PaypalLogin(headerConfig, getLoginStatus, setLoginStatus, tokens, logger)
    makeAutoObservable(
      this,
      {
        payoutTypes: observableRef,
        category: observableRef,
        payoutOption: observableRef,
        payoutData: observableRef,
        payout: observableRef,
        checkPayoutEligibilityCallback: observableRef,
      },
      { autoBind: true },
    )
    // Only now it can watch whether a payout runs.
    this.news = new PayoutNews(this.notes, this.sheets, bottomSheet, clickOffers, () => this.isPayoutRunning)
  }

  get categories(): PayoutCategory[] {
    return convertPayoutTypeToPayoutCategory(this.payoutTypes)
  }
  get faceVerificationStatus(): FaceVerificationStatus {
    return this.face.status
  }
  get paypalLoginStatus(): boolean {
    return this.paypalLogin.status
  }
  get paypalLoginStatusByProvider(): Record<PaypalProvider, boolean> {
    return this.paypalLogin.statusByProvider
  }
  get payPalLoginDialogVisible(): boolean {
    return this.paypalLogin.isPageVisible
  }
  get headers(): Record<string, string> {
    return this.paypalLogin.headers
  }
  get isSendingVerificationMail(): boolean {
    return this.verificationMail.isRunning
  }
  get payoutFailureMessage(): string | undefined {
    return this.bottomSheet.bottomSheetPayload?.errorMessage
  }

  async getPayoutTypes(): Promise<void> {
    this.getPayoutTypesRequestResult = RequestStatus.LOADING
    try {
      const types = await firstValueFrom(this.getTypes.call())
      runInAction(() => {
        this.payoutTypes = sortPayoutTypes(types)
        this.getPayoutTypesRequestResult = RequestStatus.SUCCESSFUL
      })
    } catch (error) {
      runInAction(() => {
        this.getPayoutTypesRequestResult = RequestStatus.FAILURE
      })
      this.logger.error('Could not load payouts', error)
    }
  }

  setCategory(category?: PayoutCategory) {
    this.category = category
  }

  setPayoutOption(option?: PayoutOption) {
    const money = option?.payout
    this.payoutOption = option
    this.payoutData = {
      valueText: money ? getCurrencyString(money.currency ?? '', money.amount ?? 0) : '',
      payoutId: getPayoutId(option) ?? { id: 0, type: '' },
      category: this.category,
      item: option,
    }
  }

  setCheckPayoutEligibilityCallback(callback: () => void) {
    this.checkPayoutEligibilityCallback = callback
  }

  /**
   * A payout from the press on, through its gates, until the wallet shows it. Another start meanwhile is refused: the
   * backend pays whatever it is asked for.
   */
  async runPayout(provider: string, option: PayoutOption | undefined, steps: PayoutSteps): Promise<void> {
    if (this.isPayoutRunning) {
      this.logger.warn(`${provider} already in progress ignoring duplicate request`)
      return
    }
    const id = getPayoutId(option)
    if (!option || !id) {
      this.logger.error('Invalid payout option data', undefined, { option })
      return
    }
    const payout = new RequestedPayout(provider, id, option, this.category, this.notes, this.wallet)
    this.payout = payout
    this.isPayoutRunning = true
    this.paypalLogin.isPageWanted = true
    try {
      if ((await this.tellOfEarlierPayout(payout)) || (await this.tellOfMissingCoins(option))) payout.isOver = true
      else await steps(payout)
    } catch (error) {
      payout.isOver = true
      this.logger.error('Could not perform payout', error)
      this.tellOfFailure()
    } finally {
      runInAction(() => {
        this.isPayoutRunning = false
      })
    }
  }

  /**
   * Goes on after a gate, but only with the reward that was stopped there: others were merely looked at. What stopped at
   * another provider's gate waits there.
   */
  async resumePayout(provider: string, option: PayoutOption | undefined, steps: PayoutSteps): Promise<void> {
    const { payout } = this
    const isStopped = payout?.provider === provider && isSameOption(payout.option, option) && !payout.isOver
    if (isStopped || this.isPayoutRunning) await this.runPayout(provider, option, steps)
  }

  /**
   * Resolves with whether the user was told that they can't have the reward. Looks into the wallet before: coins may have
   * come since, or nobody has looked yet.
   */
  async tellOfMissingCoins(
    { units = 0 }: PayoutOption,
    tellOfPrice = () => platform.notices.toast(i18n.t('PAYOUTS_NOT_ENOUGH_COINS'), 'long'),
  ): Promise<boolean> {
    const failure = units > this.wallet.balance ? await this.wallet.reloadWallet() : undefined
    if (failure) this.showPayoutFailure()
    else if (units > this.wallet.balance) tellOfPrice()
    else return false
    return true
  }

  /** Resolves with whether the payout may go on; else a sheet tells what to do. */
  checkFaceVerificationStatus(): Promise<boolean> {
    return this.face.check()
  }

  startFaceVerification(): Promise<void> {
    return this.face.start()
  }

  setFaceVerificationVisible(isVisible: boolean) {
    this.faceVerificationVisible = isVisible
  }

  /** Fails while nobody knows: a user who is asked again may lose the address that is verified. */
  async hasEmail(): Promise<boolean> {
    if (!this.users.user) await this.users.requestUserProfile()
    if (!this.users.user) throw new Error('Nobody knows whether the user has an address')
    return this.users.hasUserEmail()
  }

  /** What the user gave in the sheet that asks for an address. Resolves with whether it is theirs now. */
  async saveEmail(email: string, promotionMailSubscribed: boolean): Promise<boolean> {
    if (!isValidEmail(email)) {
      platform.notices.toast(i18n.t('LOGIN_MAIL_INVALID_EMAIL'), 'short')
      return false
    }
    return (await this.users.editUserProfile({ email, promotionMailSubscribed })) && this.users.hasUserEmail()
  }

  /**
   * One mail, however often the button is pressed before the sheet tells of it: the sheet of the reward for which it was
   * asked last. Over another one it would lead nowhere.
   */
  sendEmailVerificationAgain(option = this.payoutOption): Promise<void> {
    this.optionToVerify = option
    return this.verificationMail.run(
      () => this.resendEmail.call(),
      () => this.showStep(this.optionToVerify, BottomSheetContentState.EMAIL_VERIFICATION_INFO),
      error => {
        this.logger.error('Could not send email verification', error)
        this.tellOfFailure()
      },
    )
  }

  /** As last read or written. */
  getPaypalLoginStatus(provider: PaypalProvider): boolean {
    return this.paypalLogin.statusByProvider[provider]
  }

  requestPaypalLoginStatus(provider?: PaypalProvider): Promise<void> {
    return this.paypalLogin.loadStatus(provider)
  }

  setPaypalLoginStatus(isLoggedIn: boolean): Promise<void> {
    return this.paypalLogin.saveStatus(isLoggedIn)
  }

  setPaypalLoginStatusForProvider(provider: PaypalProvider, isLoggedIn: boolean): Promise<void> {
    return this.paypalLogin.saveStatus(isLoggedIn, provider)
  }

  updateHeaders(): Promise<void> {
    return this.paypalLogin.updateHeaders()
  }

  /** The page stays shut for a user who has left the reward meanwhile, perhaps for another one. */
  async openPaypalLogin(payout: RequestedPayout): Promise<void> {
    if (!(await this.paypalLogin.prepareHeaders())) throw new Error('The login page would get an old token')
    if (isSameOption(payout.option, this.payoutOption) && this.paypalLogin.isPageWanted) {
      this.setPayoutPayPalLoginDialogVisible(true)
    }
  }

  setPayoutPayPalLoginDialogVisible(isVisible: boolean) {
    this.paypalLogin.setPageVisible(isVisible)
  }

  /** For the rewards that reach the user by e-mail. */
  async performPayout(payout: RequestedPayout): Promise<void> {
    this.performPayoutRequestResult = RequestStatus.LOADING
    try {
      await payout.send(option => this.requestPayout.call({ option, mail: this.users.user?.email ?? '' }))
    } catch (error) {
      this.afterFailedPayout(payout)
      runInAction(() => {
        this.performPayoutRequestResult = RequestStatus.FAILURE
      })
      this.showPayoutFailureOf(error)
      this.logger.error('Could not perform payout', error)
      return
    }
    await this.afterSuccessfulPayout(payout)
    runInAction(() => {
      this.performPayoutRequestResult = RequestStatus.SUCCESSFUL
    })
  }

  async afterSuccessfulPayout(payout: RequestedPayout): Promise<void> {
    await this.syncWalletAfterPayout(payout)
    // The sheet of a voucher shows the choice for as long as it is open.
    when(
      () => this.bottomSheet.bottomSheetContentState !== BottomSheetContentState.VOUCHER_SUCCESS,
      () => this.forget(payout),
    )
    this.checkPayoutEligibilityCallback?.()
  }

  /** Until the wallet shows the payout, or should have shown it long ago. */
  async syncWalletAfterPayout(payout: RequestedPayout): Promise<void> {
    if (payout.units <= 0 || (await payout.awaitBooking())) return
    runInAction(() => {
      this.wallet.balance = Math.max(0, payout.balanceAfter)
    })
  }

  afterFailedPayout(payout: RequestedPayout) {
    payout.isOver = true
    this.forget(payout)
  }

  /** The next step of a reward. The sheets go by the choice, so that none comes once the user has made another one. */
  showStep(option: PayoutOption | undefined, sheet: BottomSheetContentState) {
    if (isSameOption(option, this.payoutOption)) this.sheets.show(sheet)
  }

  showConfirmPayoutBottomSheet() {
    this.sheets.show(BottomSheetContentState.CONFIRM_PAYOUT)
  }

  /** With a text of its own if the backend gave a reason. What may still be booked hasn't failed yet. */
  showPayoutFailureOf(error: unknown) {
    if (this.payout?.isInDoubt) {
      this.news.tellOfProgress()
      return
    }
    const reason = extractPayoutBackendError(error)
    this.showPayoutFailure(reason && getPayoutErrorMessage(reason))
  }

  showPayoutFailure(errorMessage?: string) {
    const payload = errorMessage ? { errorMessage } : null
    this.sheets.show(BottomSheetContentState.PAYOUT_FAILURE, payload)
  }

  /** As `showPayoutFailureOf`, but the daily limit has a sheet of its own. */
  showErrorBottomSheet(error: unknown) {
    if (getPayoutDailyLimitReachedError(error)) {
      this.sheets.show(BottomSheetContentState.DAILY_PAYOUT_LIMIT_REACHED)
    } else this.showPayoutFailureOf(error)
  }

  tellOfFailure() {
    platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
  }

  /** Resolves with whether the user had yet to hear how the last payout of this reward ended. Then they aren't charged. */
  private async tellOfEarlierPayout({ id }: RequestedPayout): Promise<boolean> {
    try {
      await this.notes.settle()
    } catch (error) {
      this.logger.error('Could not perform payout', error)
      this.showPayoutFailure()
      return true
    }
    const earlier = this.notes.findOpen(id)
    if (!earlier) return false
    if (isInDoubt(earlier)) this.news.tellOfProgress()
    else this.news.tell(earlier)
    return true
  }

  /** The choice goes with the payout, unless the user has chosen the next reward. */
  private forget(payout: RequestedPayout) {
    if (isSameOption(payout.option, this.payoutOption)) this.setPayoutOption()
  }
}
