/*
 * Starts the app on a simulated phone with a sandbox as its backend, runs `init` of the splash
 * store and checks what came of it: the launch state, the calls that reached the phone's services,
 * the requests that reached the backend and the values left in storage. A restart is a second
 * `startApp` on the same `localStorage`. The store is resolved anew after each such start, because
 * the one from before belongs to the earlier app.
 */
import { waitFor } from '@testing-library/react'
import { settings } from '@/core/settings'
import type { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp, startSignedIn } from '@/testing/startApp'

const CREATE = '/auth/v1/create'
/**
 * How often the app was told to close: 0 after a start that worked, 1 after one that gave up.
 */
const closings = (phone: SimulatedPhone) => phone.callsOf('NBNativeDeviceHelper', 'justFinish').length

test('the first start makes a user, the second one knows them', async () => {
  localStorage.clear()
  const first = await startApp({ storage: localStorage })
  const splash = resolve('SplashStore')
  expect(splash.getLaunchState()).toBe('initializing')
  // Both calls share the promise kept in `running`, so a single user is created.
  await Promise.all([splash.init(), splash.init()])
  expect(first.sandbox.requestsTo(CREATE)).toHaveLength(1)
  expect([splash.getLaunchState(), splash.isUserLoggedInAlready]).toEqual(['needs_tos', false])
  const { user_id: uuid, advertising_id } = first.phone.state.values
  expect(advertising_id).toBe(first.phone.state.advertiserId)
  expect(first.phone.callsOf('pushwoosh', 'setTags')).toContainEqual([{ uuid }])
  // `find` gives the earliest call to the push service, which has to be `init`, ahead of the tags.
  expect(first.phone.calls.find(({ service }) => service === 'pushwoosh')?.operation).toBe('init')
  // The push service is started without being awaited, so its user may be set after `init` has
  // ended.
  await waitFor(() => expect(first.phone.callsOf('pushwoosh', 'setUserId')).toEqual([[uuid]]))
  await resolve('OfferwallStore').acceptTos()
  expect(splash.getLaunchState()).toBe('ready')

  // The crash reporter is set up only where a bundle version is stored, so the second start needs
  // one.
  first.phone.state.values.app_bundle_version = '7'
  first.phone.save()
  const second = await startApp({ storage: localStorage })
  const restarted = resolve('SplashStore')
  await restarted.init()
  expect([restarted.getLaunchState(), restarted.isUserLoggedInAlready]).toEqual(['ready', true])
  expect(second.phone.callsOf('crashReporter', 'setUserId')).toEqual([[uuid]])
  // A function, so that `waitFor` reads the list afresh on each try; these requests are sent
  // without `init` waiting for them.
  const asked = () => second.sandbox.requests.map(({ path }) => path)
  await waitFor(() =>
    expect(asked()).toEqual(
      expect.arrayContaining([
        '/config/v1/configs?keys=affiliateRecruiter,affiliateUsage,welcomeBonus',
        '/offerwall/v2/click-offers',
        '/wallet/v2/loyalty-level-info',
      ]),
    ),
  )
  expect(asked()).not.toContain(CREATE)
})

test('a known user does not wait for a backend that does not answer', async () => {
  const { sandbox } = await startSignedIn()
  sandbox.fail('/', {})
  await resolve('SplashStore').init()
  expect(resolve('SplashStore').isInitialized).toBe(true)
})

test('a user whom the backend knows already starts without a token', async () => {
  const { phone, sandbox } = await startApp()
  // This answer counts as "user exists already", which leads to the start without a token: no
  // terms to accept and nothing closed.
  sandbox.fail(CREATE, { status: 400, body: { code: 202 } })
  const splash = resolve('SplashStore')
  await splash.init()
  expect([splash.getLaunchState(), splash.isUserLoggedInAlready]).toEqual(['ready', false])
  expect([phone.state.values.token, closings(phone)]).toEqual([undefined, 0])
})

test('a sign-in that fails closes the app, and the next start begins anew', async () => {
  const { phone, sandbox } = await startApp()
  sandbox.fail(CREATE, { status: 500 })
  const splash = resolve('SplashStore')
  await splash.init()
  expect(splash.isInitialized).toBe(false)
  expect([phone.callsOf('notices', 'toast').length, closings(phone)]).toEqual([1, 1])
  expect(phone.callsOf('crashReporter', 'recordError').map(([, line]) => line)).toEqual([
    'Unhandled auth error while initializing SDKs',
  ])
  // The user id is stored after a successful sign-in, so the failed one leaves none behind.
  expect(phone.state.values).not.toHaveProperty('user_id')
  sandbox.recover()
  // The same store can start again because giving up cleared `running`; otherwise this call would
  // get the finished promise back.
  await splash.init()
  expect(splash.isInitialized).toBe(true)
})

test('a keystore that has lost its tongue closes the app, and no new user takes the place of the old one', async () => {
  localStorage.clear()
  const { phone: before } = await startApp({ storage: localStorage })
  await resolve('SplashStore').init()
  const { phone, sandbox } = await startApp({ storage: localStorage })
  phone.answer('keystore', 'getSecret', async () => null)
  await resolve('SplashStore').init()
  expect([phone.callsOf('notices', 'toast').length, closings(phone)]).toEqual([1, 1])
  expect(sandbox.requestsTo(CREATE)).toEqual([])
  // The stored token and secrets must stay as they were, or the old account could not be reached
  // once the keystore answers again.
  expect([phone.state.values.token, phone.state.secrets.sign_in_tokens]).toEqual([
    before.state.values.token,
    before.state.secrets.sign_in_tokens,
  ])
})

test('a build without the token of the attribution service can not start', async () => {
  const { phone, sandbox } = await startApp()
  const token = settings.MARKETING_SDK_API_TOKEN
  settings.MARKETING_SDK_API_TOKEN = ''
  await resolve('SplashStore').init()
  // The settings are shared by the tests, so the token is put back before an expectation can fail.
  settings.MARKETING_SDK_API_TOKEN = token
  expect([sandbox.requests.length, closings(phone)]).toEqual([0, 1])
})

test('outside services that fail keep nobody from starting', async () => {
  const { phone } = await startApp()
  // Without a bundle version the crash reporter would not be set up, and its failing `setUserId`
  // would go untried.
  phone.state.values.app_bundle_version = '7'
  const services = {
    kestrava: ['initialize', 'getAdvertiserIdInfo', 'setUserId', 'fetchAndActivateExperiments', 'setExperimentVariant'],
    firebase: ['setUserProperty', 'fetchAndActivate'],
    pushwoosh: ['setTags', 'register'],
    appEventsLogger: ['setUserID'],
    crashReporter: ['log', 'recordError', 'setUserId'],
    NBNativeAppsFlyerCustomerIdSetter: ['setAppsFlyerCustomerUUID'],
    playtime: ['getTestGroup'],
    playtimeStudio: ['getPermissions'],
  }
  // Throws at once instead of returning a rejected promise; a step has to survive both.
  const fail = () => {
    throw new Error('offline')
  }
  for (const [service, operations] of Object.entries(services)) {
    // `Object.entries` widens the names to plain strings, hence the casts.
    for (const operation of operations) phone.answer(service as never, operation as never, fail as never)
  }
  const splash = resolve('SplashStore')
  await splash.init()
  expect([splash.getLaunchState(), closings(phone)]).toEqual(['needs_tos', 0])
})
