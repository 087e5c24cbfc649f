/*
 * Runs the Discover screen against a simulated phone and backend: the welcome gift with and
 * without a partner game, the vault's coins, and the opening and counting of games. The tests
 * prepare phone and stores before they render, then check what is on screen, in the stores and in
 * the recorded calls.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { KestravaAdEvent } from '@/platform/kestrava'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { settled } from '@/testing/settled'
import { resolve, startSignedIn } from '@/testing/startApp'
import { ROUTES } from '@/util/navigation/routes'
import { DiscoverScreen } from './DiscoverScreen'

const [game] = SIMULATED_APPS

/** For somebody who has accepted terms and usage access. */
async function open(prepare?: (app: Awaited<ReturnType<typeof startSignedIn>>) => void) {
  const app = await startSignedIn()
  Object.assign(app.phone.state, { isTosAccepted: true, isUsageAccessGranted: true })
  setFields('OfferwallStore', { usagePermissionAccepted: true })
  // Comes before rendering, so that the screen's first load already finds, say, an installed game.
  prepare?.(app)
  await renderScreen(<DiscoverScreen />)
  await screen.findByText(game.name)
  return app
}

test('who has no partner game yet is told how to get the gift, and led to the games', async () => {
  await open()
  fireEvent.click(await screen.findByRole('button', { name: 'Get Gift' }))
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.CLAIM_WELCOME_GIFT)
  // Stands for the wish to choose a game. The screen answers by setting the flag back and
  // scrolling down to the games a little later.
  act(() => resolve('OfferwallStore').setExpanded(false))
  // Looks at every element, so the test needn't know which one the list scrolls in.
  const isScrolled = () => Array.from(document.querySelectorAll('*')).some(({ scrollTop }) => scrollTop > 0)
  await waitFor(() => expect(isScrolled()).toBe(true))
  expect(resolve('OfferwallStore').isExpanded).toBe(true)
})

test('who has one claims the gift, once', async () => {
  // Installing a partner game is what turns the hint of the test above into a gift that can be
  // claimed.
  const { sandbox } = await open(({ phone }) => phone.install(SIMULATED_APPS[1]))
  await screen.findByText('Claim your Gift Now!')
  fireEvent.click(screen.getByRole('button', { name: 'Claim' }))
  await waitFor(() => expect(screen.queryByText('Claim your Gift Now!')).toBeNull())
  expect(sandbox.user.wallet.balance.amount).toBe(500)
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.WELCOME_BONUS)
})

// In the second case the wish stays open, since the screen waits for games before it scrolls.
test.each([
  ['without usage access', { usagePermissionAccepted: false }],
  ['who want to choose a game where there is none', { isExpanded: false, allPartnerApps: [] }],
])('coins in the vault can be claimed by those %s, also while they are asked for again', async (_who, fields) => {
  const { phone, sandbox } = await startSignedIn()
  phone.state.isTosAccepted = true
  // Without campaigns no load can bring in games and undo the fields set below.
  phone.answer('playtimeStudio', 'getCampaigns', async () => ({ campaigns: [] }))
  sandbox.user.vault = 500
  setFields('OfferwallStore', fields)
  await renderScreen(<DiscoverScreen />)
  await screen.findByText('Special games')
  // With the answer still cached, the new load might not meet the failure that is set up next.
  resolve('ApiProvider').clearCache('/wallet/')
  sandbox.fail('/wallet/v1/vault/balance', {})
  resolve('WalletStore').loadVaultBalance()
  await act(settled)
  // Throws if the amount is gone, so it is the check itself: a failed load must leave the 500
  // coins on show.
  screen.getByText('500')
  sandbox.recover()
})

test('a touched game opens; games count as seen once, and only after a touch', async () => {
  const { phone } = await open()
  // Counts afresh at each call, and for this game alone, as others in view send events too.
  const seen = () =>
    phone.callsOf('kestrava', 'publishEvent').filter(([event]) => {
      const { action, bundleId } = event as KestravaAdEvent
      return action === 'show' && bundleId === game.packageName
    }).length
  expect(seen()).toBe(0)
  fireEvent.click(screen.getByText(game.name))
  await screen.findByText(ROUTES.GAME_DETAILS)
  expect(resolve('AppDetailsScreenStore').selectedApp?.name).toBe(game.name)
  expect(seen()).toBe(1)
  // The second touch gives the list another occasion to report the game, but the count has to stay
  // at 1.
  fireEvent.click(screen.getByText(game.name))
  expect(seen()).toBe(1)
})
