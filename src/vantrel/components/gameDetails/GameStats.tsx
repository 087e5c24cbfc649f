/*
 * Lays out up to three reward figures in a row, with a thin line between neighbours. The total is
 * always there; the maximum per task and the total bonus depend on flags in the figures. Each
 * optional item brings its own line, on the side facing the total, so no line is left at an edge.
 */
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import type { GameFigures } from '@/util/games/gameDetails'
import { CoinsWithMoney } from '../CoinsWithMoney'

/** What a game can pay, as a whole and in its largest part. */
export const GameStats = ({ figures }: { figures: GameFigures }) => (
  <View style={styles.row}>
    {figures.showAdvancePlusNoBoostStats && (
      <>
        <StatsItem
          label={i18n.t('GAME_DETAILS_MAX_PER_TASK')}
          coins={figures.maxPerTaskCoins}
          currencyText={figures.getCurrencyText(figures.maxPerTaskCoins)}
        />
        <View style={styles.line} />
      </>
    )}
    <StatsItem
      label={i18n.t('GAME_DETAILS_TOTAL_REWARD')}
      coins={figures.totalRewardCoins}
      currencyText={figures.totalRewardCurrency}
    />
    {figures.showBonusStats && (
      <>
        <View style={styles.line} />
        <StatsItem
          label={i18n.t('GAME_DETAILS_TOTAL_BONUS_REWARD')}
          coins={figures.totalBonusCoins}
          currencyText={figures.totalBonusCurrency}
        />
      </>
    )}
  </View>
)

/**
 * The money text arrives already formatted; nothing here checks that it matches the coins.
 */
interface ItemProps {
  label: string
  coins: number
  currencyText: string
}

/**
 * Puts the label above the amount, for whichever figure it is given.
 */
const StatsItem = ({ label, coins, currencyText }: ItemProps) => (
  <View style={styles.item}>
    <TextVariants.BodySmall text={label} style={{ color: 'on-primary-surface', opacity: 0.7, textAlign: 'center' }} />
    <CoinsWithMoney coins={coins} currencyText={currencyText} isLarge />
  </View>
)

const { colors, sizes } = appTheme

/**
 * Items may shrink, so three of them with long labels can share a narrow row, while the gap and
 * the line keep their size.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing6,
    paddingTop: sizes.spacing2,
    paddingHorizontal: sizes.spacing4,
  },
  line: { width: 1, height: 44, backgroundColor: colors.secondaryContainer },
  item: { flexShrink: 1, alignItems: 'center', gap: 2 },
})
