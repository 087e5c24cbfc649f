/*
 * Splits seconds into hours, minutes and seconds, and tells such parts as one number in the
 * largest unit that isn't zero.
 */
import { i18n } from '@/core/i18n/i18n'

export interface TimeParts {
  hours: number
  minutes: number
  seconds: number
}

/** The parts of a duration, with all its hours. */
export function toTimeParts(seconds: number): TimeParts {
  // Rounding comes before the split, so 59.6 becomes 1 minute 0 seconds and not 60 seconds. The
  // sign is dropped.
  const total = Math.round(Math.abs(seconds))
  return { hours: Math.floor(total / 3600), minutes: Math.floor(total / 60) % 60, seconds: total % 60 }
}

/** A duration in its largest unit: 1.5 hours. */
export function getRelativeTime({ hours, minutes, seconds }: TimeParts): { time: number; unit: string } {
  // Each smaller part is rounded by itself: 45 of 60 minutes is 0.75 and counts as 0.8.
  const tenths = (part: number, whole: number) => Math.round((part / whole) * 10) / 10
  if (hours > 0) {
    return {
      time: hours + tenths(minutes, 60) + tenths(seconds, 3600),
      unit: i18n.t('INSTALLED_APPS_TIME_HOURS'),
    }
  }
  if (minutes > 0) return { time: minutes + tenths(seconds, 60), unit: i18n.t('INSTALLED_APPS_TIME_MINUTES') }
  return { time: seconds, unit: i18n.t('INSTALLED_APPS_TIME_SECONDS') }
}
