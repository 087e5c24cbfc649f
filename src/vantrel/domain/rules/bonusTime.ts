/*
 * Tells from the seconds left whether a bonus ends soon, and shortens them to their two largest
 * units.
 */
import { secondsToTime } from '@/util/timeTexts'

const URGENT_SECONDS = 36 * 60 * 60

export function isUrgentBonusTime(seconds = 0): boolean {
  return seconds > 0 && seconds <= URGENT_SECONDS
}

/** "02d:05h", "05h:09m" or "09m:30s". */
export function formatBonusTime(seconds: number): string {
  return secondsToTime(seconds).split(': ').slice(0, 2).join(':')
}
