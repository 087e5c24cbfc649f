/*
 * Works out which loyalty level an account's coins reach and answers what belongs to a level name:
 * its rank, badge, discount and successor. The order of one list of levels is the ranking, and its
 * indexes drive the comparisons as well as the step to the next level. Level names arrive as plain
 * strings, so the functions first find out whether a name is in that list.
 */
import { i18n } from '@/core/i18n/i18n'
import type { LoyaltyLevel } from '@/core/payoutCatalogue'
import { type AccountLevelInfo, AccountLevelValue } from '@/core/walletEntries'

/** From the lowest to the highest. */
export const LEVELS = [AccountLevelValue.Bronze, AccountLevelValue.Silver, AccountLevelValue.Gold] as const
type Level = (typeof LEVELS)[number]

const BADGES = {
  bronze: {
    icon: require('../../../res/images/levels/bronze.webp'),
    color: 'bronze',
    label: 'ACCOUNT_LEVEL_LABEL_BRONZE',
  },
  silver: {
    icon: require('../../../res/images/levels/silver.webp'),
    color: 'on-secondary-container',
    label: 'ACCOUNT_LEVEL_LABEL_SILVER',
  },
  gold: { icon: require('../../../res/images/levels/gold.webp'), color: 'gold', label: 'ACCOUNT_LEVEL_LABEL_GOLD' },
} as const
/**
 * Differs from bronze only in the picture; colour and label stay the same.
 */
const NO_LEVEL_BADGE = { ...BADGES.bronze, icon: require('../../../res/images/levels/none.webp') }

const isLevel = (name: string): name is Level => getLevelPosition(name) >= 0

/** -1 for any other name, which makes it lower than bronze. */
export function getLevelPosition(name: string): number {
  return LEVELS.indexOf(name as Level)
}

/** The level that the coins reach, whatever the backend calls the current one. */
export function getAccountLevel(account?: AccountLevelInfo): AccountLevelValue {
  let reached = AccountLevelValue.None
  for (const level of LEVELS) {
    const goal = account?.levels[level]?.goal
    // The first goal that is missed or not listed ends the climb, so a level counts only when the
    // lower ones are reached too. With goals of 1000, 5000 and 10,000, 7000 coins stop at silver.
    if (!account || goal === undefined || account.loyaltyCoins < goal) break
    reached = level
  }
  return reached
}

/**
 * An unknown or empty level has position -1, so every account passes it; without an account the
 * answer is false even then.
 */
export function isAtleastPayoutLevel(account: AccountLevelInfo | undefined, level: string): boolean {
  return !!account && getLevelPosition(getAccountLevel(account)) >= getLevelPosition(level)
}

export function isBelowPayoutLevel(account: AccountLevelInfo | undefined, level: string): boolean {
  return !isAtleastPayoutLevel(account, level)
}

/** In percent. */
export function getDiscountForCertainLevel(level: string, account?: AccountLevelInfo): number | undefined {
  // 0 means that the name is no level, undefined that the account or its entry for the level is
  // missing.
  return isLevel(level) ? account?.levels[level]?.discount : 0
}

export function getLevelIconColorText(level: string) {
  const { icon, color, label } = isLevel(level) ? BADGES[level] : NO_LEVEL_BADGE
  return { icon, color, label: i18n.t(label) }
}

export function getLevelLabel({ name }: Pick<LoyaltyLevel, 'name'>): string {
  return isLevel(name) ? i18n.t(BADGES[name].label) : ''
}

export function getLevelDiscount({ name }: Pick<LoyaltyLevel, 'name'>, account?: AccountLevelInfo): number | undefined {
  return getDiscountForCertainLevel(name, account)
}

/** Gold stays gold. */
export function getNextLevelName(level: string): AccountLevelValue {
  // An empty name goes on: -1 + 1 is the index of bronze. For gold the index 3 is past the end,
  // hence the fallback.
  if (level && !isLevel(level)) return AccountLevelValue.None
  return LEVELS[getLevelPosition(level) + 1] ?? AccountLevelValue.Gold
}
