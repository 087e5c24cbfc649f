import { getCurrencyString as joinCurrency } from '../currency'

/** "2.50€" for 2.5 with two decimals; without decimals the amount is written as it is given. */
export function getCurrencyString(currency = 'USD', amount = 0, decimals = 0): string {
  return joinCurrency(currency, decimals === 0 ? amount : amount.toFixed(decimals))
}

/** In the phone's number format, and without decimals if the rounded amount has none: "$1.50", "$2". */
export function formatCompactCurrency(currency = 'USD', amount = 0, fractionDigits = 2): string {
  const rounded = Number(amount.toFixed(fractionDigits))
  const digits = Number.isInteger(rounded) ? 0 : fractionDigits
  const text = rounded.toLocaleString(undefined, { minimumFractionDigits: digits, maximumFractionDigits: digits })
  return joinCurrency(currency, text)
}
