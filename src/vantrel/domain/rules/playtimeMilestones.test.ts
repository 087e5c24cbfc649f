/*
 * Checks the running total of coins at the six milestones and how many of them count as completed,
 * for ordered, reversed, unpaid and paid levels.
 */
import { getPlaytimeMilestones } from './playtimeMilestones'

const makeLevels = (steps: [seconds: number, coins: number][], paidLevels: number) =>
  steps.map(([seconds, value], index) => ({
    level: index + 1,
    seconds,
    value,
    rewardedAt: index < paidLevels ? '2024-05-01T10:00:00Z' : undefined,
  }))

/**
 * Seconds are the length of each level, so these four end at 600, 1800, 3600 and 10800. The
 * milestone at 3600 seconds thus has 10 + 20 + 40 = 70 coins, but isn't completed: its third level
 * is unpaid.
 */
const FOUR = makeLevels(
  [
    [600, 10],
    [1200, 20],
    [1800, 40],
    [7200, 100],
  ],
  2,
)

test.each([
  ['only whole levels count', FOUR, [30, 70, 170, 170, 170, 170], 1],
  ['levels may come in any order', FOUR.toReversed(), [30, 70, 170, 170, 170, 170], 1],
  ['without a level there is nothing to complete', makeLevels([[3600, 50]], 0), [0, 50, 50, 50, 50, 50], 0],
  ['the last level completes all that follows', makeLevels([[3600, 50]], 1), [0, 50, 50, 50, 50, 50], 5],
])('%s', (_, levels, coins, completed) => {
  const milestones = getPlaytimeMilestones(levels)
  expect(milestones.map(milestone => milestone.coins)).toEqual(coins)
  expect(milestones.filter(({ isCompleted }) => isCompleted)).toHaveLength(completed)
})
