import type { Streak, StreakTask } from '@/core/engagement'
import { isToday, readInstant } from '../dates'
import { formatSecondsBeside, SEC_TO_MS } from '../timeTexts'

export const isStreaksEnabled = false

/** Turns a day that came as text, such as "2024-05-01 00:00:00 +0000 UTC", into that day on the phone's calendar. */
export function sanitizeTask(task: StreakTask) {
  if (typeof task.day === 'string') task.day = readInstant(task.day.split(' ')[0])
}

export function getTodaysTask(streak?: Streak): StreakTask | undefined {
  return streak?.tasks.find(({ day }) => isToday(readInstant(day)))
}

export function hasCompletedTodaysTask(streak?: Streak): boolean {
  return getTodaysTask(streak)?.completed ?? false
}

/** The coins that today's open tasks still pay. */
export function getTodaysRewardFromAllStreaks(streaks: Streak[] = []): number {
  return streaks
    .map(getTodaysTask)
    .reduce((coins, task) => coins + (task && !task.completed ? task.reward.value.amount : 0), 0)
}

export function sortStreaks(streaks: Streak[]): Streak[] {
  return [...streaks].sort(
    (one, other) => one.createdAt.localeCompare(other.createdAt) || one.appId.localeCompare(other.appId),
  )
}

/** "01:30 / 05:00": both sides have the fields that the goal needs. */
export function formatProgressBarDesc(progress: number, goal: number): string {
  const goalSeconds = Math.floor(goal / SEC_TO_MS)
  const sides = [Math.floor(progress / SEC_TO_MS), goalSeconds]
  return sides.map(seconds => formatSecondsBeside(goalSeconds, seconds)).join(' / ')
}
