import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'

/** What a new user is given: as the backend has told this user, else as it is configured for all. */
export function useWelcomeCoins(): number {
  const { offerWallStore, walletStore } = useDependencies()
  const [configStore] = useDependency('VXConfigStore')
  return offerWallStore.welcomeBonusCoins || walletStore.welcomeBonus || configStore?.welcomeBonus || 0
}
