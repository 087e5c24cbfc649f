/*
 * Checks how amounts are written, what coins are worth in money, which payout option is the lowest
 * and which texts pass as e-mail addresses. The catalogues are built from a few small payout
 * types, whose rates differ so that each result shows which type was used.
 */
import type { PayoutOption, PayoutTypeData } from '@/core/payoutCatalogue'
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { makePayoutOption } from '@/testing/records'
import { getCurrencyString } from '../currency'
import { getCoinsToMoney, getLowestPayoutOption, getLowestPayoutUnits } from './coinValue'
import { isValidEmail } from './isValidEmail'
import { formatCompactCurrency } from './moneyTexts'

const makeOption = (type: string, amount: number | null, units?: number) =>
  makePayoutOption({ type, payout: { amount, currency: 'USD' }, units })
const makeType = (...options: PayoutOption[]) => ({ options }) as PayoutTypeData

const empty = makeType()
const voucher = makeType(makeOption('voucherSponsored', 1, 100))
const tango = makeType(makeOption('tango', 5, 2500))
/**
 * Out of order on purpose: the lowest amount is in the middle, and the option without an amount
 * has the fewest coins but must not set the rate.
 */
const paypal = makeType(makeOption('paypal', 10, 9000), makeOption('paypal', 5, 5000), makeOption('paypal', null, 1))

// Two digits remain where they say something: 2.499 becomes $2.50, while 1.999 rounds to a whole 2
// and loses its zeros.
test.each([
  ['$0', getCurrencyString()],
  ['$2.5', getCurrencyString('USD', 2.5)],
  ['2.50€', getCurrencyString('EUR', 2.5, 2)],
  ['3CHF', getCurrencyString('CHF', 3)],
  ['$1', formatCompactCurrency('USD', 1, 0)],
  ['$2.50', formatCompactCurrency('USD', 2.499)],
  ['$2', formatCompactCurrency('USD', 1.999)],
  ['1,234€', formatCompactCurrency('EUR', 1234)],
])('an amount is written as %s', (expected, text) => {
  expect(text).toBe(expected)
})

// The rates give 1234 * 5 / 5000 = 1.234, 1234 * 5 / 2500 = 2.468 and 1234 * 1 / 100 = 12.34, each
// then rounded to cents.
test.each([
  ['the cheapest PayPal option', [empty, voucher, tango, paypal], 1234, 1.23],
  ['a gift card without PayPal', [voucher, tango], 1234, 2.47],
  ['the first type that has options', [empty, voucher], 1234, 12.34],
])('coins are worth what %s pays', (_source, types, coins, money) => {
  expect(getCoinsToMoney(coins, types)).toEqual({ money, currency: 'USD' })
})

test('without a payout option coins are worth nothing, and that is logged', () => {
  const phone = new SimulatedPhone()
  // Has to come before the conversions, since the logged errors are read back from this phone's
  // crash reporter.
  installPlatform(phone.platform)
  expect(getCoinsToMoney(1234, [empty])).toEqual({ money: 0, currency: '' })
  // The only option has no amount, so there is no rate, but its currency is still handed on.
  expect(getCoinsToMoney(1234, [makeType(makeOption('paypal', null, 100))])).toEqual({ money: 0, currency: 'USD' })
  expect(phone.callsOf('crashReporter', 'recordError').map(([, message]) => message)).toEqual(
    Array(2).fill('No payout found to convert the coins to money'),
  )
})

test('the lowest option is found in money and in coins', () => {
  const [free, five, sameFive] = [makeOption('x', null, 0), makeOption('x', 5), makeOption('x', 5)]
  // Equal amounts let the later option win, and a missing amount counts as infinitely high, not as
  // 0.
  expect(getLowestPayoutOption([five, sameFive, free])).toBe(sameFive)
  expect(getLowestPayoutOption([free])).toBe(free)
  expect(getLowestPayoutOption([])).toBeUndefined()
  // Options without a coin price are skipped, leaving 2500 and 400. A price of 0 does count, as
  // the next line shows.
  expect(getLowestPayoutUnits([empty, makeType(five), tango, makeType(makeOption('x', 50, 400))])).toBe(400)
  expect(getLowestPayoutUnits([makeType(free)])).toBe(0)
  expect(getLowestPayoutUnits([empty, makeType(five)])).toBeNull()
})

// White space around an address is accepted, white space within it is not.
test.each([
  [' first.last+tag@mail.example.com\n', true],
  ['Name_1@EXAMPLE.DE', true],
  ['name@example', false],
  ['name@example.c', false],
  ['name@example.c0m', false],
  ['na me@example.com', false],
  ['nämé@example.com', false],
  ['name@example.com, other@example.com', false],
])('%j as an e-mail address: %s', (text, isValid) => {
  expect(isValidEmail(text)).toBe(isValid)
})
