import { toLogTextWithCycles } from '@/core/failureText'
import { i18n } from '@/core/i18n/i18n'
import { reportError } from '@/core/reportError'
import { ROUTES } from '@/data/api/older/routes'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import type { PageFailure } from '@/platform/components/WebPage'
import { platform } from '@/platform/platform'
import { getAppName } from '@/util/brand'
import { PayoutType } from '@/util/payout/payoutTypes'
import { getPaypalLoginKey, getResultFromUrl, type PaypalLoginResult } from '@/util/payout/paypalLoginResult'
import type { PageView } from '@/util/support/webPages'

export const getPayPalLoginPage = (provider: string) =>
  provider === PayoutType.HYPERWALLET_PAYPAL ? ROUTES.HYPER_WALLET_PAYPAL_AUTH : ROUTES.PAYPAL_AUTH

/** Looks whether a page of the login is its last, and remembers a login that succeeded. */
export async function handlePayPalLogin(
  { url }: { url: string },
  view: PageView,
  { localStorageStore }: { localStorageStore: LocalStorageStore },
  provider: string = PayoutType.PAYPAL,
): Promise<PaypalLoginResult> {
  const result = getResultFromUrl(url)
  if (result !== 'none') view.stopLoading()
  if (result === 'error') platform.notices.toast(i18n.t('PAYOUT_PAYPAL_LOGIN_ERROR'), 'short')
  if (result === 'success') await localStorageStore.setLocalStorageValue(getPaypalLoginKey(provider), true)
  return result
}

/** Android's number for a host that can't be found. */
const HOST_LOOKUP = -2

export function handlePayPalLoginError(failure: PageFailure) {
  // What follows the path of an address can let others into the login.
  const text = toLogTextWithCycles(failure).replace(/([a-z]+:\/\/[^\s"?#]*)[?#][^\s"]*/gi, '$1')
  reportError('Unable to load PayPal login page ', new Error(text))
  if (failure.code === HOST_LOOKUP) {
    platform.notices.toast(i18n.t('NO_NETWORK_DIALOG_TEXT', { app: getAppName() }), 'long')
  }
}
