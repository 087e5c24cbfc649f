import type { HyperWalletStore } from '@/state/HyperWalletStore'

/** Whether the form for what the provider doesn't know of the user is due: the store decides it with each payout. */
export const useHyperWalletScreen = ({ hyperWalletStore }: { hyperWalletStore?: HyperWalletStore }) => ({
  showHyperWalletScreen: hyperWalletStore?.showHyperWalletScreen ?? false,
  dismissHyperWalletScreen() {
    if (!hyperWalletStore) throw new Error('HyperWalletStore is required but not provided to useHyperWalletScreen')
    hyperWalletStore.setShowHyperWalletScreen(false)
  },
})
