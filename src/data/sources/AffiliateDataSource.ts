/*
 * Reads the reward for following on Facebook from the remote configuration and claims it with a
 * separate request. A configured 0 becomes '0', since ?? replaces only null and undefined.
 */
import { map } from 'rxjs'
import type { RemoteConfiguration } from '@/core/remoteConfiguration'
import type { Contract } from '@/util/streams'
import type { RxRemoteProvider } from '../api/RxAxiosProvider'
import type { FollowRewardRequest } from './RewardDataSource'

export class AffiliateDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  /** The reward as text, empty when there is none. */
  getFacebookFollowConfig = () =>
    this.api
      .get<RemoteConfiguration>('/config/v1/configs?keys=followBonusFaceBook')
      .pipe(map(({ data }) => String(data.followBonusFaceBook ?? '')))
  /**
   * The answer's body is dropped: subscribers get one undefined as the sign of success, and a
   * failed request still reaches them as an error.
   */
  postFacebookFollowReward = (request: FollowRewardRequest) =>
    this.api.post('/reward/v1/create/followBonusFaceBook', request).pipe(map(() => undefined))
}

export type AffiliateDataSource = Contract<AffiliateDataSourceImpl>
