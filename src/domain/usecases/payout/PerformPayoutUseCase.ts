/*
 * Hands a complete payout request to the payout repository in one piece and returns its answer to
 * the caller.
 */
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'
import type { PayoutRequest } from '@/data/sources/PayoutDataSource'

export class PerformPayoutUseCase {
  static readonly needs = ['PayoutRepository'] as const

  constructor(private readonly payouts: PayoutRepository) {}

  call(request: PayoutRequest) {
    return this.payouts.performPayoutRequest(request)
  }
}
