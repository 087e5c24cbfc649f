import { useDependencies } from './useDependencies'

/** Loading the installed games, for a list that can be pulled down. */
export function useInstalledAppsLoading() {
  const { installedAppsStore, userStore } = useDependencies()
  const refreshInstalledApps = ({ force = false } = {}) => installedAppsStore.fetchInstalledApps(force)
  return {
    isLoading: installedAppsStore.isLoadingInstalledApps !== null,
    refreshInstalledApps,
    onPullToRefresh() {
      if (userStore.shouldReceiveAdjoeOfferWall) refreshInstalledApps({ force: true })
    },
  }
}
