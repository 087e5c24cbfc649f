import { getMidnight, readInstant } from './dates'

/** The start of the instant's second, in milliseconds since 1970. */
export function syncForCountdown(instant: Date | number | string): number {
  return Math.floor(readInstant(instant).getTime() / 1000) * 1000
}

/** What is left until the target. Always whole seconds, so that all countdowns on a screen tick together. */
export function getSyncedMillisForCountdown(target?: Date | number | string | null): number {
  return target ? Math.max(0, syncForCountdown(target) - syncForCountdown(Date.now())) : 0
}

export function getTimeUntilMidnightInMs(): number {
  return getSyncedMillisForCountdown(getMidnight())
}
