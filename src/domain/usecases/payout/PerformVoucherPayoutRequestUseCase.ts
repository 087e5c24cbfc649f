/*
 * Requests a voucher payout for the chosen option. Its dependency is named through the
 * AppDependencies constants, not by a plain string.
 */
import { AppDependencies } from '@/core/AppDependencies'
import type { PayoutId } from '@/core/backendRecords'
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'

export class PerformVoucherPayoutRequestUseCase {
  static readonly needs = [AppDependencies.PayoutRepository] as const

  constructor(private readonly payouts: PayoutRepository) {}

  call(option: PayoutId) {
    return this.payouts.performVoucherPayoutRequest(option)
  }
}
