import type { Amount, VaultEntriesData, WalletData } from '@/core/backendRecords'
import type { AccountLevelInfo } from '@/core/walletEntries'
import type { Contract } from '@/util/streams'
import { body, type RxRemoteProvider } from '../api/RxAxiosProvider'

export class WalletDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  getWallet = () => this.api.get<WalletData>('/wallet/v2/wallet/compact').pipe(body())
  getBalance = () => this.api.get<Amount>('/wallet/v1/wallet/balance').pipe(body())
  getAccountLevelInfo = () => this.api.get<AccountLevelInfo>('/wallet/v2/loyalty-level-info').pipe(body())
  /** An empty list moves everything. */
  transferAllFromVault = (entries: VaultEntriesData[]) =>
    this.api.post<unknown>('/wallet/v1/vault/transfer/entries', { entries }).pipe(body())
  getVaultBalance = () => this.api.get<Amount>('/wallet/v1/vault/balance').pipe(body())
}

export type WalletDataSource = Contract<WalletDataSourceImpl>
