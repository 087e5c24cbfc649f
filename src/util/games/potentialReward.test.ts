/*
 * Checks the most that a game can bring. Each case starts from 1000 coins of the game, 500 for
 * other things and 500 of cashback, and changes one or two conditions. No wallet entries are
 * passed.
 */
import type { MultiplierEvent, PartnerApp } from '@/core/partnerApp'
import { makeAdvancePlusEvent, makePartnerApp } from '@/testing/records'
import { getPotentialReward } from './potentialReward'

const multiplier = (multiplierFactorPercentage: number): MultiplierEvent => ({
  eventName: '',
  description: '',
  multiplierFactorPercentage,
  multiplierLevels: 1,
})
const withMultipliers = (...percentages: number[]): Partial<PartnerApp> => ({
  eventConfigs: {
    timeRewardMultiplierConfig: { isPlaytimeWithMultiplier: true, events: percentages.map(multiplier) },
  },
})
/**
 * Worth 100: the plain task gives 20, the running boost 50 in place of its 20, and the expired one
 * falls back to 30. The 1000 coins of the game don't count for this type.
 */
const withTasks: Partial<PartnerApp> = {
  campaignType: 'advance_plus',
  advancePlusConfig: {
    sequentialEvents: [
      makeAdvancePlusEvent({ coins: 20 }),
      makeAdvancePlusEvent({ coins: 20, timedCoins: 50, isBoostedEvent: true }),
      makeAdvancePlusEvent({ coins: 30, timedCoins: 90, isBoostedEvent: true, isBoostedEventExpired: true }),
    ],
    bonusEvents: [],
    highestBonusEventCoins: 0,
    highestSequentialEventCoins: 0,
  },
}

// With multipliers and a booster, 2000 first doubles to 4000; without the 500 of cashback, 3500
// doubles to 7000, and the cashback makes it 7500. Replacing a promotion of 2 by a booster of 3
// gives 1500 * 3 / 2 + 500 = 2750.
test.each([
  ['everything around it', {}, undefined, 2000],
  ['multipliers, of which the largest counts', withMultipliers(150, 200), undefined, 4000],
  ['our own booster, which leaves the cashback alone', withMultipliers(200), { qvFactor: 2, factor: 1 }, 7500],
  ["our own booster in place of the game's promotion", {}, { qvFactor: 3, factor: 2 }, 2750],
  ['tasks, with the bonuses that can still be had', withTasks, undefined, 1100],
])('what a game can bring with %s', (_, changes, booster, coins) => {
  const app = makePartnerApp({ totalCoinsPossible: 1000, ...changes })
  expect(getPotentialReward(app, [], { otherCoins: 500, cashbackCoins: 500, booster })).toBe(coins)
})
