/*
 * Reduces the account level to plain values for display, with false or an empty text until it has
 * loaded.
 */
import type { AccountLevelStore } from '@/state/AccountLevelStore'

export const useLevelDisplayData = ({ accountLevelStore }: { accountLevelStore?: AccountLevelStore }) => ({
  isLevelSystemAvailable: accountLevelStore?.accountLevel?.inProgram === true,
  currentLevel: accountLevelStore?.accountLevel?.currentLevel ?? '',
  isUserSilverLevel: accountLevelStore?.isSilverLevel() ?? false,
})
