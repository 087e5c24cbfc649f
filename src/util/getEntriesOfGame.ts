import type { WalletEntriesData } from '@/core/backendRecords'
import { groupBy } from './lists'

type Entries = readonly WalletEntriesData[]

const walletsByGame = new WeakMap<Entries, Map<string | undefined, Entries>>()

/**
 * What the wallet holds of one game. Screens ask this for each of their games, and a wallet may be long, so it is
 * sorted by game only once: a wallet that changes must become a new list.
 */
export function getEntriesOfGame(wallet: Entries, packageName: string): Entries {
  const byGame = walletsByGame.get(wallet) ?? groupBy(wallet, ({ extra }) => extra?.appId)
  walletsByGame.set(wallet, byGame)
  return byGame.get(packageName) ?? []
}
