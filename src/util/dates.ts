/** Calendar arithmetic in the phone's time zone: a day may have 23 or 25 hours, so days are never added as hours. */

import { twoDigits } from './texts'

export const DAY_IN_MS = 24 * 60 * 60 * 1000
const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']

export function startOfDay(date: Date): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate())
}

export function endOfDay(date: Date): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999)
}

/** The same time of day, so many days later. */
export function addDays(date: Date, days: number): Date {
  const result = new Date(date)
  result.setDate(result.getDate() + days)
  return result
}

/** The same day and time, so many years later; a 29 February becomes 1 March where there is none. */
export function addYears(date: Date, years: number): Date {
  const result = new Date(date)
  result.setFullYear(result.getFullYear() + years)
  return result
}

/** The next one. */
export function getMidnight(now = new Date()): Date {
  return startOfDay(addDays(startOfDay(now), 1))
}

export function isSameDay(one: Date, other: Date): boolean {
  return startOfDay(one).getTime() === startOfDay(other).getTime()
}

export function isToday(date: Date): boolean {
  return isSameDay(date, new Date())
}

/** Days on the calendar from one to the other, negative when the other is earlier. */
export function getCalendarDaysBetween(from: Date, to: Date): number {
  const day = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate())
  return (day(to) - day(from)) / DAY_IN_MS
}

/** Days with their fraction, by the clock on the wall: a day with a lost hour still counts as one. */
export function getFractionalDaysBetween(from: Date, to: Date): number {
  const wallTime = (date: Date) => date.getTime() - date.getTimezoneOffset() * 60 * 1000
  return (wallTime(to) - wallTime(from)) / DAY_IN_MS
}

/** Whole days by the same clock, towards zero. */
export function getDaysBetween(from: Date | string, to: Date | string): number {
  return Math.trunc(getFractionalDaysBetween(readInstant(from), readInstant(to)))
}

/** A text such as "2024-05-01" as the day that the calendar on the wall shows. */
export function readAsLocalDay(text: string): Date {
  const [year, month, day] = text.slice(0, 10).split('-').map(Number)
  return new Date(year, month - 1, day)
}

/** A text without a time is the local day, one without a zone the local time. */
export function readInstant(value: Date | number | string): Date {
  return typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value) ? readAsLocalDay(value) : new Date(value)
}

/** "Mon", whatever the phone's language. */
export function getWeekdayKey(date: Date): string {
  return WEEKDAYS[date.getDay()]
}

/** "2024-05-01", the local day. */
export function getDayKey(date: Date): string {
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`
}
