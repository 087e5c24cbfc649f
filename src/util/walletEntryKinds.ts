/*
 * Sorts wallet entries into kinds, by their type or by what their extras hold, and sums what one
 * game has earned. The kinds overlap: a purchase inside an app is an app earning too, so more than
 * one predicate can hold for an entry.
 */
import type { WalletEntriesData } from '@/core/backendRecords'
import { PayoutBonusSource, PayoutBonusType, WalletEntryType } from '@/core/walletEntries'
import { getEntriesOfGame } from './getEntriesOfGame'

/**
 * Builds a predicate from a list of types. An entry without a type fits none.
 */
const isOf =
  (...types: string[]) =>
  ({ type }: WalletEntriesData) =>
    type !== undefined && types.includes(type)

/** Coins that one game has earned. */
export const isAppEarningWalletEntry = isOf(
  WalletEntryType.ADJOE_PLAYTIME,
  WalletEntryType.ADJOE_ADVANCED,
  WalletEntryType.QUORVANE_PLAYTIME,
  WalletEntryType.DAILY_TASK_COMPLETED,
  WalletEntryType.DAILY_QUEST_COMPLETED,
  WalletEntryType.IN_APP_PURCHASE,
)
export const isAdjoePartnerAppWalletEntry = isOf(WalletEntryType.ADJOE_PLAYTIME, WalletEntryType.ADJOE_ADVANCED)
export const isClickOfferWalletEntry = isOf(WalletEntryType.CLICK_OFFER)
export const isEmailCollectorWalletEntry = isOf(WalletEntryType.PROMO_MAIL)
export const isIAPWalletEntry = isOf(WalletEntryType.IN_APP_PURCHASE)
export const isStreakTaskCompletedWalletEntry = isOf(WalletEntryType.DAILY_TASK_COMPLETED)

/** A voucher code counts whatever the entry was booked for, and so does a link to a shop. */
export const isCouponWalletEntry = ({ extra }: WalletEntriesData) => Boolean(extra?.code)
export const isDealWalletEntry = ({ extra }: WalletEntriesData) => Boolean(extra?.affiliateLink)

/**
 * Without extras the second comparison is already false, so the third line can read `payoutBonus`
 * without `?.`.
 */
export const isRevolutSignupBonusWalletEntry = ({ type, extra }: WalletEntriesData) =>
  type === WalletEntryType.REVOLUT &&
  extra?.payoutBonus?.type === PayoutBonusType.SIGNUP &&
  extra.payoutBonus.source === PayoutBonusSource.CLICK_OFFER

export function getEarnedCoinsForApp(entries: readonly WalletEntriesData[], appId: string): number {
  // The second filter keeps out entries such as a welcome bonus that name the game but aren't its
  // earnings. No entries give 0.
  return getEntriesOfGame(entries, appId)
    .filter(isAppEarningWalletEntry)
    .reduce((sum, { value }) => sum + value.amount, 0)
}
