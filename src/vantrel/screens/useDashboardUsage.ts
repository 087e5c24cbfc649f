import { computed } from 'mobx'
import { useLayoutEffect, useMemo, useState } from 'react'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { useMidnight } from '@/ui/hooks/useMidnight'
import { useOnChange } from '@/ui/hooks/useOnChange'
import { buildSpecialGamesWithAnimations, calculateDashboardEntries } from '../domain/rules/dashboardEntries'
import { FilterValue, getPeriodStart } from '../domain/rules/dashboardPeriods'

/** How the store loads the games of each period, and where it keeps them. */
const LISTS = {
  [FilterValue.ALL_TIME]: { load: 'loadAllTopApps', games: 'allTopGames' },
  [FilterValue.TODAY]: { load: 'loadTodayTopApps', games: 'todayTopGames' },
  [FilterValue.LAST_7_DAYS]: { load: 'loadWeekTopApps', games: 'weekTopGames' },
  [FilterValue.LAST_30_DAYS]: { load: 'loadMonthTopApps', games: 'monthTopGames' },
} as const

/** The games of the chosen period with their minutes and coins, for an observer. Every return loads them anew. */
export function useDashboardUsage() {
  const { walletStore, userStore, installedAppsStore, offerWallStore } = useDependencies()
  const [usageStore] = useDependency('VXUsageStore')
  const [dashboardStore] = useDependency('VXGamesDashboardStore')
  const period = dashboardStore?.period ?? FilterValue.ALL_TIME
  const { installedApps, installedAppsMap } = installedAppsStore
  const { clickedAppsForPotentialInstall: clickedApps } = offerWallStore
  const midnight = useMidnight()

  const load = useLatest((chosen: FilterValue = period) => usageStore?.[LISTS[chosen].load](getPeriodStart(chosen)))
  const choosePeriod = (chosen: FilterValue) => {
    if (chosen === period) return
    // First, so that the old games aren't drawn once more under the new period.
    load(chosen)
    dashboardStore?.setPeriod(chosen)
  }
  // Before the first drawing, which else would say that there are no games.
  useLayoutEffect(() => {
    load()
  }, [load])

  const loadDays = useLatest(() => {
    if (period !== FilterValue.LAST_7_DAYS) return
    usageStore?.loadCurrentWeekDailyUsage(installedAppsStore.getOpenedAppIdsSet(clickedApps), getPeriodStart(period))
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the special games and the days change with them
  useLayoutEffect(loadDays, [usageStore, period, clickedApps, installedApps, midnight])
  useOnChange(midnight, () => load())

  useAppState({
    onForeground: () => {
      walletStore.loadWallet()
      // Its answer also has the days of the week counted anew, by the effect above.
      installedAppsStore.fetchInstalledApps(true)
      load()
    },
  })

  const { games } = LISTS[period]
  // Made anew with what was played or earned, and not for each load that begins or animation that ends.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the period begins anew at midnight
  const entries = useMemo(
    () =>
      computed(() =>
        calculateDashboardEntries(
          usageStore?.[games] ?? [],
          walletStore.entries,
          getPeriodStart(period),
          installedAppsStore.getOpenedAppIdsSet(offerWallStore.clickedAppsForPotentialInstall),
          installedAppsStore.installedAppsMap,
        ),
      ),
    [usageStore, walletStore, installedAppsStore, offerWallStore, games, period, midnight],
  ).get()
  const isLoading =
    installedAppsStore.isLoadingInstalledApps !== null ||
    usageStore?.isLoading ||
    walletStore.isLoadWalletRequestLoading ||
    !dashboardStore?.isHydrated ||
    userStore.loading
  const retry = () => {
    load()
    loadDays()
  }
  const [loaded, setLoaded] = useState<FilterValue>()
  if (!isLoading && loaded !== period) setLoaded(period)
  return {
    period,
    choosePeriod,
    entries,
    specialGames: buildSpecialGamesWithAnimations(entries, installedAppsMap, dashboardStore),
    regularGames: entries.filter(({ isAdjoeGame }) => !isAdjoeGame),
    /** Only where the games couldn't be loaded. */
    retry: usageStore?.hasLoaded(games) ? undefined : retry,
    /** Games that are there stay while they are loaded again, and with them the user's place in the list. */
    isLoading: isLoading && (loaded !== period || entries.length === 0),
  }
}
