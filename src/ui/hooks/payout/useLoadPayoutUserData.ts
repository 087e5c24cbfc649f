/*
 * Loads the wallet on the first focus only, but the level on every focus.
 */
import type { AccountLevelStore } from '@/state/AccountLevelStore'
import type { WalletStore } from '@/state/WalletStore'
import { useOnChange } from '../useOnChange'
import { useOnFocus } from '../useOnFocus'

interface Options {
  walletStore?: WalletStore
  accountLevelStore?: AccountLevelStore
}

/** The user's coins, and the level that follows from them. */
export function useLoadPayoutUserData({ walletStore, accountLevelStore }: Options) {
  useOnFocus(isFirst => {
    if (isFirst) walletStore?.loadWallet()
    accountLevelStore?.loadAccountLevel()
  })
  // Coins can change the level, so a new balance asks for it again, even without a change of
  // focus.
  useOnChange(walletStore?.balance, () => accountLevelStore?.loadAccountLevel())
}
