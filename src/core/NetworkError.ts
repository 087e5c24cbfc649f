import { NetworkErrorCodeMapping, NetworkErrorMessageMapping } from './backendErrorCodes'

/** A failed call of the older API client. */
export class NetworkError extends Error {
  override name = 'NetworkError'
  /** The HTTP status; 400 also for an answer that isn't what it should be. */
  code = 0
  backendCode?: number = NetworkErrorCodeMapping.GENERIC_ERROR
  details?: string = NetworkErrorMessageMapping.GENERIC_ERROR
  extra?: unknown
}
