/*
 * Hands the caller's vault entries to the repository, in their order and even when the list is
 * empty, and returns the result.
 */
import type { VaultEntriesData } from '@/core/backendRecords'
import type { WalletRepository } from '@/data/repositories/WalletRepository'

export class TransferAllFromVaultUseCase {
  static readonly needs = ['WalletRepository'] as const

  constructor(private readonly wallet: WalletRepository) {}

  call(entries: VaultEntriesData[]) {
    return this.wallet.transferAllFromVault(entries)
  }
}
