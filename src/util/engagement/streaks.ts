import type { Streak, StreakTask } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { isToday, readInstant } from '../dates'
import { capitalizeWord } from '../texts'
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

export function sumRewards(tasks: StreakTask[]): number {
  return tasks.reduce((coins, { reward }) => coins + (reward?.value?.amount ?? 0), 0)
}

/** What tasks that are still to do will pay. */
export function sumOpenRewards(tasks: StreakTask[]): number {
  return sumRewards(tasks.filter(({ completed }) => !completed))
}

export function getTodaysRewardFromAllStreaks(streaks: Streak[] = []): number {
  return sumOpenRewards(streaks.flatMap(streak => getTodaysTask(streak) ?? []))
}

export function sortStreaks(streaks: Streak[]): Streak[] {
  return [...streaks].sort(
    (one, other) => one.createdAt.localeCompare(other.createdAt) || one.appId.localeCompare(other.appId),
  )
}

/** "Day 5", or "Day 5/14". */
export function formatStreakDay(day: number | string): string {
  return `${capitalizeWord(i18n.t('DAY'))} ${day}`
}

/** "01:30 / 05:00": both sides have the fields that the goal needs. */
export function formatProgressBarDesc(progress: number, goal: number): string {
  const goalSeconds = Math.floor(goal / SEC_TO_MS)
  const sides = [Math.floor(progress / SEC_TO_MS), goalSeconds]
  return sides.map(seconds => formatSecondsBeside(goalSeconds, seconds)).join(' / ')
}
