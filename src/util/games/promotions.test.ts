/*
 * Checks when a promotion runs and which of several lasts longest. The clock is frozen at one
 * moment, so that ends a single millisecond away can be tested exactly.
 */
import { makePartnerApp } from '@/testing/records'
import { findLongestRunningPromotion, isPromotionRunning } from './promotions'

const NOW = Date.parse('2024-05-01T12:00:00Z')
beforeEach(() => jest.useFakeTimers({ now: NOW }))
afterEach(() => jest.useRealTimers())

// The start belongs to the promotion and the end does not. Times may be ISO texts or milliseconds
// as text. An unreadable start doesn't hold a promotion back, but an unreadable or missing end, or
// a missing factor, rules it out.
test.each([
  [true, { promoFactor: 2, promoEndDate: '2024-05-01T12:00:01Z' }],
  [true, { promoFactor: 2, promoEndDate: String(NOW + 1), promoStartDate: String(NOW) }],
  [true, { promoFactor: 2, promoEndDate: String(NOW + 1), promoStartDate: 'soon' }],
  [false, { promoFactor: 2, promoEndDate: String(NOW + 9), promoStartDate: String(NOW + 1) }],
  [false, { promoFactor: 2, promoEndDate: String(NOW) }],
  [false, { promoFactor: 2, promoEndDate: 'later' }],
  [false, { promoFactor: 2 }],
  [false, { promoEndDate: String(NOW + 1) }],
])('it is %s that this promotion runs: %j', (isRunning, promotion) => {
  expect(isPromotionRunning(makePartnerApp(promotion))).toBe(isRunning)
})

test('of the running promotions the last to end counts, the first of several', () => {
  // The order of the keys becomes the order of the games, so "last" comes before its equal and
  // wins the tie.
  const ends = { over: -1, soon: 10, last: 20, equal: 20 }
  const apps = Object.entries(ends).map(([packageName, time]) =>
    makePartnerApp({ packageName, promoFactor: 2, promoEndDate: String(NOW + time) }),
  )
  expect(findLongestRunningPromotion(apps)?.packageName).toBe('last')
  expect(findLongestRunningPromotion(apps.slice(0, 1))).toBeNull()
})
