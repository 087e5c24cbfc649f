/*
 * Checks that an anonymous sign-in makes a user once and then goes on with the stored tokens, even
 * when the clock is wrong, the backend fails or a token is damaged. Where a test signs in twice,
 * it does so as u1 and then as u2: the user id inside the second access token tells whether the
 * first account was kept or a new one was made.
 */
import { firstValueFrom } from 'rxjs'
import { extractUuidFromToken } from '@/data/api/tokens'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'
import type { Sandbox } from '../../../../sandbox/Sandbox'
import { makeToken } from '../../../../sandbox/tokens'

/**
 * customUUID matters only when a user is made; it then goes out as the x-user-uuid header.
 */
const signIn = (customUUID: string) =>
  firstValueFrom(resolve('AuthenticationUseCase').call({ isAnon: true, customUUID, email: '', password: '' }))
const readToken = (key: string) => firstValueFrom(resolve('AuthenticationRepository').getToken(key))

test('the first start makes a user; later ones go on with the stored tokens', async () => {
  const { sandbox } = await startApp()
  const first = await signIn('u1')
  const [request] = sandbox.requests
  expect(request).toMatchObject({ method: 'POST', path: '/auth/v1/create', body: {}, headers: { 'x-user-uuid': 'u1' } })
  expect(await readToken('token')).toBe(`Bearer ${first.accessToken}`)

  const second = await signIn('u2')
  expect(second).toEqual({
    isUserAlreadyLoggedIn: true,
    accessToken: await readToken('token'),
    refreshToken: await readToken('refresh_token'),
  })
  // Still the one request from the first start: the second sign-in neither made a user nor renewed
  // a token.
  expect(sandbox.requests).toHaveLength(1)
})

describe('an account is never lost', () => {
  const RENEWAL = '/auth/v1/refresh-token'
  const accounts = (sandbox: Sandbox) => sandbox.requestsTo('/auth/v1/create').length
  // Tokens of another user; taking them over would swap the account.
  const foreign = { accessToken: makeToken('somebody', 1e10, 0), refreshToken: 'r' }

  afterEach(() => jest.restoreAllMocks())

  /** As if the user had set the phone's clock 91 days ahead. */
  function setClockAhead(sandbox: Sandbox) {
    const days = 91 * 24 * 60 * 60 * 1000
    const now = Date.now()
    jest.spyOn(Date, 'now').mockReturnValue(now + days)
    // Takes the 91 days off again for the sandbox, which otherwise would follow the changed
    // Date.now. Only the phone is ahead; the backend keeps the real time.
    sandbox.clock.ahead = -days
  }

  test('to a wrong clock: the backend says whether a token has run out', async () => {
    const { sandbox } = await startApp()
    await signIn('u1')
    setClockAhead(sandbox)
    const { isUserAlreadyLoggedIn, accessToken } = await signIn('u2')
    expect([isUserAlreadyLoggedIn, extractUuidFromToken(accessToken)]).toEqual([true, 'u1'])
    // From then on only a refused token is renewed: to this phone every new one is old.
    await firstValueFrom(resolve('ApiProvider').get('/wallet/v2/wallet/compact'))
    // The one renewal comes from the second sign-in; the wallet request added none.
    expect([sandbox.requestsTo(RENEWAL).length, accounts(sandbox)]).toEqual([1, 1])
  })

  // The last column is the user who is signed in afterwards. Only a refusal with the backend's own
  // code, 10 or 200 here, gives up the account. A server error, a 401 without such a code, an
  // empty answer or tokens that don't fit leave u1 in place.
  test.each([
    ['is down', { status: 500 }, 'u1'],
    ['is hidden by a gateway', { status: 401, body: 'Who are you?' }, 'u1'],
    ['answers nothing', { status: 204 }, 'u1'],
    ['answers for somebody else', { status: 200, body: foreign }, 'u1'],
    ['answers without a refresh token', { status: 200, body: { ...foreign, refreshToken: '' } }, 'u1'],
    ['refuses the token', { status: 401, body: { code: 10, err: 'invalid authentication' } }, 'u2'],
    ['knows no such user', { status: 400, body: { code: 200, err: 'user not found' } }, 'u2'],
  ])('to a backend that %s', async (_what, answer, user) => {
    const { sandbox } = await startApp()
    const first = await signIn('u1')
    setClockAhead(sandbox)
    sandbox.fail(RENEWAL, answer)
    const { accessToken } = await signIn('u2')
    expect(extractUuidFromToken(accessToken)).toBe(user)
    // The stored token has to be the old one too, or the next start would go on with something
    // else.
    if (user === 'u1') expect(await readToken('token')).toBe(`Bearer ${first.accessToken}`)
  })

  test('to a gateway, before the token has run out by its clock', async () => {
    const { sandbox } = await startApp()
    await signIn('u1')
    setClockAhead(sandbox)
    // This 401 carries no code of the backend, so it alone doesn't end the account.
    sandbox.fail(RENEWAL, { status: 401, body: { message: 'Unauthorized' } })
    expect(extractUuidFromToken((await signIn('u2')).accessToken)).toBe('u1')
    // Now the backend's clock agrees with the phone's, by which the token has run out. The same
    // 401 then leads to a new user.
    sandbox.clock.ahead = 0
    expect(extractUuidFromToken((await signIn('u2')).accessToken)).toBe('u2')
  })

  test.each(['', 'Bearer x.y.z'])('with the access token "%s": it is asked for again', async broken => {
    const { sandbox } = await startApp()
    await signIn('u1')
    // Only the access token is replaced. The refresh token stays and can bring the account back.
    await firstValueFrom(resolve('AuthenticationRepository').saveToken('token', broken))
    sandbox.fail(RENEWAL, { status: 500 })
    // While the renewal fails, the sign-in fails too; making u2 here would lose u1.
    await expect(signIn('u2')).rejects.toThrow()
    sandbox.recover()
    expect(extractUuidFromToken((await signIn('u2')).accessToken)).toBe('u1')
    expect(accounts(sandbox)).toBe(1)
  })

  test.each([
    ['keyValueStore', 'setItem'],
    ['keystore', 'setSecret'],
  ] as const)('by %s.%s: nobody is made whom the next start would not know', async (service, operation) => {
    const { sandbox, phone } = await startApp()
    phone.answer(service, operation as never, fails('no room') as never)
    await expect(signIn('u1')).rejects.toThrow()
    // Storage has to prove itself before the backend is asked, since a user whose tokens can't be
    // kept would be lost at the next start.
    expect(sandbox.requests).toEqual([])
  })
})

test('an answer without tokens fails and stores nothing', async () => {
  const { sandbox, phone } = await startApp()
  // A status of 200 isn't enough: the missing tokens have to be noticed before anything is
  // written.
  sandbox.fail('/auth/v1/create', { status: 200, body: {} })
  await expect(signIn('u1')).rejects.toThrow('no tokens')
  expect(phone.state.values).toEqual({})
})
