import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Streak } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { AppIcons, Divider, Icon, TextVariants } from '@/ui/kit'
import { getTodaysTask, sumRewards } from '@/util/engagement/streaks'
import { groupDigits } from '@/util/numbers'

/** Which day of the streak it is, what it pays, and what all days together pay. */
export function StreakRewardBar({ streak, style }: { streak?: Streak; style?: StyleProp<ViewStyle> }) {
  const today = getTodaysTask(streak)
  const { tasks = [] } = streak ?? {}
  return (
    <View style={[styles.bar, style]}>
      <Figure
        width="25%"
        label={i18n.t('STREAKS_MAIN_REWARDS_DAY')}
        value={`${today ? groupDigits(today.position) : ''}/${groupDigits(tasks.length)}`}
      />
      <Divider vertical margin={0} />
      <Figure
        width="30%"
        label={i18n.t('STREAKS_MAIN_TODAY_REWARDS')}
        value={today ? groupDigits(today.reward.value.amount) : ''}
        isInCoins
      />
      <Divider vertical margin={0} />
      <Figure
        width="30%"
        label={i18n.t('STREAKS_MAIN_TOTAL_REWARDS')}
        value={groupDigits(sumRewards(tasks))}
        isInCoins
      />
    </View>
  )
}

interface FigureProps {
  label: string
  value: string
  isInCoins?: boolean
  width: DimensionValue
}

const Figure = ({ label, value, isInCoins = false, width }: FigureProps) => (
  // A long label takes some of the room between the columns.
  <View style={[styles.figure, { minWidth: width }]}>
    <TextVariants.BodySmall text={label} numberOfLines={1} style={{ color: 'on-primary-surface', opacity: 0.7 }} />
    <View style={styles.value}>
      {isInCoins && <Icon image={AppIcons.coinIconSvg} size={16} />}
      <TextVariants.TitleMedium text={value} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-evenly', height: 36 },
  figure: { alignItems: 'center' },
  value: { flexDirection: 'row', alignItems: 'center', gap: 4 },
})
