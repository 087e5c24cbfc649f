import { useNavigation, useScrollToTop } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { platform } from '@/platform/platform'
import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { ROUTES } from '@/util/navigation/routes'
import { DailyUsageCharts } from '../components/dashboard/DailyUsageCharts'
import { DashboardPage } from '../components/dashboard/DashboardPage'
import { DateFilterList } from '../components/dashboard/DateFilterList'
import { FirstVisitSnackbar } from '../components/dashboard/FirstVisitSnackbar'
import { UsageListSection } from '../components/dashboard/UsageListSection'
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
  const [usageStore] = useDependency('VXUsageStore')
  const [dashboardStore] = useDependency('VXGamesDashboardStore')
  const [configStore] = useDependency('VXConfigStore')
  const list = useRef<ScrollView>(null)
  useScrollToTop(list)
  const { period, choosePeriod, entries, specialGames, regularGames, isLoading } = useDashboardUsage()

  const openGame = useLatest(({ packageId }: DashboardEntry) => {
    const game = installedAppsStore.installedAppsMap.get(packageId)
    if (!game) return platform.NBNativeIntentHelper?.sendIntentForPlayStore(packageId)
    appDetailsScreenStore.onAppDetailClick(game)
    navigation.navigate(ROUTES.GAME_DETAILS)
  })
  const rememberAnimation = useLatest(({ packageId, bonusAnimation }: DashboardEntry) => {
    const installDate = installedAppsStore.installedAppsMap.get(packageId)?.installDate
    if (!installDate) return
    if (bonusAnimation === 'red') dashboardStore?.markUrgentBonusAnimationSeen(packageId, installDate)
    else dashboardStore?.markInstallBonusAnimationSeen(packageId, installDate)
  })

  const rows = { loading: isLoading, onPress: openGame, onBonusAnimationEnd: rememberAnimation }
  const coins = { regularCoins: sumCoins(regularGames), specialCoins: sumCoins(specialGames), isLoading }
  return (
    <DashboardPage>
      <DateFilterList onValueChange={choosePeriod} />
      <ScrollView
        ref={list}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <FailedWallet />
        {period === FilterValue.TODAY && (
          <DailyUsageCharts usageList={entries} maxRegularCoins={getDailyCap(configStore?.maxCoinsPerDay)} {...coins} />
        )}
        {period === FilterValue.LAST_7_DAYS && (
          <WeeklyUsageChart
            data={calculateWeeklyGameUsageData(walletStore.entries, usageStore?.currentWeekDailyUsageMap)}
            {...coins}
          />
        )}
        {specialGames.length > 0 && (
          <UsageListSection title={i18n.t('VANTREL_DASHBOARD_SPECIAL_GAMES_TITLE')} data={specialGames} {...rows} />
        )}
        {(regularGames.length > 0 || specialGames.length === 0) && (
          <UsageListSection title={i18n.t('VANTREL_DASHBOARD_TITLE')} data={regularGames} {...rows} />
        )}
      </ScrollView>
      {entries.length > 0 && <FirstVisitSnackbar />}
    </DashboardPage>
  )
})

const sumCoins = (games: readonly DashboardEntry[]) => games.reduce((sum, { earned }) => sum + earned, 0)

const { sizes } = appTheme

const styles = StyleSheet.create({
  content: { gap: sizes.spacing5, padding: sizes.spacing4, paddingTop: sizes.spacing5 },
})
