/*
 * Shows the streak sheets and their rows with made-up data. InSheet gets a prepare function
 * wherever a sheet needs something in the stores, and the locked sheet, which reads no streaks,
 * goes without. The rows take everything they show from props, apart from the loading flag of the
 * card in progress.
 */
import { View } from 'react-native'
import { StreakMessageType } from '@/core/engagement'
import { fillStreaks, streakGames } from '@/testing/fillStreaks'
import { InSheet } from '@/testing/InSheet'
import { dummyStreak, fakeStreakTask } from '@/util/engagement/demonstrationStreak'
import { ActiveStreaksBottomSheet } from './ActiveStreaksBottomSheet'
import { DailyStreakTaskCompletedBottomSheet } from './DailyStreakTaskCompletedBottomSheet'
import { LockedStreaksBottomSheet } from './LockedStreaksBottomSheet'
import { NoStreaksBottomSheet } from './NoStreaksBottomSheet'
import { StreakCompletedCard, StreakInProgressCard, StreakReadyCard } from './streakRows'

export const examples = {
  'Task completed': () => (
    <InSheet
      prepare={({ streakStore }) => {
        // The message is only stored, not processed as in the tests, because the example mounts
        // the sheet itself.
        const task = fakeStreakTask()
        task.reward.value.amount = 300
        streakStore.updateState([], [{ type: StreakMessageType.DAILY_STREAK_TASK_COMPLETED, task }])
      }}
    >
      <DailyStreakTaskCompletedBottomSheet />
    </InSheet>
  ),
  Locked: () => (
    <InSheet>
      <LockedStreaksBottomSheet />
    </InSheet>
  ),
  'None yet': () => (
    <InSheet prepare={fillStreaks}>
      <NoStreaksBottomSheet />
    </InSheet>
  ),
  Running: () => (
    <InSheet prepare={fillStreaks}>
      <ActiveStreaksBottomSheet />
    </InSheet>
  ),
  Rows: () => {
    const streak = dummyStreak()
    // Where this is today's task, 120 of 300 fills the bar to 0.4.
    streak.tasks[0] = fakeStreakTask({ progress: { progress: 120, goal: 300 } })
    // The cards are named outright, so one streak can pose in every state. The last has no app,
    // which shows the placeholders.
    return (
      <View style={{ gap: 12 }}>
        <StreakReadyCard streak={streak} app={streakGames[0]} />
        <StreakInProgressCard streak={streak} app={streakGames[1]} />
        <StreakCompletedCard streak={streak} app={streakGames[2]} />
        <StreakCompletedCard streak={streak} />
      </View>
    )
  },
}
