/*
 * Hands the new account level, a string, to the payout repository and returns its answer.
 */
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'

export class SetAccountLevelStatusUseCase {
  static readonly needs = ['PayoutRepository'] as const

  constructor(private readonly payouts: PayoutRepository) {}

  call(level: string) {
    return this.payouts.setAccountLevel(level)
  }
}
