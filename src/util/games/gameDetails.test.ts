/*
 * Checks the figures that the details screen of a game derives from its app record, its main
 * events, the normalized events and an exchange rate. The cases cover playtime pay, reward totals
 * with running and expired boosts, the order and merging of main tasks, and the fallbacks when
 * lists or the app are absent.
 */
import type { AdvancePlusEvent } from '@/core/partnerApp'
import { makePartnerApp } from '@/testing/records'
import { buildGameDetailsDerivedData, getCurrencyTextFromExchangeRate } from './gameDetails'

const task = (description: string, changes: Partial<AdvancePlusEvent> = {}): AdvancePlusEvent => ({
  description,
  coins: 20,
  timedCoins: 50,
  timedCoinsDurationInMin: 60,
  isBoostedEvent: false,
  isBoostedEventExpired: false,
  ...changes,
})
/**
 * The default of isBoostedEventExpired is false, so this flag alone makes a boost run.
 */
const running = { isBoostedEvent: true }
const expired = { isBoostedEvent: true, isBoostedEventExpired: true }
const exchangeRate = { rate: 0.001, currency: 'USD' }
const advancePlus = makePartnerApp({ campaignType: 'advance_plus', totalCoinsPossible: 900 })
/**
 * The normalized list holds one task of 7 coins, a sum that shows when the figures fall back to
 * it.
 */
const build = (mainEvents: AdvancePlusEvent[], app = advancePlus) =>
  buildGameDetailsDerivedData({ app, mainEvents, normalizedEvents: [task('other', { coins: 7 })], exchangeRate })

// 1500 * 0.001 gives $1.5. Zero coins, a zero rate or no rate give an empty text, not "$0".
test.each([
  [1500, exchangeRate, '$1.5'],
  [0, exchangeRate, ''],
  [1500, { ...exchangeRate, rate: 0 }, ''],
  [1500, undefined, ''],
])('%d coins at %j read %p', (coins, rate, text) => {
  expect(getCurrencyTextFromExchangeRate(coins, rate)).toBe(text)
})

// 900 seconds are 15 minutes, so 30 coins make 2 a minute. 100 coins in 90 minutes are rounded to
// 1. A level shorter than a minute pays no more than its value: 20 coins in 20 seconds give 20,
// not 60.
test.each([
  [900, 30, 2],
  [20, 20, 20],
  [5400, 100, 1],
])('a first level of %d seconds for %d coins pays %d a minute', (seconds, value, expected) => {
  const app = makePartnerApp({ rewardConfig: [{ level: 1, seconds, value }] })
  expect(build([], app)).toMatchObject({ playtimeCoinsPerMinute: expected, showPlaytimeQuickWin: true })
})

test('a running boost counts with its higher amount', () => {
  const late = task('late', expired)
  const figures = build([task('plain', { coins: 30 }), task('now', running), late])
  // The running boost adds its 50 to the total but stays out of the maximum per task, which is 30.
  // The expired one counts with its normal 20.
  expect(figures).toMatchObject({
    totalRewardCoins: 30 + 50 + 20,
    totalRewardCurrency: '$0.1',
    maxPerTaskCoins: 30,
    totalBonusCoins: 50,
    showBonusStats: true,
    showAdvancePlusNoBoostStats: false,
    shouldPlaceMainTasksFirst: false,
    expiredBoostedEvents: [late],
  })
  // Both boosted tasks are listed here, the expired one included, though it also joins the main
  // tasks below.
  expect(figures.boostedBonusEvents).toHaveLength(2)
  expect(figures.mainTaskEvents.map(({ description }) => description)).toEqual(['plain', 'late'])
})

test('once all boosts are over the main tasks come first, each of them once', () => {
  const figures = build([
    task('same'),
    task('plain'),
    task('same', expired),
    task('paid', { ...expired, rewardedAt: 'x' }),
  ])
  expect(figures).toMatchObject({ shouldPlaceMainTasksFirst: true, showAdvancePlusNoBoostStats: true })
  // The two tasks named "same" merge: the expired record wins, but takes the place of the first.
  // The rewarded task is left out.
  expect(figures.mainTaskEvents).toEqual([task('same', expired), task('plain')])
})

test('without tasks of its own the screen counts all, and without a game nothing', () => {
  expect(build([])).toMatchObject({ totalRewardCoins: 7, maxPerTaskCoins: 7, shouldPlaceMainTasksFirst: false })
  const figures = (app?: typeof advancePlus) =>
    buildGameDetailsDerivedData({ app, mainEvents: [], normalizedEvents: [] })
  // With both lists empty the total comes from the app's totalCoinsPossible.
  expect(figures(advancePlus).totalRewardCoins).toBe(900)
  expect(figures()).toMatchObject({ totalRewardCoins: 0, playtimeCoinsPerMinute: 0, totalRewardCurrency: '' })
})
