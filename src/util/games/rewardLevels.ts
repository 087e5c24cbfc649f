/*
 * Picks the next open level out of a game's reward levels and derives from it what the user sees
 * of the progress: coins, seconds and the sums so far. Both async functions get the level from
 * getNextRewardLevelFromConfig, the second one for playtime campaigns only. Nothing is kept
 * between calls, and a game without levels gives zeros.
 */
import { getLogger } from '@/core/moduleLogger'
import {
  CAMPAIGN_TYPE_ADVANCE,
  CAMPAIGN_TYPE_ADVANCE_PLUS,
  CAMPAIGN_TYPE_PLAYTIME,
  type PartnerApp,
  type RewardLevel,
} from '@/core/partnerApp'
import { type TimeParts, toTimeParts } from '@/util/timeParts'
import { findTheBiggestCoinAmountDifference } from './coinAmounts'
import { isCompletedTask } from './tasks'

/** How far a playtime game has come. */
export interface LevelStatus {
  coinsForNextLevel: number
  nextLevel: number
  remainingSecondsToNextLevel: number
  /** How long the next level takes as a whole. */
  secondsToNextLevel: number
  totalEarnedCoins: number
  totalPlayedTime: TimeParts
}

/** Stands in until the status is known, and where it can't be. */
export const EmptyPartnerAppStatus: LevelStatus = {
  coinsForNextLevel: 0,
  nextLevel: 0,
  remainingSecondsToNextLevel: 0,
  secondsToNextLevel: 0,
  totalEarnedCoins: 0,
  totalPlayedTime: { hours: 0, minutes: 0, seconds: 0 },
}

/** The first open level, the last one once all have paid. */
export function getNextRewardLevelFromConfig(levels: readonly RewardLevel[]): RewardLevel | undefined {
  // Sorts a copy, because sort works in place and the array is the caller's.
  const inOrder = [...levels].sort((one, other) => one.level - other.level)
  return inOrder.find(level => !isCompletedTask(level)) ?? inOrder.at(-1)
}

export async function getLevelStatus({ rewardConfig, secondsToNextLevel }: PartnerApp): Promise<LevelStatus> {
  const next = getNextRewardLevelFromConfig(rewardConfig)
  if (!next) return EmptyPartnerAppStatus

  // An absent value counts as 0 seconds left, which makes the next level's time count as played in
  // full.
  const remaining = Number(secondsToNextLevel ?? 0)
  if (!Number.isFinite(remaining) || remaining < 0) {
    getLogger().debug(`Remaining time is too long: ${secondsToNextLevel}`)
    return EmptyPartnerAppStatus
  }
  // With levels of 300 and 600 seconds, the first one paid and 200 seconds remaining, the played
  // time starts from 600 - 200 = 400 and ends at 700 seconds.
  const done = rewardConfig.filter(({ level }) => level < next.level)
  return {
    coinsForNextLevel: next.value,
    nextLevel: next.level,
    remainingSecondsToNextLevel: remaining,
    secondsToNextLevel: next.seconds,
    totalEarnedCoins: done.reduce((total, { value }) => total + value, 0),
    totalPlayedTime: toTimeParts(done.reduce((total, { seconds }) => total + seconds, next.seconds - remaining)),
  }
}

/** The seconds and the coins of a game's next step. */
export async function getCoinsAndTimeForNextLevel(app?: PartnerApp | null): Promise<[seconds: number, coins: number]> {
  switch (app?.campaignType) {
    case CAMPAIGN_TYPE_PLAYTIME: {
      const next = getNextRewardLevelFromConfig(app.rewardConfig)
      return next ? [next.seconds, next.value] : [0, 0]
    }
    case CAMPAIGN_TYPE_ADVANCE:
      // Seconds are 0 for both advance campaigns, since their steps aren't measured in time.
      return [0, app.advanceRewardCoins ?? 0]
    case CAMPAIGN_TYPE_ADVANCE_PLUS:
      return [0, findTheBiggestCoinAmountDifference(app.advancePlusConfig?.sequentialEvents ?? [])]
    default:
      return [0, 0]
  }
}
