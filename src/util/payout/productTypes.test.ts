/*
 * Checks the product names used for tracking, the width of the category cards and the report of
 * cards that came into view.
 */
import type { PayoutMerchant } from '@/core/payoutCatalogue'
import { calculateCardWidth, createCategoryTrackingHandler } from './categoryRow'
import { getPayoutTypeForItem } from './productTypes'

// The voucher type matters only for sponsored vouchers: tango stays tango even with a link.
test.each([
  ['hyperwalletPaypal', undefined, 'money'],
  ['revolut', undefined, 'crypto'],
  ['tango', 'affiliateLinkOnly', 'tango'],
  ['voucherSponsored', 'affiliateLinkOnly', 'voucher-deal'],
  ['voucherSponsored', undefined, 'voucher-coupon'],
  ['zbd', undefined, 'unknown'],
  [undefined, undefined, 'unknown'],
])('%s with the voucher type %s is tracked as %s', (type, voucherType, productType) => {
  const merchant = type ? ({ type } as PayoutMerchant) : undefined
  expect(getPayoutTypeForItem({ id: 1, merchant, voucherType })).toBe(productType)
})

test('up to three categories share the width, more of them scroll', () => {
  expect(calculateCardWidth(Array(3), 360)).toEqual({ widthOfCard: 120, isScrollable: false })
  // 360 / 4.6 is about 78.3, so four cards fit whole and the fifth in part.
  expect(calculateCardWidth(Array(5), 360)).toEqual({ widthOfCard: 360 / 4.6, isScrollable: true })
  // No categories give the full width, not a division by zero.
  expect(calculateCardWidth([], 360)).toEqual({ widthOfCard: 360, isScrollable: false })
})

test('each category card is reported once', () => {
  const [shoes, pets] = [
    { id: 4, slug: 'shoes' },
    { id: 5, slug: 'pets' },
  ]
  const report = jest.fn()
  // The key a counts as reported from the start, so shoes must not show up below.
  const reportedKeys = ['a']
  const onViewableItemsChanged = createCategoryTrackingHandler([shoes, pets], reportedKeys, report)
  const viewableItems = [
    { key: 'a', item: shoes },
    { key: 'b', item: pets },
    { key: 'c', item: { id: 6, slug: 'new' } },
  ]
  onViewableItemsChanged({ viewableItems })
  onViewableItemsChanged({ viewableItems })
  // The second call adds nothing. The number is the position in the given list, and -1 for a
  // category that isn't in it.
  expect(report.mock.calls).toEqual([
    ['pets', '5', 1, 'voucher'],
    ['new', '6', -1, 'voucher'],
  ])
})
