import type { WalletEntriesData } from '@/core/backendRecords'

/** What the wallet holds of one game. */
export function getEntriesOfGame(wallet: readonly WalletEntriesData[], packageName: string): WalletEntriesData[] {
  return wallet.filter(({ extra }) => extra?.appId === packageName)
}
