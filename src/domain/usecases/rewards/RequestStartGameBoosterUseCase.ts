/*
 * Requests a game booster for one package ID from the reward repository and returns its answer.
 */
import type { RewardRepository } from '@/data/repositories/RewardRepository'

export class RequestStartGameBoosterUseCase {
  static readonly needs = ['RewardRepository'] as const

  constructor(private readonly rewards: RewardRepository) {}

  call(packageId: string) {
    return this.rewards.requestGameBooster(packageId)
  }
}
