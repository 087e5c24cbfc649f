/** Where the booster of one game stands. */
export enum PerGameBoosterState {
  /** There is nothing to offer. */
  INIT = 0,
  READY_TO_ACTIVATE = 1,
  ACTIVATED = 2,
  COOLDOWN = 3,
}

/** The backend's date for "not yet" lies in the year 1. */
const NEVER = Date.parse('0001-01-01T00:00:00Z')

/** The times left are in milliseconds and negative once they are over. */
export function calculatePerGameBoosterState(endsAt: Date, cooldownEndsAt: Date) {
  const now = Date.now()
  const usingTimeLeft = endsAt.getTime() - now
  const coolDownTimeLeft = cooldownEndsAt.getTime() - now
  return { boosterState: getState(usingTimeLeft, coolDownTimeLeft), usingTimeLeft, coolDownTimeLeft }
}

function getState(usingTimeLeft: number, coolDownTimeLeft: number): PerGameBoosterState {
  if (Math.max(usingTimeLeft, coolDownTimeLeft) <= NEVER) return PerGameBoosterState.READY_TO_ACTIVATE
  if (usingTimeLeft > 0) return PerGameBoosterState.ACTIVATED
  return coolDownTimeLeft > 0 ? PerGameBoosterState.COOLDOWN : PerGameBoosterState.INIT
}

/** Restored dates are texts or numbers; what can't be read becomes 1970, a date long past. */
export function ensureDateType(value?: Date | string | number | null): Date {
  if (value instanceof Date) return value
  const date = new Date(value ?? 0)
  return Number.isNaN(date.getTime()) ? new Date(0) : date
}
