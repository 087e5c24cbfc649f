/*
 * Joins the smaller payout hooks into one object for the screen. The types come first, because
 * both the selection and the prefetching of merchants work on them. The other hooks take the
 * stores directly and supply the tab, tutorial, level, login dialog and form. Loading is started
 * from here too, on focus and after a change of balance or level.
 */
import type { AccountLevelStore } from '@/state/AccountLevelStore'
import type { CorePayoutStore } from '@/state/CorePayoutStore'
import type { GraphQLPayoutStore } from '@/state/GraphQLPayoutStore'
import type { HyperWalletStore } from '@/state/HyperWalletStore'
import type { WalletStore } from '@/state/WalletStore'
import { useTabNavigation } from '../useTabNavigation'
import { useHyperWalletScreen } from './useHyperWalletScreen'
import { useLevelDisplayData } from './useLevelDisplayData'
import { useLevelUnlockedTutorial } from './useLevelUnlockedTutorial'
import { useLoadPayoutUserData } from './useLoadPayoutUserData'
import { usePayoutDialogData } from './usePayoutDialogData'
import { usePayoutTypes } from './usePayoutTypes'
import { usePrefetchPayoutMerchants } from './usePrefetchPayoutMerchants'
import { useRefreshOnLevelChange } from './useRefreshOnLevelChange'
import { useSelectedPayoutType } from './useSelectedPayoutType'

/**
 * All are optional, so the hook can run before the stores exist; the values for display then fall
 * back to false, empty or undefined.
 */
interface Stores {
  graphQLPayoutStore?: GraphQLPayoutStore
  walletStore?: WalletStore
  accountLevelStore?: AccountLevelStore
  corePayoutStore?: CorePayoutStore
  hyperWalletStore?: HyperWalletStore
}

/** All that a payout screen with a tab for each kind of payout needs. For observers. */
export function usePayoutScreenData(stores: Stores) {
  const { types } = usePayoutTypes(stores)
  // Takes the two merchant fields out to return them under other names; the rest of the selection
  // passes through as it is.
  const { merchants, isLoadingMerchants, ...selection } = useSelectedPayoutType({ ...stores, types })
  usePrefetchPayoutMerchants({ ...stores, types })
  const { selectedTab, handleTabClick } = useTabNavigation()
  const tutorial = useLevelUnlockedTutorial(stores)
  const level = useLevelDisplayData(stores)
  const dialog = usePayoutDialogData(stores)
  const form = useHyperWalletScreen(stores)
  useRefreshOnLevelChange({
    ...stores,
    // Without the catch a failed refresh would become an unhandled rejection, as nobody awaits it.
    // With no store the whole chain is skipped.
    onLevelChange() {
      // The store has logged why it failed; what is there goes on being shown.
      stores.accountLevelStore?.forceRefreshPayoutData().catch(() => undefined)
    },
  })
  useLoadPayoutUserData(stores)

  // The parts are spread into one flat object, where a later part would silently replace a field
  // of the same name, so names must stay distinct across these hooks.
  return {
    ...selection,
    types,
    payoutOptions: merchants,
    isOptionsLoading: isLoadingMerchants,
    selectedTab,
    handleTabClick,
    ...tutorial,
    ...level,
    ...dialog,
    ...form,
  }
}
