/*
 * Posts the reward request for a Facebook follow through the affiliate repository; the Instagram
 * counterpart goes through the reward repository.
 */
import type { AffiliateRepository } from '@/data/repositories/AffiliateRepository'
import type { FollowRewardRequest } from '@/data/sources/RewardDataSource'

export class PostFacebookFollowRewardUseCase {
  static readonly needs = ['AffiliateRepository'] as const

  constructor(private readonly referrals: AffiliateRepository) {}

  call(request: FollowRewardRequest) {
    return this.referrals.postFacebookFollowReward(request)
  }
}
