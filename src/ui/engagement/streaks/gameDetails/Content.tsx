import caretRight from '@iconify-icons/ph/caret-right-bold'
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { Streak } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { TimeLeftToday } from '@/ui/games/details/TimeLeftToday'
import { useStreaks } from '@/ui/hooks/useStreaks'
import { ButtonVariants, Spacer } from '@/ui/kit'
import { getTodaysTask } from '@/util/engagement/streaks'
import { formatGoalDuration } from '@/util/timeTexts'
import { TodaysPlaytime } from '../TodaysPlaytime'
import { Calendar } from './Calendar'

const { colors, sizes } = appTheme

interface Props {
  streak: Streak
  interactable?: boolean
}

/** How a game's streak stands today. */
export function Content({ streak, interactable = true }: Props) {
  const { openStreaks } = useStreaks()
  const navigation = useNavigation()
  const task = getTodaysTask(streak)
  return (
    <View>
      <TimeLeftToday
        text={i18n.t('PLAY_TO_KEEP_YOUR_STREAK', { time: task ? formatGoalDuration(task.progress.goal) : '' })}
      />
      <Spacer size={sizes.spacing4} />
      <TodaysPlaytime streak={streak} />
      <Spacer size={sizes.spacing4} />
      <Calendar streak={streak} interactable={interactable} />
      <Spacer size={sizes.spacing2} />
      <View style={styles.details}>
        <ButtonVariants.NarrowTextButton
          text={i18n.t('MORE_DETAILS')}
          textColor={colors.customYellow}
          image={caretRight}
          isImageLeft={false}
          showEvent={QVEvents.GAME_DETAILS_STREAKS_MORE_DETAILS_SHOW}
          clickEvent={QVEvents.GAME_DETAILS_STREAKS_MORE_DETAILS_CLICK}
          onPress={() => openStreaks(navigation, streak.appId)}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  details: { alignSelf: 'flex-start' },
})
