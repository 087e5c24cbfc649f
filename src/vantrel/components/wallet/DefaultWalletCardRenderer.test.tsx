/*
 * Pins down which card each kind of wallet entry gets, by comparing the whole text of the drawn
 * card. The text runs together without spaces: title, subtitle if there is one, then the amount,
 * which is 10 in each row.
 */
import type { WalletEntriesData } from '@/core/backendRecords'
import { makeWalletEntry } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { startApp } from '@/testing/startApp'
import { DefaultWalletCardRenderer } from './DefaultWalletCardRenderer'

/**
 * Builds only the nested fields that the tests need, hence the cast. An empty picture path as
 * third argument leads a PayPal payout to the general card.
 */
const bought = (name: string, type: string, imagePath = 'https://pictures.example/card.png') =>
  ({ option: { category: { name, imagePath: '' }, option: { id: { id: 1, type }, imagePath } } }) as NonNullable<
    WalletEntriesData['extra']
  >
/**
 * A code alone makes a coupon, even on an entry booked as manual.
 */
const coupon = { ...bought('shoe barn', 'voucherSponsored'), code: 'FERN' }

// Neighbouring rows differ in one detail that changes the card. With the same two names, the
// playtime entry reads Comet Cats, but Spring once a payout bonus is there, even an empty one.
test.each<[string | undefined, WalletEntriesData['extra'], string]>([
  ['manual', null, 'Credit10'],
  ['manual', coupon, 'shoe barn10FERNCopy & Shop'],
  ['voucherSponsored', { ...coupon, code: undefined, affiliateLink: 'https://shop.example' }, 'shoe barn10Claim Deal'],
  ['voucherSponsored', bought('AMAZON us', 'voucherSponsored'), 'AMAZON us10'],
  // Only the general card writes names in title case.
  ['voucherSponsored', bought('shoe barn', 'voucherSponsored'), 'Shoe Barn10'],
  ['payout', bought('paypal now', 'hyperwalletPaypal'), 'paypal now10'],
  ['payout', bought('', 'paypal'), 'Payout PayPal10'],
  ['payout', bought('paypal now', 'paypal', ''), 'Paypal Now10'],
  ['adjoePlaytime', { name: 'Spring', appName: 'Comet Cats' }, 'Comet Cats10'],
  ['adjoePlaytime', { name: 'Spring', appName: 'Comet Cats', payoutBonus: {} }, 'SpringBonus Available10'],
  ['quorvanePlaytime', null, 'Collected coins10'],
  ['adjoeInAppPurchase', { appName: 'Comet Cats' }, 'In App Purchase10'],
  ['somethingNew', null, 'somethingNew10'],
])('an entry of kind %s with %j reads "%s"', async (type, extra, text) => {
  await startApp()
  const { container } = await renderScreen(DefaultWalletCardRenderer(makeWalletEntry({ type, extra })))
  expect(container.textContent).toBe(text)
})
