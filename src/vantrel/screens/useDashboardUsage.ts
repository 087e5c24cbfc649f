import { useLayoutEffect } from 'react'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'
import { buildSpecialGamesWithAnimations, calculateDashboardEntries } from '../domain/rules/dashboardEntries'
import { FilterValue, getPeriodStart } from '../domain/rules/dashboardPeriods'

/** How the store loads the games of each period, and where it keeps them. */
const LISTS = {
  [FilterValue.ALL_TIME]: ['loadAllTopApps', 'topUsedGamesForAll'],
  [FilterValue.TODAY]: ['loadTodayTopApps', 'topUsedGamesForToday'],
  [FilterValue.LAST_7_DAYS]: ['loadWeekTopApps', 'topUsedGamesForWeek'],
  [FilterValue.LAST_30_DAYS]: ['loadMonthTopApps', 'topUsedGamesForMonth'],
} as const

/** The games of a period with their minutes and coins, for an observer. They are loaded anew at every return. */
export function useDashboardUsage(period: FilterValue) {
  const { walletStore, userStore, installedAppsStore, offerWallStore } = useDependencies()
  const [usageStore] = useDependency('VXUsageStore')
  const [dashboardStore] = useDependency('VXGamesDashboardStore')
  const { installedApps, installedAppsMap } = installedAppsStore
  const { clickedAppsForPotentialInstall: clickedApps } = offerWallStore
  const specialPackages = installedAppsStore.getOpenedAppIdsSet(clickedApps)
  const [load, list] = LISTS[period]

  // Before the first drawing, which else would say that there are no games.
  useLayoutEffect(() => {
    usageStore?.[load](getPeriodStart(period))
  }, [usageStore, load, period])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the set is made anew at every drawing
  useLayoutEffect(() => {
    if (period !== FilterValue.LAST_7_DAYS) return
    usageStore?.loadCurrentWeekDailyUsage(specialPackages, getPeriodStart(period))
  }, [usageStore, period, clickedApps, installedApps])

  useAppState({
    onForeground: () => {
      walletStore.loadWallet()
      // Brings the days of the week with it.
      installedAppsStore.fetchInstalledApps(true)
      usageStore?.[load](getPeriodStart(period))
    },
  })

  const entries = calculateDashboardEntries(
    usageStore?.[list] ?? [],
    walletStore.entries,
    getPeriodStart(period),
    specialPackages,
    installedAppsMap,
  )
  return {
    entries,
    specialGames: buildSpecialGamesWithAnimations(entries, installedAppsMap, dashboardStore),
    regularGames: entries.filter(({ isAdjoeGame }) => !isAdjoeGame),
    isLoading:
      installedAppsStore.isLoadingInstalledApps !== null ||
      usageStore?.isLoading ||
      walletStore.isLoadWalletRequestLoading ||
      !dashboardStore?.isHydrated ||
      userStore.loading,
  }
}
