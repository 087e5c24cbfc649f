import { getCalendarDaysBetween, getDaysBetween, readInstant } from '@/util/dates'

const WARNING_DAYS = 7

/** For how many more days a game pays. */
export function getPostbackDaysLeft(installDate: string, windowInDays: number): number {
  if (!Number.isFinite(windowInDays)) return 0
  const elapsed = getDaysBetween(installDate, new Date()) || 0
  return Math.max(0, windowInDays - Math.max(0, elapsed))
}

/** Counts by the calendar, so a game pays until the last of its days is over. */
export function isPostbackExpired(installDate: string, windowInDays: number): boolean {
  if (!Number.isFinite(windowInDays) || windowInDays <= 0) return false
  return getCalendarDaysBetween(readInstant(installDate), new Date()) > windowInDays
}

export function isInPostbackWarningWindow(daysLeft: number): boolean {
  return daysLeft > 0 && daysLeft <= WARNING_DAYS
}
