/*
 * Checks how entries of the wallet are matched with noted payouts: how many bookings a reward has,
 * and whether they are enough to show that a payout in doubt was made.
 */
import type { WalletEntriesData } from '@/core/backendRecords'
import { makeWalletEntry } from '@/testing/records'
import { countBookings, isBooked, PayoutState, type SentPayout } from './sentPayouts'

const MINUTE = 60_000
const NOW = Date.parse('2024-05-01T12:00:00Z')
const PAYPAL = { id: 12, type: 'paypal', units: 5000 }

/**
 * Without an id the entry names no reward, so only its price can tell.
 */
const book = (amount: number, id?: object, elementCount = 1): WalletEntriesData =>
  makeWalletEntry({
    elementCount,
    value: { amount, currency: 'coins' },
    extra: id ? ({ option: { option: { id } } } as never) : null,
  })

test('a booking is known by its reward, and by its price where it names none', () => {
  const entries = [
    book(-5000, PAYPAL),
    // Users of a higher level pay less.
    book(-4500, PAYPAL),
    book(-5000),
    book(5000, PAYPAL),
    book(-5000, { id: 12, type: 'revolut' }),
    book(-3000),
    // Equal ones may share an entry.
    book(-10_000, PAYPAL, 2),
    book(-15_000, undefined, 3),
    book(-5000, undefined, 5),
    book(-5000, PAYPAL, 0),
  ]
  // In order: 1 + 1 + 1, then 0 for money coming in, another type and another price, then 2, then
  // 3 as -15000 / 3 is the price, 0 as -5000 / 5 isn't, and 1 because a count of 0 is read as 1.
  expect(countBookings(PAYPAL, entries)).toBe(9)
})

/** Two payouts of one reward: the first was accepted, the answer to the second got lost. */
test.each<[string, minutesBetween: number, shownBeforeSecond: number, bookings: number, expected: boolean]>([
  ['neither is booked', 1, 0, 0, false],
  ['the first one came late', 1, 0, 1, false],
  ['both came', 1, 0, 2, true],
  ['the first one came in time', 1, 1, 1, false],
  ['the first one came in time, and now the second', 1, 1, 2, true],
  ['the first one may have come, however long ago that is', 9, 0, 1, false],
  ['the first one was cancelled, for it would have come before', 10, 0, 1, true],
  ['the clock was set back by an hour', -60, 0, 1, true],
])('%s', (_what, minutes, shownBefore, bookings, expected) => {
  const second: SentPayout = { ...PAYPAL, sentAt: NOW, shownBefore, amount: 1, state: PayoutState.IN_DOUBT }
  // Sent 9 minutes before, it still claims a booking for itself; at 10 it no longer does, and a
  // single booking proves the second.
  const first = { ...second, sentAt: NOW - minutes * MINUTE, shownBefore: 0, state: PayoutState.KNOWN }
  // Another reward, which must not claim any of the bookings.
  const other = { ...first, id: 13 }
  const entries = Array.from({ length: bookings }, () => book(-5000, PAYPAL))
  expect(isBooked(second, [other, first, second], entries)).toBe(expected)
})
