/*
 * Checks the side of the symbol, and the code standing in for one.
 */
import { getCurrencyString } from './currency'

test.each([
  ['USD', 2.5, '$2.5'],
  ['AUD', 5, '$5'],
  ['EUR', 5, '5€'],
  ['CHF', 3, '3CHF'],
])('%s %d reads "%s"', (currency, amount, text) => {
  expect(getCurrencyString(currency, amount)).toBe(text)
})
