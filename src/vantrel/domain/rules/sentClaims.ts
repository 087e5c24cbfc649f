import type { WalletEntriesData } from '@/core/backendRecords'
import type { GamePlaytime } from '@/core/usage'
import { WalletEntryType } from '@/core/walletEntries'
import { getBackendTime } from '@/data/api/backendClock'
import { DAY_IN_MS, isToday, readInstant } from '@/util/dates'
import { getEntriesOfGame } from '@/util/getEntriesOfGame'
import { LONGEST_BOOKING, type SentRequest, sumWhenBooked } from '@/util/sentRequests'
import { getTimePaid, isPaidToday } from './playtimeClaim'

const MINUTE = 60_000

/**
 * Minutes of one game, as they are noted on the phone before they are claimed. All but the time in milliseconds of play.
 *
 * - They are taken from the play of the day on which they were sent, whenever the wallet shows them.
 * - The day's limit goes by the wallet's dates. Until it shows them, they count on the day on which they were sent.
 * - They have failed if the wallet, read ten minutes later, still lacks them; after a yes, not before their day is over.
 */
export interface SentClaim extends SentRequest {
  packageId: string
  /** The backend said yes. */
  isAccepted: boolean
  /**
   * `shownBefore` counts from here on, by the backend's clock. What the wallet lists of the time before is added at each
   * look: it may be less by then.
   */
  since: number
}

interface Wallet {
  entries: readonly WalletEntriesData[]
  /** By the backend's clock. */
  readAt: number
}

export function noteClaims(batch: GamePlaytime[], { entries }: Wallet): SentClaim[] {
  const sentAt = getBackendTime()
  const since = sentAt - DAY_IN_MS
  return batch.map(({ packageId, playtime }) => ({
    packageId,
    sentAt,
    since,
    shownBefore: readPayments(entries, packageId)(since),
    amount: playtime,
    isAccepted: false,
  }))
}

/** How much of a game's play the wallet shows as paid since a time by the backend's clock. */
function readPayments(entries: readonly WalletEntriesData[], appId: string) {
  const payments = getEntriesOfGame(entries, appId).map(entry => ({
    entry,
    paidAt: readInstant(entry.createdOn).getTime(),
  }))
  return (since: number) => {
    const start = toPhoneClock(since)
    return getTimePaid(payments.filter(({ paidAt }) => paidAt >= start).map(({ entry }) => entry)).get(appId) ?? 0
  }
}

const toPhoneClock = (time: number) => time + Date.now() - getBackendTime()

/** When the phone's clock is set, the play that it remembers moves along, and so do the claims. */
const isFromToday = ({ sentAt }: SentClaim) => isToday(new Date(toPhoneClock(sentAt)))

/** Even what was booked a day later is no longer taken from anything. */
export const isOutdated = ({ sentAt }: SentClaim) => Math.abs(getBackendTime() - sentAt) > 2 * DAY_IN_MS

/** Whether the wallet doesn't show yet what was claimed, or may have been. */
export const isUnderWay = (claims: readonly SentClaim[], wallet: Wallet) =>
  sumByGame(claims, wallet).some(({ shown, claimed }) => claimed > shown)

/**
 * One more entry for each game. With it, the wallet's entries of today tell what was claimed today: it adds what is on its
 * way, and takes away what was claimed before.
 */
export function getEntriesToAdd(
  claims: readonly SentClaim[],
  wallet: Wallet,
  coinsPerMinute: number,
): WalletEntriesData[] {
  return sumByGame(claims, wallet).map(({ appId, shown, shownToday, claimed, claimedBefore }) => ({
    type: WalletEntryType.QUORVANE_PLAYTIME,
    createdOn: new Date().toISOString(),
    elementCount: 1,
    value: {
      amount: Math.floor(((claimed - Math.max(shown, claimedBefore)) / MINUTE) * coinsPerMinute),
      currency: 'coins',
    },
    extra: { appId, played: (claimed - claimedBefore - shownToday) / 1000 },
  }))
}

/** For each game, what the wallet shows of all time, and what was claimed. */
function sumByGame(claims: readonly SentClaim[], { entries, readAt }: Wallet) {
  const paid = getTimePaid(entries)
  const paidToday = getTimePaid(entries.filter(isPaidToday))
  return [...new Set(claims.map(({ packageId }) => packageId))].map(appId => {
    const paidInAll = paid.get(appId) ?? 0
    const shownToday = paidToday.get(appId) ?? 0
    const getTimePaidSince = readPayments(entries, appId)
    const ofGame = claims
      .filter(({ packageId }) => packageId === appId)
      .map(claim => ({ ...claim, shownBefore: claim.shownBefore + paidInAll - getTimePaidSince(claim.since) }))
    // A wallet that can't be read doesn't show less than before.
    const shown = Math.max(paidInAll, ofGame[0].shownBefore)
    const counting = withoutFailed(ofGame, shown, readAt)
    return {
      appId,
      shown,
      shownToday,
      claimed: Math.max(shown, sumWhenBooked(counting)),
      claimedBefore: Math.max(shown - shownToday, sumWhenBooked(counting.filter(claim => !isFromToday(claim)))),
    }
  })
}

function withoutFailed(claims: SentClaim[], shown: number, readAt: number): SentClaim[] {
  const mayCome = (claim: SentClaim) =>
    readAt < claim.sentAt + LONGEST_BOOKING || (claim.isAccepted && isFromToday(claim))
  return claims.reduce((rest, claim) => {
    const others = rest.filter(other => other !== claim)
    const isMissing = sumWhenBooked(rest) > Math.max(shown, sumWhenBooked(others))
    return isMissing && !mayCome(claim) ? others : rest
  }, claims)
}
