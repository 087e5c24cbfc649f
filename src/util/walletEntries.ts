import type { WalletEntriesData } from '@/core/backendRecords'
import type { PartnerApp } from '@/core/partnerApp'
import { WalletEntryType } from '@/core/walletEntries'
import { getDayKey, readInstant } from './dates'
import { readDateTime } from './dateTexts'
import { type Section, toSections } from './lists'

/** An entry as the wallet's lists show it. */
export type ListedWalletEntry = WalletEntriesData & {
  /** "pending" for a reward that isn't paid yet. */
  status?: string
  /** When a pending reward is due, in milliseconds since 1970. */
  processedAt?: number
}

/** Its title is the local day, "2024-05-01". */
export type WalletSection = Section<ListedWalletEntry>

export function getTotalEarnedCoins(entries: WalletEntriesData[]): number {
  return entries.reduce((coins, { value }) => (value.amount > 0 ? coins + value.amount : coins), 0)
}

/** Names the games behind the entries and adds the purchase rewards that are still to come, newest first. */
export function mergeAppsWithWalletEntries(
  entries: WalletEntriesData[],
  installedApps: PartnerApp[],
): ListedWalletEntry[] {
  const namesByPackage = new Map(
    installedApps.map(({ packageName, name, iconUrl }) => [packageName, { appName: name, appIcon: iconUrl }]),
  )
  const namedEntries = entries.map(entry => {
    const names = entry.extra?.appId && namesByPackage.get(entry.extra.appId)
    // A spread with fields after it takes ten times as long, which a long history would feel.
    return names ? { ...entry, extra: Object.assign({}, entry.extra, names) } : entry
  })
  return [...namedEntries, ...installedApps.flatMap(getPendingEntries)].sort((one, other) => {
    if (one.createdOn === other.createdOn) return 0
    return one.createdOn < other.createdOn ? 1 : -1
  })
}

function getPendingEntries({ packageName, name, iconUrl, eventConfigs }: PartnerApp): ListedWalletEntry[] {
  const events = eventConfigs?.inAppPurchaseRewardConfig?.pendingRewards?.events ?? []
  return events.map(({ receivedAt, coins, processAt }) => ({
    createdOn: readInstant(receivedAt).toISOString(),
    type: WalletEntryType.IN_APP_PURCHASE,
    elementCount: 1,
    value: { amount: Number(coins), currency: 'coins' },
    extra: { appId: packageName, appName: name, appIcon: iconUrl },
    status: 'pending',
    processedAt: readInstant(processAt).getTime(),
  }))
}

/** One section for each day, in the order in which the days first come. */
export function groupEntriesByDate(entries: ListedWalletEntry[]): WalletSection[] {
  return toSections(entries, ({ createdOn }) => getDayKey(readDateTime(createdOn)))
}
