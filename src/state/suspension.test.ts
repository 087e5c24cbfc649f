/*
 * Plays accounts that are suspended, deleted or refused a payout against the simulated backend.
 * The tests set the state of the sandbox, call the real stores and then check both sides: what the
 * stores show, and which requests and alerts there were.
 */
import { waitFor } from '@testing-library/react'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { settled } from '@/testing/settled'
import { resolve, startSignedIn } from '@/testing/startApp'

const RESTORATION = '/auth/v1/temporary/un-anonymize'

test('a suspended user who comes back has their account and coins again, and isn’t accused of anything', async () => {
  const { sandbox, phone } = await startSignedIn()
  sandbox.user.book('manual', 12_000)
  sandbox.user.isSuspended = true
  await resolve('SplashStore').init()
  // Both loads meet the suspension at the same time, yet only one restoration may be sent for the
  // two.
  await Promise.all([resolve('UserStore').loadUserData(), resolve('WalletStore').loadWallet()])
  expect(resolve('WalletStore').knownBalance).toBe(12_000)
  expect(resolve('UserStore').user).toMatchObject({ countryIso: 'US' })
  await waitFor(() => expect(resolve('OnboardingStore').getWelcomeBonusAmount).toBe(500))
  expect(sandbox.requestsTo(RESTORATION)).toHaveLength(1)
  expect(phone.callsOf('notices', 'alert')).toEqual([])
})

test('nor while the account can’t be restored; and whoever has just left isn’t brought back', async () => {
  const { sandbox, phone } = await startSignedIn()
  sandbox.user.isSuspended = true
  sandbox.fail(RESTORATION, { status: 500 })
  await resolve('UserStore').loadUserData()
  await settled()
  expect(phone.callsOf('notices', 'alert')).toEqual([])
  sandbox.recover()
  // The deletion isn't awaited before the loads start, so they overlap with it. None of them may
  // lift the suspension again.
  const leave = resolve('UserStore').anonymizeUser()
  await Promise.all([leave, resolve('WalletStore').loadWallet(), resolve('UserStore').requestUserProfile()])
  expect(sandbox.user.isSuspended).toBe(true)
})

test('a deletion whose answers get lost leaves an account that works, and the next attempt ends it', async () => {
  const { sandbox, phone } = await startSignedIn()
  sandbox.fail('/auth/v1/temporary/anonymize', { status: 500, isDone: true })
  await resolve('UserStore').anonymizeUser()
  sandbox.recover()
  await resolve('WalletStore').loadWallet()
  expect(resolve('WalletStore').knownBalance).toBe(0)
  // The first attempt left a working account with a balance of 0. The second has to end with the
  // account suspended and no refresh_token on the phone.
  sandbox.user.isSuspended = true
  await resolve('UserStore').anonymizeUser()
  expect([sandbox.user.isSuspended, phone.state.values.refresh_token]).toEqual([true, undefined])
})

test('nobody who has left is signed in again by a renewal that was under way', async () => {
  const { phone } = await startSignedIn()
  const { values } = phone.state
  let leave = Promise.resolve()
  phone.answer('keyValueStore', 'setItem', async (key, value) => {
    // leave is read when the write happens, so the renewal is held back until the deletion is
    // through, provided that token_probe is written after the reassignment below.
    if (key === 'token_probe') await leave
    values[key] = value
  })
  const renewal = resolve('TokenRenewal').renew()
  leave = resolve('UserStore').anonymizeUser()
  await expect(renewal).rejects.toThrow()
  // The renewal resumes after the deletion and must not put its token back.
  expect(values.refresh_token).toBeUndefined()
})

test('a payout over the month’s limit, which has the same code, restores nothing and is sent once', async () => {
  const { sandbox, phone, sheet, getPayoutRequests } = await openPayouts(REWARDS.paypal)
  phone.state.values.paypal_login_completed_paypal = 'true'
  // The code 1010 alone must not count as a suspension: the user sees the limit's message, and the
  // payout isn't repeated.
  sandbox.fail('/payout/v3/request', { status: 403, body: { code: 1010, err: 'monthly limit' } })
  await resolve('PaypalStore').onConfirmClick(REWARDS.paypal, false)
  expect(sheet.bottomSheetPayload?.errorMessage).toBe('Monthly limit exceeded.')
  expect([getPayoutRequests().length, sandbox.requestsTo(RESTORATION).length]).toEqual([1, 0])
})
