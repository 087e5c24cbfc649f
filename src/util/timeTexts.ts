import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { twoDigits } from './texts'
import { toTimeParts } from './timeParts'

export const SEC_TO_MS = 1000

/** Days, hours, minutes and seconds. */
function toFields(seconds: number): number[] {
  const { hours, minutes, seconds: rest } = toTimeParts(seconds)
  return [Math.floor(hours / 24), hours % 24, minutes, rest]
}

/** Days and hours show only where there are any, minutes and seconds always. */
function countHiddenFields(seconds: number): number {
  const [days, hours] = toFields(seconds)
  if (days > 0) return 0
  return hours > 0 ? 1 : 2
}

/** "05:09", "01:05:09" or "02:01:05:09". */
export function formatSecondsAsTimeString(seconds: number): string {
  return formatSecondsBeside(seconds, seconds)
}

/** The same, with the fields that another duration needs. */
export function formatSecondsBeside(other: number, seconds: number): string {
  return toFields(seconds).slice(countHiddenFields(other)).map(twoDigits).join(':')
}

/** "05m: 09s", "01h: 05m: 09s" or "02d: 01h: 05m". As a record: timeParts.ts. */
export function secondsToTime(seconds: number): string {
  const fields = toFields(seconds).map((field, index) => twoDigits(field) + 'dhms'[index])
  return fields.slice(countHiddenFields(seconds)).slice(0, 3).join(': ')
}

/** "100:05:09", with all the hours. */
export function secondsToTimeHHMMSS(seconds: number): string {
  return Object.values(toTimeParts(seconds)).map(twoDigits).join(':')
}

/** "05:09" or "100:05:09". */
export function formatSecondsToMinutesAndHours(seconds: number): string {
  return secondsToTimeHHMMSS(seconds).replace(/^00:/, '')
}

/** "02h" for an hour and a half, "60m" for a second less than an hour. */
export function formatToHoursOrMinutes(milliseconds: number): string {
  const seconds = Math.round(Math.abs(milliseconds / SEC_TO_MS))
  return seconds < 3600
    ? twoDigits(Math.ceil(seconds / 60)) + i18n.t('MINUTE_SHORT')
    : twoDigits(Math.ceil(seconds / 3600)) + i18n.t('HOUR_SHORT')
}

/** "5 minutes" or "1 hour 1 minute". */
export function formatGoalDuration(seconds: number): string {
  const total = Math.abs(seconds)
  const count = (number: number, one: TranslationKey, many: TranslationKey) =>
    `${number} ${i18n.t(number === 1 ? one : many)}`
  if (total < 60) return count(total, 'SECOND', 'SECONDS')
  const hours = Math.floor(total / 3600)
  const minutes = Math.floor(total / 60) % 60
  const parts = [hours > 0 && count(hours, 'HOUR', 'HOURS'), minutes > 0 && count(minutes, 'MINUTE', 'MINUTES')]
  return parts.filter(Boolean).join(' ')
}

export interface RemainingTime {
  days: string
  hours: string
  minutes: string
  seconds: string
}

/** The fields of a countdown, question marks while its end isn't known. */
export function formatRemainingTime(milliseconds?: number | null): RemainingTime {
  if (milliseconds == null) return { days: '?', hours: '??', minutes: '??', seconds: '??' }
  const [days, ...rest] = toFields(Math.floor(milliseconds / SEC_TO_MS))
  const [hours, minutes, seconds] = rest.map(twoDigits)
  return { days: String(days), hours, minutes, seconds }
}

export function secondsToMinutes(seconds: number): number {
  return Math.floor(seconds / 60)
}

/** With its fraction. */
export function convertMillisecondsToMinutes(milliseconds: number): number {
  return milliseconds / (60 * SEC_TO_MS)
}
