/*
 * Checks that a payout and a claim for playtime are each paid exactly once, whatever goes wrong on
 * the way. Both are described as a Wish, so the same scenarios run for either: a failing request,
 * failures of everything around it, and an app that ends at each of its requests in turn. After
 * the trouble the user presses again, minute by minute, until they have what they want. Then half
 * an hour passes and the payments are counted in the sandbox's own records, not in what the app
 * shows.
 */
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { quickenClock } from '@/testing/quickenClock'
import { resolve, restartApp } from '@/testing/startApp'
import type { Failure } from '../../../sandbox/Sandbox'
import type { User } from '../../../sandbox/User'
import { createPlaytimeClaim } from '../domain/rules/playtimeClaim'

/** What a user wants to get, exactly once, whatever the backend answers and whenever the phone ends the app. */
interface Wish {
  request: string
  prepare(phone: SimulatedPhone): void
  press(): Promise<void>
  success: BottomSheetContentState
  countPayments(user: User): number
}

const MINUTE = 60_000
const GAME = 'games.wordorchard'
const reward = REWARDS.paypal

const payout: Wish = {
  request: '/payout/v3/request',
  prepare: ({ state }) => {
    state.values.paypal_login_completed_paypal = 'true'
  },
  press: () => resolve('PaypalStore').onConfirmClick(reward, false),
  success: BottomSheetContentState.PAYOUT_SUCCESS,
  // Money that leaves the wallet is an entry with a negative amount.
  countPayments: user => user.entries.filter(({ value }) => value.amount < 0).length,
}

const claim: Wish = {
  request: '/reward/v1/create/batch/qvplaytime',
  prepare: phone => {
    phone.state.isUsageAccessGranted = true
    phone.play(GAME, 300)
  },
  press: async () => {
    // Both are needed before the batch is made, because the minutes are set against what the
    // wallet's entries have already paid.
    await Promise.all([resolve('VXUsageStore').loadTodayTopApps(), resolve('WalletStore').loadWallet()])
    const store = resolve('RewardStore')
    const { batch, coins } = createPlaytimeClaim(resolve('VXUsageStore').getPlayTimeTodayByGame, store.getEntries(), {})
    // The batch is also empty when an earlier claim covers the minutes, since getEntries includes
    // claims that the wallet doesn't show yet.
    if (batch.length > 0) await store.addBatchPlaytime(batch, coins)
    else store.explainEmptyClaim()
  },
  success: BottomSheetContentState.CLAIMED_COINS_INFO,
  countPayments: user => user.entries.filter(({ type }) => type === 'quorvanePlaytime').length,
}

quickenClock(30)
// Whether a request waits in vain for ten seconds or for half a one makes no difference.
const timeout = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout')
// Keeps the getter and the other attributes, and shortens just what is set: 10000 milliseconds
// become 500.
Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
  ...timeout,
  set(milliseconds: number) {
    timeout?.set?.call(this, milliseconds / 20)
  },
})
// Noon leaves room for many simulated minutes before midnight, when today's playtime would be
// gone.
beforeEach(() => jest.setSystemTime(new Date('2024-05-01T12:00')))

async function begin(wish: Wish) {
  const app = await openPayouts(reward)
  wish.prepare(app.phone)
  // Longer than the minute between two presses, so a press can come while an earlier payment is
  // not yet booked.
  app.sandbox.user.bookingDelay = 2 * MINUTE
  return app
}
type App = Awaited<ReturnType<typeof begin>>

/** Resolves with whether the user got what they wanted. Whatever comes of a press, they see something of it. */
async function press({ press, success }: Wish, { phone }: App): Promise<boolean> {
  // Counted beforehand, so that a toast from an earlier press isn't taken for a reaction to this
  // one. The sheet is collapsed for the same reason.
  const toasts = phone.callsOf('notices', 'toast').length
  const sheet = resolve('BottomSheetStore')
  sheet.collapse()
  await press()
  const { bottomSheetContentState } = sheet
  const isTold =
    bottomSheetContentState !== BottomSheetContentState.COLLAPSED ||
    resolve('RewardStore').isEmptyProgressSnackbarVisible ||
    phone.callsOf('notices', 'toast').length > toasts
  expect(isTold).toBe(true)
  return bottomSheetContentState === success
}

/** Presses once a minute until it is paid. */
async function insist(wish: Wish, app: App) {
  let isDone = false
  for (let minute = 0; minute < 12 && !isDone; minute++) {
    // If the answer to a claim got lost, later presses find no minutes left and don't bring up the
    // success sheet, so the payment itself counts as well. A payout has to reach its sheet.
    isDone = (await press(wish, app)) || (wish === claim && wish.countPayments(app.sandbox.user) > 0)
    jest.advanceTimersByTime(MINUTE)
  }
  expect(isDone).toBe(true)
  expectOnePayment(wish, app)
}

function expectOnePayment({ countPayments }: Wish, { sandbox }: App) {
  // Enough for a late booking to arrive, so a second payment would be counted too.
  jest.advanceTimersByTime(30 * MINUTE)
  expect(countPayments(sandbox.user)).toBe(1)
}

const REFUSAL: [string, Failure] = ['a refusal', { status: 400, body: { code: 102 } }]
const EMPTY: [string, Failure] = ['null', { status: 200, body: 'null' }]
const FAULTS: [string, Failure][] = [
  ['a fault', { status: 500, body: { code: 500 } }],
  ['the page of a hotel', { status: 200, body: '<html>' }],
  ['silence', {}],
]
/**
 * The same faults once more, but here the backend does what was asked and just the answer is lost.
 * Trying again blindly would pay twice.
 */
const LOST = FAULTS.map(([what, failure]): [string, Failure] => [`${what}, but done`, { ...failure, isDone: true }])

describe.each([
  ['a payout', payout],
  ['a claim', claim],
])('%s is paid once', (_name, wish) => {
  test.each([REFUSAL, ...FAULTS, ...LOST])('after %s and a restart', async (_what, failure) => {
    const app = await begin(wish)
    app.sandbox.fail(wish.request, failure)
    // Even a page of HTML with status 200 must not pass for success.
    expect(await press(wish, app)).toBe(false)
    app.sandbox.recover()
    restartApp()
    await insist(wish, app)
  })

  test.each([EMPTY, ...FAULTS])('after %s to all else that the app asks', async (_what, failure) => {
    const app = await begin(wish)
    for (const path of ['/wallet/', '/user/', '/config/']) app.sandbox.fail(path, failure)
    // May succeed or not, as the request that pays still works. Either way there has to be one
    // payment in the end.
    const isDone = await press(wish, app)
    app.sandbox.recover()
    if (isDone) expectOnePayment(wish, app)
    else await insist(wish, app)
  })

  test.each([
    ['before it goes out', false],
    ['when its answer comes', true],
  ])('when the phone ends the app at any request, %s', async (_when, isSent) => {
    // Ends the app at its first request, then at its second, and so on. With a press that makes
    // four requests, steps 0 to 3 each end it, and at step 4 it finishes, which ends the loop.
    for (let step = 0; ; step++) {
      const app = await begin(wish)
      const hasEnded = await Promise.race([wish.press().then(() => false), endAppAt(step, isSent)])
      if (!hasEnded) break
      restartApp()
      await insist(wish, app)
    }
  })
})

/** Nothing of the app goes on after that. */
function endAppAt(step: number, isSent: boolean): Promise<true> {
  const client = resolve('BackendClient')
  const send = client.send.bind(client)
  let requests = 0
  return new Promise(end => {
    jest.spyOn(client, 'send').mockImplementation(async request => {
      requests += 1
      const isLast = requests > step
      // Either the request stays on the phone, or the backend handles it and the app doesn't learn
      // of it.
      const answer = isLast && !isSent ? undefined : await send(request)
      if (!isLast && answer) return answer
      end(true)
      // A promise that doesn't settle keeps the app's code from going on, be it with a result or
      // with its handling of errors. The press then doesn't settle either, which is why the caller
      // races it against this end.
      return new Promise<never>(() => {})
    })
  })
}
