import type { WalletEntriesData } from '@/core/backendRecords'
import type { GamePlaytime } from '@/core/usage'
import { WalletEntryType } from '@/core/walletEntries'
import { isToday } from '@/util/dates'
import { mayStillBeBooked, type SentRequest, sumWhenBooked } from '@/util/sentRequests'
import { getTimePaidToday } from './playtimeClaim'

const MINUTE = 60_000

/** Minutes of one game, as they are noted on the phone before they are claimed. All but the time in milliseconds of play. */
export interface SentClaim extends SentRequest {
  packageId: string
  /** The backend said yes. */
  isAccepted: boolean
}

export function noteClaims(batch: GamePlaytime[], entries: readonly WalletEntriesData[], sentAt: number): SentClaim[] {
  const paid = getTimePaidToday(entries)
  return batch.map(({ packageId, playtime }) => ({
    packageId,
    sentAt,
    shownBefore: paid.get(packageId) ?? 0,
    amount: playtime,
    isAccepted: false,
  }))
}

/**
 * Whether its minutes mustn't be claimed again: after a yes until the phone's day ends, else until it must have been
 * booked. When the phone's clock is set, the play that it remembers moves along, and so does the claim.
 */
export function counts(claim: SentClaim, now: number): boolean {
  const phoneIsAhead = Date.now() - now
  return isToday(new Date(claim.sentAt + phoneIsAhead)) && (claim.isAccepted || mayStillBeBooked(claim, now))
}

/** Entries as the wallet will have them once it shows what was claimed. */
export function getEntriesToCome(
  claims: readonly SentClaim[],
  entries: readonly WalletEntriesData[],
  coinsPerMinute: number,
  now: number,
): WalletEntriesData[] {
  const paid = getTimePaidToday(entries)
  const counting = claims.filter(claim => counts(claim, now))
  return [...new Set(counting.map(({ packageId }) => packageId))].flatMap(appId => {
    const claimed = sumWhenBooked(counting.filter(({ packageId }) => packageId === appId))
    const missing = claimed - (paid.get(appId) ?? 0)
    if (missing <= 0) return []
    return {
      type: WalletEntryType.QUORVANE_PLAYTIME,
      createdOn: new Date().toISOString(),
      elementCount: 1,
      value: { amount: Math.floor((missing / MINUTE) * coinsPerMinute), currency: 'coins' },
      extra: { appId, played: missing / 1000 },
    }
  })
}
