/*
 * Splits a Revolut request into the chosen option and the Revolut user, which the payout
 * repository takes as separate arguments.
 */
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'
import type { RevolutPayoutRequest } from '@/data/sources/PayoutDataSource'

export class PerformRevolutPayoutUseCase {
  static readonly needs = ['PayoutRepository'] as const

  constructor(private readonly payouts: PayoutRepository) {}

  call({ option, revolutUser }: RevolutPayoutRequest) {
    return this.payouts.performRevolutPayoutRequest(option, revolutUser)
  }
}
