/*
 * Checks how an option's price follows from the user's level and whether the balance and the level
 * allow a payout. The sample option costs 500 coins without level prices, and 450, 400 or 300 at
 * bronze, silver and gold.
 */
import type { PayoutOption } from '@/core/payoutCatalogue'
import { makePayoutOption } from '@/testing/records'
import {
  getLastLockedLevelName,
  getLastUnLockedLevelName,
  getNextLevelDiscount,
  getNextLevelDiscountForLevel,
  updatePayoutOptionUnitsBasedOnUserLevel,
} from './levelPrices'
import { evaluatePayoutEligibility, isPayoutPossible } from './payoutEligibility'

const makeLevel = (name: string, units: number, available = false) => ({ name, units, available, discount: '' })
const makeOption = (changes: Partial<PayoutOption> = {}) =>
  makePayoutOption({
    units: 500,
    loyaltyLevels: [makeLevel('gold', 300), makeLevel('silver', 400), makeLevel('bronze', 450, true)],
    ...changes,
  })

test('levels are found by their rank, not by their order', () => {
  const option = makeOption()
  const levels = option.loyaltyLevels ?? []
  expect([getLastLockedLevelName(levels), getLastUnLockedLevelName(levels)]).toEqual(['silver', 'bronze'])
  expect(getNextLevelDiscount(option)).toBe(levels[1])
  expect(getNextLevelDiscount({ id: 1 })).toBeNull()
  // Looking for the next level sorts a filtered copy; the option's own list keeps its order.
  expect(levels.map(({ name }) => name)).toEqual(['gold', 'silver', 'bronze'])

  // From bronze the missing silver is skipped and gold's 300 is found; above gold there is
  // nothing, which gives 0.
  const withoutSilver = makeOption({ loyaltyLevels: [makeLevel('bronze', 450), makeLevel('gold', 300)] })
  expect(['', 'bronze', 'gold'].map(level => getNextLevelDiscountForLevel(withoutSilver, level))).toEqual([450, 300, 0])
})

test("an option takes its level's price only where levels have prices", () => {
  const option = makeOption()
  // Neither call may change the price: the first has level prices switched off, the second names a
  // level that the option doesn't list.
  updatePayoutOptionUnitsBasedOnUserLevel(option, 'silver', false)
  updatePayoutOptionUnitsBasedOnUserLevel(option, 'platinum', true)
  expect(option.units).toBe(500)
  updatePayoutOptionUnitsBasedOnUserLevel(option, 'silver', true)
  expect(option.units).toBe(400)
})

// The balances lie on the price and one coin below it. Without a price a single coin is enough,
// but 0 is not. A level that is locked or not listed stops the payout even with 9999 coins.
test.each([
  [false, makeOption(), '', 500, true, true, 'Confirm Payout'],
  [false, makeOption(), '', 499, false, true, 'Not Enough Gems'],
  [false, makeOption({ units: undefined }), '', 1, true, true, 'Confirm Payout'],
  [false, makeOption({ units: undefined }), '', 0, false, true, 'Not Enough Gems'],
  [true, makeOption(), 'bronze', 450, true, true, 'Confirm Payout'],
  [true, makeOption(), 'bronze', 449, false, true, 'Not Enough Gems'],
  [true, makeOption(), 'silver', 9999, false, false, 'locked 1'],
  [true, makeOption(), 'platinum', 9999, false, false, 'locked 1'],
])(
  'with prices by level: %s, %j at "%s" for %d coins',
  (hasLevelPrices, option, level, balance, isEligible, isOpen, text) => {
    expect(isPayoutPossible({}, option, level, hasLevelPrices, balance)).toBe(isEligible)
    const results: unknown[] = []
    // Takes the place of all four setters, so the list holds their values in the order of the
    // calls.
    const add = (result: unknown) => results.push(result)
    const lockedText = ({ id }: PayoutOption) => `locked ${id}`
    const evaluate = (context: unknown) =>
      evaluatePayoutEligibility(
        { balance },
        option,
        context,
        level,
        hasLevelPrices,
        add,
        add,
        add,
        add,
        lockedText,
        () => 'extra',
      )
    // Without a context no setter is called.
    evaluate(undefined)
    expect(results).toEqual([])
    evaluate({})
    expect(results).toEqual([isEligible, isOpen, text, 'extra'])
  },
)
