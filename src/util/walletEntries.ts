import type { WalletEntriesData } from '@/core/backendRecords'
import { getLogger } from '@/core/moduleLogger'
import type { PartnerApp } from '@/core/partnerApp'
import { WalletEntryType } from '@/core/walletEntries'
import { getDayKey, readInstant } from './dates'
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
  return events.flatMap(({ receivedAt, coins, processAt }) => {
    const createdOn = readEntryDate(receivedAt)?.toISOString()
    if (!createdOn) return []
    return {
      createdOn,
      type: WalletEntryType.IN_APP_PURCHASE,
      elementCount: 1,
      value: { amount: Number(coins), currency: 'coins' },
      extra: { appId: packageName, appName: name, appIcon: iconUrl },
      status: 'pending',
      processedAt: processAt ? readInstant(processAt).getTime() : undefined,
    }
  })
}

/** One section for each day, in the order in which the days first come. */
export function groupEntriesByDate(entries: ListedWalletEntry[]): WalletSection[] {
  const sections = toSections(entries, ({ createdOn }) => {
    const date = readEntryDate(createdOn)
    return date ? getDayKey(date) : ''
  })
  return sections.filter(({ title }) => title !== '')
}

/** An entry whose date can't be read is left out, so that the rest of the history still shows. */
function readEntryDate(text: string): Date | undefined {
  const date = readInstant(text)
  if (!Number.isNaN(date.getTime())) return date
  getLogger().warn(`Left out a wallet entry with the date "${text}"`)
  return undefined
}
