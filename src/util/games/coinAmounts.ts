/*
 * Folds lists of events into coin figures: the highest amount, the total, the part already paid,
 * and the total with running boosts. Missing coins count as 0, as does an empty list.
 */
import type { AdvancePlusEvent } from '@/core/partnerApp'
import { isCompletedTask, type Rewardable } from './tasks'

interface Paying {
  coins?: number
}

export function findTheBiggestCoinAmountDifference(events: readonly Paying[]): number {
  // Yields the largest single amount; nothing is subtracted.
  return events.reduce((biggest, { coins = 0 }) => Math.max(biggest, coins), 0)
}

export function findTotalCoinsAmount(events: readonly Paying[]): number {
  return events.reduce((total, { coins = 0 }) => total + coins, 0)
}

/** What the completed events have paid. */
export function findCurrentCoinAmount(events: readonly (Paying & Rewardable)[]): number {
  return findTotalCoinsAmount(events.filter(isCompletedTask))
}

/** The total with the higher amounts of the tasks whose boost runs. */
export function findTotalCoinsAmountWithBonusEvents(events: readonly AdvancePlusEvent[]): number {
  // A running boost of 50 on a task of 20 adds 50, an expired one 20.
  return findTotalCoinsAmount(
    events.map(event => ({
      coins: event.isBoostedEvent && !event.isBoostedEventExpired ? event.timedCoins : event.coins,
    })),
  )
}
