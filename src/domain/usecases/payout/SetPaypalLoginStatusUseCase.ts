/*
 * Saves the PayPal login status through the payout repository, with or without a provider.
 */
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'
import type { PayoutType } from '@/util/payout/payoutTypes'

export class SetPaypalLoginStatusUseCase {
  static readonly needs = ['PayoutRepository'] as const

  constructor(private readonly payouts: PayoutRepository) {}

  /** A status alone counts for all providers. */
  call(login: boolean | { status: boolean; provider: PayoutType }) {
    // A bare boolean names no provider, so the second argument is left out.
    if (typeof login === 'boolean') return this.payouts.setPaypalLoginStatus(login)
    return this.payouts.setPaypalLoginStatus(login.status, login.provider)
  }
}
