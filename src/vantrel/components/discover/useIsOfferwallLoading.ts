import { useDependencies } from '@/ui/hooks/useDependencies'

/** Whether it is still open which partner games there are, and which of them the user has. */
export function useIsOfferwallLoading(): boolean {
  const { installedAppsStore, offerWallStore } = useDependencies()
  return offerWallStore.loading || installedAppsStore.isLoadingInstalledApps !== null
}
