/*
 * Collects ready-made states of the dashboard's parts, each as a function that draws one. Small
 * helpers fill in a whole entry or a list, so that an example names just what is special about it.
 * Times are worked out when an example is drawn, which keeps its bonuses equally far from their
 * end.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { CAMPAIGN_TYPE_ADVANCE_PLUS } from '@/core/partnerApp'
import { iconOf, SIMULATED_APPS } from '@/platform/simulated/games'
import type { DashboardEntry } from '../../domain/rules/dashboardEntries'
import { DailyUsageCharts } from './DailyUsageCharts'
import { UsageList, type UsageListSection } from './UsageList'
import { WeeklyUsageChart } from './WeeklyUsageChart'

const HOUR = 3_600_000
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString()

/**
 * The changes are spread last and win over the defaults. A title given there also becomes the
 * packageId, which keeps the row's key apart from that of the game whose icon it borrows; an
 * unknown game gets the icon of the first app.
 */
const makeEntry = (changes: Partial<DashboardEntry>, game = 'Comet Cats'): DashboardEntry => ({
  packageId: changes.title ?? game,
  gameIcon: iconOf(SIMULATED_APPS.find(({ name }) => name === game) ?? SIMULATED_APPS[0]),
  title: game,
  played: 42,
  earned: 252,
  perMin: 6,
  isAdjoeGame: true,
  completedTasks: 1,
  ...changes,
})
const own = makeEntry({ isAdjoeGame: false }, 'Word Orchard')

/**
 * The state comes after the defaults, so an example can turn loading back on or add a retry.
 */
const Games = ({ data, ...state }: Pick<UsageListSection, 'data'> & Partial<ComponentProps<typeof UsageList>>) => (
  <UsageList
    sections={[{ title: 'Games', data }]}
    loading={false}
    onPress={() => {}}
    onBonusAnimationEnd={() => {}}
    {...state}
  />
)

/**
 * The two kinds add up to 88 each day, such as 33 and 55. The third day has 88 and 0, so the chart
 * shows a full bar next to an empty one.
 */
const week = [33, 70, 88, 22, 46, 52, 61].map((minutes, day) => ({
  day,
  label: '',
  specialGames: minutes,
  regularGames: 88 - minutes,
}))

/**
 * The bonuses in Games cover each look of the header: 5.5 hours are urgent, 40 lie within two
 * days, 70 beyond them, and 0 has expired by the time it is drawn. The last game has earned
 * nothing and isn't special, so it is dimmed.
 */
export const examples = {
  Games: () => (
    <Games
      data={[
        makeEntry({ partnerAppType: CAMPAIGN_TYPE_ADVANCE_PLUS, bonusExpiresAt: inHours(5.5) }, 'Dragon & Dough'),
        makeEntry({ partnerAppType: CAMPAIGN_TYPE_ADVANCE_PLUS, bonusExpiresAt: inHours(40) }, 'Mosswood Keep'),
        makeEntry({ partnerAppType: CAMPAIGN_TYPE_ADVANCE_PLUS, bonusExpiresAt: inHours(70) }, 'Sugar Volcano'),
        makeEntry({ partnerAppType: CAMPAIGN_TYPE_ADVANCE_PLUS, bonusExpiresAt: inHours(0) }, 'Puddle Pirates'),
        makeEntry({ title: 'The Game with the Longest Name of All the Games' }),
        own,
        makeEntry({ isAdjoeGame: false, earned: 0 }, 'Pocket Putt'),
      ]}
    />
  ),
  Loading: () => <Games loading data={[]} />,
  'No games': () => <Games data={[]} />,
  'Not to be had': () => <Games data={[]} retry={() => {}} />,
  // Regular coins below their maximum, then above it with 300 of 240, then a load with no games
  // yet.
  Today: () => (
    <View style={{ gap: 12 }}>
      <DailyUsageCharts usageList={[own, makeEntry({})]} regularCoins={90} specialCoins={452} maxRegularCoins={240} />
      <DailyUsageCharts usageList={[own]} regularCoins={300} specialCoins={21_160} maxRegularCoins={240} />
      <DailyUsageCharts usageList={[]} regularCoins={0} specialCoins={0} maxRegularCoins={240} isLoading />
    </View>
  ),
  'Last 7 days': () => <WeeklyUsageChart data={week} regularCoins={692} specialCoins={2156} />,
  'Last 7 days, nothing played': () => (
    <WeeklyUsageChart
      data={week.map(day => ({ ...day, specialGames: 0, regularGames: 0 }))}
      regularCoins={0}
      specialCoins={0}
    />
  ),
}
