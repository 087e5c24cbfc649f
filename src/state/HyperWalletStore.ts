/*
 * Leads a payout through its gates: an email address, the face check, the PayPal login and the
 * data that the provider needs, and then pays. The core payout store runs these steps and hands
 * them the payout. A gate that isn't passed shows a sheet, a dialog or the form and ends the step;
 * the user's answer comes in by another public method, which resumes the payout with its reward.
 * The login status is kept in the core store, the form's state and the request's status here.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { BACKEND_ERROR_CODES } from '@/core/backendErrorCodes'
import type { HyperWalletUserDataCreate } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import type { PayoutOption } from '@/core/payoutCatalogue'
import type { HyperWalletUser } from '@/data/sources/PayoutDataSource'
import { showErrorDialogForUnverifiedUserHyperWallet } from '@/domain/rules/payout/hyperWalletDialogs'
import type { CreateHyperWalletUserUseCase } from '@/domain/usecases/payout/CreateHyperWalletUserUseCase'
import type { GetHyperWalletUserDataUseCase } from '@/domain/usecases/payout/GetHyperWalletUserDataUseCase'
import type { PerformPaypalPayoutUseCase } from '@/domain/usecases/payout/PerformPaypalPayoutUseCase'
import { platform } from '@/platform/platform'
import { FIELD_NAME_TO_LOCALE_MAP, isHyperWalletCreatedSuccessfully } from '@/util/payout/hyperWalletForm'
import { extractPayoutBackendError } from '@/util/payout/payoutErrors'
import { PayoutType } from '@/util/payout/payoutTypes'
import { RequestStatus } from '@/util/requestStatus'
import type { BottomSheetStore } from './BottomSheetStore'
import type { CorePayoutStore } from './CorePayoutStore'
import type { RequestedPayout } from './RequestedPayout'

const NAME = 'HyperWallet Payout'
/**
 * The login status is set, requested and read under this one key; with different keys a fresh
 * login wouldn't be found.
 */
const PROVIDER = PayoutType.HYPERWALLET_PAYPAL

/** What the form does next: go on, close, or have a field corrected. */
export type PayeeCreation =
  | { success: true }
  | { success: false; shouldDismiss: true }
  | { success: false; shouldDismiss: false; fieldError: string }

/** How a payee that wasn't created says so. */
interface CreationFailure {
  /**
   * The backend's own code, which decides whether a field can be corrected.
   */
  backendCode?: number
  /** The HTTP status. */
  code?: number
  /**
   * Used only if it is an array, and then only its first entry, which names a field and the rules
   * that it broke.
   */
  extra?: unknown
}

/** Money to a PayPal account by way of a provider that wants to know its payees. */
export class HyperWalletStore {
  /**
   * In the order of the constructor's parameters; change both together.
   */
  static readonly needs = [
    'BottomSheetStore',
    'CorePayoutStore',
    'PerformPaypalPayoutUseCase',
    'GetHyperWalletUserDataUseCase',
    'CreateHyperWalletUserUseCase',
    'Logger',
  ] as const

  /** The form for what the provider doesn't know yet. */
  showHyperWalletScreen = false
  /**
   * The last answer about the payee, kept even if the form stays closed. A field that is false is
   * one the provider lacks.
   */
  hyperWalletUserData: HyperWalletUser | undefined = undefined
  performPayoutRequestStatus = RequestStatus.NONE

  constructor(
    private readonly bottomSheet: BottomSheetStore,
    private readonly core: CorePayoutStore,
    private readonly requestPayout: PerformPaypalPayoutUseCase,
    private readonly getPayee: GetHyperWalletUserDataUseCase,
    private readonly createPayee: CreateHyperWalletUserUseCase,
    private readonly logger: ILogger,
  ) {
    // By reference, so the screen hears of a new answer as a whole but not of changes inside it.
    makeAutoObservable(this, { hyperWalletUserData: observableRef })
  }

  onHyperWalletCardClick(option?: PayoutOption): Promise<void> {
    return this.core.runPayout(NAME, option, payout => this.passGates(payout))
  }

  /**
   * Starts again at the first gate; the address and the face check are simply asked for once more
   * on the way to the login.
   */
  onFaceVerificationSuccess(option?: PayoutOption): Promise<void> {
    return this.core.resumePayout(NAME, option, payout => this.passGates(payout))
  }

  /**
   * Leaves out the question for the address, which `onHyperWalletCardClick` begins with.
   */
  onConfirmClick(option?: PayoutOption): Promise<void> {
    return this.core.runPayout(NAME, option, async payout => {
      if (await this.core.checkFaceVerificationStatus()) await this.passLogin(payout)
    })
  }

  async onEmailCollectorConfirm(email: string, promotionMailSubscribed: boolean): Promise<void> {
    // Read before the wait, so that the payout goes on with the reward that was chosen when the
    // address was confirmed.
    const { payoutOption } = this.core
    if (!(await this.core.saveEmail(email, promotionMailSubscribed))) return
    await this.core.resumePayout(NAME, payoutOption, async payout => {
      if (await this.core.checkFaceVerificationStatus()) this.showTerms(payout)
    })
  }

  /**
   * The reward is read after the sheet has collapsed, so collapsing must not clear `payoutOption`.
   */
  OnConfirmPaypalTerms(): Promise<void> {
    this.bottomSheet.collapse()
    return this.core.resumePayout(NAME, this.core.payoutOption, payout => this.core.openPaypalLogin(payout))
  }

  /**
   * The login is noted first, then the payout goes on with the payee's data, past the earlier
   * gates.
   */
  onPaypalLoginSuccess(option?: PayoutOption): Promise<void> {
    this.core.setPaypalLoginStatusForProvider(PROVIDER, true)
    return this.requestHyperWalletUserData(option)
  }

  /** Also pays, if the provider knows all. */
  requestHyperWalletUserData(option?: PayoutOption): Promise<void> {
    return this.core.resumePayout(NAME, option, payout => this.payKnownPayee(payout))
  }

  /**
   * Pays without asking the provider about the payee again.
   */
  onSuccessfulHyperWalletUserCreate(option?: PayoutOption): Promise<void> {
    return this.core.resumePayout(NAME, option, payout => this.performPayout(payout))
  }

  setShowHyperWalletScreen(isShown: boolean) {
    this.showHyperWalletScreen = isShown
  }

  /**
   * Doesn't reject when the backend refuses: the result tells the form what to do. It doesn't pay
   * either; that takes a call of `onSuccessfulHyperWalletUserCreate`.
   */
  async createHyperWalletUser(payee: HyperWalletUserDataCreate): Promise<PayeeCreation> {
    try {
      await firstValueFrom(this.createPayee.call(payee))
    } catch (error) {
      return this.handleCreateUserError(error as CreationFailure)
    }
    return this.tellOfCreation()
  }

  /**
   * Some refusals still mean that the payee exists and count as success. Invalid input with a
   * named field keeps the form open: a fault in `city` shows its translated text and returns
   * `fieldError: 'city'`. Anything else closes the form.
   */
  handleCreateUserError(failure: CreationFailure): PayeeCreation {
    if (isHyperWalletCreatedSuccessfully(failure)) return this.tellOfCreation()
    const [fault] = Array.isArray(failure.extra) ? failure.extra : []
    if (failure.backendCode !== BACKEND_ERROR_CODES.INVALID_INPUT || !fault) {
      return { success: false, shouldDismiss: true }
    }
    const { fieldName, constraints } = fault
    const key = FIELD_NAME_TO_LOCALE_MAP[fieldName]
    const message = key ? i18n.t(key) : toRulesText(constraints)
    // Without a text there is no toast, but the form still learns which field is wrong.
    if (message) platform.notices.toast(message, 'long')
    return { success: false, shouldDismiss: false, fieldError: fieldName }
  }

  private async passGates(payout: RequestedPayout) {
    if (!(await this.core.hasEmail())) {
      this.core.showStep(payout.option, BottomSheetContentState.EMAIL_COLLECTOR)
    } else if (await this.core.checkFaceVerificationStatus()) {
      await this.passLogin(payout)
    }
  }

  private async passLogin(payout: RequestedPayout) {
    // Has to be awaited first, as the next line reads the status from the core store without
    // waiting.
    await this.core.requestPaypalLoginStatus(PROVIDER)
    if (this.core.getPaypalLoginStatus(PROVIDER)) await this.payKnownPayee(payout)
    else this.showTerms(payout)
  }

  /**
   * Ends in one of several ways: the form opens, the payout is sent, or the user reads that the
   * account isn't verified.
   */
  private async payKnownPayee(payout: RequestedPayout) {
    let payee: HyperWalletUser
    try {
      payee = await firstValueFrom(this.getPayee.call())
    } catch (error) {
      // Without an answer nothing is paid, and the form stays as it was.
      this.logger.error('Get HyperWallet UserData', error)
      return
    }
    // These three are no form fields. Left among them, `verified: false` would look like a missing
    // field and open the form for a payee whose data is complete.
    const { userAlreadyExists, verified, httpCode, ...fields } = payee
    // Code after an `await` is outside the MobX action, so the changes need one of their own.
    runInAction(() => {
      this.hyperWalletUserData = payee
      this.showHyperWalletScreen = !userAlreadyExists && Object.values(fields).includes(false)
    })
    if (this.showHyperWalletScreen) return
    // A payee who existed before is paid whatever `verified` says; any other must be verified in
    // an answer with status 200.
    if (userAlreadyExists || (httpCode === 200 && verified)) await this.performPayout(payout)
    // No form could help: PayPal verifies its users itself.
    else if (!verified) showErrorDialogForUnverifiedUserHyperWallet()
  }

  private async performPayout(payout: RequestedPayout) {
    this.performPayoutRequestStatus = RequestStatus.LOADING
    try {
      await payout.send(option => this.requestPayout.call(option))
    } catch (error) {
      this.onPayoutFailed(payout, error)
      return
    }
    // The setter is an action itself and may be called after the wait as it is.
    this.setShowHyperWalletScreen(false)
    await this.core.afterSuccessfulPayout(payout)
    runInAction(() => {
      this.performPayoutRequestStatus = RequestStatus.SUCCESSFUL
    })
    // Comes last, when the core store has dealt with the success and the status is set. The news
    // may be an offer in place of the success sheet.
    this.core.news.tellOrOffer(payout)
  }

  private onPayoutFailed(payout: RequestedPayout, error: unknown) {
    this.performPayoutRequestStatus = RequestStatus.FAILURE
    this.setShowHyperWalletScreen(false)
    // Missing data doesn't end the payout, so this way out skips the failure sheet, the log and
    // the toast.
    if (extractPayoutBackendError(error)?.code === BACKEND_ERROR_CODES.INSUFFICIENT_USER_DATA) {
      // The reward stays chosen: a new login goes on with it.
      this.core.setPaypalLoginStatusForProvider(PROVIDER, false)
      this.showTerms(payout)
      return
    }
    this.core.afterFailedPayout(payout)
    this.core.showPayoutFailureOf(error)
    this.logger.error('Could not perform payout', error)
    // The toast says that the payout failed, which can't be claimed while that is in doubt.
    if (!payout.isInDoubt) platform.notices.toast(i18n.t('TOAST_PAYOUT_FAILED'), 'long')
  }

  private showTerms(payout: RequestedPayout) {
    this.core.showStep(payout.option, BottomSheetContentState.PAYPAL_TERMS)
  }

  /**
   * Serves both a payee just created and a refusal that amounts to the same.
   */
  private tellOfCreation(): PayeeCreation {
    platform.notices.toast(i18n.t('HYPERWALLET_SUCCESSFULLY_CREATED'), 'short')
    return { success: true }
  }
}

/** The rules that a field broke, each in the backend's own words. */
function toRulesText(constraints: unknown): string {
  // `typeof null` is 'object' too, hence the empty object: null and undefined both give an empty
  // text. `{ rule: 'too long' }` gives 'too long', and several rules take a line each.
  return typeof constraints === 'object' ? Object.values(constraints ?? {}).join('\n') : String(constraints ?? '')
}
