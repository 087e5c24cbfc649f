import { screen, waitFor } from '@testing-library/react'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startApp, startSignedIn } from '@/testing/startApp'
import { SplashScreenWrapper } from './SplashScreenWrapper'

const KNOWN = { gender: 'male', birthDate: '1990-01-01' }

test.each([
  ['a new user', false, {}, 'AGBs'],
  ['a user of whom something isn’t known', true, { ...KNOWN, birthDate: null }, 'Age_And_Gender'],
  ['a known user', true, KNOWN, 'drawerStack {"screen":"gamesStack"}'],
])('%s gets to the right page', async (_who, isTosAccepted, profile, page) => {
  const { phone, sandbox } = await startSignedIn()
  phone.state.isTosAccepted = isTosAccepted
  Object.assign(sandbox.user.profile, profile)
  await renderScreen(<SplashScreenWrapper />)
  await screen.findByText(page)
})

test('a brand can take over once the user has accepted the terms', async () => {
  const { phone, sandbox } = await startApp()
  phone.state.isTosAccepted = true
  const onLoggedIn = jest.fn(async () => {})
  await renderScreen(<SplashScreenWrapper onLoggedIn={onLoggedIn} />)
  await waitFor(() => expect(onLoggedIn).toHaveBeenCalledTimes(1))
  expect(resolve('UserStore').user).toBeNull()
  expect(sandbox.requestsTo('/wallet/v2/wallet')).toEqual([])
})
