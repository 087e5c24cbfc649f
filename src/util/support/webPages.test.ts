/*
 * Checks first which pages count as an owner's, then what a web view does with the others. A
 * simulated phone stands behind the platform and records the links that are opened.
 */
import { isOwnPage } from '@/core/origins'
import { settings } from '@/core/settings'
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { handleNavigationStateChange } from './webPages'

const API = 'https://api.example'

// Scheme, host and port must match; the owner's path, capitals and the default port 443 don't
// matter. What stands before an "@" is user information, not the host. Owners that are empty or
// undefined own nothing.
test.each([
  ['https://api.example/legal/v1/terms', [API], true],
  ['HTTPS://API.example:443/', [`${API}/v1`], true],
  ['https://help.example/hc/de', [API, 'https://help.example/hc'], true],
  ['https://api.example.evil.example/', [API], false],
  ['https://api.example@evil.example/', [API], false],
  ['http://api.example/', [API], false],
  ['https://api.example:8443/', [API], false],
  ['https://api.example/', ['', undefined], false],
  ['about:blank', ['', 'about:blank'], false],
  ['', [''], false],
])('"%s" as a page of %j: %s', (page, owners, isOwn) => {
  expect(isOwnPage(page, owners)).toBe(isOwn)
})

test('a web view stays on the backend, and what the phone may open for it opens outside the app', () => {
  const phone = new SimulatedPhone()
  phone.answer('links', 'open', async () => {})
  installPlatform(phone.platform)
  // The default owners are read at each call, so setting the address here is early enough.
  settings.API_URL = API
  const stopLoading = jest.fn()
  handleNavigationStateChange({ url: `${API}/legal` }, { stopLoading })
  expect(stopLoading).not.toHaveBeenCalled()
  const opened = ['https://elsewhere.example/', 'mailto:help@example.com', 'market://details?id=game']
  const addresses = [...opened, 'intent://scan/#Intent;end', 'file:///sdcard', 'javascript:alert(1)']
  for (const url of addresses) handleNavigationStateChange({ url }, { stopLoading })
  // Loading stops for all six addresses, but only the first three have a scheme that may open
  // outside.
  expect(stopLoading).toHaveBeenCalledTimes(addresses.length)
  expect(phone.callsOf('links', 'open')).toEqual(opened.map(url => [url]))
})
