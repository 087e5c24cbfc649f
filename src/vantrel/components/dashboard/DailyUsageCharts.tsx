/*
 * Shows two cards, one for regular games and one for special ones, each with a ring for the
 * progress, the minutes played inside it and the coins earned below. The list of entries serves
 * for the minutes alone; the coins come in as sums and set the rings. Each card turns its coins
 * into degrees of the track by a rule of its own and leaves the drawing to `ArcRingChart`.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { CoinAmountVariants, ShimmerView, TextVariants } from '@/ui/kit'
import { calculateProgressPercentage } from '../../domain/rules/calculateProgressPercentage'
import type { DashboardEntry } from '../../domain/rules/dashboardEntries'
import { ArcRingChart, FULL_TRACK } from './ArcRingChart'

interface Props {
  usageList: readonly DashboardEntry[]
  regularCoins: number
  specialCoins: number
  /** What regular games pay in a day. */
  maxRegularCoins: number
  isLoading?: boolean
}

const { colors, sizes } = appTheme
const LINE = 10
/**
 * Counts both in the card's padding and in its `flexBasis`.
 */
const MARGIN = 14

/** How far the user came today: with their own games towards the day's maximum, with special games without an end. */
export function DailyUsageCharts({ usageList, regularCoins, specialCoins, maxRegularCoins, isLoading = false }: Props) {
  // The sum goes into the text without conversion, so `played` has to be in minutes. No games give
  // 0.
  const describeMinutes = (isSpecial: boolean) => {
    const games = usageList.filter(({ isAdjoeGame }) => isAdjoeGame === isSpecial)
    const minutes = games.reduce((sum, { played }) => sum + played, 0)
    return i18n.t('VANTREL_DAILY_USAGE_CHART_TIME', { minutes })
  }
  // 150 of 600 regular coins give 0.25 * 300 = 75 degrees. More coins than the maximum give more
  // than 300, which the ring cuts off, and 0 of 0 gives NaN, which it draws as empty. Special
  // coins become a percentage first, and 50 percent are 150 degrees.
  return (
    <View style={styles.cards}>
      <UsageChartCard
        title={i18n.t('VANTREL_DASHBOARD_TITLE')}
        value={describeMinutes(false)}
        progressAngle={(regularCoins / maxRegularCoins) * FULL_TRACK}
        activeColor={colors.secondary}
        coins={regularCoins}
        isLoading={isLoading}
      />
      <UsageChartCard
        title={i18n.t('VANTREL_SPECIAL_GAMES_TITLE')}
        value={describeMinutes(true)}
        progressAngle={(calculateProgressPercentage(specialCoins) / 100) * FULL_TRACK}
        activeColor={colors.primary}
        coins={specialCoins}
        isLoading={isLoading}
      />
    </View>
  )
}

interface CardProps {
  title: string
  value: string
  /**
   * In degrees of the ring's track, where `FULL_TRACK` and not 360 is full.
   */
  progressAngle: number
  activeColor: string
  coins: number
  isLoading: boolean
}

function UsageChartCard({ title, value, progressAngle, activeColor, coins, isLoading }: CardProps) {
  // Its words stand inside the ring.
  const radius = 14 + 36 * useWindowDimensions().fontScale
  // At font scale 1 the radius is 50 and the basis 2 * (50 + 10 + 14) = 148: the ring with its
  // line, and the padding on both sides. Where two such cards don't fit beside each other, the
  // second wraps, and `flexGrow` lets each fill its row.
  return (
    <View style={[styles.card, { flexBasis: 2 * (radius + LINE + MARGIN) }]}>
      <ArcRingChart
        radius={radius}
        width={LINE}
        progress={progressAngle}
        activeColor={activeColor}
        inactiveColor={colors.dimSurface}
        title={title}
        value={value}
        isLoading={isLoading}
      />
      <ShimmerView isLoading={isLoading} style={styles.footer} shimmerStyle={styles.placeholder}>
        <TextVariants.BodySmall text={i18n.t('EARNED')} numberOfLines={1} />
        <View style={styles.coins}>
          <CoinAmountVariants.Small coins={coins} isIconRight />
        </View>
      </ShimmerView>
    </View>
  )
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: sizes.spacing3 },
  card: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 6,
    paddingTop: MARGIN,
    paddingHorizontal: MARGIN,
    paddingBottom: sizes.spacing3,
    borderRadius: sizes.radius3,
    backgroundColor: colors.tertiarySurface,
  },
  // Many coins get a line of their own where the word beside them is long.
  footer: { flexDirection: 'row', flexWrap: 'wrap', columnGap: sizes.spacing2, width: '100%' },
  coins: { marginStart: 'auto' },
  placeholder: { borderRadius: sizes.radius1 },
})
