import type { Dependencies } from '@/core/dependencies'
import { i18n } from '@/core/i18n/i18n'
import { settings } from '@/core/settings'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { platform } from '@/platform/platform'
import { isOwnPage } from '../origins'
import type { PageView } from '../support/webPages'
import { PayoutType } from './payoutTypes'

export type PaypalLoginResult = 'error' | 'success' | 'cancel' | 'none'

/** The backend ends a login on a page whose address ends so. */
const RESULT = /\/paypal\/finished\?status=(error|success|cancel)$/

export function getResultFromUrl(url: string): PaypalLoginResult {
  const [, result = 'none'] = url.match(RESULT) ?? []
  // Any page can have such an address. Where others than the backend end a login, a setting names them, blanks between.
  const others = (settings.PAYPAL_LOGIN_HOSTS ?? '').split(' ').map(host => `https://${host}`)
  return isOwnPage(url, [settings.API_URL, ...others]) ? (result as PaypalLoginResult) : 'none'
}

export function getPaypalLoginKey(provider: string): AsyncStorageKeys {
  return provider === PayoutType.PAYPAL
    ? AsyncStorageKeys.PAYPAL_LOGIN_COMPLETED_PAYPAL
    : AsyncStorageKeys.PAYPAL_LOGIN_COMPLETED_HYPERWALLET
}

/** Looks whether a page of the login is its last, and remembers a login that succeeded. */
export async function handlePayPalLogin(
  { url }: { url: string },
  view: PageView,
  { localStorageStore }: { localStorageStore: Dependencies['LocalStorageStore'] },
  provider: string = PayoutType.PAYPAL,
): Promise<PaypalLoginResult> {
  const result = getResultFromUrl(url)
  if (result !== 'none') view.stopLoading()
  if (result === 'error') platform.notices.toast(i18n.t('PAYOUT_PAYPAL_LOGIN_ERROR'), 'short')
  if (result === 'success') await localStorageStore.setLocalStorageValue(getPaypalLoginKey(provider), true)
  return result
}
