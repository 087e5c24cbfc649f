/*
 * Applies the boost reward through the reward repository, passing on the list of blacklisted apps.
 */
import type { RewardRepository } from '@/data/repositories/RewardRepository'

export class ApplyBoosterRewardUseCase {
  static readonly needs = ['RewardRepository'] as const

  constructor(private readonly rewards: RewardRepository) {}

  call(request: { blacklistedApps: string[] }) {
    return this.rewards.applyBoostReward(request)
  }
}
