/*
 * Passes on what the reward repository gives as the time of the last claim.
 */
import type { RewardRepository } from '@/data/repositories/RewardRepository'

export class GetLastClaimedAtUseCase {
  static readonly needs = ['RewardRepository'] as const

  constructor(private readonly rewards: RewardRepository) {}

  call() {
    return this.rewards.getLastClaimedAt()
  }
}
