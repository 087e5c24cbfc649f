/** Midnight in UTC of the date's day in UTC; today's for an invalid date. */
export function dateWithoutTime(date: Date): Date {
  const day = new Date(Number.isNaN(date.getTime()) ? Date.now() : date)
  day.setUTCHours(0, 0, 0, 0)
  return day
}

export function isSameUtcDay(one: Date, other: Date): boolean {
  return dateWithoutTime(one).getTime() === dateWithoutTime(other).getTime()
}
