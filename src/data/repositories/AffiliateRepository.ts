/*
 * Passes the calls for the follow reward on to the data source, with results and failures
 * unchanged.
 */
import type { Contract } from '@/util/streams'
import type { AffiliateDataSource } from '../sources/AffiliateDataSource'
import type { FollowRewardRequest } from '../sources/RewardDataSource'

export class AffiliateRepositoryImpl {
  static readonly needs = ['AffiliateDataSource'] as const

  constructor(private readonly remote: AffiliateDataSource) {}

  /**
   * As arrow functions, these two keep their instance when handed around alone.
   */
  getFacebookFollowConfig = () => this.remote.getFacebookFollowConfig()
  postFacebookFollowReward = (request: FollowRewardRequest) => this.remote.postFacebookFollowReward(request)
}

export type AffiliateRepository = Contract<AffiliateRepositoryImpl>
