/*
 * Checks where the splash screen sends the user by looking for the target page's name and params
 * as text. One table covers the states of a user, a group of tests covers links that opened the
 * app, and the last test a brand that passes onLoggedIn. Phone and account are set up before
 * rendering, since the screen decides as it starts.
 */
import { screen, waitFor } from '@testing-library/react'
import { delay, of } from 'rxjs'
import { container } from '@/core/container'
import { renderScreen } from '@/testing/renderScreen'
import { settled } from '@/testing/settled'
import { resolve, startApp, startSignedIn } from '@/testing/startApp'
import { SplashScreenWrapper } from './SplashScreenWrapper'

/**
 * Has both answers; the second row below blanks the birth date to get a user who isn't fully
 * known.
 */
const KNOWN = { gender: 'male', birthDate: '1990-01-01' }

// The first row leaves the profile alone, because the page for the terms comes before the user's
// data is loaded.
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

describe('a link that opened the app', () => {
  const start = async (link: string, delayInMs = 0) => {
    const { phone } = await startSignedIn()
    phone.state.isTosAccepted = true
    phone.answer('links', 'getInitial', async () => link)
    // The delay moves the moment when the splash screen is ready to go home: with 0 ms the link is
    // still to be followed then, with 300 ms it has been already.
    container.factories({ GetUserProfileUseCase: () => ({ call: () => of(KNOWN).pipe(delay(delayInMs)) }) })
    await renderScreen(<SplashScreenWrapper />)
  }

  test.each([
    ['not yet', 0],
    ['already', 300],
  ])('is not covered by the home page when it was %s followed', async (_, delayInMs) => {
    await start('fernplay://app/payouts', delayInMs)
    await screen.findByText('Main {"screen":"Rewards"}')
    // Home would be opened only after the user's data is in, so its absence proves something only
    // once loading has ended and everything has settled.
    await waitFor(() => expect(resolve('UserStore')).toMatchObject({ loading: false, user: KNOWN }))
    await settled()
    expect(screen.queryByText(/^drawerStack/)).toBeNull()
  })

  test('leads home where the brand lacks its page', async () => {
    await start('fernplay://app/quests')
    await screen.findByText('drawerStack {"screen":"gamesStack"}')
  })
})

test('a brand can take over once the user has accepted the terms', async () => {
  const { phone, sandbox } = await startApp()
  phone.state.isTosAccepted = true
  const onLoggedIn = jest.fn(async () => {})
  await renderScreen(<SplashScreenWrapper onLoggedIn={onLoggedIn} />)
  await waitFor(() => expect(onLoggedIn).toHaveBeenCalledTimes(1))
  // The screen returns right after calling onLoggedIn, ahead of the steps that load the wallet and
  // the user.
  expect(resolve('UserStore').user).toBeNull()
  expect(sandbox.requestsTo('/wallet/v2/wallet')).toEqual([])
})
