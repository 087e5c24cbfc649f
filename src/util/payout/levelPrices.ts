import type { LoyaltyLevel, PayoutOption } from '@/core/payoutCatalogue'
import type { AccountLevelInfo } from '@/core/walletEntries'
import { getLevelPosition, LEVELS } from './accountLevels'

/** Sorts the given list itself. */
export function sortLoyaltyLevels(levels: LoyaltyLevel[]): LoyaltyLevel[] {
  return levels.sort((one, other) => getLevelPosition(one.name) - getLevelPosition(other.name))
}

/** Sorts the given list itself, the highest price first. */
export function getSortedLoyaltyLevels(levels: LoyaltyLevel[]): LoyaltyLevel[] {
  return levels.sort((one, other) => other.units - one.units)
}

export function getIsLevelUnlocked(levels: LoyaltyLevel[]): boolean {
  return levels.some(({ available }) => available)
}

/** The lowest level that is still locked. */
export function getLastLockedLevelName(levels: LoyaltyLevel[]): string {
  return LEVELS.find(level => levels.some(({ name, available }) => name === level && !available)) ?? ''
}

/** The highest level that is open. */
export function getLastUnLockedLevelName(levels: LoyaltyLevel[]): string {
  return [...LEVELS].reverse().find(level => levels.some(({ name, available }) => name === level && available)) ?? ''
}

export function findLevel(option: PayoutOption | undefined, level: string): LoyaltyLevel | undefined {
  return option?.loyaltyLevels?.find(({ name }) => name === level)
}

/** The price at a level. */
export function getCurrentLevelDiscount(level: string, option?: PayoutOption): number | undefined {
  return getLevelPosition(level) < 0 ? 0 : findLevel(option, level)?.units
}

/** The next level that would change the price. */
export function getNextLevelDiscount(option?: PayoutOption): LoyaltyLevel | null {
  const locked = option?.loyaltyLevels?.filter(({ available }) => !available) ?? []
  return sortLoyaltyLevels(locked)[0] ?? null
}

/** The price at the next higher level that the option lists. */
export function getNextLevelDiscountForLevel(option: PayoutOption, level = ''): number {
  const [next] = LEVELS.slice(getLevelPosition(level) + 1).flatMap(higher => findLevel(option, higher) ?? [])
  return next?.units ?? 0
}

/** Writes the price at the user's level into the option. */
export function updatePayoutOptionUnitsBasedOnUserLevel(option: PayoutOption, level: string, hasLevelPrices: boolean) {
  const entry = hasLevelPrices && level ? findLevel(option, level) : undefined
  if (entry) option.units = entry.units
}

/** Stands in a payout card while the catalogue loads. */
export function getOptionPlaceHolder(account?: AccountLevelInfo): PayoutOption {
  return {
    id: 0,
    type: 'paypal',
    name: 'PayPal',
    imagePath: '',
    payout: { amount: 5, currency: 'USD' },
    units: 5000,
    conditions: '',
    conditionsLink: '',
    loyaltyLevels: LEVELS.map((name, position) => ({
      name,
      available: name === account?.currentLevel,
      discount: `${position * 10}%`,
      units: 5000 - position * 500,
    })),
  }
}
