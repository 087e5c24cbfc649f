import { runInAction } from 'mobx'
import { View } from 'react-native'
import { StreakMessageType } from '@/core/engagement'
import { iconOf, SIMULATED_APPS } from '@/platform/simulated/games'
import { InSheet } from '@/testing/InSheet'
import { makePartnerApp } from '@/testing/records'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { dummyStreak, fakeStreakTask } from '@/util/engagement/demonstrationStreak'
import { ActiveStreaksBottomSheet } from './ActiveStreaksBottomSheet'
import { DailyStreakTaskCompletedBottomSheet } from './DailyStreakTaskCompletedBottomSheet'
import { LockedStreaksBottomSheet } from './LockedStreaksBottomSheet'
import { NoStreaksBottomSheet } from './NoStreaksBottomSheet'
import { StreakCompletedCard, StreakInProgressCard, StreakReadyCard } from './streakRows'

const games = SIMULATED_APPS.slice(0, 3).map(app => makePartnerApp({ ...app, iconUrl: iconOf(app) }))

function offerGames({ offerWallStore, installedAppsStore }: Dependencies) {
  runInAction(() => {
    offerWallStore.allPartnerApps = games
    installedAppsStore.installedApps = games
  })
}

export const examples = {
  'Task completed': () => (
    <InSheet
      prepare={({ streakStore }) => {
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
    <InSheet prepare={offerGames}>
      <NoStreaksBottomSheet />
    </InSheet>
  ),
  Running: () => (
    <InSheet
      prepare={stores => {
        offerGames(stores)
        stores.streakStore.updateState([{ ...dummyStreak(), appId: games[0].packageName }], [])
      }}
    >
      <ActiveStreaksBottomSheet />
    </InSheet>
  ),
  Rows: () => {
    const streak = dummyStreak()
    streak.tasks[0] = fakeStreakTask({ progress: { progress: 120, goal: 300 } })
    return (
      <View style={{ gap: 12 }}>
        <StreakReadyCard streak={streak} app={games[0]} />
        <StreakInProgressCard streak={streak} app={games[1]} />
        <StreakCompletedCard streak={streak} app={games[2]} />
        <StreakCompletedCard streak={streak} />
      </View>
    )
  },
}
