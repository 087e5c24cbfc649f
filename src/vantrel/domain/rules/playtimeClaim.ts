import type { WalletEntriesData } from '@/core/backendRecords'
import type { GamePlaytime } from '@/core/usage'
import { WalletEntryType } from '@/core/walletEntries'
import { isToday, readInstant } from '@/util/dates'
import { getTotalEarnedCoins } from '@/util/walletEntries'

const MINUTE = 60_000

// What holds until the backend has said something else.
export const getCoinRate = (coinsPerMinute?: number) => (isPositive(coinsPerMinute) ? coinsPerMinute : 2)
export const getDailyCap = (maxCoinsPerDay?: number) => (isPositive(maxCoinsPerDay) ? maxCoinsPerDay : 240)
const isPositive = (value?: number): value is number => value !== undefined && value > 0

/** What the day's play is worth; the time in milliseconds. */
export function calculateUsageMetrics(
  playtime: number,
  coinsPerMinute: number | undefined,
  maxCoinsPerDay: number | undefined,
  isUsagePermissionAccepted: boolean,
) {
  const rate = getCoinRate(coinsPerMinute)
  const rawTimeInMinutes = Math.floor(Math.max(0, playtime) / MINUTE)
  const rawProgressInCoins = isUsagePermissionAccepted ? Math.floor(rawTimeInMinutes * rate) : 0
  const clampedProgress = Math.min(rawProgressInCoins, getDailyCap(maxCoinsPerDay))
  return { clampedProgress, roundedTime: Math.floor(clampedProgress / rate), rawTimeInMinutes, rawProgressInCoins }
}

export const isPaidToday = ({ type, createdOn }: WalletEntriesData) =>
  type === WalletEntryType.QUORVANE_PLAYTIME && isToday(readInstant(createdOn))

export const getCoinsPaidToday = (entries: readonly WalletEntriesData[]) =>
  getTotalEarnedCoins(entries.filter(isPaidToday))

/** Whether the day can still pay something. */
export function canClaim(entries: readonly WalletEntriesData[], maxCoinsPerDay?: number): boolean {
  return getCoinsPaidToday(entries) < getDailyCap(maxCoinsPerDay)
}

/** Milliseconds of play, by package. */
export function getTimePaid(entries: readonly WalletEntriesData[]): Map<string, number> {
  const paid = new Map<string, number>()
  for (const { type, extra } of entries) {
    if (type !== WalletEntryType.QUORVANE_PLAYTIME || !extra?.appId) continue
    paid.set(extra.appId, (paid.get(extra.appId) ?? 0) + (extra.played ?? 0) * 1000)
  }
  return paid
}

/** What of today's play isn't paid yet, for the games that have a minute of it. */
export function calculateClaimTime(
  games: readonly GamePlaytime[],
  entries: readonly WalletEntriesData[],
  excludedPackages?: ReadonlySet<string>,
): GamePlaytime[] {
  const paid = getTimePaid(entries.filter(isPaidToday))
  return games
    .map(game => ({ ...game, playtime: Math.floor(game.playtime - (paid.get(game.packageId) ?? 0)) }))
    .filter(({ packageId, playtime }) => playtime >= MINUTE && !excludedPackages?.has(packageId))
}

/** Shortens all games alike, until they fit under the cap together. */
export function applyProportionOnClaimTime(games: GamePlaytime[], cap: number): GamePlaytime[] {
  const total = games.reduce((sum, { playtime }) => sum + playtime, 0)
  if (total <= cap) return games
  return games
    .map(game => ({ ...game, playtime: Math.floor((game.playtime / total) * cap) }))
    .filter(({ playtime }) => playtime > 0)
}

/**
 * What one press of the claim button sends, and the coins that this pays. Every game is claimed in whole minutes: a
 * backend that pays no others would leave a part of one unpaid, or book it as paid. So it waits for a later claim.
 */
export function createPlaytimeClaim(
  games: readonly GamePlaytime[],
  entries: readonly WalletEntriesData[],
  limits: { coinsPerMinute?: number; maxCoinsPerDay?: number },
  excludedPackages?: ReadonlySet<string>,
): { batch: GamePlaytime[]; coins: number } {
  const rate = getCoinRate(limits.coinsPerMinute)
  const coinsLeft = Math.max(0, getDailyCap(limits.maxCoinsPerDay) - getCoinsPaidToday(entries))
  const wholeMinutes = calculateClaimTime(games, entries, excludedPackages).map(game => ({
    ...game,
    playtime: game.playtime - (game.playtime % MINUTE),
  }))
  // Rounding the running total, not each game, keeps all the minutes that the day still pays.
  let total = 0
  let minutes = 0
  const batch = applyProportionOnClaimTime(wholeMinutes, Math.floor(coinsLeft / rate) * MINUTE).map(game => {
    const minutesBefore = minutes
    total += game.playtime
    minutes = Math.round(total / MINUTE)
    return { ...game, playtime: (minutes - minutesBefore) * MINUTE }
  })
  return { batch: batch.filter(({ playtime }) => playtime > 0), coins: Math.floor(minutes * rate) }
}
