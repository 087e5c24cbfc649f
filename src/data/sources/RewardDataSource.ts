/*
 * Claims rewards and reads their state: coins for playtime, boosters for all games or for one, the
 * welcome bonus and the rewards for promo mail and following on Instagram. Each method is a single
 * request, and nothing is remembered between them, so after a claim the caller has to ask again
 * for the new state. Single records are unwrapped with body(), the list of game boosters with
 * list().
 */
import type { Amount, WelcomeBonusData } from '@/core/backendRecords'
import type { GamePlaytime } from '@/core/usage'
import type { Contract } from '@/util/streams'
import { pathTo } from '../api/pathTo'
import { body, list, type RxRemoteProvider } from '../api/RxAxiosProvider'

/** A time that was never set lies in year 1. */
export interface BoosterReward {
  /**
   * A text and not a Date, like the other times here; parse it before comparing. An unset one then
   * simply lies in the past.
   */
  endTime: string
  coolDownEndTime: string
  factor: number
}

export interface GameBooster extends BoosterReward {
  packageId: string
  lastBoostChance: string
}

/**
 * The caller chooses both the reason and the amount; they are posted as they are.
 */
export interface FollowRewardRequest {
  /** The kind of wallet entry to book. */
  reason: string
  value: Amount
}

export class RewardDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  /**
   * Sends all claims in one request, so they succeed or fail together as far as the caller can
   * see.
   */
  addBatchPlaytime = (claims: GamePlaytime[]) =>
    this.api.post<unknown>('/reward/v1/create/batch/qvplaytime', claims).pipe(body())
  getLastClaimedAt = () =>
    this.api.get<{ lastClaimedAt?: string }>('/reward/v1/create/batch/qvplaytime/last-claimed-utc').pipe(body())
  /** `ba` names the apps that the boost leaves out. */
  applyBoostReward = (request: { ba: string[] }) =>
    this.api.post<BoosterReward>('/reward/v1/booster', request).pipe(body())
  /** No value while no booster runs. */
  getCurrentBoostReward = (rewardType: string) =>
    this.api.get<BoosterReward | undefined>(pathTo`/reward/v1/booster?rewardType=${rewardType}`).pipe(body())
  getGameBoosters = () => this.api.get<GameBooster[]>('/reward/v1/booster/per-game').pipe(list())
  /**
   * Names the game in the body and yields the booster of that game alone, not the list that
   * getGameBoosters gives.
   */
  requestGameBooster = (packageId: string) =>
    this.api.post<GameBooster>('/reward/v1/booster/per-game', { packageId }).pipe(body())
  requestWelcomeBonus = () => this.api.post<Amount>('/reward/v1/welcome-bonus', {}).pipe(body())
  /**
   * The same path as requestWelcomeBonus, but with GET: this one reads whether the bonus was
   * received, the other asks for it.
   */
  getReceivedWelcomeBonus = () =>
    this.api.get<WelcomeBonusData & { welcomeBonusReceived: boolean }>('/reward/v1/welcome-bonus').pipe(body())
  getPromoMailReward = () => this.api.get<Amount>('/auth/v1/promo/mail/reward').pipe(body())
  postInstagramFollowReward = (request: FollowRewardRequest) =>
    this.api.post<unknown>('/reward/v1/create/followBonusInstagram', request).pipe(body())
}

export type RewardDataSource = Contract<RewardDataSourceImpl>
