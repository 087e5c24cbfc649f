/*
 * Fetches payout options and exchange rates, and sends the requests that pay coins out. Revolut,
 * Coinbase, PayPal and general payouts share one request through payOut, while vouchers have a
 * route and an API version of their own. Answers with a catalogue or a rate are checked against
 * io-ts shapes, since the type parameters of the provider vanish at run time and prove nothing
 * about the data.
 */
import * as t from 'io-ts'
import { map } from 'rxjs'
import {
  COMPLETE_PAYEE,
  type CouponResponse,
  type HyperWalletUserData,
  type HyperWalletUserDataCreate,
  type PayoutId,
} from '@/core/backendRecords'
import type { PayoutTypeData } from '@/core/payoutCatalogue'
import type { RemoteConfiguration } from '@/core/remoteConfiguration'
import { getPayoutApiVersion, getVoucherPayoutApiVersion } from '@/util/payout/payoutApiVersion'
import type { Contract } from '@/util/streams'
import { expectShape, keepReadable } from '../api/answerShapes'
import { body, type RxRemoteProvider } from '../api/RxAxiosProvider'

export interface PayoutRequest {
  option: PayoutId
  /** The empty text when the user has no address. */
  mail: string
}

export interface RevolutPayoutRequest {
  option: PayoutId
  revolutUser: { name: string; revTag: string }
}

/** Which of a payee's data Hyperwallet has, and the status with which the backend said so. */
export type HyperWalletUser = HyperWalletUserData & { userAlreadyExists?: boolean; httpCode: number }

export interface ExchangeRate {
  /** The money that one coin is worth. */
  rate: number
  currency: string
}

/**
 * Asks for the numeric id alone; t.type lets further fields pass, so a new field in the answer
 * does no harm.
 */
const PayoutTypeShape = t.type({ id: t.number })
/**
 * An id may be plain, as 5, or an object with a numeric id and a type text; the text "5" fits
 * neither. units may be missing, but has to be a number when it is there.
 */
const PayoutOptionShape = t.intersection([
  t.type({ id: t.union([t.number, t.type({ id: t.number, type: t.string })]) }),
  t.partial({ units: t.number }),
])

/**
 * Stands in for the body when the status is 201, hence the fixed httpCode. The two fields come
 * after the spread, so they win over any of the same name. Every such answer yields this one
 * object, so receivers must not change it.
 */
const COMPLETE_USER: HyperWalletUser = { ...COMPLETE_PAYEE, userAlreadyExists: true, httpCode: 201 }

export class PayoutDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  /**
   * payOut asks only for the option in its type, but posts the whole object, so revolutUser goes
   * along.
   */
  performRevolutPayoutRequest = (request: RevolutPayoutRequest) => this.payOut(request)
  isFaceVerificationDisabled = () =>
    this.api
      .get<RemoteConfiguration>('/config/v1/configs?keys=faceVerificationDisabled')
      .pipe(map(({ data }) => data.faceVerificationDisabled))
  /**
   * The version is asked for at each call and not kept, as in payOut.
   */
  performVoucherPayoutRequest = (request: { option: PayoutId }) =>
    this.api
      .post<CouponResponse>(`/payout/${getVoucherPayoutApiVersion()}/request/voucher-sponsored`, request)
      .pipe(body())
  performCoinbasePayoutRequest = (request: PayoutRequest) => this.payOut(request)
  /**
   * Works in two passes, first over the types and then over the options within each, so that an
   * option is judged apart from its type. The spread makes a new object and leaves the fetched one
   * as it was.
   */
  getPayoutTypes = () =>
    this.api.get<PayoutTypeData[]>('/payout/v1/options?withHtml=false').pipe(
      map(({ data }) => keepReadable(PayoutTypeShape, data)),
      map(types => types.map(type => ({ ...type, options: keepReadable(PayoutOptionShape, type.options) }))),
    )
  performPayoutRequest = (request: PayoutRequest) => this.payOut(request)
  /**
   * Sends the option alone, without an address.
   */
  performPaypalPayoutRequest = (option: PayoutId) => this.payOut({ option })
  /** Status 201 says that nothing is missing, whatever the body holds. */
  getHyperWalletUserData = () =>
    this.api
      .get<HyperWalletUserData>('/payout/v1/hyperwallet/user/data')
      .pipe(
        map(({ data, status }): HyperWalletUser => (status === 201 ? COMPLETE_USER : { ...data, httpCode: status })),
      )
  /**
   * Leaves out body(), so the caller gets the whole response, with its status.
   */
  createHyperWalletUser = (user: HyperWalletUserDataCreate) =>
    this.api.post<unknown>('/payout/v1/hyperwallet/user/create', user)
  getExchangeRateV1 = () => this.getExchangeRate('v1')
  getExchangeRateV2 = () => this.getExchangeRate('v2')

  /**
   * The version is part of the path: "v1" asks /payout/v1/exchange-rate. body() has to come first,
   * because the shape describes the content and not the response around it.
   */
  private getExchangeRate(version: string) {
    return this.api
      .get<ExchangeRate>(`/payout/${version}/exchange-rate`)
      .pipe(body(), expectShape(t.type({ rate: t.number, currency: t.string })))
  }

  /**
   * The path is the same for all callers, so only the option and the extra fields tell the backend
   * what kind of payout it is.
   */
  private payOut(request: { option: PayoutId }) {
    return this.api.post<unknown>(`/payout/${getPayoutApiVersion()}/request`, request).pipe(body())
  }
}

export type PayoutDataSource = Contract<PayoutDataSourceImpl>
