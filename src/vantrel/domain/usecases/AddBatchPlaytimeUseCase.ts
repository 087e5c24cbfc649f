/*
 * Hands a batch of playtime to the reward repository and returns its answer as it is, without
 * catching failures.
 */
import type { GamePlaytime } from '@/core/usage'
import type { RewardRepository } from '@/data/repositories/RewardRepository'

export class AddBatchPlaytimeUseCase {
  static readonly needs = ['RewardRepository'] as const

  constructor(private readonly rewards: RewardRepository) {}

  call(batch: GamePlaytime[]) {
    return this.rewards.addBatchPlaytime(batch)
  }
}
