import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { DAY_IN_MS, readInstant } from './dates'

const MINUTE_IN_MS = 60 * 1000
const HOUR_IN_MS = 60 * MINUTE_IN_MS

/** Up to which age a text is used, and the unit that it counts. */
const AGE_TEXTS: [below: number, key: TranslationKey, unit: number][] = [
  [MINUTE_IN_MS, 'FORMAT_HELPER_RELATIVE_DATE_SEC_AGO', 1000],
  [HOUR_IN_MS, 'FORMAT_HELPER_RELATIVE_DATE_MINS_AGO', MINUTE_IN_MS],
  [DAY_IN_MS, 'FORMAT_HELPER_RELATIVE_DATE_HRS_AGO', HOUR_IN_MS],
  [30 * DAY_IN_MS, 'FORMAT_HELPER_RELATIVE_DATE_DAYS_AGO', DAY_IN_MS],
  [365 * DAY_IN_MS, 'FORMAT_HELPER_RELATIVE_DATE_MONTHS_AGO', 30 * DAY_IN_MS],
  [Number.POSITIVE_INFINITY, 'FORMAT_HELPER_RELATIVE_DATE_YEARS_AGO', 365 * DAY_IN_MS],
]

/** How long ago a date was; with the flag, "Today" in place of a number of hours. */
export function getRelativeDate(date: Date | number, allowsToday = false): string {
  const age = Date.now() - Number(date)
  const text = AGE_TEXTS.find(([below]) => age >= 0 && age < below)
  if (!text) return i18n.t('FORMAT_HELPER_RELATIVE_DATE_UNKNOWN')
  const [, key, unit] = text
  if (allowsToday && unit === HOUR_IN_MS) return i18n.t('FORMAT_HELPER_RELATIVE_DATE_TODAY')
  return i18n.t(key, { count: Math.round(age / unit) })
}

const DAY_MONTH_YEAR: Intl.DateTimeFormatOptions = { day: 'numeric', month: 'short', year: 'numeric' }

/**
 * The day on the phone's calendar, "5 Mar 2024", but the time of day in UTC, "14:07". A text without a time, such as
 * the title of a wallet section, names the same day everywhere.
 */
export function formatDateTime(text: string, options = DAY_MONTH_YEAR, locale = 'en-GB') {
  const instant = new Date(text)
  if (Number.isNaN(instant.getTime())) throw new Error(`Invalid date-time string: ${text}`)
  return { date: readInstant(text).toLocaleDateString(locale, options), time: instant.toISOString().slice(11, 16) }
}

/** In the phone's own way of writing dates. */
export function timeStampToLocaleDate(timestamp: number): string {
  return new Date(timestamp).toLocaleDateString()
}

export function parseISOString(text?: string): Date | undefined {
  return text ? new Date(text) : undefined
}
