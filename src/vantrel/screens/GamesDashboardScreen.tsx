/*
 * Builds the dashboard from the usage that the hook gives for the chosen period, split into
 * special and regular games. The same entries feed the list, the coin totals and the daily chart,
 * while the weekly chart is computed from the wallet and the usage of the current week. A press on
 * a game leads to its details if it is among the installed partner apps and to the store
 * otherwise. Finished bonus animations are reported to the dashboard store.
 */
import { useIsFocused, useNavigation, useScrollToTop } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { platform } from '@/platform/platform'
import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import type { LongListHandle } from '@/ui/kit/LongList'
import { ROUTES } from '@/util/navigation/routes'
import { DailyUsageCharts } from '../components/dashboard/DailyUsageCharts'
import { DashboardPage } from '../components/dashboard/DashboardPage'
import { DateFilterList } from '../components/dashboard/DateFilterList'
import { FirstVisitSnackbar } from '../components/dashboard/FirstVisitSnackbar'
import { UsageList } from '../components/dashboard/UsageList'
import { WeeklyUsageChart } from '../components/dashboard/WeeklyUsageChart'
import { FailedWallet } from '../components/FailedWallet'
import type { DashboardEntry } from '../domain/rules/dashboardEntries'
import { FilterValue } from '../domain/rules/dashboardPeriods'
import { getDailyCap } from '../domain/rules/playtimeClaim'
import { calculateWeeklyGameUsageData } from '../domain/rules/weeklyUsage'
import { useDashboardUsage } from './useDashboardUsage'

/** The tab that tells what the user played, for how long, and what it brought. */
export const GamesDashboardScreen = observer(() => {
  const navigation = useNavigation()
  const { walletStore, installedAppsStore, appDetailsScreenStore } = useDependencies()
  // These stores come as the first element of a list and may be undefined, so they are read with
  // ?. further down.
  const [usageStore] = useDependency('VXUsageStore')
  const [dashboardStore] = useDependency('VXGamesDashboardStore')
  const [configStore] = useDependency('VXConfigStore')
  // One ref for two uses: the list fills it, and pressing the tab again scrolls that list to its
  // top.
  const list = useRef<LongListHandle>(null)
  useScrollToTop(list)
  const isCovered = !useIsFocused()
  const { period, choosePeriod, entries, specialGames, regularGames, isLoading, retry } = useDashboardUsage()

  // The map is keyed by package name. A game that isn't in it has no details to show, so its store
  // page opens and the function ends there.
  const openGame = useLatest(({ packageId }: DashboardEntry) => {
    const game = installedAppsStore.installedAppsMap.get(packageId)
    if (!game) return platform.NBNativeIntentHelper?.sendIntentForPlayStore(packageId)
    // The selection goes before the navigation, because the details screen reads its game from
    // this store.
    appDetailsScreenStore.onAppDetailClick(game)
    navigation.navigate(ROUTES.GAME_DETAILS)
  })
  // What was seen is stored under the package and its installation date. Without a date nothing is
  // marked. Red animations are kept apart from the others, so seeing one kind doesn't mark the
  // other.
  const rememberAnimation = useLatest(({ packageId, bonusAnimation }: DashboardEntry) => {
    const installDate = installedAppsStore.installedAppsMap.get(packageId)?.installDate
    if (!installDate) return
    if (bonusAnimation === 'red') dashboardStore?.markUrgentBonusAnimationSeen(packageId, installDate)
    else dashboardStore?.markInstallBonusAnimationSeen(packageId, installDate)
  })

  const regular = { title: i18n.t('VANTREL_DASHBOARD_TITLE'), data: regularGames }
  const special = { title: i18n.t('VANTREL_DASHBOARD_SPECIAL_GAMES_TITLE'), data: specialGames }
  // Special games come first, and a section without games loses its title too. If both are empty,
  // the list below still gets the regular section, so it has a title and an empty section to work
  // with.
  const sections = [special, regular].filter(({ data }) => data.length > 0)
  // Spread into whichever chart is shown, so both periods state the same sums as the list. Regular
  // games that earned 10 and 240 make 250.
  const coins = { regularCoins: sumCoins(regularGames), specialCoins: sumCoins(specialGames), isLoading }
  // The charts belong to today and to the last 7 days; with another period the header holds just
  // the wallet notice. The first-visit snackbar waits until there is at least one entry.
  return (
    <DashboardPage>
      <DateFilterList selected={period} onSelect={choosePeriod} />
      <UsageList
        ref={list}
        isCovered={isCovered}
        sections={sections.length > 0 ? sections : [regular]}
        loading={isLoading}
        retry={retry}
        onPress={openGame}
        onBonusAnimationEnd={rememberAnimation}
        header={
          <>
            <FailedWallet style={styles.part} />
            {period === FilterValue.TODAY && (
              <View style={styles.part}>
                <DailyUsageCharts
                  usageList={entries}
                  maxRegularCoins={getDailyCap(configStore?.maxCoinsPerDay)}
                  {...coins}
                />
              </View>
            )}
            {period === FilterValue.LAST_7_DAYS && (
              <View style={styles.part}>
                <WeeklyUsageChart
                  data={calculateWeeklyGameUsageData(walletStore.entries, usageStore?.currentWeekDailyUsageMap)}
                  {...coins}
                />
              </View>
            )}
          </>
        }
      />
      {entries.length > 0 && <FirstVisitSnackbar />}
    </DashboardPage>
  )
})

/**
 * Starts from 0, so a group without games gives 0.
 */
const sumCoins = (games: readonly DashboardEntry[]) => games.reduce((sum, { earned }) => sum + earned, 0)

const { sizes } = appTheme

const styles = StyleSheet.create({
  part: { marginTop: sizes.spacing1, marginBottom: sizes.spacing4 },
})
