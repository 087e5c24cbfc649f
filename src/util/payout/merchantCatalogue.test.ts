/*
 * Checks the path of an offer through the merchant catalogue: merchants are merged into one list
 * of options, the list is kept and grouped, and an entry is turned into a payout option and then
 * into a category. The choice of the offer for the account status and the test for best offers are
 * covered as well. Most cases compare by identity, because handing out the same object is part of
 * what the merge promises.
 */
import type { GraphQLPayoutType, MerchantOption, PayoutMerchant } from '@/core/payoutCatalogue'
import { checkIsBestOffers, getPayoutTypesSortedByPlaceAsc } from './bestOffers'
import {
  clearMergeMerchantCache,
  convertOptionWithMerchantToPayoutData,
  getOptionWithMerchantForAccountStatus,
  groupOptionsByMerchant,
  mapOptionWithMerchantToCategoryObject,
  mergeMerchantAndOption,
} from './merchantCatalogue'

const level = { available: true, discount: '20%', name: 'gold', units: 800 }
const makeOption = (changes: Partial<MerchantOption> = {}) =>
  ({ id: 1, place: 0, units: 1000, loyaltyLevels: [level, level, level], ...changes }) as MerchantOption
const makeMerchant = (changes: Partial<PayoutMerchant> = {}) =>
  ({ id: 7, name: 'PayPal', type: 'paypal', options: [makeOption()], ...changes }) as PayoutMerchant

// The kept lists live in the module and outlast a test. The samples reuse ids such as 7 and 1, so
// a list from an earlier test could come back.
beforeEach(clearMergeMerchantCache)

test('merchants and options merge by place; the same ids give the very same list until it is cleared', () => {
  const merchants = [
    makeMerchant({ options: [makeOption({ id: 1, place: 3 }), makeOption({ id: 2, place: 1 })] }),
    makeMerchant({ id: 9, name: 'Tango', options: [makeOption({ id: 5, place: 2 })] }),
  ]
  const merged = mergeMerchantAndOption(merchants)
  // The places 1, 2 and 3 mix the merchants: sorting runs across all options, not within each
  // merchant.
  expect(merged.map(({ merchant, option }) => [merchant.id, option.id])).toEqual([
    [7, 2],
    [9, 5],
    [7, 1],
  ])
  // A new array with the same merchants finds the kept list, since the ids decide and not the
  // array.
  expect(mergeMerchantAndOption([...merchants])).toBe(merged)
  expect(groupOptionsByMerchant(merged)).toEqual([
    { title: 'PayPal', data: [merged[0], merged[2]] },
    { title: 'Tango', data: [merged[1]] },
  ])
  clearMergeMerchantCache()
  expect(mergeMerchantAndOption(merchants)).not.toBe(merged)
})

test('21 merged lists are kept, the first one leaves', () => {
  const merge = (id: number) => mergeMerchantAndOption([makeMerchant({ id })])
  const lists = Array.from({ length: 21 }, (_, id) => merge(id))
  // Reading a list doesn't make it younger: list 0 is still the first to leave when list 21
  // arrives. List 1 must be checked before list 0 is asked for again, because storing 0 anew
  // pushes out 1.
  expect(merge(0)).toBe(lists[0])
  merge(21)
  expect(merge(1)).toBe(lists[1])
  expect(merge(0)).not.toBe(lists[0])
})

test('an option of the merchant catalogue becomes a payout option with its category', () => {
  const merchant = makeMerchant({ image: 'paypal.png', place: 4, provider: 'PayPal Inc.' })
  const option = makeOption({
    amount: 5,
    currency: 'USD',
    conditionLink: 'terms',
    ctaOne: 'Go',
    type: 'x',
    name: 'Five',
  })
  const payout = convertOptionWithMerchantToPayoutData({ merchant, option })
  // Type and name are the merchant's; the option's own type "x" survives as the affiliate type,
  // while its name "Five" is lost.
  expect(payout).toEqual({
    id: 1,
    place: 0,
    units: 1000,
    loyaltyLevels: [level, level, level],
    amount: 5,
    currency: 'USD',
    payout: { amount: 5, currency: 'USD' },
    conditionLink: 'terms',
    conditionsLink: 'terms',
    ctaOne: 'Go',
    cta: 'Go',
    voucherAffiliateLink: '',
    affiliateType: 'x',
    type: 'paypal',
    name: 'PayPal',
    image: 'paypal.png',
    imagePath: 'paypal.png',
    merchant,
    exchange: { rate: 0, currency: '' },
    highlighted: false,
  })
  // The category has the option's id 1, whereas the merchant's id 7 and place 4 go into the
  // merchant type.
  expect(mapOptionWithMerchantToCategoryObject(payout)).toEqual({
    id: 1,
    name: 'PayPal',
    imagePath: 'paypal.png',
    description: '',
    optionType: 'paypal',
    provider: 'PayPal Inc.',
    merchantTypes: [{ merchantTypeId: 7, merchantName: 'PayPal', categoryPlace: 4, merchantTypePlace: 4 }],
    promotionImagePath: '',
  })
  expect(mapOptionWithMerchantToCategoryObject({ id: 1 })).toBeNull()
})

test('the account status shows the cheapest PayPal option with three levels, else a Hyperwallet one', () => {
  const entries = (type: string, levels: number, ...prices: number[]) =>
    prices.map(units => ({
      merchant: makeMerchant({ type }),
      option: makeOption({ units, loyaltyLevels: Array(levels).fill(level) }),
    }))
  // Each argument is a group of entries; they are joined in the order given.
  const find = (...lists: ReturnType<typeof entries>[]) => getOptionWithMerchantForAccountStatus(lists.flat())
  const hyperwallet = entries('hyperwalletPaypal', 3, 100)
  // Upper case must match too, and of the two offers at 500 the first is expected.
  const paypal = entries('PAYPAL', 3, 900, 500, 500)
  // The PayPal offer at 50 has only two levels and is passed over. The Hyperwallet one at 100 is
  // cheaper than 500 but only the second choice.
  expect(find(hyperwallet, entries('paypal', 2, 50), paypal)).toBe(paypal[1])
  expect(find(entries('paypal', 2, 50), hyperwallet)).toBe(hyperwallet[0])
  expect(find(entries('paypal', 2, 50), entries('tango', 3, 50))).toBeNull()
})

test('best offers count as such when they are selected and stand first', () => {
  const [cash, bestOffers] = [
    { slug: 'cash', place: 2 } as GraphQLPayoutType,
    { slug: 'best-offers', place: 1 } as GraphQLPayoutType,
  ]
  const received = [cash, bestOffers]
  // Has to be checked before the sorting below, which reorders this very array and brings the best
  // offers to the front.
  expect(checkIsBestOffers(bestOffers, received)).toBe(false)
  const sorted = getPayoutTypesSortedByPlaceAsc(received)
  expect([cash, bestOffers, undefined].map(selected => checkIsBestOffers(selected, sorted))).toEqual([
    false,
    true,
    false,
  ])
})
