/*
 * Runs the dashboard against a simulated phone whose clock, usage events and wallet are set by
 * hand. The opening step plays one special game and two of the user's own, two of the three today
 * and one three days ago, and the tests compare the minutes and coins shown for each period.
 * Others cover midnight, reloading, failed queries and where a press on a game leads. The order
 * inside the opening step matters, since the stores are filled before the page is rendered.
 */
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react'
import { WalletEntryType } from '@/core/walletEntries'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { fails, never } from '@/platform/simulated/SimulatedPhone'
import { makeWalletEntry } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { setClock } from '@/testing/setClock'
import { setFields } from '@/testing/setFields'
import { settled } from '@/testing/settled'
import { resolve, startSignedIn } from '@/testing/startApp'
import { ROUTES } from '@/util/navigation/routes'
import { GamesDashboardScreen } from './GamesDashboardScreen'

/**
 * The first simulated app serves as the partner game. The next list holds games without a
 * campaign, and the tests need at least two of them.
 */
const [special] = SIMULATED_APPS
const own = SIMULATED_APPS.filter(({ isGame, campaign }) => isGame && !campaign)
const MINUTE = 60_000

/**
 * The playing time is in seconds, like the one given to phone.play: 300 appears as 5 min.
 */
const earn = (appId: string, amount: number, createdOn: Date, played?: number) =>
  makeWalletEntry({
    type: WalletEntryType.QUORVANE_PLAYTIME,
    createdOn: createdOn.toISOString(),
    value: { amount, currency: 'coins' },
    extra: { appId, played },
  })

async function open(now: Date) {
  // The clock comes first, so that signing in, loading and rendering take the same moment for now.
  setClock(now)
  const { phone } = await startSignedIn()
  Object.assign(phone.state, { isUsageAccessGranted: true, isTosAccepted: true })
  phone.install(special)
  // At 15:00 on Wednesday 8 May this gives 600 s (10 min) at 14:40, 300 s (5 min) at 14:50, and
  // 7200 s (120 min) at 15:00 on Sunday 5 May.
  phone.play(special.packageName, 600, now.getTime() - 20 * MINUTE)
  phone.play(own[0].packageName, 300, now.getTime() - 10 * MINUTE)
  phone.play(own[1].packageName, 7200, now.getTime() - 3 * 24 * 60 * MINUTE)
  setFields('OfferwallStore', { usagePermissionAccepted: true })
  await resolve('InstalledAppsStore').fetchInstalledApps()
  // A wallet that the backend doesn't know of: it stays as long as the app isn't left.
  setFields('WalletStore', {
    entries: [
      earn(own[0].packageName, 10, now, 300),
      earn(own[1].packageName, 240, new Date(now.getTime() - 3 * 24 * 60 * MINUTE), 7200),
    ],
  })
  await renderScreen(<GamesDashboardScreen />)
  return { phone }
}

const choose = (period: string) => fireEvent.click(screen.getByRole('tab', { name: period }))
/**
 * A game's button is named by its title followed by its figures, so just the beginning is matched.
 */
const findGame = ({ name }: { name: string }) => screen.findByRole('button', { name: new RegExp(`^${name}`) })

test('each period has its games with their minutes and coins', async () => {
  await open(new Date('2024-05-08T15:00'))
  expect((await findGame(own[0])).textContent).toBe(`${own[0].name}Played5 minEarned10`)
  expect((await findGame(own[1])).textContent).toMatch(/120 minEarned240$/)
  // The special game has no wallet entry, so it shows minutes but no coins.
  expect((await findGame(special)).textContent).toMatch(/10 minEarned0Completed0$/)

  choose('Today')
  // Sunday's game has to go from the list. What remains is 5 min for the user's own games and 10
  // min for the special one.
  await waitFor(() => expect(screen.queryByText(own[1].name)).toBeNull())
  expect((await screen.findByText('5min')).textContent).toBe('5min')
  expect(await screen.findByText('10min')).toBeTruthy()

  choose('Last 7 days')
  fireEvent.click(await screen.findByRole('button', { name: 'Sun, your games, 120 min' }))
  // A notice may show beside it.
  expect(screen.getAllByRole('status').map(({ textContent }) => textContent)).toContain('120 min')
  expect(screen.getByRole('button', { name: 'Wed, special games, 10 min' })).toBeTruthy()
})

test('the chosen period stays when the page is made anew, as for another language', async () => {
  await open(new Date('2024-05-08T15:00'))
  choose('Today')
  await screen.findByText('5min')
  // Unmounts the page but leaves the stores as they are, so the period can't live in the
  // component's own state.
  cleanup()
  await renderScreen(<GamesDashboardScreen />)
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Today')
  expect(await screen.findByText('5min')).toBeTruthy()
})

// The first user leaves and returns ten minutes before midnight. For the second nothing is done at
// all: the page opens 300 ms before midnight and has to notice the new day by itself.
test.each([
  ['who comes back', '23:50', returnToApp],
  ['who looks at it', '23:59:59.700', () => {}],
])('after midnight, today is the new day for %s', async (_who, time, act) => {
  await open(new Date(`2024-05-08T${time}`))
  choose('Today')
  await screen.findByText('5min')
  setClock(new Date('2024-05-09T00:10'))
  act()
  // Two totals, one for the special games and one for the others, both empty on the new day.
  expect(await screen.findAllByText('0min')).toHaveLength(2)
})

test('games stay on the page while they are loaded again', async () => {
  const { phone } = await open(new Date('2024-05-08T15:00'))
  await findGame(special)
  // A query that stays unanswered holds the store in its loading state, so the check below is made
  // during the loading and not after it.
  phone.answer('usageStatistics', 'queryEvents', never)
  returnToApp()
  await waitFor(() => expect(resolve('VXUsageStore').isLoading).toBe(true))
  await settled()
  expect(screen.getByRole('button', { name: new RegExp(`^${special.name}`) })).toBeTruthy()
})

test('games that cannot be loaded are not said to be none, and can be asked for again', async () => {
  const { phone } = await open(new Date('2024-05-08T15:00'))
  await findGame(special)
  // The failure is set up after the first successful load, so it is the change of period that
  // meets it.
  phone.answer('usageStatistics', 'queryEvents', fails('busy'))
  choose('Last 7 days')
  const retry = await screen.findByRole('button', { name: /An unexpected error/ })
  // An empty list because of an error must not be reported as the user having played nothing.
  expect(screen.queryByText(/Please play the games/)).toBeNull()
  // Answers again with the recorded events, so the retry brings back the list and then the weekly
  // chart.
  phone.answer('usageStatistics', 'queryEvents', async () => phone.state.usageEvents)
  fireEvent.click(retry)
  await findGame(special)
  expect(await screen.findByRole('button', { name: 'Wed, special games, 10 min' })).toBeTruthy()
})

test('a partner game opens its details, any other its page in the store', async () => {
  const { phone } = await open(new Date('2024-05-08T15:00'))
  fireEvent.click(await findGame(own[0]))
  // One inner list for each call: a single call, with the package name as its single argument.
  expect(phone.callsOf('NBNativeIntentHelper', 'sendIntentForPlayStore')).toEqual([[own[0].packageName]])
  fireEvent.click(await findGame(special))
  // The name of the route appears as text once the navigation has happened.
  await screen.findByText(ROUTES.GAME_DETAILS)
  expect(resolve('AppDetailsScreenStore').selectedApp?.name).toBe(special.name)
})
