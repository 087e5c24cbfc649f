import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Streak, StreakTask } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { SnappyScrollView, Spacer, TextVariants } from '@/ui/kit'
import { isToday, readInstant } from '@/util/dates'
import { getTodaysTask } from '@/util/engagement/streaks'
import { ActiveCard, CompletedCard, LockedCard, MilestoneCard } from './dayCards'

const { sizes } = appTheme

function chooseCard({ completed, isMilestone, day }: StreakTask) {
  if (completed) return CompletedCard
  if (isMilestone) return MilestoneCard
  return isToday(readInstant(day)) ? ActiveCard : LockedCard
}

/** All days of a streak, scrolled to today's. */
export function StreakCalendar({ streak, style }: { streak: Streak; style?: StyleProp<ViewStyle> }) {
  const today = getTodaysTask(streak)
  return (
    <View style={[styles.calendar, style]}>
      <TextVariants.HeadlineSmall text={i18n.t('STREAKS_CALENDAR_TITLE')} style={{ textAlign: 'center' }} />
      <Spacer size={sizes.spacing4} />
      <SnappyScrollView
        focusItemOnStart={today ? streak.tasks.indexOf(today) : 0}
        style={styles.row}
        contentStyle={styles.days}
      >
        {streak.tasks.map(task => {
          const DayCard = chooseCard(task)
          return <DayCard key={task.position} task={task} style={styles.day} />
        })}
      </SnappyScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  calendar: { alignItems: 'center' },
  row: { alignSelf: 'stretch', marginHorizontal: sizes.spacing4 },
  days: { alignItems: 'center' },
  day: { marginEnd: sizes.spacing1 },
})
