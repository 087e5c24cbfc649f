/*
 * Fills in names and icons that playtime entries still lack after the partner games were merged
 * in, taking them from the phone's usage records by package.
 */
import type { WalletEntriesData } from '@/core/backendRecords'
import type { PartnerApp } from '@/core/partnerApp'
import type { UsageApp } from '@/core/usage'
import { WalletEntryType } from '@/core/walletEntries'
import { type ListedWalletEntry, mergeAppsWithWalletEntries } from '@/util/walletEntries'

/** Names the games behind all entries: the phone knows those that no partner game stands for. */
export function mergeAppsAndUsageWithWalletEntries(
  entries: WalletEntriesData[],
  installedApps: PartnerApp[],
  usage: readonly UsageApp[],
): ListedWalletEntry[] {
  const usedApps = new Map(usage.map(app => [app.packageName, app]))
  return mergeAppsWithWalletEntries(entries, installedApps).map(entry => {
    const { type, extra } = entry
    const app = type === WalletEntryType.QUORVANE_PLAYTIME && extra?.appId && usedApps.get(extra.appId)
    // An entry that lacks just one of the two goes on, and below each is filled separately, so
    // that what the entry already has stays.
    if (!app || (extra.appName && extra.appIcon)) return entry
    return { ...entry, extra: { ...extra, appName: extra.appName || app.appName, appIcon: extra.appIcon || app.icon } }
  })
}
