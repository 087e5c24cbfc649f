import { NetworkErrorCodeMapping } from './backendErrorCodes'
import { NETWORK_NOISE } from './failureText'

export interface BackendErrorBody {
  code?: number
  err?: string
  extra?: unknown
}

/** Whether it is the backend's own word, and not that of a gateway on the way: all its errors name themselves so. */
export const isBackendError = (body: BackendErrorBody | undefined) =>
  typeof body?.code === 'number' && typeof body.err === 'string'

/** What is known of a failed request. Its headers and body stay out: they hold the user's tokens and data. */
export interface TransportError {
  message: string
  code?: string
  status?: number
  /** Missing when no answer arrived. */
  response?: { status: number; data: BackendErrorBody | undefined; headers: { 'x-request-id'?: string; date?: string } }
  config: { url?: string; method?: string }
}

/** The one failure of a request to the backend. */
export class RxAxiosProviderException extends Error {
  override name = 'RxAxiosProviderException'

  constructor(readonly raw: TransportError) {
    super(raw.status === undefined ? NETWORK_NOISE[0] : raw.message)
  }

  // By these names the rules for payees read a failure, as they would a `NetworkError`.

  /** The HTTP status; missing when no answer arrived. */
  get code(): number | undefined {
    return this.raw.response?.status
  }

  /** The backend surely hasn't done what it was asked. After a fault of its own, or without an answer, nobody knows. */
  get isRefusal(): boolean {
    return this.code !== undefined && this.code < 500
  }

  get backendCode(): number | undefined {
    return this.raw.response?.data?.code
  }

  /**
   * The account is suspended, as after a deletion: until it is restored the backend answers nothing else. Of a payout the
   * same code says that the month's limit is reached.
   */
  get isSuspension(): boolean {
    const isOfPayout = /^\/payout\/v\d+\/request/.test(this.raw.config.url ?? '')
    return !isOfPayout && this.code === 403 && this.backendCode === NetworkErrorCodeMapping.ERROR_USER_ANONYMIZED
  }

  get extra(): unknown {
    return this.raw.response?.data?.extra
  }
}

/** Whether the backend gave this as its reason. */
export const hasBackendCode = (error: unknown, code: number) =>
  error instanceof RxAxiosProviderException && error.backendCode === code
