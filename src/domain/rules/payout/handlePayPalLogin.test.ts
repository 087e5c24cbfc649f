/*
 * Follows the PayPal login through the addresses of its pages: which address counts as its end,
 * what is then stored and shown, and what is kept out of the reports when a page can't be loaded.
 * The accepted hosts come from the shared settings, which the tests fill in before they call the
 * code.
 */
import { settings } from '@/core/settings'
import { errorsOf } from '@/testing/errorsOf'
import { settled } from '@/testing/settled'
import { resolve, startApp } from '@/testing/startApp'
import { getResultFromUrl } from '@/util/payout/paypalLoginResult'
import { handlePayPalLogin, handlePayPalLoginError } from './handlePayPalLogin'

const API = 'https://api.example'
const END = '/paypal/finished?status='

afterEach(() => {
  settings.PAYPAL_LOGIN_HOSTS = ''
})

// The columns are address, provider, result and stored values. A missing provider falls back to
// PayPal, and the provider decides under which key the success is stored. Another spelling of the
// status, a further parameter, an unlisted host or a good address inside another one's query
// leaves the result at "none".
test.each([
  [`${API}${END}success`, undefined, 'success', { paypal_login_completed_paypal: 'true' }],
  [`${API}/v1${END}success`, 'hyperwalletPaypal', 'success', { paypal_login_completed_hyperwallet: 'true' }],
  [`https://login.example${END}success`, 'paypal', 'success', { paypal_login_completed_paypal: 'true' }],
  [`${API}${END}cancel`, 'paypal', 'cancel', {}],
  [`${API}${END}error`, 'paypal', 'error', {}],
  [`${API}${END}SUCCESS`, 'paypal', 'none', {}],
  [`${API}${END}success&again=1`, 'paypal', 'none', {}],
  [`https://evil.example${END}success`, 'paypal', 'none', {}],
  [`https://evil.example/?${API}${END}success`, 'paypal', 'none', {}],
])('a login page at %s for %s is "%s"', async (url, provider, result, values) => {
  const { phone } = await startApp()
  Object.assign(settings, { API_URL: API, PAYPAL_LOGIN_HOSTS: 'pay.example login.example' })
  const stopLoading = jest.fn()
  const stores = { localStorageStore: resolve('LocalStorageStore') }
  expect(await handlePayPalLogin({ url }, { stopLoading }, stores, provider)).toBe(result)
  expect(phone.state.values).toEqual(values)
  // On "none" the login is still under way, so its page must go on loading.
  expect(stopLoading).toHaveBeenCalledTimes(result === 'none' ? 0 : 1)
  expect(phone.callsOf('notices', 'toast')).toHaveLength(result === 'error' ? 1 : 0)
})

test('only a backend on the same machine may end a login unencrypted', () => {
  const ends = ['http://api.example', 'http://localhost:8090'].map(address => {
    // The setting is read at the call, so each result belongs to the address set just before it.
    settings.API_URL = address
    return getResultFromUrl(`${address}${END}success`)
  })
  expect(ends).toEqual(['none', 'success'])
})

test('a page that can’t be loaded is reported without what could open the login, and a lost network is told', async () => {
  const { phone } = await startApp()
  // The secret stands in the query and in the fragment here, and once more in the failure's own
  // address below.
  const description = 'net::ERR at https://pay.example/login?token=secret#secret'
  for (const code of [-2, -8]) {
    const failure = { code, description, url: 'https://api.example/payout/v1/paypal/auth?code=secret' }
    // The failure refers to itself, a cycle on which JSON.stringify would throw.
    handlePayPalLoginError(Object.assign(failure, { itself: failure }))
  }
  await settled()
  const reports = errorsOf(phone).join()
  expect(reports).toContain('https://pay.example/login')
  expect(reports).not.toContain('secret')
  // Both failures are reported, but only -2, the host that can't be found, is told to the user.
  expect(phone.callsOf('notices', 'toast')).toHaveLength(1)
})
