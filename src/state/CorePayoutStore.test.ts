/*
 * Runs whole payouts against a simulated backend and phone, and checks what is requested, what the
 * wallet shows and what the user is told. A typical test opens the app, makes the sandbox refuse,
 * lose an answer or book late, presses once or more and counts the payout requests, since no
 * reward may be paid twice by mistake. Time is simulated too, so minutes of waiting are skipped by
 * moving the clock. After the app is ended or restarted, the stores have to be resolved again.
 */
import { waitFor } from '@testing-library/react'
import { AppState } from 'react-native'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { fails, never } from '@/platform/simulated/SimulatedPhone'
import { errorsOf } from '@/testing/errorsOf'
import { openPayouts, REWARDS, watchSheets } from '@/testing/payouts'
import { quickenClock } from '@/testing/quickenClock'
import { endApp, resolve, restartApp } from '@/testing/startApp'
import { FaceVerificationStatus } from '@/util/payout/payoutTypes'
import { RequestStatus } from '@/util/requestStatus'

const {
  COLLAPSED,
  CLAIMED_COINS_INFO,
  FACE_VERIFICATION_CANCEL,
  FACE_VERIFICATION_FAILED,
  FACE_VERIFICATION_INFO,
  FACE_VERIFICATION_REVIEW,
  FACE_VERIFICATION_SUCCESS,
  IAP_SUCCEEDED,
  PAYOUT_FAILURE,
  PAYOUT_SUCCESS,
  REVOLUT_LOGIN,
} = BottomSheetContentState
const reward = REWARDS.paypal
const WALLET = '/wallet/v2/wallet/compact'
const REQUEST = '/payout/v3/request'

quickenClock()

/**
 * Notes the PayPal login as completed, so that a press goes on to the payout. The reward costs
 * 5,000 of the 20,000 coins that the user starts with.
 */
async function openPaypal() {
  const app = await openPayouts(reward)
  app.phone.state.values.paypal_login_completed_paypal = 'true'
  const paypal = resolve('PaypalStore')
  return { ...app, payOut: () => paypal.onConfirmClick(reward, false) }
}

test('while a payout isn’t booked the wallet is looked at ever more rarely, and in the end shown as if it were', async () => {
  const { payOut, sandbox, wallet, sheet } = await openPaypal()
  // The backend says yes but books nothing, so none of the looks at the wallet can find the
  // payout.
  sandbox.fail(REQUEST, { status: 200 })
  const times: number[] = []
  const load = wallet.loadWallet
  // Notes when each look begins and then does the real load, called on `wallet` because the method
  // was taken off its object.
  jest.spyOn(wallet, 'loadWallet').mockImplementation(() => {
    times.push(Date.now())
    return load.call(wallet)
  })
  const start = Date.now()
  await payOut()
  // The pause before each look in whole seconds, the first counted from the press. Looks at 0, 1,
  // 3 and 7 seconds give 0, 1, 2 and 4; from 8 on the pause no longer grows.
  const pauses = times.map((time, index) => Math.floor((time - (times[index - 1] ?? start)) / 1000))
  expect(pauses).toEqual([0, 1, 2, 4, 8, 8, 8])
  expect(sandbox.requestsTo(WALLET)).toHaveLength(8)
  // 20,000 less 5,000, though the backend never booked it.
  expect(wallet.balance).toBe(15_000)
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
})

describe('when the answer to a payout gets lost', () => {
  const IN_PROGRESS = [i18n.t('PAYOUT_DIALOG_REQUESTED_TOAST')]

  // The answer is an error either way; `isDone` says whether the backend made the payout all the
  // same. `sayings` reads the toasts at the moment it is called.
  async function loseAnswer(isDone = false) {
    const app = await openPaypal()
    app.sandbox.fail(REQUEST, { status: 500, body: { code: 500 }, isDone })
    const sayings = () => app.phone.callsOf('notices', 'toast').map(([text]) => text)
    return { ...app, sayings }
  }

  test('the wallet tells that it was made, even late and to a user who has just earned more', async () => {
    const { payOut, sandbox, sheet, wallet } = await loseAnswer(true)
    sandbox.user.bookingDelay = 20_000
    // Coins that come in meanwhile mustn't hide the payout: 20,000 + 100 - 5,000 leaves 15,100.
    sandbox.user.book('manual', 100)
    await payOut()
    expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
    expect(wallet.balance).toBe(15_100)
  })

  test('and nobody can tell, the next press looks before it pays again, also after a restart', async () => {
    const { payOut, choose, sandbox, sheet, sayings, wallet, getPayoutRequests } = await loseAnswer(true)
    // The booking takes longer than a press waits for it, so this one ends in doubt with the
    // balance still at 20,000.
    sandbox.user.bookingDelay = 60_000
    await payOut()
    expect(sayings()).toEqual(IN_PROGRESS)
    expect(wallet.balance).toBe(20_000)
    sandbox.recover()
    sandbox.user.book('manual', 700)
    // An hour later the payout is long booked, and the next press could find it if the wallet
    // could be read.
    jest.advanceTimersByTime(3_600_000)

    // With the wallet out of reach the doubt can't be settled. The press has to fail rather than
    // pay a second time.
    sandbox.fail(WALLET, { status: 500 })
    choose(reward)
    await payOut()
    expect(sheet.bottomSheetContentState).toBe(PAYOUT_FAILURE)
    sandbox.recover()
    restartApp()
    watchSheets()
    // `payOut` still holds the store from before the restart, so the press is made on a new one.
    const press = () => resolve('PaypalStore').onConfirmClick(reward, false)
    await press()
    expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(PAYOUT_SUCCESS)
    // The press found the earlier payout in the wallet and told of that one, without a new
    // request.
    expect(getPayoutRequests()).toHaveLength(1)

    sandbox.user.bookingDelay = 0
    // The doubt is settled, so this press is a new payout. Both have been taken off by the end:
    // 20,000 + 700 - 2 × 5,000 = 10,700.
    await press()
    expect(getPayoutRequests()).toHaveLength(2)
    expect(resolve('WalletStore').balance).toBe(10_700)
  })

  test('and the backend falls silent, the user doesn’t wait for each look', async () => {
    const { payOut, sandbox, sayings } = await loseAnswer()
    const payout = payOut()
    await waitFor(() => expect(sandbox.requestsTo(REQUEST)).toHaveLength(1))
    // Without a status the request gets no answer at all. It is set only after the payout went
    // out, as the wallet is needed before that.
    sandbox.fail(WALLET, {})
    const start = Date.now()
    await payout
    // The limit is for all the looks together: a silent backend mustn't cost a full timeout for
    // each.
    expect(Date.now() - start).toBeLessThan(40_000)
    expect(sayings()).toEqual(IN_PROGRESS)
  })

  test('and the wallet never shows it, the press pays after ten minutes, but other rewards at once', async () => {
    const { payOut, sandbox, sayings, wallet, getPayoutRequests } = await loseAnswer()
    await payOut()
    sandbox.recover()
    // Still within the ten minutes, so this press only looks again and says the same as the first.
    await payOut()
    expect(sayings()).toEqual([...IN_PROGRESS, ...IN_PROGRESS])
    // The doubt belongs to one reward. Another id is paid at once, which makes the second request.
    await resolve('PaypalStore').onConfirmClick({ ...reward, id: 13, units: 10_000 }, false)
    expect(getPayoutRequests()).toHaveLength(2)
    // 600,000 ms are the ten minutes after which a payout that never showed up no longer holds
    // back the same reward.
    jest.advanceTimersByTime(600_000)
    await payOut()
    expect(getPayoutRequests()).toHaveLength(3)
    // The lost payout never took any coins: 20,000 - 10,000 - 5,000 = 5,000.
    expect(wallet.balance).toBe(5000)
  })

  test('a payout that was accepted before and is booked now isn’t taken for it', async () => {
    const { payOut, sandbox, sheet, sayings, getPayoutRequests } = await loseAnswer()
    sandbox.recover()
    // The first payout is accepted but booked only after 50 seconds, so its row turns up while the
    // second one is in doubt.
    sandbox.user.bookingDelay = 50_000
    await payOut()
    expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
    sandbox.fail(REQUEST, { status: 504 })
    // This payout isn't made. The row of the first has the same amount and mustn't pass for it, so
    // this press and the next both end in doubt, with two requests in all.
    await payOut()
    await payOut()
    expect(sayings()).toEqual([...IN_PROGRESS, ...IN_PROGRESS])
    expect(getPayoutRequests()).toHaveLength(2)
    jest.advanceTimersByTime(600_000)
    sandbox.recover()
    await payOut()
    expect(getPayoutRequests()).toHaveLength(3)
  })

  test('and the wallet shows it in one row with an equal one, it counts as made', async () => {
    const { payOut, sandbox, sheet, getPayoutRequests } = await loseAnswer(true)
    const { user } = sandbox
    user.bookingDelay = 0
    // Bound before the spy takes its place; calling `user.book` inside the mock would call the
    // mock again.
    const book = user.book.bind(user)
    jest.spyOn(user, 'book').mockImplementation((type, amount, extra) => {
      const [row] = user.entries
      // The first payout finds earned coins in the newest row and gets a row of its own. The
      // second finds that payout there and is added to it, so only the count of 2 and the doubled
      // amount give it away.
      if (row.value.amount >= 0) return book(type, amount, extra)
      row.elementCount += 1
      row.value.amount += amount
      return { ...row, type, extra: null }
    })
    for (const payouts of [1, 2]) {
      await payOut()
      expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
      expect(getPayoutRequests()).toHaveLength(payouts)
      sheet.collapse()
    }
    expect(user.entries[0].elementCount).toBe(2)
  })

  test('and the wallet tells when another reward is paid, the user hears of both, one after the other', async () => {
    const { payOut, sandbox, sheet } = await loseAnswer(true)
    sandbox.user.bookingDelay = 60_000
    await payOut()
    sandbox.recover()
    // By now the first payout is booked, so the look that belongs to the second reward finds it as
    // well.
    jest.advanceTimersByTime(60_000)
    await resolve('PaypalStore').onConfirmClick({ ...reward, id: 13, units: 10_000 }, false)
    expect(sheet.bottomSheetPayload?.payout?.id).toBe(13)
    // Some buttons close the sheet, and so does what they begin: that mustn't be the next one.
    sheet.collapse()
    sheet.collapse()
    // The news of the first payout comes a little later than the closing, which is why the second
    // `collapse` above doesn't put it away unread.
    await waitFor(() => expect(sheet.bottomSheetPayload?.payout?.id).toBe(12))
    sheet.collapse()
    // Leaves time for anything that might still follow; each payout is told of only once.
    jest.advanceTimersByTime(1000)
    expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  })

  test('and the phone slept right before it was sent, the wallet still tells', async () => {
    const { payOut, sandbox, sheet } = await loseAnswer(true)
    sandbox.user.bookingDelay = 20_000
    const { clock } = sandbox
    // The real method, which the mock still calls at its end.
    const catchUp = clock.catchUp.bind(clock)
    let hasSlept = false
    jest.spyOn(clock, 'catchUp').mockImplementation(() => {
      // The answer is of the time when it fell asleep.
      const fallsAsleep = !hasSlept && sandbox.requests.at(-1)?.path === WALLET
      if (fallsAsleep) jest.setSystemTime(Date.now() + 720_000)
      // Takes the twelve minutes back for this one answer, so that it bears the time from before
      // the sleep. The next call sets the clock right again.
      clock.ahead = fallsAsleep ? -720_000 : 0
      hasSlept ||= fallsAsleep
      catchUp()
    })
    await payOut()
    expect(hasSlept).toBe(true)
    expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
  })
})

describe('a user who leaves the app while a payout is under way', () => {
  // The app counts as being in the background until the mocks are restored.
  const leave = () => jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background')
  afterEach(() => jest.restoreAllMocks())

  test.each([
    ['the backend says yes', false],
    ['the answer gets lost', true],
  ])('hears of it at the next start, when %s, and only then pays again', async (_what, isLost) => {
    const { payOut, phone, sandbox, getPayoutRequests } = await openPaypal()
    sandbox.user.bookingDelay = 0
    if (isLost) sandbox.fail(REQUEST, { status: 504, isDone: true })
    // Not awaited, as the user leaves while it runs.
    payOut()
    await waitFor(() => expect(getPayoutRequests()).toHaveLength(1))
    leave()
    sandbox.recover()
    // The note in the phone's storage is what the next start goes by, so the app may end only once
    // it says how the payout stands.
    await waitFor(() => expect(phone.state.values.sentPayouts).toContain(isLost ? 'inDoubt' : 'made'))

    // Twice, as Android may end it again before the sheet is open.
    for (const isLeft of [true, false]) {
      endApp(phone)
      // In the first round the app stays in the background. The sheet opens but doesn't count as
      // seen, so the news has to come again in the second, with the app in front.
      if (!isLeft) jest.restoreAllMocks()
      const sheet = watchSheets()
      await resolve('WalletStore').loadWallet()
      resolve('CorePayoutStore').news.catchUp()
      await waitFor(() => expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS))
      expect(sheet.bottomSheetPayload?.payout?.category?.name).toBe('PayPal')
    }
    resolve('BottomSheetStore').collapse()
    // The news was seen and put away, so the same reward can be paid again at once.
    await resolve('PaypalStore').onConfirmClick(reward, false)
    expect(getPayoutRequests()).toHaveLength(2)
  })

  test('and whose payout is booked after the next start, hears of it then and sees the coins go', async () => {
    const { payOut, phone, sandbox, getPayoutRequests } = await openPaypal()
    sandbox.user.bookingDelay = 10_000
    sandbox.fail(REQUEST, { status: 504, isDone: true })
    payOut()
    await waitFor(() => expect(getPayoutRequests()).toHaveLength(1))
    // Ended before the booking, so the payout is still in doubt at the next start and `catchUp`
    // has to wait for the wallet to show it.
    endApp(phone)
    const sheet = watchSheets()
    await resolve('CorePayoutStore').news.catchUp()
    expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
    expect(resolve('WalletStore').balance).toBe(15_000)
  })

  test('comes back in time: only what passes in the app counts for the wait', async () => {
    const { payOut, sandbox, sheet, phone, getPayoutRequests } = await openPaypal()
    sandbox.fail(REQUEST, { status: 504, isDone: true })
    sandbox.user.bookingDelay = 120_000
    const payout = payOut()
    await waitFor(() => expect(getPayoutRequests()).toHaveLength(1))
    leave()
    // Five minutes in the background would use up the wait if they counted, and the user would get
    // the toast instead of the success.
    jest.advanceTimersByTime(300_000)
    jest.restoreAllMocks()
    await payout
    expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
    expect(phone.callsOf('notices', 'toast')).toEqual([])
  })
})

test('a payout that was noted before the phone slept doesn’t go out any more, and the next press pays', async () => {
  const { payOut, phone, sheet, getPayoutRequests } = await openPaypal()
  let hasSlept = false
  // Stores the note as usual. The first time it says `inDoubt`, the clock then jumps twelve
  // minutes ahead, which puts the sleep between the note and the request.
  phone.answer('keyValueStore', 'setItem', async (key, text) => {
    phone.state.values[key] = text
    if (hasSlept || !text.includes('inDoubt')) return
    hasSlept = true
    jest.setSystemTime(Date.now() + 720_000)
  })
  await payOut()
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_FAILURE)
  expect(getPayoutRequests()).toEqual([])
  sheet.collapse()
  // Nothing went out, so the note mustn't hold this press back for ten minutes as a real doubt
  // would.
  await payOut()
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
  expect(getPayoutRequests()).toHaveLength(1)
})

test('a payout in progress closes the sheet that asked for it', async () => {
  const { choose, sandbox, sheet, phone } = await openPayouts(REWARDS.revolut)
  sandbox.fail(REQUEST, { status: 504 })
  const revolut = resolve('RevolutPayoutStore')
  // The first press loses its answer and the second meets the doubt it left. Either way the login
  // sheet must close, with one toast for each press.
  for (const _press of [1, 2]) {
    choose(REWARDS.revolut)
    sheet.setBottomSheetContent(REVOLUT_LOGIN)
    await revolut.onProceedRevolutLogin('Fern', '@fern')
    expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  }
  expect(phone.callsOf('notices', 'toast')).toHaveLength(2)
})

// The reward costs 5,000 coins: exactly that many are enough, and one fewer is refused with a
// toast and no sheet.
test.each([
  ['pays if it can be read by then', 200, 5000, PAYOUT_SUCCESS, []],
  ['says so if it can’t', 500, 5000, PAYOUT_FAILURE, []],
  ['says so if the coins are too few', 200, 4999, COLLAPSED, [i18n.t('PAYOUTS_NOT_ENOUGH_COINS')]],
])('a press before the wallet is known %s', async (_what, status, coins, content, toasts) => {
  const app = await openPaypal()
  // Brings the 20,000 coins down to the number in the table; for 5000 it books -15,000.
  app.sandbox.user.book('manual', coins - 20_000)
  const phone = endApp(app.phone)
  const sheet = watchSheets()
  if (status !== 200) app.sandbox.fail(WALLET, { status })
  // The case depends on this: after a new start the balance hasn't been read when the user
  // presses.
  expect(resolve('WalletStore').isBalanceKnown).toBe(false)
  await resolve('PaypalStore').onConfirmClick(reward, false)
  expect(sheet.bottomSheetContentState).toBe(content)
  expect(phone.callsOf('notices', 'toast').map(([text]) => text)).toEqual(toasts)
})

test('a coin counter that can’t load holds up no payout', async () => {
  const { payOut, sandbox, wallet, getPayoutRequests } = await openPaypal()
  sandbox.fail('/wallet/v1/wallet/balance', { status: 500 })
  const load = wallet.loadWallet
  // Makes each look at the wallet load the coin counter as well, but hands on only the failure of
  // the wallet itself.
  jest.spyOn(wallet, 'loadWallet').mockImplementation(async () => {
    const [failure] = await Promise.all([load.call(wallet), wallet.loadBalance()])
    return failure
  })
  await payOut()
  expect(getPayoutRequests()).toHaveLength(1)
})

test('nothing is asked for while nobody could tell whether it was paid', async () => {
  const { payOut, sandbox, sheet, getPayoutRequests } = await openPaypal()
  // A payout whose answer got lost is looked for in the wallet. If that can't be read beforehand,
  // the payout isn't sent at all.
  sandbox.fail(WALLET, { status: 500 })
  await payOut()
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_FAILURE)
  expect(getPayoutRequests()).toEqual([])
  sandbox.recover()
  await payOut()
  expect(getPayoutRequests()).toHaveLength(1)
})

test('while one reward is being paid no other is, but the user may choose it already', async () => {
  const { payOut, choose, core, getPayoutRequests } = await openPaypal()
  // Left running, so that all the presses below come while it is under way.
  const payout = payOut()
  choose(REWARDS.zbd)
  await resolve('TangoStore').onConfirmClick(REWARDS.zbd)
  await resolve('RevolutPayoutStore').performRevolutPayout(REWARDS.revolut)
  await resolve('VouchersStore').performPayout(REWARDS.voucher)
  choose(REWARDS.zbd)
  await payout
  expect(getPayoutRequests()).toEqual([{ option: { id: 12, type: 'paypal' } }])
  // The choice and the running payout are kept apart: `payoutOption` follows the user, while
  // `payout` stays with the reward being paid.
  expect(core.payoutOption).toBe(REWARDS.zbd)
  expect(core.payout?.category?.optionType).toBe('paypal')
})

test('no step of a reward comes up once the user has chosen another one', async () => {
  const { choose, sheet } = await openPayouts(REWARDS.revolut)
  const press = resolve('RevolutPayoutStore').performRevolutPayout(REWARDS.revolut)
  // The press is still at its gates here. Their next step belongs to Revolut and mustn't open over
  // the reward chosen since.
  choose(REWARDS.zbd)
  await press
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
})

test('a reward that the backend couldn’t know isn’t asked for', async () => {
  const { phone, core, getPayoutRequests } = await openPaypal()
  await resolve('PaypalStore').onConfirmClick({ ...reward, id: 0 })
  await resolve('PaypalStore').onConfirmClick(undefined)
  expect(getPayoutRequests()).toEqual([])
  // The refusal comes without leaving a payout marked as running, which would block the next
  // press.
  expect(core.isPayoutRunning).toBe(false)
  expect(errorsOf(phone)).toEqual(['Invalid payout option data', 'Invalid payout option data'])
})

describe('the face verification', () => {
  const { SUCCESS, REVIEW, CANCELLED, NOT_VERIFIED } = FaceVerificationStatus

  // The last two rows differ only in `needsFV`: a user who needn't be verified passes with the
  // same status that stops another. One who is verified passes without any sheet.
  test.each([
    ['verified', true, SUCCESS, COLLAPSED],
    ['pending_review', true, REVIEW, FACE_VERIFICATION_REVIEW],
    ['cancelled', true, CANCELLED, FACE_VERIFICATION_CANCEL],
    ['not_initialized', true, NOT_VERIFIED, FACE_VERIFICATION_INFO],
    ['not_initialized', false, SUCCESS, FACE_VERIFICATION_SUCCESS],
  ])('of a user who is %s, needed: %s, ends with "%s"', async (message, needsFV, status, content) => {
    const { core, sheet, phone, sandbox } = await openPayouts(reward)
    sandbox.user.profile.needsFV = needsFV
    // The simulated phone reports the status as a rejection, with the status as its message.
    phone.answer('playtime', 'faceVerificationStatus', fails(message))
    expect(await core.checkFaceVerificationStatus()).toBe(status === SUCCESS)
    expect(core.faceVerificationStatus).toBe(status)
    expect(sheet.bottomSheetContentState).toBe(content)
  })

  test.each([
    ['can’t be read', 'keyValueStore', 'getItem', fails('broken')],
    ['never comes', 'playtime', 'faceVerificationStatus', never],
  ] as const)('doesn’t let a user through whose status %s, even if it once did', async (_what, ...broken) => {
    const { core, sheet, phone } = await openPayouts(reward)
    // This check succeeds first, so that the next one has an earlier success which it must not
    // fall back on.
    await core.checkFaceVerificationStatus()
    phone.answer(...(broken as Parameters<typeof phone.answer>))
    expect(await core.checkFaceVerificationStatus()).toBe(false)
    expect(core.faceVerificationStatus).toBe(NOT_VERIFIED)
    expect(sheet.bottomSheetContentState).toBe(FACE_VERIFICATION_INFO)
  })

  test.each([
    ['1', FACE_VERIFICATION_SUCCESS],
    ['2', FACE_VERIFICATION_CANCEL],
    ['7', FACE_VERIFICATION_REVIEW],
    ['99', FACE_VERIFICATION_FAILED],
  ])('that ends with code %s is told as such', async (code, content) => {
    const { core, sheet, phone } = await openPayouts(reward)
    // The result comes as the code of a rejection, also when the verification went well, as with
    // code 1.
    phone.answer('playtime', 'faceVerification', fails('', code))
    await core.startFaceVerification()
    await resolve('UserStore').requestUserProfile()
    expect(sheet.bottomSheetContentState).toBe(content)
  })
})

test('how a payout ended comes after what the user reads meanwhile', async () => {
  const { core, sheet } = await openPayouts(reward)
  sheet.setBottomSheetContentWithQueue(CLAIMED_COINS_INFO)
  sheet.setBottomSheetContentWithQueue(IAP_SUCCEEDED)
  // The failure joins the queue instead of replacing what shows, so it comes third.
  core.showErrorBottomSheet(new Error('offline'))
  for (const content of [CLAIMED_COINS_INFO, IAP_SUCCEEDED, PAYOUT_FAILURE]) {
    expect(sheet.bottomSheetContentState).toBe(content)
    sheet.collapse()
  }
})

test('of the steps that a payout has gone through meanwhile none comes after it', async () => {
  const { payOut, phone, sandbox, sheet } = await openPaypal()
  // Such a user passes the face verification with a success sheet, which is the step that could be
  // left over.
  sandbox.user.profile.needsFV = false
  phone.answer('playtime', 'faceVerificationStatus', fails('not_initialized'))
  const payout = payOut()
  // Opens before the payout reaches that step, so the step has to wait. The payout is made before
  // the user closes this sheet, and only its result may follow.
  sheet.setBottomSheetContentWithQueue(CLAIMED_COINS_INFO)
  await payout
  sheet.collapse()
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
})

test.each([
  ['the payout', true, PAYOUT_SUCCESS],
  ['its next step', false, FACE_VERIFICATION_INFO],
])('%s also comes after it', async (_what, isFaceVerified, next) => {
  const { payOut, phone, sheet } = await openPaypal()
  // Decides what waits behind the sheet: the result of the payout, or the verification that it
  // stopped at.
  phone.state.isFaceVerified = isFaceVerified
  const payout = payOut()
  sheet.setBottomSheetContentWithQueue(CLAIMED_COINS_INFO)
  await payout
  expect(sheet.bottomSheetContentState).toBe(CLAIMED_COINS_INFO)
  sheet.collapse()
  expect(sheet.bottomSheetContentState).toBe(next)
})

test('the catalogue stays when it can’t be loaded anew', async () => {
  const { core, sandbox } = await openPayouts(reward)
  await core.getPayoutTypes()
  const types = core.payoutTypes
  expect(core.categories[0]).toMatchObject({ name: 'PayPal', optionType: 'paypal' })
  // Makes the second call go to the backend, where it fails.
  resolve('ApiProvider').clearCache('/payout')
  sandbox.fail('/payout/v1/options', { status: 500 })
  await core.getPayoutTypes()
  expect(core.getPayoutTypesRequestResult).toBe(RequestStatus.FAILURE)
  // The very same object, so the failed load hasn't replaced the catalogue by an empty or a new
  // one.
  expect(core.payoutTypes).toBe(types)
})

test('the sheets show the chosen reward with the category that it was chosen from', async () => {
  const { core } = await openPayouts(reward)
  // The category on the screen is gone, but the one noted with the reward has to remain.
  core.setCategory(undefined)
  expect(core.payoutData).toMatchObject({
    valueText: '$5',
    payoutId: { id: 12, type: 'paypal' },
    category: { optionType: 'paypal' },
    item: reward,
  })
  // With no reward chosen the texts are empty and the id is 0, so a sheet can read `payoutId`
  // without checking for it.
  core.setPayoutOption()
  expect(core.payoutData).toEqual({
    valueText: '',
    payoutId: { id: 0, type: '' },
    category: undefined,
    item: undefined,
  })
})

test('a login that can’t be remembered doesn’t count', async () => {
  const { core, phone } = await openPayouts(reward)
  // Each write to the phone's storage fails from here on. The login must stay false in memory too,
  // and the user gets the general error message.
  phone.answer('keyValueStore', 'setItem', fails('full'))
  await core.setPaypalLoginStatus(true)
  expect(core.paypalLoginStatus).toBe(false)
  expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t('GENERIC_ERROR_MESSAGE'), 'long']])
})
