/*
 * Reads a failed payout request: what to tell the user, and whether the payout surely wasn't made.
 * Both answers rest on one table of known backend codes. A failure that isn't an
 * RxAxiosProviderException, or whose answer has no code, gives no backend error.
 */
import { BACKEND_ERROR_CODES } from '@/core/backendErrorCodes'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { type BackendErrorBody, RxAxiosProviderException } from '@/core/RxAxiosProviderException'

/**
 * Not only texts: isPayoutRefused takes a code listed here, except INVALID_INPUT, as proof that no
 * payout was made, even if the status is that of a fault. A new row changes that answer too.
 */
const MESSAGES: Record<number, TranslationKey> = {
  [BACKEND_ERROR_CODES.PAYOUT_DAILY_CAP_REACHED]: 'PAYOUT_ERROR_DAILY_CAP_REACHED',
  [BACKEND_ERROR_CODES.MONTHLY_LIMIT_EXCEEDED]: 'PAYOUT_ERROR_MONTHLY_LIMIT_EXCEEDED',
  [BACKEND_ERROR_CODES.WALLET_BALANCE_TOO_LOW]: 'PAYOUT_ERROR_WALLET_BALANCE_TOO_LOW',
  [BACKEND_ERROR_CODES.PAYOUT_TYPE_BLOCKED]: 'PAYOUT_ERROR_TYPE_BLOCKED',
  [BACKEND_ERROR_CODES.INSUFFICIENT_USER_DATA]: 'PAYOUT_ERROR_INSUFFICIENT_USER_DATA',
  [BACKEND_ERROR_CODES.SUSPICIOUS_ACTIVITY]: 'PAYOUT_ERROR_SUSPICIOUS_ACTIVITY',
  [BACKEND_ERROR_CODES.REVOLUT_INSUFFICIENT_USER_DATA]: 'PAYOUT_ERROR_REVOLUT_INSUFFICIENT_USER_DATA',
  [BACKEND_ERROR_CODES.REVOLUT_COUNTERPAERTY_NOT_FOUND]: 'REVOLUT_ERROR_NAME',
  [BACKEND_ERROR_CODES.REVOLUT_REVTAG_NAME_MISMATCH]: 'REVOLUT_ERROR_REVTAG',
  [BACKEND_ERROR_CODES.REVOLUT_INVALID_REVTAG]: 'PAYOUT_ERROR_REVOLUT_INVALID_REVTAG',
  [BACKEND_ERROR_CODES.INVALID_INPUT]: 'PAYOUT_ERROR_INVALID_INPUT',
}

/** What the backend said about a failed payout; nothing if it gave no code. */
export function extractPayoutBackendError(failure: unknown): BackendErrorBody | undefined {
  const body = failure instanceof RxAxiosProviderException ? failure.raw.response?.data : undefined
  // The loose comparison catches null and undefined but lets the code 0 through. A body that is
  // plain text, such as an HTML page, has no code and is dropped here.
  return body?.code == null ? undefined : body
}

/** The text for the failure sheet. */
export function getPayoutErrorMessage({ code, err }: BackendErrorBody): string {
  const key = code === undefined ? undefined : MESSAGES[code]
  if (key) return i18n.t(key)
  // Checked at run time, since err can arrive as an object in spite of its declared type.
  return typeof err === 'string' && err ? err : i18n.t('GENERIC_ERROR_MESSAGE')
}

/** Whether it surely wasn't made. Here a fault of the backend is a refusal too if it gives a reason. */
export function isPayoutRefused(failure: unknown): boolean {
  if (!(failure instanceof RxAxiosProviderException)) return false
  // A missing code becomes the one that the next line excludes, so then isRefusal alone decides.
  const { isRefusal, backendCode = BACKEND_ERROR_CODES.INVALID_INPUT } = failure
  return isRefusal || (backendCode in MESSAGES && backendCode !== BACKEND_ERROR_CODES.INVALID_INPUT)
}

export function getPayoutDailyLimitReachedError(failure: unknown): BackendErrorBody | null {
  const body = extractPayoutBackendError(failure)
  return body?.code === BACKEND_ERROR_CODES.PAYOUT_DAILY_CAP_REACHED ? body : null
}
