/*
 * Requests a PayPal payout for the chosen option from the payout repository and returns its answer
 * unchanged.
 */
import type { PayoutId } from '@/core/backendRecords'
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'

export class PerformPaypalPayoutUseCase {
  static readonly needs = ['PayoutRepository'] as const

  constructor(private readonly payouts: PayoutRepository) {}

  call(option: PayoutId) {
    return this.payouts.performPaypalPayoutRequest(option)
  }
}
