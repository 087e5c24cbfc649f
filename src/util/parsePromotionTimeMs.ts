import { readInstant } from './dates'

/** Reads milliseconds since 1970, as a number or as digits, and dates; null for all else. */
export function parsePromotionTimeMs(value?: string | number | null): number | null {
  if (!value) return null
  const milliseconds = Number(value)
  const time = Number.isFinite(milliseconds) ? milliseconds : readInstant(value).getTime()
  return Number.isNaN(time) ? null : time
}
