/*
 * Reads the PayPal login status from the payout repository; the provider is optional and passed on
 * even when undefined.
 */
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'
import type { PayoutType } from '@/util/payout/payoutTypes'

export class GetPaypalLoginStatusUseCase {
  static readonly needs = ['PayoutRepository'] as const

  constructor(private readonly payouts: PayoutRepository) {}

  call(provider?: PayoutType) {
    return this.payouts.getPaypalLoginStatus(provider)
  }
}
