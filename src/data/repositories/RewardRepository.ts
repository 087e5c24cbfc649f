/*
 * Forwards everything about rewards, boosters and bonuses to one backend source and returns its
 * answers untouched. It keeps no claims or results, so each call asks the source anew.
 */
import type { GamePlaytime } from '@/core/usage'
import type { Contract } from '@/util/streams'
import type { FollowRewardRequest, RewardDataSource } from '../sources/RewardDataSource'

export class RewardRepositoryImpl {
  static readonly needs = ['RewardDataSource'] as const

  constructor(private readonly remote: RewardDataSource) {}

  /**
   * The request names its list ba: blacklistedApps of ['a', 'b'] leaves as { ba: ['a', 'b'] }.
   */
  applyBoostReward = ({ blacklistedApps }: { blacklistedApps: string[] }) =>
    this.remote.applyBoostReward({ ba: blacklistedApps })
  getCurrentBoostReward = (rewardType: string) => this.remote.getCurrentBoostReward(rewardType)
  getGameBoosters = () => this.remote.getGameBoosters()
  requestGameBooster = (packageId: string) => this.remote.requestGameBooster(packageId)
  addBatchPlaytime = (claims: GamePlaytime[]) => this.remote.addBatchPlaytime(claims)
  getLastClaimedAt = () => this.remote.getLastClaimedAt()
  requestWelcomeBonus = () => this.remote.requestWelcomeBonus()
  /**
   * Reads the bonus with a GET, while requestWelcomeBonus sends a POST to the same path.
   */
  getWelcomeBonus = () => this.remote.getReceivedWelcomeBonus()
  getPromoMailReward = () => this.remote.getPromoMailReward()
  postInstagramFollowReward = (request: FollowRewardRequest) => this.remote.postInstagramFollowReward(request)
}

export type RewardRepository = Contract<RewardRepositoryImpl>
