/*
 * Checks how the stored and the running version decide between install, update and plain start,
 * and that a failed read writes nothing. The running version sits in the shared settings, so it is
 * put back after each test.
 */
import { settings } from '@/core/settings'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { startApp } from '@/testing/startApp'
import { AppVersionStatus, getAppVersionStatus } from './appVersionStatus'

const { INSTALL, UPDATE, START } = AppVersionStatus
const versionCode = settings.VERSION_CODE

afterEach(() => {
  settings.VERSION_CODE = versionCode
})

// A row holds the running version, the stored one and the results of two calls in a row. The
// second call finds what the first one saved: 42 after 41 is an update, then a plain start.
test.each([
  ['42', undefined, INSTALL, START],
  ['42', 'abc', INSTALL, START],
  ['42', '0', INSTALL, START],
  ['42', '41', UPDATE, START],
  ['41', '42', START, START],
  ['', '42', START, INSTALL],
])('version %s after %s', async (current, stored, first, next) => {
  const { phone } = await startApp()
  if (stored) await phone.platform.keyValueStore.setItem('app_version', stored)
  settings.VERSION_CODE = current
  expect([await getAppVersionStatus(), await getAppVersionStatus()]).toEqual([first, next])
})

test('a phone that cannot be read is not taken for a new one', async () => {
  const { phone } = await startApp()
  phone.answer('keyValueStore', 'getItem', fails('disk'))
  await expect(getAppVersionStatus()).rejects.toThrow('error detecting app event')
  expect(phone.callsOf('keyValueStore', 'setItem')).toEqual([])
})
