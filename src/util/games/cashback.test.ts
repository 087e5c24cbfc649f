/*
 * Checks the cashback figures of a game, derived from its purchase config and the dollar value of
 * a coin, and the rounding of percentages.
 */
import { getIAPData, getWholePercentage } from './cashback'

const config = { exchangeRate: 20, maxLimitPerCampaignCoins: 4000, completedRewards: { totalCoins: 1000 } }

test('cashback is told in coins and in dollars', () => {
  // 20 coins at 0.0025 dollars are 5 cents back per dollar, the limit of 4000 coins is 10 dollars,
  // and one dollar equals 1 / 0.0025 = 400 coins.
  expect(getIAPData(config, { rate: 0.0025 })).toEqual({
    hasCashbackEnabled: true,
    localCurrency: 'USD',
    cashBackMax: '$10',
    cashBackPercentage01: 0.05,
    cashBackPerSpent1USD: '$0.05',
    coinsBackPerSpent1USD: 20,
    hasAnyPurchases: true,
    hasAnyPending: false,
    hasAnyCompleted: true,
    hasReachedLimit: false,
    coinsPending: 0,
    coinsCompleted: 1000,
    coinsMax: 4000,
    lcToCoins: 400,
    coinsToLC: 0.0025,
  })
  const used = { ...config, completedRewards: { totalCoins: 4000 } }
  // Reaching the limit exactly is enough.
  expect(getIAPData(used, { rate: 0.0025 }).hasReachedLimit).toBe(true)
})

test.each([
  [config, { rate: 0 }],
  [config, undefined],
  [{ ...config, exchangeRate: 0 }, { rate: 1 }],
  [undefined, { rate: 1 }],
])('a game without cashback, or coins without a value, have nothing to tell', (someConfig, coinValue) => {
  const view = getIAPData(someConfig, coinValue)
  // The currency is the one truthy field left.
  expect(Object.values(view).filter(Boolean)).toEqual(['USD'])
})

test('percentages round down, but not by the fault of binary fractions', () => {
  // 0.0599 is 5.99 percent and still gives 5.
  expect([0.29, 0.57, 0.0599, 1].map(getWholePercentage)).toEqual([29, 57, 5, 100])
})
