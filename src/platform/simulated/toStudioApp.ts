/*
 * Turns a simulated game and a user's progress in it into the campaign record that the playtime
 * platform would give. Nothing is stored here: levels, tasks, multipliers and cashback are worked
 * out anew from the progress and the current time at each call. The levels come first, because the
 * count of those reached decides how far the multipliers have got. Without any progress the game
 * counts as not installed.
 */
import type { MultiplierAction, StudioApp, TaskAction, TimeBasedAction } from '@/platform/playtime'
import { type Campaign, coverOf, iconOf, type SimulatedApp } from './games'

const MINUTE = 60 * 1000
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR
const PROMOTION_FACTOR = 2
/** A purchase pays this many coins for a dollar, up to so many coins. */
export const CASHBACK_PER_DOLLAR = 50
const MAX_CASHBACK = 5000
/** The game must confirm a purchase before its coins are paid. */
export const CASHBACK_DELAY = 10 * MINUTE

/** What the user has done in a game. */
export interface Progress {
  installedAt?: string
  /**
   * Oldest first, with `end` in milliseconds; `timeOfPlay` relies on that order.
   */
  sessions?: { end: number; seconds: number }[]
  /** When which task was finished. */
  finished?: Record<string, string>
  purchases?: { at: number; coins: number }[]
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)
/**
 * An action without an amount counts as zero.
 */
const amountOf = (actions: { amount?: number }[]) => sum(actions.map(({ amount = 0 }) => amount))

/** The campaign as it stands; a game that isn't installed has no `installedAt`. */
export function toStudioApp(app: SimulatedApp, progress: Progress = {}): StudioApp {
  // A game without a campaign becomes an offerwall entry with no actions and nothing to earn.
  const campaign: Campaign = app.campaign ?? { type: 'offerwall' }
  const { type, isPromoted, hasCashback } = campaign
  const { installedAt, sessions = [], finished = {} } = progress
  const now = Date.now()
  // In seconds. With levels ending at 300 and 900, 400 seconds played leave 500 to the next level;
  // past the last end, 0 is left.
  const played = sum(sessions.map(({ seconds }) => seconds))
  const afterInstallation = (hours: number) =>
    installedAt && new Date(Date.parse(installedAt) + hours * HOUR).toISOString()

  const minutes = (campaign.levels ?? []).map(([minutes]) => minutes)
  // Running totals in seconds, as each level's minutes come on top of those before: levels of 5,
  // 10 and 20 minutes end at 300, 900 and 2100.
  const ends = minutes.map((_, index) => sum(minutes.slice(0, index + 1)) * 60)
  const levels = (campaign.levels ?? []).map(
    ([minutes, amount], index): TimeBasedAction => ({
      level: index + 1,
      playDuration: minutes * 60,
      amount,
      rewardedAt: timeOfPlay(sessions, ends[index]),
    }),
  )
  // Tasks find their time by name. Bonus tasks look in the same record, so a name must not occur
  // in both lists.
  const tasks = (campaign.tasks ?? []).map(
    ([name, amount]): TaskAction => ({ name, taskDescription: name, amount, rewardedAt: finished[name] }),
  )
  // Only a bonus task with hours is timed. Its duration is in minutes, so 24 hours become 1440,
  // and its booster runs out that long after the installation.
  const bonusTasks = (campaign.bonusTasks ?? []).map(
    ([name, amount, timedCoins, hours]): TaskAction => ({
      name,
      taskDescription: name,
      amount,
      rewardedAt: finished[name],
      ...(hours && {
        isTimed: true,
        timedCoins,
        timedCoinsDuration: hours * 60,
        boosterExpiresAt: afterInstallation(hours),
      }),
    }),
  )
  // Leaves out timed coins. The listed amounts already include a promotion: a promoted total of
  // 900 is reported with an original total of 450.
  const possible = amountOf([...levels, ...tasks, ...bonusTasks])
  return {
    appID: app.packageName,
    campaignUUID: `campaign-${app.packageName}`,
    appName: app.name,
    appDescription: app.description,
    appCategory: app.category,
    iconImage: iconOf(app),
    campaignType: type,
    image: { landscape: coverOf(app), portrait: coverOf(app) },
    installedAt,
    rewardingExpiresAt: afterInstallation(30 * 24),
    promotion: isPromoted
      ? {
          name: 'Weekend boost',
          promotionDescription: 'Twice the coins',
          startTime: new Date(now - DAY).toISOString(),
          endTime: new Date(now + DAY).toISOString(),
          boostFactor: PROMOTION_FACTOR,
        }
      : undefined,
    eventConfig: {
      timeBasedActions: levels,
      sequentialActions: type === 'advance_plus' ? tasks : [],
      bonusActions: bonusTasks,
      multipliersActions: multipliersOf(campaign, installedAt ? levels.filter(level => level.rewardedAt).length : -1),
      cashbackReward: hasCashback ? cashbackOf(progress, now) : undefined,
      totalCoinsCollected:
        type === 'advance_plus' ? amountOf([...tasks, ...bonusTasks].filter(task => task.rewardedAt)) : undefined,
      totalCoinsPossible: possible,
      totalOriginalCoinsPossible: possible / (isPromoted ? PROMOTION_FACTOR : 1),
      secondsToNextLevel: ends.length ? (ends.find(end => end > played) ?? played) - played : undefined,
    },
  }
}

/** When the game had been played for so many seconds. */
function timeOfPlay(sessions: { end: number; seconds: number }[], seconds: number): string | undefined {
  // Takes sessions off until nothing is left; what is then below zero is how long before the
  // session's end the goal was met. For 300 seconds in sessions of 200 and 300, `left` goes from
  // 100 to -200, so the time is 200 seconds before the second one's end. Too little play gives
  // undefined.
  let left = seconds
  const last = sessions.find(session => {
    left -= session.seconds
    return left <= 0
  })
  return last && new Date(last.end + left * 1000).toISOString()
}

/** Before the installation no level is reached, not even none. */
function multipliersOf({ multipliers = [] }: Campaign, levelsReached: number): MultiplierAction[] {
  // Multipliers use up levels one after another. With 4 levels reached, one for 3 levels is
  // finished, and the next, for 2 levels, starts at 3 and is active with 1 used. The -1 of a game
  // that isn't installed keeps even the first one, which starts at 0, pending.
  let start = 0
  return multipliers.map(([name, multiplierFactorPercentage, multiplierLevels]) => {
    const usedLevels = Math.min(Math.max(levelsReached - start, 0), multiplierLevels)
    const isActive = levelsReached >= start
    start += multiplierLevels
    return {
      eventName: name,
      eventDescription: name,
      multiplierFactorPercentage,
      multiplierLevels,
      usedLevels,
      status: usedLevels === multiplierLevels ? 'Finished' : isActive ? 'Active' : 'Pending',
    }
  })
}

function cashbackOf({ purchases = [] }: Progress, now: number) {
  // A purchase is pending until exactly ten minutes have passed, and completed from then on, so
  // its coins count in just one of the two totals.
  const isPending = ({ at }: { at: number }) => at + CASHBACK_DELAY > now
  const pending = purchases.filter(isPending)
  const coinsOf = (list: typeof purchases) => sum(list.map(({ coins }) => coins))
  return {
    exchangeRate: CASHBACK_PER_DOLLAR,
    maxLimitPerCampaignUSD: MAX_CASHBACK / 1000,
    maxLimitPerCampaignCoins: MAX_CASHBACK,
    pendingRewards: {
      totalCoins: coinsOf(pending),
      events: pending.map(({ at, coins }) => ({
        receivedAt: new Date(at).toISOString(),
        coins,
        processAt: new Date(at + CASHBACK_DELAY).toISOString(),
      })),
    },
    completedRewards: { totalCoins: coinsOf(purchases.filter(purchase => !isPending(purchase))) },
  }
}
