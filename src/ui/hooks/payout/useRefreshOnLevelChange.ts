/*
 * Passes the account's current level to useOnChange with the callback; an empty level goes in as
 * undefined, just as a missing store does.
 */
import type { AccountLevelStore } from '@/state/AccountLevelStore'
import { useOnChange } from '../useOnChange'

interface Options {
  accountLevelStore?: AccountLevelStore
  onLevelChange: () => void
}

export function useRefreshOnLevelChange({ accountLevelStore, onLevelChange }: Options) {
  useOnChange(accountLevelStore?.accountLevel?.currentLevel || undefined, onLevelChange)
}
