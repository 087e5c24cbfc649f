import type { WalletEntriesData } from '@/core/backendRecords'
import type { AdvancePlusEvent, PartnerApp } from '@/core/partnerApp'
import { getEntriesOfGame } from '@/util/getEntriesOfGame'
import { shouldFilterBonusEvent } from './bonusEvents'
import { isCompletedTask } from './tasks'

export interface NormalizedAdvancePlusEvent extends Omit<AdvancePlusEvent, 'completedRewards' | 'rewardsCount'> {
  isAdjoeBonusEvent: boolean
}

/** The amounts that a game has paid at a time. */
function getPaidAmounts(entries: readonly WalletEntriesData[], packageName: string): Set<number> {
  return new Set(getEntriesOfGame(entries, packageName).map(({ value, elementCount }) => value.amount / elementCount))
}

/** Whether the wallet shows that a boosted task was paid at its higher rate. */
export function eventCompletedByWalletEntry(
  event: AdvancePlusEvent,
  entries: readonly WalletEntriesData[],
  packageName: string,
): boolean {
  return getPaidAmounts(entries, packageName).has(event.timedCoins)
}

/** The boost of a task that was paid at its higher rate doesn't count as expired. */
export function getNormalizedAdvancePlusEvents(
  events: readonly AdvancePlusEvent[],
  packageName: string,
  entries: readonly WalletEntriesData[],
  isAdjoeBonusEvent = false,
): NormalizedAdvancePlusEvent[] {
  const paidAmounts = getPaidAmounts(entries, packageName)
  return events.map(event => {
    const isBoostedEventExpired = event.isBoostedEventExpired && !paidAmounts.has(event.timedCoins)
    const isBoostRunning = event.isBoostedEvent && !isBoostedEventExpired
    // A spread would take twenty times as long, which a list of games would feel.
    return {
      name: event.name,
      description: event.description,
      coins: event.coins,
      rewardedAt: event.rewardedAt,
      timedCoinsDurationInMin: event.timedCoinsDurationInMin,
      timedCoins: event.timedCoins,
      isBoostedEvent: event.isBoostedEvent,
      isBoostedEventExpired,
      boostedEventExpiresAt: isBoostRunning ? event.boostedEventExpiresAt : undefined,
      isAdjoeBonusEvent,
    }
  })
}

export const getShownBonusEvents = (app: PartnerApp) =>
  (app.advancePlusConfig?.bonusEvents ?? []).filter(event => !shouldFilterBonusEvent(event))

/** Only `normalizedEvents` are compared with the wallet. */
export function getDerivedAdvancePlusEvents(app: PartnerApp, entries: readonly WalletEntriesData[] = []) {
  const sequential = app.advancePlusConfig?.sequentialEvents ?? []
  const bonus = getShownBonusEvents(app)
  return {
    sequentialEvents: getNormalizedAdvancePlusEvents(sequential, app.packageName, []),
    bonusEvents: getNormalizedAdvancePlusEvents(bonus, app.packageName, []),
    normalizedEvents: getNormalizedAdvancePlusEvents([...sequential, ...bonus], app.packageName, entries),
  }
}

/** Counts the tasks that have a boost, running or not. */
export function getAmountOfBonusEvents(events: readonly AdvancePlusEvent[]): number {
  return events.filter(event => event.isBoostedEvent).length
}

/** Counts the tasks that can still be done while their boost runs. */
export function getAmountOfIncompleteBonusEvents(events: readonly AdvancePlusEvent[]): number {
  return events.filter(event => event.isBoostedEvent && !event.isBoostedEventExpired && !isCompletedTask(event)).length
}

export function getRemainingBoostedEventSeconds(expiresAt?: string | null): number {
  const milliseconds = new Date(expiresAt ?? '').getTime() - Date.now()
  return Math.max(0, Math.floor(milliseconds / 1000) || 0)
}
