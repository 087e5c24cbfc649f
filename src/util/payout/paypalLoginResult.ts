import { isOwnPage } from '@/core/origins'
import { settings } from '@/core/settings'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { PayoutType } from './payoutTypes'

export type PaypalLoginResult = 'error' | 'success' | 'cancel' | 'none'

/** The backend ends a login on a page whose address ends so. Unencrypted, anyone on the way could have written it. */
const RESULT = /^(?:https:|http:\/\/localhost[:/]).*\/paypal\/finished\?status=(error|success|cancel)$/

export function getResultFromUrl(url: string): PaypalLoginResult {
  const [, result = 'none'] = url.match(RESULT) ?? []
  // Any page can have such an address. Where others than the backend end a login, a setting names them, blanks between.
  const others = settings.PAYPAL_LOGIN_HOSTS.split(' ').map(host => `https://${host}`)
  return isOwnPage(url, [settings.API_URL, ...others]) ? (result as PaypalLoginResult) : 'none'
}

export function getPaypalLoginKey(provider: string): AsyncStorageKeys {
  return provider === PayoutType.PAYPAL
    ? AsyncStorageKeys.PAYPAL_LOGIN_COMPLETED_PAYPAL
    : AsyncStorageKeys.PAYPAL_LOGIN_COMPLETED_HYPERWALLET
}
