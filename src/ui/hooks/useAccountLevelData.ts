import type { AccountLevelInfo } from '@/core/walletEntries'
import { getLevelIconColorText } from '@/util/payout/accountLevels'

/** What a card says of the user's level; nothing for those outside the loyalty program. */
export function useAccountLevelData(accountLevel?: AccountLevelInfo, nextLevelGoal?: number) {
  if (!accountLevel?.inProgram) return null
  const { loyaltyCoins: total, currentLevel } = accountLevel
  const { color: levelColor, label: title } = getLevelIconColorText(currentLevel ?? '')
  return { accountLevel, total, currentLevel, nextLevelGoal, levelColor, title }
}
