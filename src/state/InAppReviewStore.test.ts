/*
 * Checks when the rating dialog is asked for and what is remembered about it, against a simulated
 * phone. `open` signs in, puts stored answers in place and initializes the store; `setBalance`
 * then moves the wallet around the cheapest reward. The tests count calls of the native `show` and
 * look at the stored flags.
 */
import { waitFor } from '@testing-library/react'
import { runInAction } from 'mobx'
import { fails, never } from '@/platform/simulated/SimulatedPhone'
import { resolve, startSignedIn } from '@/testing/startApp'
import { getLowestPayoutUnits } from '@/util/payout/coinValue'
import { RequestStatus } from '@/util/requestStatus'

async function open(values: Record<string, string> = {}) {
  const { phone } = await startSignedIn()
  // Stored answers have to be in place before `initialize`, which reads them only once.
  Object.assign(phone.state.values, values)
  phone.answer('NBNativeInAppReview', 'show', async () => {})
  const [store, payouts, wallet] = [resolve('InAppReviewStore'), resolve('CorePayoutStore'), resolve('WalletStore')]
  await store.initialize()
  const asked = () => phone.callsOf('NBNativeInAppReview', 'show').length
  /** The balance lacks so many coins for the cheapest reward. */
  const setBalance = async (missing: number) => {
    // `initialize` itself asks for the catalogue when it is missing, but doesn't wait for it.
    await waitFor(() => expect(payouts.getPayoutTypesRequestResult).toBe(RequestStatus.SUCCESSFUL))
    runInAction(() => {
      wallet.balance = Number(getLowestPayoutUnits(payouts.payoutTypes)) - missing
    })
  }
  return { phone, store, payouts, asked, setBalance }
}

test('the user is asked once, as soon as a reward is within reach', async () => {
  const { phone, store, asked, setBalance } = await open()
  await store.tryShowReview()
  await setBalance(1)
  await store.tryShowReview()
  expect(asked()).toBe(0)
  await setBalance(0)
  // The second of these calls finds `isShowingReview` set by the first, and the one after them is
  // stopped by `alreadyShown`.
  await Promise.all([store.tryShowReview(), store.tryShowReview()])
  await store.tryShowReview()
  expect(asked()).toBe(1)
  expect(phone.state.values).toMatchObject({ show_rating: 'true', user_has_rated: 'true' })
})

test('whoever was asked before the restart is left alone', async () => {
  const { store, payouts } = await open({ show_rating: 'true', user_has_rated: 'true' })
  // With a rating on record the catalogue isn't even asked for, so its status stays at the start
  // value.
  expect(payouts.getPayoutTypesRequestResult).toBe(RequestStatus.NONE)
  expect(store).toMatchObject({ alreadyShown: true, alreadyRated: true })
})

test('nobody is asked before it is known whether they were', async () => {
  const { phone } = await startSignedIn()
  phone.answer('keyValueStore', 'getItem', never)
  const store = resolve('InAppReviewStore')
  store.initialize()
  expect(store.getIsInitialized()).toBe(false)
})

test('a phone that can not ask is tried again, quietly', async () => {
  const { phone, store, asked, setBalance } = await open()
  await setBalance(0)
  phone.answer('NBNativeInAppReview', 'show', fails('no reviews here', 'NOT_SUPPORTED'))
  await store.tryShowReview()
  await store.tryShowReview()
  // The refusal leaves `alreadyShown` false and frees `isShowingReview`, so both calls reach the
  // phone.
  expect(asked()).toBe(2)
  expect(phone.state.values.show_rating).toBeUndefined()
  expect(phone.callsOf('crashReporter', 'recordError')).toEqual([])
})
