import { AppDependencies } from '@/core/AppDependencies'
import type { RewardRepository } from '@/data/repositories/RewardRepository'

export class ApplyBoosterRewardUseCase {
  static readonly needs = [AppDependencies.RewardRepository] as const

  constructor(private readonly rewards: RewardRepository) {}

  call(request: { blacklistedApps: string[] }) {
    return this.rewards.applyBoostReward(request)
  }
}
