/*
 * Requests the welcome bonus from the reward repository; the caller has nothing to supply.
 */
import type { RewardRepository } from '@/data/repositories/RewardRepository'

export class RequestWelcomeBonusUseCase {
  static readonly needs = ['RewardRepository'] as const

  constructor(private readonly rewards: RewardRepository) {}

  call() {
    return this.rewards.requestWelcomeBonus()
  }
}
