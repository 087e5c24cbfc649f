/*
 * Asks the reward repository for the current boost reward of one type, named by a string.
 */
import type { RewardRepository } from '@/data/repositories/RewardRepository'

export class GetCurrentBoosterRewardUseCase {
  static readonly needs = ['RewardRepository'] as const

  constructor(private readonly rewards: RewardRepository) {}

  call(rewardType: string) {
    return this.rewards.getCurrentBoostReward(rewardType)
  }
}
