/*
 * Checks how click offers are loaded, found and put before the user, and when the reminder of one
 * goes away. Each test signs in to a simulated app and calls the store directly. What counts is
 * then read from the store, from the requests that the sandbox received and from the calls to the
 * phone.
 */
import type { ClickOffer } from '@/core/engagement'
import { makeWalletEntry } from '@/testing/records'
import { settled } from '@/testing/settled'
import { resolve, startSignedIn } from '@/testing/startApp'

const OFFERS = '/offerwall/v2/click-offers'
const makeOffer = (changes: Partial<ClickOffer>) => ({ campaignName: 'Bank', placements: [], ...changes }) as ClickOffer

/**
 * Answers the request with the given offers; despite its name, `fail` also sets a good answer. It
 * loads twice at the same time, and the first test expects a single request for both.
 */
async function openOffers(...offers: Partial<ClickOffer>[]) {
  const app = await startSignedIn()
  const store = resolve('ClickOfferStore')
  app.sandbox.fail(OFFERS, { status: 200, body: offers.map(makeOffer) })
  await Promise.all([store.loadClickOffers(), store.loadClickOffers()])
  return { ...app, store }
}

test('the offer of a payout method shows after such a payout, and after no other', async () => {
  const { store, sandbox } = await openOffers(
    { offerId: 'a', placements: ['payout-paypal'] },
    { offerId: 'b', placements: ['payout-tango'], status: 'done' },
  )
  expect(sandbox.requestsTo(OFFERS)).toHaveLength(1)
  // Coinbase has no placement, and the only offer for Tango is done already, so neither payout
  // opens an overlay.
  store.onPayoutRequestSuccessful({ type: 'coinbase' })
  store.onPayoutRequestSuccessful({ type: 'tango' })
  expect(store.showOverlay).toBeNull()
  store.onPayoutRequestSuccessful({ type: 'paypal' })
  expect(store.showOverlay?.offerId).toBe('a')
})

test('names and ids find the first offer, and an empty one finds none', async () => {
  const { store } = await openOffers({ offerId: '' }, { offerId: 'b' })
  // An empty id stands for no offer in the store's fields, so it must find nothing even when an
  // offer has an empty id itself.
  expect(store.getClickOfferById('')).toBeNull()
  expect(store.getClickOfferByName('Bank')?.offerId).toBe('')
  expect(store.hasClickOfferByName('bank')).toBe(false)
})

test('a wallet entry leads to its offer while that is pending', async () => {
  const { store } = await openOffers({ offerId: 'a' })
  // Both conditions are tried one at a time: first a known offer with the wrong status, then a
  // pending entry whose offer isn't in the list.
  store.onWalletEntryClicked(makeWalletEntry({ extra: { offerId: 'a', status: 'done' as never } }))
  store.onWalletEntryClicked(makeWalletEntry({ extra: { offerId: 'x', status: 'pending' as never } }))
  expect(store.showOverlayForClickOfferId).toBe('')
  store.onWalletEntryClicked(makeWalletEntry({ extra: { offerId: 'a', status: 'pending' as never } }))
  expect(store.showOverlayForClickOfferId).toBe('a')
})

test('an offer that was put off is remembered until its link was opened, which the backend hears of first', async () => {
  const { store, sandbox, phone } = await openOffers({ offerId: 'a/1', affiliateLink: 'https://bank.example' })
  phone.answer('links', 'open', async () => {})
  const offer = store.getClickOfferById('a/1')
  store.denyClick(offer)
  await settled()
  expect(JSON.parse(phone.state.values.clickOfferStore)).toEqual({ showSnackbarForClickOfferId: 'a/1' })
  // The report of the click fails here, so the link must stay closed and the reminder must stay up
  // for another try.
  sandbox.fail('/offerwall/v1/click-offers', { status: 500 })
  await expect(store.openLinkForClickOffer(offer)).rejects.toThrow()
  expect(phone.callsOf('links', 'open')).toEqual([])
  expect(store.showSnackbar).toBe(offer)
  sandbox.recover()
  await store.openLinkForClickOffer(offer)
  expect(phone.callsOf('links', 'open')).toEqual([['https://bank.example']])
  expect(store.showSnackbar).toBeNull()
})

test('the offers are loaded on return to the app only for a user who is logged in', async () => {
  const { sandbox, phone } = await startSignedIn()
  const store = resolve('ClickOfferStore')
  await store.onForeground()
  expect(store.isLoading).toBe(false)
  phone.state.values.logged_in = 'true'
  await store.onForeground()
  expect(store.isLoading).toBe(true)
  // `onForeground` starts the load without waiting for it: it already counts as running, though no
  // request has arrived yet.
  expect(sandbox.requestsTo(OFFERS)).toHaveLength(0)
})
