/*
 * Reads the wallet, the balances and the loyalty level from the backend, and moves entries out of
 * the vault. What is read is checked against a shape before a caller gets it, while the answer to
 * a transfer stays unknown.
 */
import * as t from 'io-ts'
import { map } from 'rxjs'
import type { Amount, VaultEntriesData, WalletData, WalletEntriesData } from '@/core/backendRecords'
import type { AccountLevelInfo } from '@/core/walletEntries'
import type { Contract } from '@/util/streams'
import { Coins, expectShape, keepReadable } from '../api/answerShapes'
import { toPhoneTime } from '../api/backendClock'
import { body, type RxRemoteProvider } from '../api/RxAxiosProvider'

/**
 * An io-ts type lets further fields through, so this checks the balance alone; the entries are
 * held against WalletEntry separately.
 */
const Wallet = t.type({ balance: Coins })
const WalletEntry = t.type({ createdOn: t.string, value: Coins })
const AccountLevel = t.type({ loyaltyCoins: t.number, levels: t.UnknownRecord })

export class WalletDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  /**
   * An answer of null or undefined is accepted and handed on as it is, without entries.
   */
  getWallet = () =>
    this.api.get<WalletData>('/wallet/v2/wallet/compact').pipe(
      body(),
      expectShape(t.union([Wallet, t.undefined, t.null])),
      map(wallet => wallet && { ...wallet, entries: keepReadable(WalletEntry, wallet.entries).map(placeOnPhonesDay) }),
    )
  getBalance = () => this.api.get<Amount>('/wallet/v1/wallet/balance').pipe(body(), expectShape(Coins))
  getAccountLevelInfo = () =>
    this.api.get<AccountLevelInfo>('/wallet/v2/loyalty-level-info').pipe(body(), expectShape(AccountLevel))
  /** An empty list moves everything. */
  transferAllFromVault = (entries: VaultEntriesData[]) =>
    this.api.post<unknown>('/wallet/v1/vault/transfer/entries', { entries }).pipe(body())
  getVaultBalance = () => this.api.get<Amount>('/wallet/v1/vault/balance').pipe(body(), expectShape(Coins))
}

/**
 * The class above can use this constant because it is read only when an answer arrives, after the
 * module has loaded.
 */
const placeOnPhonesDay = (entry: WalletEntriesData) => ({ ...entry, createdOn: toPhoneTime(entry.createdOn) })

export type WalletDataSource = Contract<WalletDataSourceImpl>
