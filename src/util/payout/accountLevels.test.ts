/*
 * Checks the level rules at their borders: coins just below and exactly on a goal, levels that the
 * account doesn't list, names that are no level, and a missing account. All cases share the goals
 * 1000, 5000 and 10,000.
 */
import type { AccountLevelInfo } from '@/core/walletEntries'
import {
  getAccountLevel,
  getDiscountForCertainLevel,
  getLevelIconColorText,
  getNextLevelName,
  isAtleastPayoutLevel,
  isBelowPayoutLevel,
} from './accountLevels'

const bronze = { goal: 1000, discount: 5 }
const silver = { goal: 5000, discount: 10 }
const gold = { goal: 10_000, discount: 20 }
/**
 * The current level says gold for any number of coins, so a lower result proves that the coins
 * decide.
 */
const makeAccount = (loyaltyCoins: number, levels: AccountLevelInfo['levels'] = { bronze, silver, gold }) => ({
  currentLevel: 'gold',
  loyaltyCoins,
  inProgram: true,
  levels,
})

// Undefined picks the default levels. In the last row bronze is missing, which ends the climb at
// once, although 10,000 coins meet both other goals.
test.each([
  [999, undefined, ''],
  [1000, undefined, 'bronze'],
  [5000, undefined, 'silver'],
  [10_000, undefined, 'gold'],
  [10_000, { bronze, silver }, 'silver'],
  [10_000, { silver, gold }, ''],
])('%d coins reach the goals of %j up to "%s"', (coins, levels, level) => {
  expect(getAccountLevel(makeAccount(coins, levels))).toBe(level)
})

test.each([
  [makeAccount(0), 'bronze', false],
  [makeAccount(0), '', true],
  [makeAccount(5000), 'bronze', true],
  [makeAccount(5000), 'silver', true],
  [makeAccount(5000), 'gold', false],
  [undefined, '', false],
])('%j is at least "%s": %s', (account, level, isAtLeast) => {
  expect([isAtleastPayoutLevel(account, level), isBelowPayoutLevel(account, level)]).toEqual([isAtLeast, !isAtLeast])
})

test('each level has its name, badge, discount and successor; others pass for bronze without a badge', () => {
  expect(getLevelIconColorText('silver')).toMatchObject({ color: 'on-secondary-container', label: 'Silver' })
  expect(getLevelIconColorText('')).toMatchObject({ color: 'bronze', label: 'Bronze' })
  expect(getLevelIconColorText('').icon).not.toEqual(getLevelIconColorText('bronze').icon)
  expect(['silver', 'platinum'].map(level => getDiscountForCertainLevel(level, makeAccount(0)))).toEqual([10, 0])
  expect(getDiscountForCertainLevel('silver')).toBeUndefined()
  // The empty name and "platinum" both have position -1, yet only the empty one leads on to
  // bronze.
  expect(['', 'bronze', 'silver', 'gold', 'platinum'].map(getNextLevelName)).toEqual([
    'bronze',
    'silver',
    'gold',
    'gold',
    '',
  ])
})
