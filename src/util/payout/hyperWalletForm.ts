/*
 * Holds the rules of the payee form: the text for each refused field, the range of birth dates,
 * and the reading of a failed request. The age limits come from the brand's configuration and are
 * counted back from the present moment at each call.
 */
import { brandAppConfig } from '@/core/brandAppConfig'
import type { TranslationKey } from '@/core/i18n/i18n'
import { addYears } from '../dates'

/** What the form says of a field that the backend refused. */
export const FIELD_NAME_TO_LOCALE_MAP: Record<string, TranslationKey | undefined> = {
  firstName: 'FIRST_NAME_ERROR_HYPERWALLET',
  lastName: 'LAST_NAME_ERROR_HYPERWALLET',
  dateOfBirth: 'DOB_ERROR_HYPERWALLET',
  addressLine2: 'ADDRESS_ERROR_HYPERWALLET',
  city: 'CITY_ERROR_HYPERWALLET',
  stateProvince: 'STATE_ERROR_HYPERWALLET',
  postalCode: 'POSTAL_CODE_ERROR_HYPERWALLET',
}

export enum HyperWalletErrorCode {
  USER_NOT_VERIFIED = 213,
  OLD_PAYPAL_LOGIN = 214,
}

const BACKEND_CODES_OF_FAILURES = [HyperWalletErrorCode.USER_NOT_VERIFIED, HyperWalletErrorCode.OLD_PAYPAL_LOGIN, 500]
const STATUSES_OF_FAILURES = [500, 502, 503, 504]

export const MIN_USER_AGE = brandAppConfig.min_user_age
export const MAX_USER_AGE = brandAppConfig.max_user_age

/**
 * The latest birth date allowed, that of the youngest user.
 */
export function getMaximumBirthDate(): Date {
  return addYears(new Date(), -MIN_USER_AGE)
}

export function getMinimumBirthDate(): Date {
  return addYears(new Date(), -MAX_USER_AGE)
}

/** Most refusals say that the payee exists already. One that the backend never answered says nothing. */
export function isHyperWalletCreatedSuccessfully({ backendCode, code }: { backendCode?: number; code?: number }) {
  // Needed because Number(undefined) is NaN, which is in neither list: without this line a request
  // that got no answer would count as an existing payee. One code is enough to go on, so status
  // 400 alone gives true.
  if (backendCode === undefined && code === undefined) return false
  return !BACKEND_CODES_OF_FAILURES.includes(Number(backendCode)) && !STATUSES_OF_FAILURES.includes(Number(code))
}
