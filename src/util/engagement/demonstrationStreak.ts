/*
 * Builds streak data from constants: a single task with defaults that a caller can override, and a
 * fourteen-day streak made by mapping the coin table over that task. The length of the table sets
 * the number of days, and the index of an entry gives its task's position, date and milestone.
 */
import { MilestoneType, type Streak, StreakRewardType, type StreakTask, StreakTaskType } from '@/core/engagement'
import { addDays, startOfDay } from '../dates'

const COINS_BY_DAY = [100, 100, 200, 200, 300, 300, 2000, 300, 300, 300, 300, 300, 300, 4000]
const MILESTONES: Partial<Record<number, MilestoneType>> = { 7: MilestoneType.Pink, 14: MilestoneType.Green }

const pays = (amount: number) => ({
  type: StreakRewardType.MONEY,
  claimed: false,
  value: { currency: 'coins', amount },
})

/**
 * The overrides are spread last and not merged deeply, so a given reward or progress replaces the
 * whole default object.
 */
export function fakeStreakTask(overrides: Partial<StreakTask> = {}): StreakTask {
  return {
    id: 'task',
    completed: false,
    position: 1,
    name: 'Play 5 minutes',
    day: startOfDay(new Date()),
    type: StreakTaskType.PLAYTIME,
    isMilestone: false,
    milestoneType: MilestoneType.None,
    progress: { goal: 300, progress: 0 },
    reward: pays(100),
    ...overrides,
  }
}

/** What the streak screens show behind their lock: two weeks from today, nothing done yet. */
export function dummyStreak(): Streak {
  const today = startOfDay(new Date())
  const tasks = COINS_BY_DAY.map((coins, index) => {
    const position = index + 1
    // Positions count from 1: index 6 is day 7, pink with 2000 coins. A day missing from the map
    // gives undefined, which becomes None below.
    const milestoneType = MILESTONES[position]
    return fakeStreakTask({
      id: `task-${position}`,
      position,
      day: addDays(today, index),
      isMilestone: milestoneType !== undefined,
      milestoneType: milestoneType ?? MilestoneType.None,
      reward: pays(coins),
    })
  })
  return { id: 'active-streak', appId: 'com.example.game', createdAt: today.toISOString(), tasks }
}
