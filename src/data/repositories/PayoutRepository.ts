/*
 * Joins two sources behind one payout interface. Requests for payouts, options, payee data and
 * exchange rates go to the backend source, while login flags and the account level live in the
 * device's storage. The class holds no state of its own, so whatever is saved here is found again
 * by the key alone, and saving and reading have to derive that key in the same way.
 */
import { map, of, switchMap } from 'rxjs'
import type { HyperWalletUserDataCreate, PayoutId } from '@/core/backendRecords'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { PayoutType } from '@/util/payout/payoutTypes'
import { getPaypalLoginKey } from '@/util/payout/paypalLoginResult'
import { addContextToErrors, type Contract } from '@/util/streams'
import type { AsyncDataSource } from '../sources/AsyncDataSource'
import type { PayoutDataSource, PayoutRequest, RevolutPayoutRequest } from '../sources/PayoutDataSource'

export class PayoutRepositoryImpl {
  /**
   * The names stand in the order of the constructor's parameters; a new dependency has to be added
   * in both places.
   */
  static readonly needs = ['PayoutDataSource', 'LocalAsyncDataSource'] as const

  constructor(
    private readonly remote: PayoutDataSource,
    private readonly storage: AsyncDataSource,
  ) {}

  /**
   * A login saved for PAYPAL doesn't touch the key of HYPERWALLET_PAYPAL. Nothing is written until
   * somebody subscribes.
   */
  setPaypalLoginStatus(status: boolean, provider?: PayoutType) {
    return this.storage.saveBoolean(getLoginKey(provider), status)
  }

  /** Older builds kept one flag for both providers; it still counts for each of them. */
  getPaypalLoginStatus(provider?: PayoutType) {
    // This only prepares the second reading: it runs when switchMap subscribes to it, so not when
    // the provider's own flag is true.
    const common = this.storage.getBoolean(AsyncStorageKeys.PAYPAL_LOGIN_COMPLETED)
    // A false or missing own flag falls through to the common one: with nothing under the key of
    // PAYPAL and 'true' under the common key, the answer is true.
    return this.storage.getBoolean(getLoginKey(provider)).pipe(
      switchMap(isCompleted => (isCompleted ? of(true) : common)),
      addContextToErrors('PayoutRepositoryImpl.getPaypalLoginStatus'),
    )
  }

  isFaceVerificationDisabled = () => this.remote.isFaceVerificationDisabled()
  /** Options carry more than the backend wants to see. */
  performVoucherPayoutRequest = ({ id, type }: PayoutId) =>
    this.remote.performVoucherPayoutRequest({ option: { id, type } })
  isCoinbaseLoginCompleted = () => this.storage.getBoolean(AsyncStorageKeys.COINBASE_LOGIN_COMPLETE)
  setCoinbaseLoginCompleted = (isCompleted: boolean) =>
    this.storage.saveBoolean(AsyncStorageKeys.COINBASE_LOGIN_COMPLETE, isCompleted)
  performRevolutPayoutRequest = (option: PayoutId, revolutUser: RevolutPayoutRequest['revolutUser']) =>
    this.remote.performRevolutPayoutRequest({ option, revolutUser })
  performCoinbasePayoutRequest = (option: PayoutId, mail: string) =>
    this.remote.performCoinbasePayoutRequest({ option, mail })
  getPayoutTypes = () => this.remote.getPayoutTypes()
  performPayoutRequest = (request: PayoutRequest) => this.remote.performPayoutRequest(request)
  performPaypalPayoutRequest = (option: PayoutId) => this.remote.performPaypalPayoutRequest(option)
  getHyperWalletUserData = () => this.remote.getHyperWalletUserData()
  createHyperWalletUser = (user: HyperWalletUserDataCreate) => this.remote.createHyperWalletUser(user)
  /**
   * A missing level reads as an empty string, which ?? would let through; || turns it into
   * 'bronze'.
   */
  getAccountLevel = () => this.storage.getString(AsyncStorageKeys.ACCOUNT_LEVEL).pipe(map(level => level || 'bronze'))
  setAccountLevel = (level: string) => this.storage.saveString(AsyncStorageKeys.ACCOUNT_LEVEL, level)
  getExchangeRate = (isSecondVersion: boolean) =>
    isSecondVersion ? this.remote.getExchangeRateV2() : this.remote.getExchangeRateV1()
}

export type PayoutRepository = Contract<PayoutRepositoryImpl>

/** Without one of the two PayPal providers it is the flag of the older builds. */
function getLoginKey(provider?: PayoutType): AsyncStorageKeys {
  // TypeScript narrows provider through this constant because the parameter isn't reassigned.
  // TANGO and undefined both end at the common key.
  const isPaypal = provider === PayoutType.PAYPAL || provider === PayoutType.HYPERWALLET_PAYPAL
  return isPaypal ? getPaypalLoginKey(provider) : AsyncStorageKeys.PAYPAL_LOGIN_COMPLETED
}
