import { settings } from '@/core/settings'
import { resolve, startApp } from '@/testing/startApp'
import { handlePayPalLogin } from './handlePayPalLogin'

const API = 'https://api.example'
const END = '/paypal/finished?status='

afterEach(() => {
  settings.PAYPAL_LOGIN_HOSTS = ''
})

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
  expect(stopLoading).toHaveBeenCalledTimes(result === 'none' ? 0 : 1)
  expect(phone.callsOf('notices', 'toast')).toHaveLength(result === 'error' ? 1 : 0)
})
