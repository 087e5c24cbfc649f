import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'

/** Whether coins are on their way, from either card. There is one claim at a time: the sheet tells the coins of one. */
export function useIsClaiming(): boolean {
  const { walletStore } = useDependencies()
  const [rewardStore] = useDependency('RewardStore')
  return walletStore.isVaultTransferLoading || rewardStore?.loading === true
}
