/*
 * Takes the payout ID and the email in one object and hands them to the repository's Coinbase
 * request as separate arguments.
 */
import type { PayoutId } from '@/core/backendRecords'
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'

export class PerformCoinbasePayoutUseCase {
  static readonly needs = ['PayoutRepository'] as const

  constructor(private readonly payouts: PayoutRepository) {}

  call({ payoutId, email }: { payoutId: PayoutId; email: string }) {
    return this.payouts.performCoinbasePayoutRequest(payoutId, email)
  }
}
