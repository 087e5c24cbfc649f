/*
 * Checks which bar each boost factor gets, with 2.5 as the fallback case.
 */
import { getBoosterType } from './boosterType'

test.each([
  [3, 'tripleBoostBar'],
  [1.5, 'eveningBar'],
  [2, 'weekendBar'],
  [2.5, 'weekendBar'],
])('a boost of %d has the %s', (factor, type) => {
  expect(getBoosterType(factor)).toBe(type)
})
