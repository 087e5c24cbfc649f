/*
 * Follows an offer from a payout through dialog and reminder to the opened link, with the real
 * store and a sandbox backend. The set-up signs in, puts one offer into the store and renders host
 * and snackbar together; the tests then drive the store or press buttons, and read the outcome
 * from the screen and from the phone's recorded calls.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { ClickOfferStatus } from '@/core/engagement'
import { errorsOf } from '@/testing/errorsOf'
import { makeWalletEntry } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { resolve, startSignedIn } from '@/testing/startApp'
import { fakeClickOffer } from '@/util/fakeClickOffers'
import { ClickPromoHost } from './ClickPromoHost'
import { StatusSnackbar } from './StatusSnackbar'

const offer = fakeClickOffer({
  offerId: 'a',
  campaignName: 'Bank',
  affiliateLink: 'https://bank.example',
  placements: ['payout-paypal'],
  reward: { amount: 12_000, currency: 'coins' },
})

/**
 * Signing in comes first: it registers the app's classes anew, so fields set earlier would not
 * reach the store that the screen uses.
 */
async function open() {
  const app = await startSignedIn()
  app.phone.answer('links', 'open', async () => {})
  setFields('ClickOfferStore', { clickOffers: [offer] })
  await renderScreen(
    <>
      <ClickPromoHost />
      <StatusSnackbar />
    </>,
  )
  return { ...app, store: resolve('ClickOfferStore') }
}
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
const isAnnounced = () => screen.queryByText('Payout Success!') !== null

test('after a payout the offer tells that it worked; put off, it is remembered and can be opened again', async () => {
  const { store, phone } = await open()
  act(() => store.onPayoutRequestSuccessful({ type: 'paypal' }))
  expect(isAnnounced()).toBe(true)
  press('Not Now')
  // The dialog has to be gone first: its own button 'Get 12,000 Coins' also matches the pattern
  // below, and getByRole throws when it finds two.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())

  fireEvent.click(screen.getByRole('button', { name: /Get 12,000/ }))
  expect(screen.getAllByRole('dialog')).toHaveLength(1)
  expect(isAnnounced()).toBe(false)
  press('Get 12,000 Coins')
  await waitFor(() => expect(phone.callsOf('links', 'open')).toEqual([['https://bank.example']]))
  expect(screen.queryByRole('dialog')).toBeNull()
  expect(screen.queryByRole('status')).toBeNull()
})

test('an offer opened from the wallet announces no payout, and a click that is not counted is reported', async () => {
  const { store, phone, sandbox } = await open()
  act(() => store.onPayoutRequestSuccessful({ type: 'paypal' }))
  act(() => store.onWalletEntryClicked(makeWalletEntry({ extra: { offerId: 'a', status: 'pending' as never } })))
  expect(isAnnounced()).toBe(false)
  sandbox.fail('/offerwall/v1/click-offers', { status: 500 })
  press('Get 12,000 Coins')
  // Once the error is reported the attempt is over, so the empty list of opened links below means
  // that none was opened, not that it is still to come.
  await waitFor(() => expect(errorsOf(phone).at(-1)).toMatch(/^Could not open the link of a click/))
  expect(phone.callsOf('links', 'open')).toEqual([])

  // Opened directly, the offer carries no announcement over from the earlier payout; the next
  // payout sets isPayoutSeen again.
  act(() => store.openOverlay(offer))
  expect(store.isPayoutSeen).toBe(false)
  act(() => store.onPayoutRequestSuccessful({ type: 'paypal' }))
  expect([isAnnounced(), store.isPayoutSeen]).toEqual([true, true])
  act(() => setFields('ClickOfferStore', { clickOffers: [{ ...offer, status: ClickOfferStatus.DONE }] }))
  expect(screen.queryByRole('dialog')).toBeNull()
})
