import { delay, of } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { GetWalletUseCase } from '@/domain/usecases/wallet/GetWalletUseCase'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { setClock } from '@/testing/setClock'
import { resolve, restartApp, startSignedIn } from '@/testing/startApp'
import { createPlaytimeClaim } from '../domain/rules/playtimeClaim'

const CLAIM = '/reward/v1/create/batch/qvplaytime'
const WALLET = '/wallet/v2/wallet/compact'
const [{ packageName: GAME, name }] = SIMULATED_APPS.filter(({ isGame, campaign }) => isGame && !campaign)
const FIVE_MINUTES = [{ packageId: GAME, name, playtime: 300_000 }]

const loadUsage = () => resolve('VXUsageStore').loadTodayTopApps()
const loadWallet = () => resolve('WalletStore').loadWallet()

/** At noon, five and a half minutes were played in the morning. */
async function startAfterPlay() {
  setClock(new Date('2024-05-01T12:00'))
  const app = await startSignedIn()
  app.phone.state.isUsageAccessGranted = true
  app.phone.play(GAME, 330, Date.now() - 3_600_000)
  await Promise.all([loadUsage(), loadWallet()])
  return { ...app, claims: () => app.sandbox.requestsTo(CLAIM).map(({ body }) => body) }
}

/** Does what the claim button does. */
async function press() {
  const games = resolve('VXUsageStore').getPlayTimeTodayByGame
  const { batch, coins } = createPlaytimeClaim(games, resolve('WalletStore').entries, {})
  if (batch.length > 0) await resolve('RewardStore').addBatchPlaytime(batch, coins)
}

test('two quick presses pay once; the sheet tells of it, and the wallet shows it', async () => {
  const { claims } = await startAfterPlay()
  await Promise.all([press(), press()])
  expect(claims()).toEqual([FIVE_MINUTES])
  expect(resolve('BottomSheetStore')).toMatchObject({
    bottomSheetContentState: BottomSheetContentState.CLAIMED_COINS_INFO,
    bottomSheetPayload: { coins: 10 },
  })
  expect(resolve('WalletStore').receivedRegularPlaytimeCoins).toBe(10)
  await press()
  expect(claims()).toHaveLength(1)
})

test('a claim that fails opens no sheet, and the next press works', async () => {
  const { sandbox, phone, claims } = await startAfterPlay()
  sandbox.fail(CLAIM, { status: 500 })
  await press()
  expect(phone.callsOf('crashReporter', 'recordError').map(([, line]) => line)).toEqual([
    'Failed to add batch playtime',
  ])
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED)
  sandbox.recover()
  await press()
  expect(claims()).toEqual([FIVE_MINUTES, FIVE_MINUTES])
  expect(resolve('WalletStore').receivedRegularPlaytimeCoins).toBe(10)
})

type App = Awaited<ReturnType<typeof startAfterPlay>>

test.each<[string, (app: App) => Promise<unknown>]>([
  [
    'a claim whose answer was lost',
    ({ sandbox }) => {
      sandbox.fail(CLAIM, { status: 504 })
      sandbox.user.claimPlaytime(FIVE_MINUTES)
      return press()
    },
  ],
  [
    'a claim during a slow load of the wallet',
    () => {
      const wallet = { entries: [], balance: { amount: 0, currency: 'coins' } }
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
      sandbox.fail(WALLET, { status: 500 })
      restartApp()
      await Promise.all([loadUsage(), loadWallet()])
    },
  ],
])('no minute is claimed again after %s', async (_what, happens) => {
  const app = await startAfterPlay()
  await happens(app)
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
  expect(resolve('WalletStore').receivedRegularPlaytimeCoins).toBe(14)
})

test('a notice shows for eight seconds, however often it is asked for', async () => {
  await startSignedIn()
  jest.useFakeTimers()
  const store = resolve('RewardStore')
  store.showEmptyProgressSnackbar()
  jest.advanceTimersByTime(5000)
  store.showEmptyProgressSnackbar()
  store.showMaxClaimReachedSnackbar()
  jest.advanceTimersByTime(2999)
  expect(store.isEmptyProgressSnackbarVisible).toBe(true)
  jest.advanceTimersByTime(1)
  expect(store.isEmptyProgressSnackbarVisible).toBe(false)
  expect(store.isMaxClaimReachedSnackbarVisible).toBe(true)
  jest.advanceTimersByTime(5000)
  expect(store.isMaxClaimReachedSnackbarVisible).toBe(false)
  jest.useRealTimers()
})
