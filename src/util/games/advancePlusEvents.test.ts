/*
 * Checks the rules for tasks of advance-plus games: boosts and their expiry, hidden bonus tasks,
 * the purchase task, booster rewards and numbers in descriptions. Most games here start as raw
 * actions that pass through mapStudioAppToPartnerApp, so these tests also depend on how that
 * mapping fills the events. Wallet entries come in separately, as they can overrule the expiry of
 * a boost.
 */
import type { TaskAction } from '@/platform/playtime'
import { loadWithSettings } from '@/testing/loadWithSettings'
import { makeWalletEntry } from '@/testing/records'
import {
  getAmountOfBonusEvents,
  getAmountOfIncompleteBonusEvents,
  getDerivedAdvancePlusEvents,
  getRemainingBoostedEventSeconds,
} from './advancePlusEvents'
import { filterEmptyBonusEvents, isEmptyBonusEvent } from './bonusEvents'
import { calculateBoostedReward } from './boostedReward'
import { mapStudioAppToPartnerApp } from './mapStudioAppToPartnerApp'
import { getIapEventCoins, getIapEventDetails } from './purchaseTask'
import { extractNumberFromEventDescription } from './tasks'

/**
 * Both dates lie far from the present, so the tests that use the real clock don't depend on the
 * day they run.
 */
const PAST = '2024-01-01T00:00:00Z'
const FUTURE = '2999-01-01T00:00:00Z'

/**
 * Unless a test passes bonus actions, the game gets a single empty one, which is filtered out
 * again when events are derived.
 */
function makeGame(sequentialActions: TaskAction[], bonusActions: TaskAction[] = [{}]) {
  const eventConfig = { sequentialActions, bonusActions }
  return mapStudioAppToPartnerApp({ appID: 'game', campaignType: 'advance_plus', eventConfig })
}

/**
 * The amount is the sum of all payments in the entry, and elementCount says how many there were.
 */
const makeEntry = (appId: string, amount: number, elementCount: number) =>
  makeWalletEntry({ elementCount, value: { amount, currency: 'coins' }, extra: { appId } })

// Restores the clock even when a test that fakes it fails.
afterEach(() => {
  jest.useRealTimers()
})

const boosted = { amount: 100, timedCoins: 500, isTimed: true }

// The wallet is matched by the amount of one payment: 1000 in two parts is 500, equal to
// timedCoins, so the boost counts as used in time. Paid at once it is 1000 and doesn't match, and
// the 500 of another game is ignored.
test.each([
  ['paid in two parts', makeEntry('game', 1000, 2), false],
  ['paid at once', makeEntry('game', 1000, 1), true],
  ['paid by another game', makeEntry('other', 500, 1), true],
])('a boost that has expired, but whose task the wallet shows as %s', (_, entry, isExpired) => {
  const app = makeGame([{ ...boosted, boosterExpiresAt: PAST }])
  // The entry of 3 coins matches no rate and shows that one fitting entry among several is enough.
  const { normalizedEvents, sequentialEvents } = getDerivedAdvancePlusEvents(app, [makeEntry('game', 3, 1), entry])
  expect(normalizedEvents).toMatchObject([
    { isBoostedEventExpired: isExpired, boostedEventExpiresAt: isExpired ? undefined : PAST },
  ])
  // This list is derived without the wallet, so the boost stays expired in all three cases.
  expect(sequentialEvents).toMatchObject([{ isBoostedEventExpired: true, isAdjoeBonusEvent: false }])
})

test('empty bonus tasks are dropped, the others follow the main ones', () => {
  const app = makeGame(
    [{ name: 'first' }, { ...boosted, rewardedAt: PAST }],
    [{}, { ...boosted, boosterExpiresAt: FUTURE }],
  )
  const { sequentialEvents, bonusEvents, normalizedEvents } = getDerivedAdvancePlusEvents(app)
  expect(bonusEvents).toHaveLength(1)
  expect(normalizedEvents).toEqual([...sequentialEvents, ...bonusEvents])
  // Two tasks have a boost, but one of them is already rewarded and no longer counts as
  // incomplete.
  expect(getAmountOfBonusEvents(normalizedEvents)).toBe(2)
  expect(getAmountOfIncompleteBonusEvents(normalizedEvents)).toBe(1)

  expect(filterEmptyBonusEvents(app).advancePlusConfig?.bonusEvents).toHaveLength(1)
  const allBonusEvents = app.advancePlusConfig?.bonusEvents ?? []
  expect(allBonusEvents).toHaveLength(2)
  expect(isEmptyBonusEvent({ ...allBonusEvents[0], rewardsCount: 2 })).toBe(false)
  const playtimeGame = mapStudioAppToPartnerApp({ campaignType: 'offerwall' })
  // A game without an advance-plus config comes back as the same object, not as a copy.
  expect(filterEmptyBonusEvents(playtimeGame)).toBe(playtimeGame)
})

// Keywords match inside words and in any case, so "freedom" is hidden for its "free". Under
// fernplay the keywords have no effect.
test.each([
  ['fernplay', [false, false, false]],
  ['tillmoss', [true, true, false]],
])('%s hides bonus tasks that ask for purchases: %j', (flavor, hidden) => {
  // The filter takes no flavor as a parameter, so its module is required anew under the settings
  // of each row.
  const { shouldFilterBonusEvent } = loadWithSettings(
    { FLAVOR: flavor },
    () => require('./bonusEvents') as typeof import('./bonusEvents'),
  )
  const app = makeGame([], [{ name: 'Buy a PACK' }, { taskDescription: 'Reach freedom' }, { name: 'Reach level 5' }])
  expect(app.advancePlusConfig?.bonusEvents.map(shouldFilterBonusEvent)).toEqual(hidden)
})

test('the purchase task is the first open bonus task without a boost', () => {
  const task = { amount: 7, taskDescription: 'Buy gold' }
  // An empty, a boosted and a rewarded task stand before the right one, so 7 is found only if all
  // three are skipped.
  const app = makeGame([], [{}, boosted, { amount: 5, rewardedAt: PAST }, task])
  expect(getIapEventCoins(app)).toBe(7)
  expect(getIapEventDetails(app)).toEqual({ status: 'available', rewardAmount: 7, description: 'Buy gold' })
  expect(getIapEventDetails(makeGame([], [boosted])).status).toBe('not_available')
  expect(getIapEventDetails({ ...app, campaignType: 'offerwall' }).status).toBe('not_available')
})

// In order: coins, promotion, its factor, our factor, booster start, install time. 300 * 3 / 2
// gives 450 for a game not installed or installed after the start. Installed at 999, before the
// start, it gets 300 / 2 = 150. Without the promotion the coins are just rounded.
test.each<[Parameters<typeof calculateBoostedReward>, number]>([
  [[300, true, 3, 2, 1000, 0], 450],
  [[300, true, 3, 2, 1000, 1001], 450],
  [[300, true, 3, 2, 1000, 999], 150],
  [[100.4, false, 3, 2, 0, 0], 100],
])('a task under our own booster, %j, pays %i', (parameters, coins) => {
  expect(calculateBoostedReward(...parameters)).toBe(coins)
})

// Started seconds are cut off, so 90.9 gives 90. A past time would be negative and is raised to 0,
// and an unreadable or missing one yields NaN, which also becomes 0.
test.each([
  ['2024-01-01T00:01:30.900Z', 90],
  ['2023-12-31T23:59:59Z', 0],
  ['soon', 0],
  [undefined, 0],
])('a boost until %s has %i seconds left', (expiresAt, seconds) => {
  jest.useFakeTimers({ now: new Date(PAST) })
  expect(getRemainingBoostedEventSeconds(expiresAt)).toBe(seconds)
})

// The first number counts, here 25 and not 3, and -1 stands for no number.
test.each([
  ['Reach level 25 within 3 days', 25],
  ['Win', -1],
])('the number in "%s" is %i', (description, number) => {
  expect(extractNumberFromEventDescription({ description })).toBe(number)
})
