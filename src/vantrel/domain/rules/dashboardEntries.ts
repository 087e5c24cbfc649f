/*
 * Turns the phone's usage records into dashboard rows, with coins from the wallet and bonuses from
 * the partner games. Usage is first merged by package, then each app becomes a plain row, over
 * which a special game's bonus fields are laid, and at last the rows are sorted.
 * buildSpecialGamesWithAnimations takes finished rows and relies on their order, since the first
 * running bonus is the one that may be urgent. It asks the store what is still due, but leaves it
 * to others to mark an animation as seen.
 */
import type { WalletEntriesData } from '@/core/backendRecords'
import type { Dependency } from '@/core/container'
import type { PartnerApp } from '@/core/partnerApp'
import type { UsageApp } from '@/core/usage'
import { readInstant } from '@/util/dates'
import { getDerivedAdvancePlusEvents, getRemainingBoostedEventSeconds } from '@/util/games/advancePlusEvents'
import { isUrgentBonusTime } from '@/util/games/bonusTime'
import { findTotalCoinsAmount } from '@/util/games/coinAmounts'
import { isCompletedTask } from '@/util/games/tasks'
import { getEntriesOfGame } from '@/util/getEntriesOfGame'

/** One game on the dashboard. */
export interface DashboardEntry {
  packageId: string
  /** An address, or the Base64 text of a PNG picture where the phone gave it. */
  gameIcon: string
  title: string
  /** Whole minutes. */
  played: number
  /** Coins. */
  earned: number
  /**
   * Rounded down, and 0 while less than a whole minute was played.
   */
  perMin: number
  /** Whether the offerwall pays for it: only such a game has a bonus. */
  isAdjoeGame: boolean
  /**
   * Counts tasks of any date, so it can be above 0 while the period earned nothing.
   */
  completedTasks: number
  partnerAppType?: string
  /**
   * An ISO time, worked out from the clock when the row is built. With no bonus time left it is
   * that very moment.
   */
  bonusExpiresAt?: string
  /** 0 once all bonus tasks have run out, missing where there never were any. */
  bonusTimeLeftSeconds?: number
  hasActiveBonus?: boolean
  bonusAnimation?: 'red' | 'green'
}

type PartnerApps = ReadonlyMap<string, PartnerApp>

/** What each game took and brought since then: running bonuses first, then the most played. */
export function calculateDashboardEntries(
  usage: readonly UsageApp[],
  entries: readonly WalletEntriesData[],
  since: Date,
  specialPackages: ReadonlySet<string>,
  partnerApps?: PartnerApps,
): DashboardEntry[] {
  // The sort turns hasActiveBonus into 1 or 0, a missing one into 0. Where two rows are equal in
  // this, the difference is 0 and the minutes decide.
  return mergeByPackage(usage)
    .map(app => {
      const isSpecial = specialPackages.has(app.packageName)
      // A special package may lack its partner game. It still counts as special, without a running
      // bonus and with the phone's icon.
      const partnerApp = isSpecial ? partnerApps?.get(app.packageName) : undefined
      const row = describeGame(app, entries, since, partnerApp)
      if (!isSpecial) return row
      const bonus = describeBonus(partnerApp, entries)
      // The order of the spreads matters: what follows the row replaces its isAdjoeGame of false
      // and its icon.
      return { ...row, ...bonus, isAdjoeGame: true, gameIcon: partnerApp?.iconUrl || app.icon }
    })
    .sort((one, other) => Number(!!other.hasActiveBonus) - Number(!!one.hasActiveBonus) || other.played - one.played)
}

function mergeByPackage(usage: readonly UsageApp[]): UsageApp[] {
  const apps = new Map<string, UsageApp>()
  for (const app of usage) {
    const known = apps.get(app.packageName)
    const totalTimeInForeground = (known?.totalTimeInForeground ?? 0) + app.totalTimeInForeground
    // Name and icon stay those of the package's first record. The copy keeps the caller's records
    // unchanged.
    apps.set(app.packageName, { ...(known ?? app), totalTimeInForeground })
  }
  return [...apps.values()]
}

function describeGame(
  { packageName, appName, icon, totalTimeInForeground }: UsageApp,
  entries: readonly WalletEntriesData[],
  since: Date,
  partnerApp?: PartnerApp,
): DashboardEntry {
  const completed = (partnerApp?.advancePlusConfig?.sequentialEvents ?? []).filter(isCompletedTask)
  // The start of the period itself belongs to it.
  const isRecent = (date = '') => readInstant(date) >= since
  const booked = getEntriesOfGame(entries, packageName)
    .filter(({ createdOn }) => isRecent(createdOn))
    .reduce((sum, { value }) => sum + (value.amount ?? 0), 0)
  const played = Math.floor(totalTimeInForeground / 60)
  // Tasks step in only where the wallet's sum is 0; the two are not added together. A game without
  // entries but with a recently rewarded task of 20 coins earned 20.
  const earned = booked || findTotalCoinsAmount(completed.filter(({ rewardedAt }) => isRecent(rewardedAt)))
  return {
    packageId: packageName,
    gameIcon: icon,
    title: appName,
    played,
    earned,
    perMin: played === 0 ? 0 : Math.floor(earned / played),
    isAdjoeGame: false,
    completedTasks: completed.length,
    partnerAppType: partnerApp?.campaignType,
  }
}

function describeBonus(partnerApp: PartnerApp | undefined, entries: readonly WalletEntriesData[]) {
  const tasks = partnerApp ? getDerivedAdvancePlusEvents(partnerApp, entries).normalizedEvents : []
  // A finished task has nothing left to win, so its remaining time must not count.
  const boosted = tasks.filter(task => task.isBoostedEvent && !isCompletedTask(task))
  // Leaves bonusTimeLeftSeconds out, which tells "never had a bonus" from "ran out".
  if (boosted.length === 0) return { hasActiveBonus: false }
  const secondsLeft = boosted
    .map(task => (task.isBoostedEventExpired ? 0 : getRemainingBoostedEventSeconds(task.boostedEventExpiresAt)))
    .filter(seconds => seconds > 0)
  // The boost that ends first decides: of 30 and 40 hours it is 30, or 108,000 seconds. Math.min
  // of no values is Infinity, from which no date can be made, hence the 0.
  const bonusTimeLeftSeconds = secondsLeft.length > 0 ? Math.min(...secondsLeft) : 0
  return {
    bonusTimeLeftSeconds,
    hasActiveBonus: bonusTimeLeftSeconds > 0,
    bonusExpiresAt: new Date(Date.now() + bonusTimeLeftSeconds * 1000).toISOString(),
  }
}

/** The special games, with the animation that is still due to each. Only one at a time hurries the user. */
export function buildSpecialGamesWithAnimations(
  rows: readonly DashboardEntry[],
  partnerApps?: PartnerApps,
  dashboard?: Dependency<'VXGamesDashboardStore'>,
): DashboardEntry[] {
  const games = rows.filter(({ isAdjoeGame }) => isAdjoeGame)
  if (!dashboard) return games
  // In sorted rows this is the most played game with a running bonus, which need not be the one
  // that ends first.
  const urgent = games.find(({ hasActiveBonus }) => hasActiveBonus)
  return games.map(game => {
    const { packageId, bonusTimeLeftSeconds, hasActiveBonus = false } = game
    const installDate = partnerApps?.get(packageId)?.installDate
    const isUrgent = game === urgent && isUrgentBonusTime(bonusTimeLeftSeconds)
    // Red goes before green. Once the store no longer wants red for a game, the same game can
    // still get green.
    if (dashboard.shouldPlayUrgentBonusAnimation(packageId, installDate, isUrgent)) {
      return { ...game, bonusAnimation: 'red' }
    }
    const isGreen = dashboard.shouldPlayInstallBonusAnimation(packageId, installDate, hasActiveBonus)
    return { ...game, bonusAnimation: isGreen ? 'green' : undefined }
  })
}
