/*
 * Follows played seconds on a simulated phone through the usage card to coins in a sandbox wallet.
 * The tests sign in and grant usage access, and those that depend on the time of day set the
 * clock, before the card is rendered, because it loads its data at the start. Unless a test
 * changes the configuration, a minute pays 2 coins and the day ends at 120 minutes, so 300 seconds
 * show as 5 minutes and 10 coins.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { i18n } from '@/core/i18n/i18n'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { setClock } from '@/testing/setClock'
import { resolve, restartApp, startSignedIn } from '@/testing/startApp'
import { ExternalAppsUsageCard } from './ExternalAppsUsageCard'
import { SpecialGames } from './SpecialGames'

test('what a day pays is asked for again at each return, so that a failure at the start costs the user nothing', async () => {
  const { phone, sandbox } = await startSignedIn()
  phone.state.isUsageAccessGranted = true
  // At 2 coins a minute, 300 coins make the 150 minutes awaited at the end; the 120 seen before
  // that come from the values used without a configuration.
  sandbox.configuration.quorvanePlaytimeCapMaxCoinsPerDay = 300
  sandbox.fail('/config/v1', { status: 500 })
  await renderScreen(<ExternalAppsUsageCard />)
  await screen.findByText(/out of 120 min/)
  // The first request must have ended before the sandbox recovers. Only then do the 150 minutes
  // prove that the return has asked again.
  await waitFor(() => expect(resolve('VXConfigStore').isLoading).toBe(false))
  sandbox.recover()
  returnToApp()
  await screen.findByText(/out of 150 min/)
})

/** What is played before it belongs to the same day. */
const noon = new Date().setHours(12, 0, 0, 0)

/**
 * Partner games carry a campaign and are kept out, since this card doesn't pay for them.
 */
const GAMES = SIMULATED_APPS.filter(({ isGame, campaign }) => isGame && !campaign).map(({ packageName }) => packageName)

// Seconds are cut off per game, not from the sum: four times 119 seconds are 4 minutes and 8
// coins, while their 476 seconds together would make 7 minutes. The sessions lie ten minutes
// apart, so they don't overlap.
test('the card announces the whole minutes of each game, as the claim pays them', async () => {
  const { phone, sandbox } = await startSignedIn()
  phone.state.isUsageAccessGranted = true
  setClock(new Date(noon))
  for (const [index, game] of GAMES.slice(0, 4).entries()) phone.play(game, 119, noon - index * 600_000)
  await renderScreen(<ExternalAppsUsageCard />)
  await screen.findByText(/played 4 out of 120 min/)
  await screen.findByText('8')
  fireEvent.click(screen.getByRole('button', { name: 'Claim, Your Games' }))
  await waitFor(() => expect(sandbox.user.wallet.balance.amount).toBe(8))
})

// The minutes loaded first stay in the store when a later query fails. The claim looks at its
// batch before it looks at hasLoadedToday, so the 10 coins are still paid.
test('minutes that the card shows can be claimed, also when the usage statistics have failed since', async () => {
  const { phone, sandbox } = await startSignedIn()
  phone.state.isUsageAccessGranted = true
  setClock(new Date(noon))
  phone.play(GAMES[0], 300, noon)
  await renderScreen(<ExternalAppsUsageCard />)
  await screen.findByText('10')
  phone.answer('usageStatistics', 'queryEvents', fails('busy'))
  returnToApp()
  await waitFor(() => expect(resolve('VXUsageStore').hasLoadedToday).toBe(false))
  fireEvent.click(await screen.findByRole('button', { name: 'Claim, Your Games' }))
  await waitFor(() => expect(sandbox.user.wallet.balance.amount).toBe(10))
})

// An hour at 3 coins a minute would be 180 coins, but a limit of 100 has room for 33 whole
// minutes, which pay 99. The coin that is left is less than the rate, so the limit counts as
// reached.
test('the day is done when what is left of its limit pays no minute', async () => {
  const { phone, sandbox } = await startSignedIn()
  phone.state.isUsageAccessGranted = true
  setClock(new Date(noon))
  Object.assign(sandbox.configuration, {
    quorvanePlaytimeCapCoinPerMinute: 3,
    quorvanePlaytimeCapMaxCoinsPerDay: 100,
  })
  phone.play(GAMES[0], 3600, noon)
  await renderScreen(<ExternalAppsUsageCard />)
  await screen.findByText('99')
  // Books the 33 minutes as paid on the server side; the card learns of it from the wallet that it
  // loads on the return.
  sandbox.user.book('quorvanePlaytime', 99, { appId: GAMES[0], played: 33 * 60 })
  setClock(new Date(noon + 60_000))
  returnToApp()
  await waitFor(() => expect(resolve('WalletStore').receivedRegularPlaytimeCoins).toBe(99))
  fireEvent.click(await screen.findByRole('button', { name: 'Claim, Your Games' }))
  expect(resolve('RewardStore').isMaxClaimReachedSnackbarVisible).toBe(true)
})

// 7200 seconds are 120 minutes, the whole limit, and the booking is held back for a minute. The
// second press therefore finds a claim that was sent but isn't in the wallet yet, and has to
// answer with the toast and not with the snackbar about the limit.
test('nobody is sent away until tomorrow for coins that are still on their way', async () => {
  const { phone, sandbox } = await startSignedIn()
  phone.state.isUsageAccessGranted = true
  setClock(new Date(noon))
  phone.play(GAMES[0], 7200, noon)
  sandbox.user.bookingDelay = 60_000
  await renderScreen(<ExternalAppsUsageCard />)
  fireEvent.click(await screen.findByRole('button', { name: 'Claim, Your Games' }))
  const store = resolve('RewardStore')
  // Waits until the claim is sent and the store is idle again, so that the second press meets
  // coins on their way and not a request still running.
  await waitFor(() => expect([store.loading, store.sentClaims.length]).toEqual([false, 1]))
  fireEvent.click(await screen.findByRole('button', { name: 'Claim, Your Games' }))
  expect(store.isMaxClaimReachedSnackbarVisible).toBe(false)
  expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t('PAYOUT_DIALOG_REQUESTED_TOAST'), 'long']])
})

// Starts 300 milliseconds before midnight and never simulates a return to the app, so the new
// figure has to come from the card's own watch on the date. The 5 minutes of the evening drop out
// and the 2 of the new day remain.
test('a new day begins at midnight, also for who just looks at the card', async () => {
  const { phone } = await startSignedIn()
  phone.state.isUsageAccessGranted = true
  const evening = new Date().setHours(23, 59, 59, 700)
  setClock(new Date(evening))
  phone.play(GAMES[0], 300, evening)
  await renderScreen(<ExternalAppsUsageCard />)
  await screen.findByText(/played 5 out of 120 min/)
  phone.play(GAMES[0], 120, evening + 130_000)
  setClock(new Date(evening + 130_000))
  await screen.findByText(/played 2 out of 120 min/)
})

// The partner game has 10 minutes and the other one 5. If the remembered partner game were
// forgotten after the restart, the card would show 15.
test('while the offerwall can’t say which of its games there are, those that it named last aren’t claimed', async () => {
  const { phone } = await startSignedIn()
  phone.state.isUsageAccessGranted = true
  setClock(new Date(noon))
  const partnerGame = SIMULATED_APPS.find(({ campaign }) => campaign)?.packageName ?? ''
  phone.state.installed[partnerGame] = new Date(noon).toISOString()
  phone.play(partnerGame, 600, noon)
  phone.play(GAMES[0], 300, noon - 3_600_000)
  // Has to succeed once before the failure is set up, or there would be no earlier answer to fall
  // back on.
  await resolve('InstalledAppsStore').fetchInstalledApps()
  phone.answer('playtimeStudio', 'getInstalledCampaigns', fails('no connection'))
  restartApp()
  await renderScreen(<ExternalAppsUsageCard />)
  await screen.findByText(/played 5 out of 120 min/)
})

// The index picks the button in the order of rendering: 0 is the usage card, 1 the card of the
// vault.
test.each([0, 1])(
  'while claim %d is under way there is no other, for the sheet tells the coins of one',
  async index => {
    const { phone, sandbox } = await startSignedIn()
    phone.state.isUsageAccessGranted = true
    setClock(new Date(noon))
    phone.play(GAMES[0], 300, noon)
    sandbox.user.vault = 50
    // The vault card is drawn on the strength of these 50 coins, so they are loaded before
    // rendering.
    await resolve('WalletStore').loadVaultBalance()
    await renderScreen(
      <>
        <ExternalAppsUsageCard />
        <SpecialGames />
      </>,
    )
    const buttons = () => screen.getAllByRole<HTMLButtonElement>('button', { name: /^Claim/ })
    // A button may be marked as disabled in either of two ways, so both are read.
    const areDisabled = () =>
      buttons().map(button => button.getAttribute('aria-disabled') === 'true' || button.disabled)
    // Both buttons have to be free first; otherwise the disabled state expected below could be
    // left over from loading.
    await waitFor(() => expect(areDisabled()).toEqual([false, false]))
    sandbox.fail('/reward/v1/create', {})
    sandbox.fail('/wallet/v1/vault/transfer', {})
    fireEvent.click(buttons()[index])
    await waitFor(() => expect(areDisabled()).toEqual([true, true]))
  },
)
