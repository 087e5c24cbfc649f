/*
 * Checks what a day's play pays and what a claim sends, from single sums up to several claims in a
 * row. The clock stands shortly before midnight, and payments are dated by local time, since the
 * calendar day decides what counts as paid. The last test plays the backend's part: it books each
 * claimed batch in the wallet, from which the next claim works out what is left. That way it shows
 * that announced coins, booked time and the daily cap agree over many claims.
 */
import type { WalletEntriesData } from '@/core/backendRecords'
import type { GamePlaytime } from '@/core/usage'
import { WalletEntryType } from '@/core/walletEntries'
import { makeWalletEntry } from '@/testing/records'
import { describeInTimeZones } from '@/testing/timeZones'
import {
  applyProportionOnClaimTime,
  calculateClaimTime,
  calculateUsageMetrics,
  canClaim,
  createPlaytimeClaim,
} from './playtimeClaim'

const SECOND = 1000
const MINUTE = 60 * SECOND
const limits = { coinsPerMinute: 2, maxCoinsPerDay: 240 }

const game = (packageId: string, playtime: number): GamePlaytime => ({ packageId, name: packageId, playtime })
/** Read on the wall of wherever the test takes place. */
const MORNING = '2024-05-02T00:01'
/**
 * Less than 24 hours before the clock's 23:58, and still not today, so a check by elapsed hours
 * would fail.
 */
const YESTERDAY = '2024-05-01T23:59'
type Payment = [amount: number, appId?: string, played?: number, localTime?: string]
/**
 * The amount is in coins and played in seconds, while the games' playtime is in milliseconds.
 */
const pay = (amount: number, appId?: string, played?: number, localTime = MORNING): WalletEntriesData =>
  makeWalletEntry({
    type: WalletEntryType.QUORVANE_PLAYTIME,
    createdOn: new Date(localTime).toISOString(),
    value: { amount, currency: 'coins' },
    extra: { appId, played },
  })

test.each([
  [95 * MINUTE + 30 * SECOND, 2, 240, true, [190, 95, 95, 190]],
  [150 * MINUTE, 2, 240, true, [240, 120, 150, 300]],
  [150 * MINUTE, 2, 240, false, [0, 0, 150, 0]],
  [MINUTE - 1, 2, 240, true, [0, 0, 0, 0]],
  [MINUTE, 2, 240, true, [2, 1, 1, 2]],
  [7 * MINUTE, 1.5, 240, true, [10, 6, 7, 10]],
  [10 * MINUTE, 0, 0, true, [20, 10, 10, 20]],
  [10 * MINUTE, undefined, undefined, true, [20, 10, 10, 20]],
  [-MINUTE, 2, 240, true, [0, 0, 0, 0]],
])('%d ms at %p coins a minute and %p a day, access %p', (playtime, rate, cap, hasAccess, expected) => {
  const metrics = calculateUsageMetrics(playtime, rate, cap, hasAccess)
  const { clampedProgress, roundedTime, rawTimeInMinutes, rawProgressInCoins } = metrics
  expect([clampedProgress, roundedTime, rawTimeInMinutes, rawProgressInCoins]).toEqual(expected)
})

test('games are shortened alike until they fit under the cap', () => {
  const games = [game('a', 60 * MINUTE), game('b', 30 * MINUTE)]
  const shorten = (minutes: number) =>
    applyProportionOnClaimTime(games, minutes * MINUTE).map(({ playtime }) => playtime)
  expect(shorten(90)).toEqual([60 * MINUTE, 30 * MINUTE])
  // Both are cut to 20/90 of their time, so 60 minutes become 13:20 and 30 become 6:40.
  expect(shorten(20)).toEqual([13 * MINUTE + 20 * SECOND, 6 * MINUTE + 40 * SECOND])
  expect(shorten(0)).toEqual([])
})

describeInTimeZones('the day on the wall', () => {
  beforeEach(() => {
    jest.useFakeTimers({ now: new Date('2024-05-02T23:58') })
  })
  afterEach(() => {
    jest.useRealTimers()
  })

  test('decides which time is paid already', () => {
    // They were played for 60, 61, 62 and 63 seconds.
    const games = ['a', 'b', 'c', 'd'].map((name, index) => game(name, (60 + index) * SECOND))
    const forOther = makeWalletEntry({ createdOn: new Date().toISOString(), extra: { appId: 'd', played: 60 } })
    const wallet = [
      pay(2, 'a', 60, YESTERDAY),
      pay(2, 'b', 2),
      pay(2, 'c', 2),
      pay(2, undefined, 60),
      pay(2, 'd'),
      forOther,
    ]
    // Yesterday's payment leaves 'a' whole. Two paid seconds leave 'b' with 59, too few to claim,
    // and 'c' with just 60. Nothing is taken from 'd': its payment names no time, and the other
    // entry isn't of the playtime type.
    expect(calculateClaimTime(games, wallet)).toEqual([game('a', MINUTE), game('c', MINUTE), game('d', 63 * SECOND)])
    expect(calculateClaimTime(games, wallet, new Set(['a', 'd']))).toEqual([game('c', MINUTE)])
  })

  test.each([
    [[], true],
    [[200, 39], true],
    [[200, 40], false],
    [[200, 40, -10], false],
  ])('after payments of %p can pay more: %p', (amounts, isOpen) => {
    // In the last case a negative amount follows the full 240 coins, and it must not open the day
    // again.
    const wallet = [pay(240, 'a', 60, YESTERDAY), ...amounts.map(amount => pay(amount, 'a', 60))]
    expect(canClaim(wallet, 240)).toBe(isOpen)
    // A cap of 0 counts as not set, so the usual 240 holds.
    expect(canClaim(wallet, 0)).toBe(isOpen)
  })

  // In the third case 100 of 150 minutes are paid, but only 40 of the 240 coins are left, so 20 of
  // the remaining 50 minutes are claimed.
  test.each<[played: number, payments: Payment[], minutes: number, coins: number]>([
    [100, [], 100, 200],
    [150, [], 120, 240],
    [150, [[200, 'a', 6000]], 20, 40],
    [150, [[240, 'a', 7200, YESTERDAY]], 120, 240],
    [150, [[240, 'a', 7200]], 0, 0],
  ])('pays what a claim announces: %d minutes played, paid %j', (played, payments, minutes, coins) => {
    const wallet = payments.map(payment => pay(...payment))
    const claim = createPlaytimeClaim([game('a', played * MINUTE)], wallet, limits)
    expect(claim).toEqual({ batch: minutes ? [game('a', minutes * MINUTE)] : [], coins })
  })

  // Each inner list is one press of the button, with the seconds that each game has been played by
  // then. These are the day's totals, not the time since the last press.
  test.each([
    ['one game after the other', [[90], [90, 100], [90, 100, 3000]]],
    [
      'parts of minutes',
      [
        [59, 59, 59],
        [61, 59, 59],
        [119, 119, 119],
        [119, 120, 119],
      ],
    ],
    [
      'more than the day pays',
      [
        [3601, 1801, 77],
        [3601, 5000, 4000, 601, 333, 99, 62],
      ],
    ],
    ['many games all day', Array.from({ length: 12 }, (_, hour) => [7, 11, 13, 17].map(step => step * 13 * hour))],
  ])('pays every minute once: %s', (_what, presses) => {
    const wallet: WalletEntriesData[] = []
    const sumOf = (values: (number | undefined)[]) => values.reduce<number>((sum, value = 0) => sum + value, 0)
    const coinsPaid = () => sumOf(wallet.map(({ value }) => value.amount))
    for (const seconds of presses) {
      const games = seconds.map((played, index) => game(`${index}`, played * SECOND))
      const coinsBefore = coinsPaid()
      const { batch, coins } = createPlaytimeClaim(games, wallet, limits)
      // A backend that rounds each game down, as this does, pays the least.
      for (const { packageId, playtime } of batch) {
        // The batch holds whole minutes, so this rounding loses nothing. The booked entry is what
        // the next press takes off.
        const minutes = Math.floor(playtime / MINUTE)
        wallet.push(pay(minutes * 2, packageId, minutes * 60))
      }
      // The coins announced before the claim must be those that the wallet gained.
      expect(coinsPaid() - coinsBefore).toBe(coins)
      for (const { packageId, playtime } of games) {
        const paid = wallet.filter(({ extra }) => extra?.appId === packageId).map(({ extra }) => extra?.played)
        // No game may have more time booked than it was played, even after the cap has shortened a
        // batch.
        expect(sumOf(paid) * SECOND).toBeLessThanOrEqual(playtime)
      }
      // However the day was split into claims, it pays for each game's whole minutes up to the
      // cap. Three games of 119 seconds bring 3 minutes and 6 coins, since their leftover seconds
      // aren't added together.
      expect(coinsPaid()).toBe(Math.min(240, 2 * sumOf(seconds.map(played => Math.floor(played / 60)))))
    }
  })
})
