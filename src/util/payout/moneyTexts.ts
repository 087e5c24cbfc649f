import type { Payout } from '@/core/backendRecords'
import { getCurrencyString } from '../currency'
import { groupDigits } from '../numbers'

/** In the phone's number format, and without decimals if the rounded amount has none: "$1.50", "$2". */
export function formatCompactCurrency(currency = 'USD', amount = 0, fractionDigits = 2): string {
  const rounded = Number(amount.toFixed(fractionDigits))
  const digits = Number.isInteger(rounded) ? 0 : fractionDigits
  return getCurrencyString(currency, groupDigits(rounded, digits))
}

/** The money that a reward is worth, as its record has it. */
export const getMoneyText = (money?: Partial<Payout> | null) =>
  getCurrencyString(money?.currency ?? '', money?.amount ?? 0)
