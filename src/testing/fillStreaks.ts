import { runInAction } from 'mobx'
import { container } from '@/core/container'
import type { Streak } from '@/core/engagement'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { addDays, startOfDay } from '@/util/dates'
import { dummyStreak } from '@/util/engagement/demonstrationStreak'
import { findPartnerGame, installedFor } from './partnerGames'

/** The first three are installed. */
export const streakGames = SIMULATED_APPS.slice(0, 5).map(({ name }, index) =>
  findPartnerGame(name, index < 3 ? installedFor(9) : undefined),
)

/** Two weeks of which so many days are over, all of them played. */
export function makeStreak(appId: string, daysOver: number, isTodayDone = false): Streak {
  const { tasks, ...streak } = dummyStreak()
  const start = addDays(startOfDay(new Date()), -daysOver)
  return {
    ...streak,
    appId,
    tasks: tasks.map((task, index) => {
      const completed = index < daysOver || (index === daysOver && isTodayDone)
      const progress = completed ? 300 : index === daysOver ? 150 : 0
      return { ...task, completed, day: addDays(start, index), progress: { goal: 300, progress } }
    }),
  }
}

const [game, doneGame] = streakGames

/** As a load leaves the stores of an unlocked user with two streaks of installed games, and room for a third. */
export function fillStreaks() {
  const streakStore = container.resolve('StreakStore')
  runInAction(() => {
    container.resolve('InstalledAppsStore').installedApps = streakGames.slice(0, 3)
    Object.assign(container.resolve('OfferwallStore'), {
      allPartnerApps: streakGames.slice(3),
      usagePermissionAccepted: true,
    })
    streakStore.setStreaksUnlocked(true)
    streakStore.configMaxStreaks = 3
    Reflect.get(streakStore, 'streaksLoad').setHasLoaded(true)
    streakStore.updateState([makeStreak(game.packageName, 4), makeStreak(doneGame.packageName, 8, true)], [])
  })
}
