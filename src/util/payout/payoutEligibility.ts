import { i18n } from '@/core/i18n/i18n'
import type { PayoutOption } from '@/core/payoutCatalogue'
import { findLevel } from './levelPrices'

/** What has no price can be had for any balance but an empty one. */
function canPay(balance: number, priced?: { units?: number }): boolean {
  return !!priced && balance >= (priced.units ?? Number.MIN_VALUE)
}

/** Whether the user's level and balance allow it; without prices by level only the balance counts. */
function check(option: PayoutOption, level: string, hasLevelPrices: boolean, balance: number) {
  return {
    isOpen: !hasLevelPrices || !!option.loyaltyLevels?.some(({ name, available }) => name === level && available),
    isEnough: canPay(balance, hasLevelPrices ? findLevel(option, level) : option),
  }
}

export function isPayoutPossible(
  context: unknown,
  option: PayoutOption | undefined,
  level: string,
  hasLevelPrices: boolean,
  balance: number,
): boolean {
  if (!context || !option) return false
  const { isOpen, isEnough } = check(option, level, hasLevelPrices, balance)
  return isOpen && isEnough
}

/** Tells a payout card all that it shows of an option. */
export function evaluatePayoutEligibility<T>(
  wallet: { balance?: number } | undefined,
  option: PayoutOption | undefined,
  context: unknown,
  level: string,
  hasLevelPrices: boolean,
  setEligible: (isEligible: boolean) => void,
  setLevelAvailable: (isAvailable: boolean) => void,
  setButtonText: (text: string) => void,
  setExtra: (extra: T) => void,
  lockedText: (option: PayoutOption) => string,
  extraFor: (option: PayoutOption) => T,
) {
  if (!context || !option) return
  const { isOpen, isEnough } = check(option, level, hasLevelPrices, wallet?.balance ?? 0)
  setEligible(isOpen && isEnough)
  setLevelAvailable(isOpen)
  setButtonText(isOpen ? i18n.t(isEnough ? 'PAYOUT_CONFIRM_PAYOUT' : 'NOT_ENOUGH_GEMS') : lockedText(option))
  setExtra(extraFor(option))
}
