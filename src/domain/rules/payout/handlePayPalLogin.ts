import { i18n } from '@/core/i18n/i18n'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import { platform } from '@/platform/platform'
import { PayoutType } from '@/util/payout/payoutTypes'
import { getPaypalLoginKey, getResultFromUrl, type PaypalLoginResult } from '@/util/payout/paypalLogin'
import type { PageView } from '@/util/support/webPages'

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
