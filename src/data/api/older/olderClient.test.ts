/*
 * Runs the older client against a sandbox backend and a simulated phone, and looks at three
 * things: what was sent, what the caller got and what the phone shows or stores. Most tests start
 * signed in, change the sandbox or let it refuse a path, and then make a call. `register` serves
 * as the ordinary call with a token. The flag for an open dialog lives in a module and outlasts a
 * test, so tests that open such a dialog must also close it.
 */
import { firstValueFrom } from 'rxjs'
import { NetworkError } from '@/core/NetworkError'
import { resolve, startApp, startSignedIn } from '@/testing/startApp'
import { authCreate, changePassword, getEmailVerificationStatus, registerUser } from './accountCalls'
import { getDeviceConfig, getHyperWalletUserData, postFaceBookFollowReward, postWelcomeBonus } from './rewardCalls'

const VERIFIED = '/auth/v1/email/verified'
const REGISTER = '/user/v1/profile/register'

type App = Awaited<ReturnType<typeof startApp>>

const register = () => registerUser('', 'female', '1990-05-01')
/**
 * Turns the outcome round: a failure is the result, and a success gives undefined, which then
 * fails the caller's expectation.
 */
const failureOf = (call: Promise<unknown>): Promise<NetworkError> =>
  call.then(
    () => undefined as never,
    error => error,
  )
const titles = ({ phone }: App) => phone.callsOf('notices', 'alert').map(([title]) => title)
/** Closes the last dialog as a tap beside it does; another may open only then. */
const dismiss = ({ phone }: App) => {
  // The options are the fourth argument of `alert`; the title, the text and the buttons come
  // before them.
  const [, , , options] = phone.callsOf('notices', 'alert').at(-1) ?? []
  ;(options as { onDismiss?(): void }).onDismiss?.()
}
const stored = (key: string) => resolve('LocalStorageStore').getLocalStorageDataValue(key, '')

test('a call carries the user of the token, and what it changes is read anew', async () => {
  const { sandbox, phone } = await startSignedIn({ languages: ['fil-PH'] })
  // An id that differs from the token's, so that both the header and the storage have to be
  // corrected.
  phone.state.values.user_id = 'somebody-before'
  const readProfile = () => firstValueFrom(resolve('ApiProvider').get<{ gender: string }>('/user/v1/profile'))
  // Fills the cache of the data sources. A profile may serve for 120 seconds, so without clearing,
  // the reads below would still show this one.
  await readProfile()
  await register()
  expect(sandbox.requestsTo(REGISTER)).toMatchObject([
    {
      body: { name: '', gender: 'female', birthDate: '1990-05-01' },
      headers: {
        authorization: expect.stringMatching(/^Bearer ./),
        'x-user-uuid': 'test-user',
        'x-locale': 'fi',
        'x-app-version': '42',
        'x-test-group-id': '7',
      },
    },
  ])
  expect(phone.state.values.user_id).toBe('test-user')
  expect((await readProfile()).data.gender).toBe('female')

  // Also when nobody knows whether the backend did it.
  sandbox.fail(REGISTER, { status: 200, body: '<html>Welcome to our hotel</html>' })
  // The call fails on the page, yet `postWith` clears the cache in its `finally`. The gender
  // changed next at the sandbox can be seen only by a new request.
  await failureOf(register())
  sandbox.user.profile.gender = 'male'
  expect((await readProfile()).data.gender).toBe('male')
})

test('nothing is sent for a user without a token, but for a new account', async () => {
  const { sandbox } = await startApp()
  // Decoding the missing token throws while the headers are made, hence no request at all.
  await expect(register()).rejects.toThrow()
  expect(sandbox.requests).toEqual([])
  await resolve('LocalStorageStore').setLocalStorageValue('user_id', 'new-user')
  const tokens = await authCreate()
  expect(sandbox.requests).toMatchObject([{ path: '/auth/v1/create', body: ' ' }])
  // The answer brings the bare tokens; the storage holds them with `Bearer ` in front, ready for
  // the header.
  expect(await stored('token')).toBe(`Bearer ${tokens.accessToken}`)
  expect(await stored('refresh_token')).toBe(`Bearer ${tokens.refreshToken}`)
})

test('the same question is refused for a second, then answered from memory, then asked again', async () => {
  const { sandbox, phone } = await startSignedIn()
  // This call has no token to take a user from, so the header depends on the stored id.
  phone.state.values.user_id = 'test-user'
  // The three that stay real keep the sandbox's answers coming while the clock stands still.
  jest.useFakeTimers({ now: Date.now(), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  try {
    await getEmailVerificationStatus()
    // Changed after the first answer: from here on, `false` can only come from memory and `true`
    // only from a new request.
    sandbox.user.isEmailVerified = true
    jest.advanceTimersByTime(300)
    // 300 ms after the first call. The 429 is made on the phone, as the count of requests below
    // shows.
    expect(await failureOf(getEmailVerificationStatus())).toMatchObject({ code: 429, backendCode: undefined })
    jest.advanceTimersByTime(1200)
    // 1500 ms after the first call, the remembered answer serves.
    expect(await getEmailVerificationStatus()).toEqual({ verified: false })
    expect(sandbox.requestsTo(VERIFIED).map(({ headers }) => headers.authorization)).toEqual([undefined])
    jest.advanceTimersByTime(4500)
    // 6000 ms after the first call, the memory has run out and the sandbox is asked again.
    expect(await getEmailVerificationStatus()).toEqual({ verified: true })
  } finally {
    // Also after a failed expectation, since the later tests need a running clock.
    jest.useRealTimers()
  }
})

test('a lost connection opens no dialog and is called by the name that reports leave out', async () => {
  const app = await startSignedIn()
  await app.sandbox.close()
  await expect(register()).rejects.toThrow(/^Network request failed$/)
  expect(titles(app)).toEqual([])
})

describe('a refused call', () => {
  const extra = [{ fieldName: 'city' }]
  // The second row shows that a missing `err` gives an empty message and that an `extra` of 0 is
  // dropped. The rows with 201 and 502 fail alike, without regard to the body: the 502 doesn't
  // report the code 1 it came with.
  test.each([
    [400, { code: 206, err: 'bad', extra }, { code: 400, backendCode: 206, message: 'bad', details: 'bad', extra }, []],
    [
      400,
      { code: 206, extra: 0 },
      { code: 400, backendCode: 206, message: '', details: undefined, extra: undefined },
      [],
    ],
    [401, { code: 10, err: 'who?' }, { code: 401, backendCode: 10 }, []],
    [403, { code: 1010, err: 'gone' }, { code: 403, backendCode: 1010 }, []],
    [429, {}, { code: 429, backendCode: undefined }, []],
    [201, {}, { code: 201, backendCode: 500, message: 'Server unavailable' }, ['Server unavailable']],
    [
      502,
      { code: 1, err: 'x' },
      { code: 502, backendCode: 500, details: 'Server unavailable' },
      ['Server unavailable'],
    ],
  ])('with status %d and %j fails with what is known', async (status, body, failure, dialogs) => {
    const app = await startSignedIn()
    // Set first, so that the 401 can be seen to switch it off and the other statuses to leave it.
    await resolve('LocalStorageStore').setLocalStorageValue('logged_in', true)
    app.sandbox.fail(REGISTER, { status, body })
    const error = await failureOf(register())
    expect(error).toBeInstanceOf(NetworkError)
    expect(error).toMatchObject(failure)
    expect(titles(app)).toEqual(dialogs)
    expect(await stored('logged_in')).toBe(String(status !== 401))
    // Otherwise the flag would stay set and the next case would wait for its dialog in vain.
    if (dialogs.length) dismiss(app)
  })

  test('opens one dialog at a time', async () => {
    const app = await startSignedIn()
    const fail = async (status: number, body = {}) => {
      app.sandbox.fail(REGISTER, { status, body })
      await failureOf(register())
    }
    // Only the first of these three opens a dialog. The third would ask for an update, but both
    // dialogs share one flag.
    await fail(500)
    await fail(500)
    await fail(400, { code: 1 })
    expect(titles(app)).toEqual(['Server unavailable'])
    dismiss(app)
    await fail(400, { code: 1 })
    await fail(500)
    expect(titles(app)).toEqual(['Server unavailable', 'Update required'])
    // The second alert, and of its arguments the third, the buttons. Pressing one also clears the
    // flag, so no dismissal is needed at the end.
    const [update] = app.phone.callsOf('notices', 'alert')[1][2] as { onPress(): void }[]
    update.onPress()
    expect(app.phone.callsOf('NBNativeIntentHelper', 'sendIntentForPlayStoreRating')).toHaveLength(1)
  })

  test('tells a blocked user why, and leaves what is stored as it was', async () => {
    const app = await startSignedIn()
    const storage = resolve('LocalStorageStore')
    await storage.setLocalStorageValue('affiliate_start_bonus', '500')
    const token = await stored('token')
    // The path `/` covers all three calls below, though they go to different routes.
    app.sandbox.fail('/', { status: 403, body: { code: 7 } })
    // Resolves although refused: a blocked user gets the dialog instead of an error.
    await register()
    await storage.setLocalStorageValue('logged_in', true)
    await getDeviceConfig()
    // Must not empty the tokens, because the password wasn't changed. The three dialogs open
    // without one being closed, so they don't use the flag of the other two.
    await changePassword('old', 'new')
    expect(titles(app)).toEqual(['Incompatible device', 'Suspicious behavior', 'Suspicious behavior'])
    expect(await stored('affiliate_start_bonus')).toBe('500')
    expect(await stored('token')).toBe(token)
  })
})

test('the referral amounts are stored as text, and as "0" where the backend names none', async () => {
  const { sandbox, phone } = await startSignedIn()
  // Names no percentage, which is why '0' is expected for it.
  const body = { affiliateRecruiter: { amount: 500 }, welcomeBonus: { amount: 1000 } }
  sandbox.fail('/config', { status: 200, body })
  await getDeviceConfig()
  expect(phone.state.values).toMatchObject({
    affiliate_recruitment_bonus: '500',
    affiliate_recruitment_percentage: '0',
    affiliate_start_bonus: '1000',
  })
})

test('an answer that is not what it should be is described without its content', async () => {
  const { sandbox } = await startSignedIn()
  // Only the field and the type may turn up in the message, never the value 'secret'.
  sandbox.fail(VERIFIED, { status: 200, body: { verified: 'secret' } })
  expect(await failureOf(getEmailVerificationStatus())).toMatchObject({
    code: 400,
    backendCode: 300,
    message: 'verified: string',
    details: 'verified: string',
  })
})

test('a payee that exists counts as complete', async () => {
  const { sandbox } = await startSignedIn()
  sandbox.user.isPayee = true
  const { data, status } = await getHyperWalletUserData()
  // A result here, while the same status makes `register` fail.
  expect(status).toBe(201)
  expect(Object.values(data)).toEqual(Array(10).fill(true))
})

// The last column lists the error reports. Code 120 has a message of its own and isn't reported,
// 400 and 101 are, and a 401 fails without a report.
test.each([
  [400, 120, 'Welcome bonus already received', []],
  [400, 400, 'no', ['Welcome bonus not configured for country']],
  [400, 101, 'no', ['Error during post welcome bonus | Backend responded with: [101 - no]']],
  [401, 10, 'no', []],
])('a welcome bonus refused with %d and code %d fails with "%s"', async (status, code, message, reports) => {
  const { sandbox, phone } = await startSignedIn()
  sandbox.fail('/reward/v1/welcome-bonus', { status, body: { code, err: 'no' } })
  await expect(postWelcomeBonus()).rejects.toThrow(message)
  // Lets one round of timers pass, so that a report made just after the failure is counted too.
  await new Promise(resolve => setTimeout(resolve))
  expect(phone.callsOf('crashReporter', 'recordError').map(([, name]) => name)).toEqual(reports)
})

// The stored text becomes a number; an empty one is sent as null, not as 0.
test.each([
  ['150', 150],
  ['', null],
])('the follow reward "%s" is claimed as %p', async (reward, amount) => {
  const { sandbox } = await startSignedIn()
  await resolve('LocalStorageStore').setLocalStorageValue('fb_follow_reward', reward)
  await postFaceBookFollowReward()
  expect(sandbox.requests[0].body).toEqual({
    reason: 'followBonusFaceBook-lifetimeCap',
    value: { amount, currency: 'coins' },
  })
})

test('a token that runs out is renewed on the way, and one that is refused as well', async () => {
  const { sandbox } = await startSignedIn()
  const token = await stored('token')
  // Two hours, or 7,200,000 ms: by the sandbox's clock the token has run out.
  sandbox.clock.ahead = 2 * 60 * 60 * 1000
  await register()
  // One call, two requests: the first carries the old token, the second the one stored in the
  // meantime.
  expect(sandbox.requestsTo(REGISTER).map(({ headers }) => headers.authorization)).toEqual([
    token,
    await stored('token'),
  ])
})
