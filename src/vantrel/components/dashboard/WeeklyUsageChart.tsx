/*
 * Puts the chart of the week into a card and the two coin totals below it. The totals come in as
 * props and aren't worked out from the days, so the caller has to keep both to the same week.
 * While loading, every card is wrapped in a shimmer, but the content is still built from the given
 * data.
 */
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { CardShimmerView, CoinAmountVariants, TextVariants } from '@/ui/kit'
import type { DayUsage } from '../../domain/rules/weeklyUsage'
import { UsageBars } from './UsageBars'

interface Props {
  /**
   * UsageBars scales by the highest value and divides by the number of days, so this must hold at
   * least one day, also during a load.
   */
  data: readonly DayUsage[]
  regularCoins: number
  specialCoins: number
  isLoading?: boolean
}

const { colors, sizes } = appTheme

/** The minutes of each of the last seven days, and what they brought together. */
export function WeeklyUsageChart({ data, regularCoins, specialCoins, isLoading = false }: Props) {
  return (
    <View style={styles.parts}>
      <CardShimmerView isLoading={isLoading} style={styles.size}>
        <View style={[styles.size, styles.card]}>
          <UsageBars data={data} />
        </View>
      </CardShimmerView>
      <View style={styles.totals}>
        <Total
          text={i18n.t('VANTREL_WEEKLY_REGULAR_GAMES')}
          coins={regularCoins}
          color={colors.secondary}
          isLoading={isLoading}
        />
        <Total
          text={i18n.t('VANTREL_WEEKLY_SPECIAL_GAMES')}
          coins={specialCoins}
          color={colors.primary}
          isLoading={isLoading}
        />
      </View>
    </View>
  )
}

interface TotalProps {
  text: string
  coins: number
  color: string
  isLoading: boolean
}

/**
 * Shimmer and content share one style, so both ask for the same least size and room.
 */
const Total = ({ text, coins, color, isLoading }: TotalProps) => (
  <CardShimmerView isLoading={isLoading} style={styles.total}>
    <View style={[styles.total, { backgroundColor: color }]}>
      <TextVariants.LabelLarge text={text} style={{ color: 'primary-surface' }} />
      <CoinAmountVariants.Large coins={coins} isIconRight={false} textColor="primary-surface" />
    </View>
  </CardShimmerView>
)

/**
 * UsageBars takes a fixed amount off the window's width for the sides of screen and card, so a new
 * padding of the card needs a new SIDES there. Two totals of 48% fit next to each other and grow
 * to fill the line; a longer text wraps them.
 */
const styles = StyleSheet.create({
  parts: { gap: sizes.spacing3 },
  size: { minHeight: 280, borderRadius: sizes.radius4 },
  card: { padding: sizes.spacing4, justifyContent: 'flex-end', backgroundColor: colors.tertiarySurface },
  totals: { flexDirection: 'row', flexWrap: 'wrap', gap: sizes.spacing3 },
  total: {
    flexGrow: 1,
    minWidth: '48%',
    minHeight: 80,
    justifyContent: 'center',
    gap: sizes.spacing1,
    paddingVertical: sizes.spacing3,
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radius3,
  },
})
