/*
 * Starts the app on a simulated phone, loads the header set and compares what comes out. The cases
 * go from a phone without a token, through services that refuse, to services that never answer. In
 * each of them `loadConfig` has to end normally, with empty values in place of what is missing.
 */
import { firstValueFrom } from 'rxjs'
import { fails, never } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp, startSignedIn } from '@/testing/startApp'

test('without a token only the phone is described', async () => {
  await startApp()
  await resolve('HeaderConfigService').loadConfig()
  expect(resolve('HeaderConfigService').getConfig()).toEqual({
    'Content-Type': 'application/json',
    'X-App-Id': 'com.fernplay.app',
    'X-Advertiser-Id': '',
    'X-App-Version': '',
    'X-User-Uuid': '',
    'X-Locale': 'en',
    'X-Device-Id': 'a1b2c3d4e5f60718',
    'X-Test-Group-Id': '0',
    'X-Bundle-Version': '',
    Authorization: '',
  })
})

test('what the phone or an SDK refuses stays empty, and the rest still loads', async () => {
  const { phone } = await startSignedIn()
  phone.answer('NBNativeDeviceHelper', 'readDeviceLocale', fails('no locale'))
  phone.answer('kestrava', 'getAdvertiserIdInfo', fails('no id'))
  // The stored id disagrees with the one in the token. The load takes the token's word and writes
  // `test-user` back.
  phone.state.values.user_id = 'somebody else'
  await resolve('HeaderConfigService').loadConfig()
  // Only the advertiser id was refused, but the group read before it is dropped too, so it says 0.
  expect(resolve('HeaderConfigService').getConfig()).toMatchObject({
    'X-Locale': '',
    'X-Test-Group-Id': '0',
    'X-Advertiser-Id': '',
    'X-User-Uuid': 'test-user',
  })
  expect(phone.state.values.user_id).toBe('test-user')
  expect(phone.callsOf('crashReporter', 'log')).toEqual([
    ['[WARN] HeaderConfigService: failed to get locale'],
    ['[WARN] HeaderConfigService: failed to get Kestrava info'],
  ])
})

test('a service that never answers is waited for once, and then holds no request up', async () => {
  const { phone, sandbox } = await startSignedIn()
  for (const operation of ['getTestGroupId', 'getAdvertiserIdInfo'] as const) phone.answer('kestrava', operation, never)
  for (const operation of ['readAppId', 'readDeviceLocale', 'readAndroidId'] as const) {
    phone.answer('NBNativeDeviceHelper', operation, never)
  }
  // The queues named here stay real, so promises and simulated answers move on while the timers
  // stand still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  const load = resolve('HeaderConfigService').loadConfig()
  // The reads wait one after another, so this span has to cover all their limits together.
  await jest.advanceTimersByTimeAsync(10_000)
  await load
  jest.useRealTimers()
  expect(resolve('HeaderConfigService').getConfig()).toMatchObject({ 'X-App-Id': '', 'X-User-Uuid': 'test-user' })
  // Real time runs again and the services still give no answer, yet the request gets out.
  await firstValueFrom(resolve('ApiProvider').get('/wallet/v2/wallet/compact'))
  expect(sandbox.requests).toHaveLength(1)
})
