import type { RewardLevel } from '@/core/partnerApp'
import { findTotalCoinsAmount } from '@/util/games/coinAmounts'
import { isCompletedTask } from '@/util/games/tasks'

const HOUR = 3600
const MILESTONES = [HOUR / 2, HOUR, 3 * HOUR, 5 * HOUR, 7 * HOUR, 10 * HOUR]

/** What a game has paid in all after so much play, by the levels that can be reached until then. */
export function getPlaytimeMilestones(rewardConfig: readonly RewardLevel[]) {
  let end = 0
  const levels = [...rewardConfig]
    .sort((one, other) => one.level - other.level)
    .map(({ seconds, value: coins, rewardedAt }) => {
      end += seconds
      return { end, coins, rewardedAt }
    })
  return MILESTONES.map(seconds => {
    const reached = levels.filter(level => level.end <= seconds)
    return {
      seconds,
      coins: findTotalCoinsAmount(reached),
      isCompleted: reached.length > 0 && reached.every(isCompletedTask),
    }
  })
}
