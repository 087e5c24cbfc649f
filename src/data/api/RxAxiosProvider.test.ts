/*
 * Sends requests through the whole chain, from the provider over cache, headers and token renewal
 * to a sandbox backend, and judges them mostly by what the sandbox received. A path that turns up
 * once after two readings was answered from the cache; one that turns up twice was asked for
 * again, or repeated with a new token. Time is moved in two ways: `Date.now` is mocked for the
 * phone, and `sandbox.clock.ahead` shifts the backend against it.
 */
import { firstValueFrom } from 'rxjs'
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { resolve, startApp, startSignedIn } from '@/testing/startApp'
import { DAY_IN_MS } from '@/util/dates'
import { sendRequest } from './httpClient'

const WALLET = '/wallet/v2/wallet/compact'

const get = (path: string) => firstValueFrom(resolve('ApiProvider').get<Record<string, never>>(path))
const post = (path: string, body: object = {}) => firstValueFrom(resolve('ApiProvider').post(path, body))

// Some tests leave `Date.now` or `send` mocked, and a failed one never gets to its own restoring.
afterEach(() => jest.restoreAllMocks())

test('every request carries the ten headers, and its own win', async () => {
  const { sandbox } = await startSignedIn({ languages: ['pt-BR'] })
  await get(WALLET)
  const [{ headers }] = sandbox.requestsTo(WALLET)
  expect(headers).toMatchObject({
    'content-type': 'application/json',
    'x-app-id': 'com.fernplay.app',
    'x-advertiser-id': '11111111-2222-4333-8444-555555555555',
    'x-app-version': '1.0.0',
    'x-user-uuid': 'test-user',
    'x-locale': 'pt',
    'x-device-id': 'a1b2c3d4e5f60718',
    'x-test-group-id': '7',
    'x-bundle-version': '',
    authorization: expect.stringMatching(/^Bearer ./),
    'cache-control': 'no-cache',
  })
  // The caller's headers are spread over the loaded ones, so `fr` replaces `pt`. The path has no
  // leading slash here and still arrives with one.
  await firstValueFrom(resolve('ApiProvider').post('reward/v1/booster', {}, { 'X-Locale': 'fr' }))
  expect(sandbox.requestsTo('/reward/v1/booster')[0].headers['x-locale']).toBe('fr')
})

test('an answer that waited for a phone that slept moves no wallet entry to another day', async () => {
  const { sandbox } = await startSignedIn()
  const { createdOn } = sandbox.user.book('manual', 100)
  // Taken before the spy is set, since the mock has to call the real one.
  const { send } = XMLHttpRequest.prototype
  jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(function (this: XMLHttpRequest, text) {
    const morning = Date.now() + DAY_IN_MS
    jest.spyOn(Date, 'now').mockReturnValue(morning)
    // The phone's clock leaps a day forward and the backend's offset takes the same day back, so
    // for the backend no time has passed.
    sandbox.clock.ahead = -DAY_IN_MS
    send.call(this, text)
  })
  await resolve('WalletStore').loadWallet()
  // Had the leap been taken for a difference between the clocks, the entry would now lie on
  // another day.
  expect(resolve('WalletStore').entries.map(entry => entry.createdOn)).toEqual([createdOn])
})

describe('answers from the cache', () => {
  test('serve all factories, are asked for once at a time, and can be changed without harm', async () => {
    const { sandbox } = await startSignedIn()
    const [first] = await Promise.all([get(WALLET), get(WALLET)])
    // The cache keeps the text and each reading parses it anew, so spoiling this object can't
    // reach the next reader.
    first.data.balance = 'spent' as never
    expect((await get(WALLET)).data.balance).toMatchObject({ amount: 0 })
    // Two readings at the same time and one afterwards make a single request.
    expect(sandbox.requestsTo(WALLET)).toHaveLength(1)
  })

  // Each row names a write, its body, a reading that was cached before it, and whether the write
  // must end that cached answer. The promo mail's path lacks its leading slash on purpose of the
  // case: `change` adds one before it looks up what to clear.
  test.each([
    ['a claim', '/reward/v1/create/batch/qvplaytime', [], WALLET, true],
    ['a welcome bonus', '/reward/v1/welcome-bonus', {}, '/reward/v1/booster/per-game', true],
    ['a vault transfer', '/wallet/v1/vault/transfer/entries', {}, '/wallet/v1/vault/balance', true],
    ['a profile edit', '/user/v1/profile/edit', { name: 'Ada' }, '/user/v1/profile', true],
    ['a promo mail', 'auth/v1/promo/mail', { mail: 'a@b.cd' }, '/user/v1/profile', true],
    ['a payee', '/payout/v1/hyperwallet/user/create', {}, '/payout/v1/hyperwallet/user/data', true],
    ['a usage report', '/offerwall/v1/game-usage', {}, WALLET, false],
  ])('end with %s only where it changed something', async (_what, write, body, read, isAskedAgain) => {
    const { sandbox } = await startSignedIn()
    // Fills the cache, so that the second reading tells whether the write in between has emptied
    // it.
    await get(read)
    await post(write, body)
    await get(read)
    expect(sandbox.requestsTo(read)).toHaveLength(isAskedAgain ? 2 : 1)
  })

  test('end with their time or when they are cleared', async () => {
    const { sandbox } = await startSignedIn()
    const now = jest.spyOn(Date, 'now')
    const start = Date.now()
    await get('/config/v1/configs?keys=booster')
    await get(WALLET)
    // Eleven seconds are too long for a wallet but not for the configuration, so the counts below
    // are two and one.
    now.mockReturnValue(start + 11_000)
    await get('/config/v1/configs?keys=booster')
    await get(WALLET)
    expect(sandbox.requestsTo('/config/v1/configs?keys=booster')).toHaveLength(1)
    expect(sandbox.requestsTo(WALLET)).toHaveLength(2)
    // A prefix is enough: it covers the path with its query.
    resolve('ApiProvider').clearCache('/config')
    await get('/config/v1/configs?keys=booster')
    expect(sandbox.requestsTo('/config/v1/configs?keys=booster')).toHaveLength(2)
    // The clock now stands before the moment when the wallet was kept. An answer from the future
    // is not used either, or setting a clock back would keep it alive for long.
    now.mockReturnValue(start - 60_000)
    await get(WALLET)
    expect(sandbox.requestsTo(WALLET)).toHaveLength(3)
    now.mockRestore()
  })

  test('are not kept of a wallet while a payout settles, nor after one that got no answer', async () => {
    const { sandbox } = await startSignedIn()
    // A 502 leaves open whether the payout was carried out, so the balance may still change.
    sandbox.fail('/payout/v3/request', { status: 502 })
    await get(WALLET)
    await expect(post('/payout/v3/request')).rejects.toThrow()
    // One reading before the payout and three after it make four requests: none of the polls may
    // be served from the cache.
    for (let poll = 0; poll < 3; poll++) await get(WALLET)
    expect(sandbox.requestsTo(WALLET)).toHaveLength(4)
    // After 31 seconds the wallet is kept again: of the next two readings the first goes out and
    // the second doesn't, which makes five.
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 31_000)
    await get(WALLET)
    await get(WALLET)
    expect(sandbox.requestsTo(WALLET)).toHaveLength(5)
    now.mockRestore()
  })

  // These are GET requests as well, but `isCacheable` has to turn them down, so that they go
  // through `change` each time.
  test('never stand for a confirmation that is waited for, nor for what must reach the backend each time', async () => {
    const { sandbox } = await startSignedIn()
    for (const path of [
      '/auth/v1/email/verified',
      '/auth/v1/temporary/un-anonymize',
      '/user/v2/message-queue?channel=fb_events',
    ]) {
      await get(path)
      await get(path)
      expect(sandbox.requestsTo(path)).toHaveLength(2)
    }
  })
})

describe('a failed request', () => {
  test('fails with what is known of it, logged without its headers', async () => {
    const { sandbox, phone } = await startSignedIn()
    // The status and the code in the body differ, which shows that the failure keeps both apart.
    sandbox.fail('/user/v1/profile', {
      status: 404,
      body: { code: 200, err: 'gone' },
      headers: { 'x-request-id': 't1' },
    })
    // Turns the rejection into a value. If the request succeeded by mistake, the check of the
    // class would fail.
    const failure = await get('/user/v1/profile').catch(error => error)
    expect(failure).toBeInstanceOf(RxAxiosProviderException)
    expect(failure.raw.response).toMatchObject({ status: 404, data: { code: 200, err: 'gone' } })
    expect(JSON.stringify(failure)).not.toContain('Bearer')
    expect(phone.callsOf('crashReporter', 'log')).toEqual([
      ['HTTP 404 GET /user/v1/profile'],
      ['last_failed_request_trace_id'],
    ])
    // The trace id comes from the `x-request-id` header of the answer. The crash reporter gets
    // just the name of the event, the native logger the id with it.
    expect(phone.callsOf('NBNativeLogger', 'reportLog')[1]).toEqual([
      'last_failed_request_trace_id',
      'general',
      'info',
      { traceId: 't1' },
    ])
  })

  test('has no answer when a page came in its place, which is not kept either', async () => {
    const { sandbox } = await startSignedIn()
    // The slash stands for all paths, as when a network puts its own page before everything.
    sandbox.fail('/', { status: 200, body: '<html>Welcome to our hotel</html>' })
    const payout = post('/payout/v3/request', { option: { id: 1, type: 'paypal' } })
    // Status 200 belongs to the page and not to the backend, so it must not show up as the code of
    // a payout.
    await expect(payout).rejects.toMatchObject({ code: undefined, message: 'Network request failed' })
    await expect(get('/config/v1/configs?keys=booster')).rejects.toThrow()
    sandbox.recover()
    // Had the page been kept, this reading would get it again instead of the configuration.
    await expect(get('/config/v1/configs?keys=booster')).resolves.toMatchObject({ data: { booster: {} } })
  })

  test('is asked again the next time', async () => {
    const { sandbox } = await startSignedIn()
    sandbox.fail(WALLET, { status: 500 })
    await expect(get(WALLET)).rejects.toThrow()
    sandbox.recover()
    await expect(get(WALLET)).resolves.toMatchObject({ status: 200 })
  })

  test.each([
    ['none came in time', 50, () => {}],
    ['the browser was told to stop loading', undefined, (call: XMLHttpRequest) => call.abort()],
  ])('has no answer when %s', async (_why, timeout, interrupt) => {
    const { sandbox } = await startSignedIn()
    // Without a status the sandbox leaves the request unanswered, so just the timeout or the abort
    // can end it.
    sandbox.fail('/', {})
    const sending = jest.spyOn(XMLHttpRequest.prototype, 'send')
    const request = { method: 'GET', path: WALLET, headers: {} } as const
    const outcome = sendRequest(request, resolve('Logger'), timeout).catch(error => error)
    // `sendRequest` has to have called `send` before it returned its promise, as nothing is
    // awaited in between. The first context is then the request to abort.
    interrupt(sending.mock.contexts[0])
    sending.mockRestore()
    const failure = await outcome
    expect(failure).toBeInstanceOf(RxAxiosProviderException)
    expect(failure.raw.response).toBeUndefined()
  })
})

describe('an access token that is about to run out', () => {
  test('is renewed once for all who wait for it', async () => {
    const { sandbox, phone } = await startApp()
    // 100 seconds are less than the renewal margin of 180, so the token counts as about to end as
    // soon as it is issued.
    sandbox.tokenLifetime = 100
    const signIn = resolve('AuthenticationUseCase')
    await firstValueFrom(signIn.call({ isAnon: true, customUUID: 'u1', email: '', password: '' }))
    // Read now, because the renewal below replaces it, and the request for that must have carried
    // this one.
    const refreshToken = await firstValueFrom(resolve('LocalAsyncDataSource').getString(AsyncStorageKeys.REFRESH_TOKEN))
    // The renewed token has to outlast the margin. Otherwise `TokenRenewal` would take the phone's
    // clock for wrong and stop renewing ahead of time.
    sandbox.tokenLifetime = 3600
    await Promise.all([get(WALLET), get('/user/v1/profile'), get('/game/v1/daily-streak')])
    const renewals = sandbox.requestsTo('/auth/v1/refresh-token')
    expect(renewals).toHaveLength(1)
    expect(renewals[0].headers.authorization).toBe(refreshToken)
    expect(phone.state.values.token).not.toContain('Bearer')
  })

  // The old token still has most of its 100 seconds, so the backend accepts it. A failed renewal
  // is passed over at once; an unanswered one holds the request up for the three seconds of
  // `RENEWAL_PATIENCE`.
  test.each([
    ['cannot be renewed', { status: 500 }],
    ['gets no answer to that soon', {}],
  ])('still goes out when it %s', async (_why, answer) => {
    const { sandbox } = await startApp()
    sandbox.tokenLifetime = 100
    const signIn = resolve('AuthenticationUseCase')
    await firstValueFrom(signIn.call({ isAnon: true, customUUID: 'u1', email: '', password: '' }))
    sandbox.fail('/auth/v1/refresh-token', answer)
    await expect(get(WALLET)).resolves.toMatchObject({ status: 200 })
  })
})

describe('an access token that the backend refuses', () => {
  const RENEWAL = '/auth/v1/refresh-token'
  const stored = (key: AsyncStorageKeys) => firstValueFrom(resolve('LocalAsyncDataSource').getString(key))

  /** The phone still takes the token for a good one. */
  async function startRefused() {
    const app = await startSignedIn()
    const token = await stored(AsyncStorageKeys.TOKEN)
    // Just the backend's clock moves. By the phone's clock the token has time left, so nothing is
    // renewed ahead and the refusal is what starts the renewal.
    app.sandbox.clock.ahead = 2 * 60 * 60 * 1000
    return { ...app, token }
  }

  test('is renewed once, and all requests go out again', async () => {
    const { sandbox, token } = await startRefused()
    const payout = { option: { id: 1, type: 'paypal' } }
    // All three are refused with the same token and wait for one renewal. How the payout ends
    // doesn't matter here, so its failure is swallowed.
    await Promise.all([get(WALLET), get('/user/v1/profile'), post('/payout/v3/request', payout).catch(() => {})])
    expect(sandbox.requestsTo(RENEWAL)).toHaveLength(1)
    expect(sandbox.requestsTo(WALLET)).toHaveLength(2)
    // The repetition must carry the same body as the refused request.
    expect(sandbox.requestsTo('/payout/v3/request').map(({ body }) => body)).toEqual([payout, payout])
    expect(await stored(AsyncStorageKeys.TOKEN)).not.toBe(token)
  })

  // A 500 says nothing about the sign-in. A 401 without the backend's own error format may come
  // from a gateway, and counts only once the refresh token has run out. The last one is the
  // backend's own word, and it empties both tokens.
  test.each([
    [{ status: 500 }, true],
    [{ status: 401, body: { message: 'Unauthorized' } }, true],
    [{ status: 401, body: { code: 10, err: 'invalid authentication' } }, false],
  ])('stays unless its renewal is refused too: %j', async (answer, isKept) => {
    const { sandbox, token } = await startRefused()
    const refreshToken = await stored(AsyncStorageKeys.REFRESH_TOKEN)
    sandbox.fail(RENEWAL, answer)
    // In all three cases no other token is left to send, so the caller gets the first refusal and
    // not the failure of the renewal.
    await expect(get(WALLET)).rejects.toMatchObject({ code: 401 })
    const tokens = [await stored(AsyncStorageKeys.TOKEN), await stored(AsyncStorageKeys.REFRESH_TOKEN)]
    expect(tokens).toEqual(isKept ? [token, refreshToken] : ['', ''])
  })
})
