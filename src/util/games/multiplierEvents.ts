/*
 * Reads the multiplier events of a game and answers which one runs, which comes next, how many are
 * over, how much they raise the rate and how long one still lasts. The functions that take a game
 * get their events through one accessor, which gives an empty list when there are none. The
 * statuses are compared as exact strings.
 */
import type { MultiplierEvent, PartnerApp, RewardLevel } from '@/core/partnerApp'

export const getMultiplierEvents = (app?: PartnerApp | null) =>
  app?.eventConfigs?.timeRewardMultiplierConfig?.events ?? []

/** A playtime game some of whose levels pay more. */
export const isUnifiedApp = (app: PartnerApp) =>
  !!app.eventConfigs?.timeRewardMultiplierConfig?.isPlaytimeWithMultiplier

const isActive = ({ status }: MultiplierEvent) => status === 'Active'

export function getActiveEvent(events: readonly MultiplierEvent[]): MultiplierEvent | null {
  return events.find(isActive) ?? null
}

export function getActiveEventDetails(app?: PartnerApp | null): MultiplierEvent | undefined {
  return getMultiplierEvents(app).find(isActive)
}

export function getNextEventDetails(app?: PartnerApp | null): MultiplierEvent | undefined {
  return getMultiplierEvents(app).find(({ status }) => status === 'Pending')
}

export function getFinishedEventsCount(app?: PartnerApp | null): number {
  return getMultiplierEvents(app).filter(({ status }) => status === 'Finished').length
}

/** The rate while the game's highest multiplier runs. */
export function getMaxPerMinuteWithBoost(app: PartnerApp, coinsPerMinute: number): number {
  const percentages = getMultiplierEvents(app).map(event => event.multiplierFactorPercentage)
  // Without the check for an empty list, Math.max of nothing would give -Infinity. A rate of 2
  // with multipliers of 150 and 300 percent becomes 6.
  return percentages.length ? Math.round((coinsPerMinute * Math.max(...percentages)) / 100) : coinsPerMinute
}

/** Seconds of play until the event has used up its levels. The last level of a game never counts. */
export function getTimeUntilEventExpires(
  event: MultiplierEvent | null | undefined,
  levels: readonly RewardLevel[],
  remainingSeconds: number,
  { level }: RewardLevel,
): number {
  if (!event?.activatedAt || !isActive(event)) return 0
  // The level being played is one of these; its share is the remaining seconds, not its full
  // length.
  const levelsLeft = event.multiplierLevels - (event.usedLevel ?? 0)
  if (levelsLeft <= 0) return remainingSeconds
  // Levels count from 1 but the list from 0, so index `level` is already the level after the
  // current one. On level 2 of 5 with 3 left, end is 5 and the slice from 2 to 4 holds levels 3
  // and 4. This relies on the list being in order of level, without gaps.
  const end = Math.min(level + levelsLeft, levels.length)
  return levels.slice(level, end - 1).reduce((total, { seconds }) => total + seconds, remainingSeconds)
}
