/*
 * Hands the data of a new HyperWallet user to the payout repository and returns the answer; the
 * record passes through unchanged.
 */
import type { HyperWalletUserDataCreate } from '@/core/backendRecords'
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'

export class CreateHyperWalletUserUseCase {
  static readonly needs = ['PayoutRepository'] as const

  constructor(private readonly payouts: PayoutRepository) {}

  call(user: HyperWalletUserDataCreate) {
    return this.payouts.createHyperWalletUser(user)
  }
}
