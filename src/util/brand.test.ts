/*
 * Loads the brand module once for each flavor and checks its flags, the app's name and the error
 * reported for an unknown one.
 */
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { loadWithSettings } from '@/testing/loadWithSettings'

test.each([
  ['fernplay', ['isProduction', 'isVantrel'], 'Fernplay'],
  ['fernplaySandBox', ['isSandbox', 'isVantrel'], 'Fernplay'],
  ['brackwick-tillmoss', ['isBrackwick', 'isProduction', 'isTillmoss'], 'Brackwick'],
  ['pellmark', ['isPellmark', 'isProduction'], 'Pellmark'],
  ['Tillmoss', ['isProduction'], ''],
])('the flavor %s sets %j and names the app "%s"', (FLAVOR, flags, name) => {
  const phone = new SimulatedPhone()
  installPlatform(phone.platform)
  // The flags are computed while the module loads, so the setting must be in place before it is
  // required.
  const brand = loadWithSettings({ FLAVOR }, () => require('./brand') as typeof import('./brand'))
  // Functions are exported too; comparing with true leaves just the flags that are set.
  expect(Object.entries(brand).flatMap(([flag, value]) => (value === true ? [flag] : []))).toEqual(flags)
  expect(brand.getAppName()).toBe(name)
  const errors = phone.callsOf('crashReporter', 'recordError').map(([, message]) => message)
  expect(errors).toEqual(name ? [] : ['Unknown app name'])
})
