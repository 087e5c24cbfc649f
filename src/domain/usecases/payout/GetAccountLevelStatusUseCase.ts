/*
 * Asks the payout repository for the account level and returns its answer as it comes.
 */
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'

export class GetAccountLevelStatusUseCase {
  static readonly needs = ['PayoutRepository'] as const

  constructor(private readonly payouts: PayoutRepository) {}

  call() {
    return this.payouts.getAccountLevel()
  }
}
