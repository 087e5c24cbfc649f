import { firstValueFrom } from 'rxjs'
import { resolve, startApp } from '@/testing/startApp'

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
  expect(sandbox.requests).toHaveLength(1)
})

test('a refresh token that has run out leads to a new user', async () => {
  const { sandbox } = await startApp()
  await signIn('u1')
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 91 * 24 * 60 * 60 * 1000)
  expect(await signIn('u2')).toMatchObject({ isUserAlreadyLoggedIn: false })
  expect(sandbox.requestsTo('/auth/v1/create')).toHaveLength(2)
  jest.restoreAllMocks()
})

test('a sign-in of which only one token was stored is done again', async () => {
  const { sandbox, phone } = await startApp()
  await signIn('u1')
  phone.state.values.token = phone.state.preferences.token = ''
  expect(await signIn('u2')).toMatchObject({ isUserAlreadyLoggedIn: false })
  expect(sandbox.requestsTo('/auth/v1/create')).toHaveLength(2)
})

test('an answer without tokens fails and stores nothing', async () => {
  const { sandbox, phone } = await startApp()
  sandbox.fail('/auth/v1/create', { status: 200, body: {} })
  await expect(signIn('u1')).rejects.toThrow('no tokens')
  expect(phone.state.values).toEqual({})
})
