/*
 * Plays games on the simulated phone, claims coins for them and checks that each whole minute is
 * paid once, whatever goes wrong between phone and backend. startAfterPlay() sets the scene,
 * press() stands for the claim button, and claims() lists the requests that reached the backend.
 * What can be claimed comes from today's usage less what the reward store's entries count as paid,
 * so the tests disturb the wallet, the clocks, the answers or the app's memory. The last test is
 * about how long the notices show.
 */
import { waitFor } from '@testing-library/react'
import { when } from 'mobx'
import { delay, of } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { GetWalletUseCase } from '@/domain/usecases/wallet/GetWalletUseCase'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { errorsOf } from '@/testing/errorsOf'
import { setClock } from '@/testing/setClock'
import { setFields } from '@/testing/setFields'
import { resolve, restartApp, startSignedIn } from '@/testing/startApp'
import { DAY_IN_MS } from '@/util/dates'
import { createPlaytimeClaim, getCoinsPaidToday } from '../domain/rules/playtimeClaim'

const CLAIM = '/reward/v1/create/batch/qvplaytime'
const WALLET = '/wallet/v2/wallet/compact'
const [{ packageName: GAME, name }] = SIMULATED_APPS.filter(({ isGame, campaign }) => isGame && !campaign)
/**
 * The 330 seconds played hold five whole minutes; the other 30 seconds are not claimed. At two
 * coins a minute this pays 10.
 */
const FIVE_MINUTES = [{ packageId: GAME, name, playtime: 300_000 }]

const loadUsage = () => resolve('VXUsageStore').loadTodayTopApps()
const loadWallet = () => resolve('WalletStore').loadWallet()

/** Five and a half minutes were played an hour before. */
async function startAfterPlay(time = '12:00') {
  setClock(new Date(`2024-05-01T${time}`))
  const app = await startSignedIn()
  app.phone.state.isUsageAccessGranted = true
  app.phone.play(GAME, 330, Date.now() - 3_600_000)
  await Promise.all([loadUsage(), loadWallet()])
  return { ...app, claims: () => app.sandbox.requestsTo(CLAIM).map(({ body }) => body) }
}

/** Does what the claim button does. */
async function press() {
  const games = resolve('VXUsageStore').getPlayTimeTodayByGame
  const { batch, coins } = createPlaytimeClaim(games, resolve('RewardStore').getEntries(), {})
  if (batch.length > 0) await resolve('RewardStore').addBatchPlaytime(batch, coins)
  else resolve('RewardStore').explainEmptyClaim()
}

/**
 * Moves the clock but runs no timers.
 */
const letPass = (milliseconds: number) => jest.setSystemTime(Date.now() + milliseconds)

async function restart() {
  // The new stores know neither usage nor wallet, and the claims sent earlier count only once the
  // reward store is hydrated.
  restartApp()
  await Promise.all([loadUsage(), loadWallet(), when(() => resolve('RewardStore').isHydrated)])
}

test('two quick presses pay once; the sheet tells of it, and the wallet shows it', async () => {
  const { claims } = await startAfterPlay()
  // Both presses start before any answer is there, so the second one can't learn from the wallet
  // that the minutes are taken.
  await Promise.all([press(), press()])
  expect(claims()).toEqual([FIVE_MINUTES])
  expect(resolve('BottomSheetStore')).toMatchObject({
    bottomSheetContentState: BottomSheetContentState.CLAIMED_COINS_INFO,
    bottomSheetPayload: { coins: 10 },
  })
  expect(resolve('WalletStore').receivedRegularPlaytimeCoins).toBe(10)
  // Now the wallet lists the coins, and the half minute that is left is too little for a claim.
  await press()
  expect(claims()).toHaveLength(1)
})

test.each([
  ['a refusal', { status: 400 }, 'GENERIC_ERROR_MESSAGE', 0],
  ['a fault of the backend', { status: 500 }, 'PAYOUT_DIALOG_REQUESTED_TOAST', 600_000],
] as const)('after %s the app says so, and the minutes can be claimed again', async (_what, failure, notice, wait) => {
  const { sandbox, phone, claims } = await startAfterPlay()
  sandbox.fail(CLAIM, failure)
  await press()
  expect(errorsOf(phone)).toEqual(['Failed to add batch playtime'])
  expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t(notice), 'long']])
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED)
  sandbox.recover()
  // After a fault the backend may still have booked the claim, so its minutes are held back for
  // ten minutes, even over a restart. After a refusal they are free at once.
  if (wait) {
    letPass(wait - 1)
    await restart()
    await press()
    expect(claims()).toHaveLength(1)
    letPass(1)
    // The wait is over and a fresh wallet still doesn't list the coins: only now may the minutes
    // be sent again.
    await resolve('WalletStore').reloadWallet()
  }
  await press()
  expect(claims()).toEqual([FIVE_MINUTES, FIVE_MINUTES])
  expect(resolve('WalletStore').receivedRegularPlaytimeCoins).toBe(10)
})

test('a claim whose answer was lost is told as soon as the wallet shows it', async () => {
  const { sandbox } = await startAfterPlay()
  // With isDone the backend books the claim although its answer is an error.
  sandbox.fail(CLAIM, { status: 502, isDone: true })
  await press()
  expect(resolve('BottomSheetStore').bottomSheetPayload).toEqual({ coins: 10 })
})

test('coins that are booked late look claimed until they come, while the user goes on', async () => {
  const { sandbox, phone } = await startAfterPlay()
  sandbox.user.bookingDelay = 60_000
  await press()
  const store = resolve('RewardStore')
  // The claim counts as paid while the balance is still 0, and nothing is loading that would block
  // the user.
  expect([store.loading, getCoinsPaidToday(store.getEntries()), resolve('WalletStore').balance]).toEqual([false, 10, 0])
  await press()
  expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t('PAYOUT_DIALOG_REQUESTED_TOAST'), 'long']])
  letPass(60_000)
  await waitFor(() => expect(resolve('WalletStore').balance).toBe(10))
  // Still 10 and not 20: once the wallet lists the coins, the sent claim no longer counts beside
  // them.
  expect(getCoinsPaidToday(store.getEntries())).toBe(10)
})

test('a claim that is booked after midnight takes nothing from the next day’s play', async () => {
  const { sandbox, phone, claims } = await startAfterPlay('23:59:57')
  // The booking falls two seconds after midnight, so the wallet dates the coins to a day on which
  // nothing has been played yet.
  sandbox.user.bookingDelay = 5000
  await press()
  letPass(600_000)
  phone.play(GAME, 200)
  await restart()
  await press()
  // 200 seconds are three whole minutes. Were the late coins set against the new day, its three
  // minutes would seem paid already.
  expect(claims()).toEqual([FIVE_MINUTES, [{ packageId: GAME, name, playtime: 180_000 }]])
})

type App = Awaited<ReturnType<typeof startAfterPlay>>

/**
 * Books an old entry without coins, which changes how much of the past the wallet lists but not
 * the balance. It is returned so that a case can take it out again.
 */
const bookPast = (user: App['sandbox']['user']) =>
  user.book('quorvanePlaytime', 0, { appId: GAME, played: 6000 }, Date.now() - 30 * DAY_IN_MS)

// Each case does something around a first claim of the five minutes; the shared test below then
// presses twice more and expects that no second request has gone out.
test.each<[string, (app: App) => Promise<unknown>]>([
  [
    'a claim whose answer was lost',
    ({ sandbox }) => {
      sandbox.fail(CLAIM, { status: 504, isDone: true })
      return press()
    },
  ],
  [
    'one more, with the app open for an hour since',
    async ({ sandbox }) => {
      sandbox.fail(CLAIM, { status: 504, isDone: true })
      sandbox.user.bookingDelay = 120_000
      await press()
      letPass(3_600_000)
      // Bookings have to show at once again, as the shared test goes on to claim two more minutes
      // and looks for their coins.
      sandbox.user.bookingDelay = 0
    },
  ],
  [
    'one that is booked an hour later, with a restart in between',
    async ({ sandbox }) => {
      sandbox.user.bookingDelay = 3_600_000
      await press()
      await press()
      // One second before the booking the app restarts and the user presses again: only the
      // remembered claim can hold the minutes back.
      letPass(3_599_000)
      await restart()
      await press()
      letPass(1000)
      sandbox.user.bookingDelay = 0
      await loadWallet()
    },
  ],
  ...[-3, 1].map((days): [string, (app: App) => Promise<unknown>] => [
    `one with a backend ${days} days from the phone's, and a new installation`,
    async ({ sandbox }) => {
      sandbox.clock.ahead = days * DAY_IN_MS
      letPass(60_000)
      await loadWallet()
      await press()
      // A new installation remembers no claims, so the wallet's entry alone has to show that the
      // minutes are paid, though its date is days off the phone's.
      setFields('RewardStore', { sentClaims: [] })
    },
  ]),
  [
    'one that is booked late, while the phone’s clock is set a day ahead',
    async ({ sandbox, phone }) => {
      sandbox.user.bookingDelay = 3_600_000
      await press()
      letPass(DAY_IN_MS)
      // The backend stays on the real day while the phone's clock has jumped ahead.
      sandbox.clock.ahead = -DAY_IN_MS
      // As Android does, so that the day's play stays the day's.
      for (const event of phone.state.usageEvents) event.timeStamp += DAY_IN_MS
      await Promise.all([loadUsage(), loadWallet()])
      await press()
      letPass(3_600_000)
      sandbox.user.bookingDelay = 0
      await loadWallet()
    },
  ],
  [
    'a claim since which the wallet lists less of the past',
    async ({ sandbox: { user } }) => {
      const past = bookPast(user)
      await resolve('WalletStore').reloadWallet()
      await press()
      // The wallet gets shorter by one entry while it gains the new one, so the number of entries
      // can't tell whether the claim was booked.
      user.entries = user.entries.filter(entry => entry !== past)
      await resolve('WalletStore').reloadWallet()
    },
  ],
  [
    'one that is booked late, while the wallet lists more of it',
    async ({ sandbox: { user } }) => {
      user.bookingDelay = 3_600_000
      await press()
      // The opposite: the wallet grows by an entry that isn't the claim, which must not be taken
      // for its booking.
      bookPast(user)
      await resolve('WalletStore').reloadWallet()
      await press()
      letPass(3_600_000)
      user.bookingDelay = 0
      await loadWallet()
    },
  ],
  [
    'a claim during a slow load of the wallet',
    () => {
      const wallet = { entries: [], balance: { amount: 0, currency: 'coins' } }
      // The first load answers 100 milliseconds late with an empty wallet, so an answer from
      // before the claim comes in after the press.
      jest.spyOn(GetWalletUseCase.prototype, 'call').mockReturnValueOnce(of(wallet).pipe(delay(100)))
      return Promise.all([loadWallet(), press()])
    },
  ],
  [
    'a claim after which the wallet could not be loaded',
    async ({ sandbox }) => {
      sandbox.fail(WALLET, { status: 500 })
      await press()
      await press()
    },
  ],
  [
    'a restart without a connection',
    async ({ sandbox }) => {
      await press()
      // Without a wallet the restarted app has just its own memory of the claim to go by.
      sandbox.fail(WALLET, { status: 500 })
      await restart()
    },
  ],
])('no minute is claimed again after %s', async (_what, happens) => {
  const app = await startAfterPlay()
  await happens(app)
  // From here on the backend answers normally, so nothing but the app's own bookkeeping stops the
  // two presses.
  app.sandbox.recover()
  await press()
  await press()
  expect(app.claims()).toHaveLength(1)
  expect(app.sandbox.user.wallet.balance.amount).toBe(10)
  // What is played from now on is paid.
  app.phone.play(GAME, 120)
  await loadUsage()
  await press()
  expect(app.claims()).toHaveLength(2)
  // 450 seconds are seven whole minutes. Five are paid, so the second claim is for two and brings
  // 4 coins on top of the 10.
  expect(resolve('WalletStore').receivedRegularPlaytimeCoins).toBe(14)
})

test('a notice shows for eight seconds, however often it is asked for', async () => {
  await startSignedIn()
  jest.useFakeTimers()
  const store = resolve('RewardStore')
  store.showEmptyProgressSnackbar()
  jest.advanceTimersByTime(5000)
  // Asking again after five seconds must not start the eight seconds anew.
  store.showEmptyProgressSnackbar()
  store.showMaxClaimReachedSnackbar()
  // 7999 milliseconds after the first notice was asked for, it still shows; one more and it is
  // gone. The other notice has its own time, from 5000 to 13000.
  jest.advanceTimersByTime(2999)
  expect(store.isEmptyProgressSnackbarVisible).toBe(true)
  jest.advanceTimersByTime(1)
  expect(store.isEmptyProgressSnackbarVisible).toBe(false)
  expect(store.isMaxClaimReachedSnackbarVisible).toBe(true)
  jest.advanceTimersByTime(5000)
  expect(store.isMaxClaimReachedSnackbarVisible).toBe(false)
  jest.useRealTimers()
})
