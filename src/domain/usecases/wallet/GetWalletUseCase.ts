/*
 * Asks the wallet repository for the wallet and returns its answer as it comes.
 */
import type { WalletRepository } from '@/data/repositories/WalletRepository'

export class GetWalletUseCase {
  static readonly needs = ['WalletRepository'] as const

  constructor(private readonly wallet: WalletRepository) {}

  call() {
    return this.wallet.getWallet()
  }
}
