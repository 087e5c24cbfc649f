/*
 * Forwards questions about wallet, balances and account level, and the transfer out of the vault,
 * to the wallet source. Its operations are arrow functions, so they keep their object when passed
 * on alone.
 */
import type { VaultEntriesData } from '@/core/backendRecords'
import type { Contract } from '@/util/streams'
import type { WalletDataSource } from '../sources/WalletDataSource'

export class WalletRepositoryImpl {
  static readonly needs = ['WalletDataSource'] as const

  constructor(private readonly remote: WalletDataSource) {}

  getWallet = () => this.remote.getWallet()
  getBalance = () => this.remote.getBalance()
  getAccountLevelInfo = () => this.remote.getAccountLevelInfo()
  transferAllFromVault = (entries: VaultEntriesData[]) => this.remote.transferAllFromVault(entries)
  getVaultBalance = () => this.remote.getVaultBalance()
}

export type WalletRepository = Contract<WalletRepositoryImpl>
