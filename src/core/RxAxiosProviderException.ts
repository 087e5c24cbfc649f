export interface BackendErrorBody {
  code?: number
  err?: string
  extra?: unknown
}

/** What is known of a failed request. Its headers and body stay out: they hold the user's tokens and data. */
export interface TransportError {
  message: string
  code?: string
  status?: number
  /** Missing when no answer arrived. */
  response?: { status: number; data: BackendErrorBody | undefined; headers: { 'x-request-id'?: string } }
  config: { url?: string; method?: string }
}

/** The one failure of a request to the backend. */
export class RxAxiosProviderException extends Error {
  override name = 'RxAxiosProviderException'

  constructor(readonly raw: TransportError) {
    super(raw.message)
  }
}
