/*
 * Drives PayPal payouts through the app's stores against a simulated backend and phone, and checks
 * what the user sees, what was requested and what the wallet holds. openPaypal starts the app with
 * one reward and writes the login status to the phone; the tests then call the store's handlers in
 * the order in which the screens would. Forced replies stay in place until they are replaced or
 * sandbox.recover is called. Some calls are left unawaited on purpose, so that a test can act
 * while a payout is under way.
 */
import { waitFor } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { quickenClock } from '@/testing/quickenClock'
import { resolve } from '@/testing/startApp'

const {
  COLLAPSED,
  CONFIRM_PAYOUT,
  CONFIRM_PAYPAL_LOGIN_REDIRECTION,
  DAILY_PAYOUT_LIMIT_REACHED,
  FACE_VERIFICATION_INFO,
  PAYOUT_FAILURE,
  PAYOUT_SUCCESS,
} = BottomSheetContentState
const reward = REWARDS.paypal

quickenClock()

async function openPaypal({ isLoggedIn = true } = {}) {
  const app = await openPayouts(reward)
  // The phone keeps text, so the boolean is stored as 'true' or 'false'. It must be there before
  // the first press, because the payout asks for the status on its way.
  app.phone.state.values.paypal_login_completed_paypal = String(isLoggedIn)
  return { ...app, paypal: resolve('PaypalStore') }
}

test('ten presses pay once, and the news waits until the wallet shows it', async () => {
  const { paypal, core, sheet, wallet, getPayoutRequests } = await openPaypal()
  const presses = Array.from({ length: 10 }, () => paypal.onConfirmClick(reward, false))
  // The nine later presses settle while the first still waits, so the sheet is closed and tells
  // nothing yet. Awaiting all ten at once would hide this moment between the sending and the news.
  await Promise.all(presses.slice(1))
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  await presses[0]
  expect(getPayoutRequests()).toEqual([{ option: { id: 12, type: 'paypal' } }])
  // The wallet starts with 20,000 coins and one payout takes 5,000; a second one would leave
  // 10,000.
  expect(wallet.balance).toBe(15_000)
  expect(core.payoutOption).toBeUndefined()
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
})

test('a first payout goes by the login page, and a login that is reported twice pays once', async () => {
  const { paypal, core, sheet, phone, getPayoutRequests } = await openPaypal({ isLoggedIn: false })
  await paypal.onConfirmClick(reward, false)
  expect(core.payPalLoginDialogVisible).toBe(true)
  expect(core.headers.Authorization).toMatch(/^Bearer /)
  expect(getPayoutRequests()).toEqual([])
  // Two reports overlap, and the one below comes after the payout has ended. Neither kind may lead
  // to a second request.
  await Promise.all([paypal.onPaypalLoginSuccess(reward), paypal.onPaypalLoginSuccess(reward)])
  await paypal.onPaypalLoginSuccess(reward)
  expect(getPayoutRequests()).toHaveLength(1)
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
  expect(phone.state.values.paypal_login_completed_paypal).toBe('true')
})

test('whoever leaves the login isn’t paid by way of the news that their address is verified', async () => {
  const { paypal, core, getPayoutRequests } = await openPaypal({ isLoggedIn: false })
  await paypal.onConfirmClick(reward, false)
  core.setPayoutPayPalLoginDialogVisible(false)
  // This handler belongs to another way to a payout and goes on with one that waits for it. Here
  // the payout waited for the login, so it must find nothing to take up.
  await resolve('TangoStore').onEmailVerificationSuccessContinueClick(reward)
  expect(getPayoutRequests()).toEqual([])
  // A login that is reported after all still pays: leaving the page doesn't discard the payout.
  await paypal.onPaypalLoginSuccess(reward)
  expect(getPayoutRequests()).toHaveLength(1)
})

test('after the face verification the user is told of the login first, and only the reward that they asked for goes on', async () => {
  const { paypal, core, sheet, phone, choose, getPayoutRequests } = await openPaypal({ isLoggedIn: false })
  phone.state.isFaceVerified = false
  await paypal.onConfirmClick(reward, false)
  expect(sheet.bottomSheetContentState).toBe(FACE_VERIFICATION_INFO)
  phone.state.isFaceVerified = true
  // The press passed false for the redirect sheet, but the way back from the face verification
  // asks for it, so the sheet comes before the page.
  await paypal.onFaceVerificationSuccess(reward)
  expect(sheet.bottomSheetContentState).toBe(CONFIRM_PAYPAL_LOGIN_REDIRECTION)

  const other = { ...reward, id: 13 }
  choose(other)
  // The handler takes the option from the core store, which now holds reward 13, while the payout
  // that waits is for reward 12. Nothing opens until the first reward is chosen again.
  await paypal.onConfirmOnPaypalRedirectionBottomSheet()
  await paypal.onPaypalLoginSuccess(other)
  expect(core.payPalLoginDialogVisible).toBe(false)
  choose(reward)
  await paypal.onConfirmOnPaypalRedirectionBottomSheet()
  expect(core.payPalLoginDialogVisible).toBe(true)
  expect(getPayoutRequests()).toEqual([])
})

test('the login page doesn’t open for a user who has left the reward while it was prepared', async () => {
  const { paypal, core } = await openPaypal({ isLoggedIn: false })
  // Not awaited, so that the next line puts the page away while it is still being prepared.
  const payout = paypal.onConfirmClick(reward, false)
  core.setPayoutPayPalLoginDialogVisible(false)
  await payout
  expect(core.payPalLoginDialogVisible).toBe(false)
  await paypal.onConfirmClick(reward, false)
  expect(core.payPalLoginDialogVisible).toBe(true)
})

test('the login page gets a token that lasts for the whole login, although nothing else needs the backend', async () => {
  const { paypal, core, sandbox, phone, wallet } = await openPaypal({ isLoggedIn: false })
  // Both are loaded beforehand, so that the renewal below is owed to the login itself and not to a
  // request like these.
  await Promise.all([resolve('UserStore').requestUserProfile(), wallet.getAffiliateAndWelcomeBonusConfig()])
  // The token has 120 seconds left: it is still valid, but could run out while the user logs in.
  const expiring = `Bearer e30.${btoa(JSON.stringify({ exp: Date.now() / 1000 + 120 }))}.x`
  phone.state.values.token = expiring
  sandbox.fail('/auth/v1/refresh-token', { status: 500 })
  await paypal.onConfirmClick(reward, false)
  expect(core.payPalLoginDialogVisible).toBe(false)
  expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t('GENERIC_ERROR_MESSAGE'), 'long']])
  sandbox.recover()
  // Emptied so that the count below covers the second press alone, without the renewal that
  // failed.
  sandbox.requests.length = 0
  await paypal.onConfirmClick(reward, false)
  expect(core.payPalLoginDialogVisible).toBe(true)
  expect(sandbox.requestsTo('/auth/v1/refresh-token')).toHaveLength(1)
  expect(core.headers.Authorization).not.toBe(expiring)
})

// A row holds the code, the sheet, its message and how often the user is loaded again: once for
// the two codes that onPayoutFailed treats as a changed view of the user.
test.each([
  [105, DAILY_PAYOUT_LIMIT_REACHED, undefined, 0],
  [101, PAYOUT_FAILURE, i18n.t('PAYOUT_ERROR_WALLET_BALANCE_TOO_LOW'), 0],
  [102, PAYOUT_FAILURE, i18n.t('PAYOUT_ERROR_TYPE_BLOCKED'), 1],
  [1200, PAYOUT_FAILURE, i18n.t('PAYOUT_ERROR_SUSPICIOUS_ACTIVITY'), 1],
])('a refusal with code %i says why', async (code, content, message, reloads) => {
  const { paypal, core, sheet, wallet, sandbox, getPayoutRequests } = await openPaypal()
  // Set after the start of the app, so that the loads of the start don't count. The spy still
  // calls the real method.
  const loadUser = jest.spyOn(resolve('UserStore'), 'loadUserData')
  sandbox.fail('/payout', { status: 400, body: { code } })
  await paypal.onConfirmClick(reward, false)
  expect(sheet.bottomSheetContentState).toBe(content)
  expect(core.payoutFailureMessage).toBe(message)
  expect(core.payoutOption).toBeUndefined()
  expect(wallet.balance).toBe(20_000)
  expect(loadUser).toHaveBeenCalledTimes(reloads)

  sandbox.recover()
  await paypal.onConfirmClick(reward, false)
  // The refused request counts too. The second shows that a refusal leaves nothing behind that
  // would block the next press.
  expect(getPayoutRequests()).toHaveLength(2)
})

test('an offer for those who were just paid takes the place of the news, until the offer is done', async () => {
  const { paypal, sheet, sandbox, getPayoutRequests } = await openPaypal()
  const offers = resolve('ClickOfferStore')
  const loadOffers = (status: string) => {
    const body = [
      { offerId: 'other', placements: ['payout-tango'] },
      { offerId: 'one', placements: ['payout-paypal'], status },
    ]
    // With status 200 this is a fixed answer, not a failure. The cache is cleared afterwards, or
    // the offers of an earlier call could come back.
    sandbox.fail('/offerwall/v2/click-offers', { status: 200, body })
    resolve('ApiProvider').clearCache('/offerwall/')
    return offers.loadClickOffers()
  }
  await loadOffers('available')
  // The second round shows that the offer comes up again for a new payout, once the first overlay
  // has been dismissed.
  for (const payouts of [1, 2]) {
    offers.dismissOverlay()
    jest.advanceTimersByTime(1000)
    await paypal.onConfirmClick(reward, false)
    expect(getPayoutRequests()).toHaveLength(payouts)
    expect(offers.showOverlay?.offerId).toBe('one')
    expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
    offers.noteOverlaySeen()
  }
  // Nobody has put the second one away: it came up in the background, and is done by the return.
  await loadOffers('done')
  // The news comes as a consequence of the loaded offers, not as part of the awaited call, so it
  // has to be waited for.
  await waitFor(() => expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS))
  sheet.collapse()
  await paypal.onConfirmClick(reward, false)
  expect(getPayoutRequests()).toHaveLength(3)
})

test('the card asks for a confirmation only if the coins are enough', async () => {
  const { paypal, sheet } = await openPaypal()
  // One coin more than the balance of 20,000 is refused, exactly the balance is enough.
  await paypal.onPaypalCardClick({ ...reward, units: 20_001 })
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  await paypal.onPaypalCardClick({ ...reward, units: 20_000 })
  expect(sheet.bottomSheetContentState).toBe(CONFIRM_PAYOUT)
})
