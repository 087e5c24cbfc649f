/*
 * Passes the isSecondVersion flag on to the payout repository and returns the exchange rate it
 * gives.
 */
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'

export class GetExchangeRateUseCase {
  static readonly needs = ['PayoutRepository'] as const

  constructor(private readonly payouts: PayoutRepository) {}

  call(isSecondVersion: boolean) {
    return this.payouts.getExchangeRate(isSecondVersion)
  }
}
