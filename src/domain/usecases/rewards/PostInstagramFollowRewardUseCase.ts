/*
 * Posts the reward request for an Instagram follow through the reward repository and returns its
 * answer, the request passing through unchanged.
 */
import type { RewardRepository } from '@/data/repositories/RewardRepository'
import type { FollowRewardRequest } from '@/data/sources/RewardDataSource'

export class PostInstagramFollowRewardUseCase {
  static readonly needs = ['RewardRepository'] as const

  constructor(private readonly rewards: RewardRepository) {}

  call(request: FollowRewardRequest) {
    return this.rewards.postInstagramFollowReward(request)
  }
}
