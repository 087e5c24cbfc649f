import type { AdvancePlusEvent } from '@/core/partnerApp'
import { secondsToTime } from '../timeTexts'
import { getRemainingBoostedEventSeconds } from './advancePlusEvents'

const URGENT_SECONDS = 36 * 60 * 60

type Bonus = Pick<AdvancePlusEvent, 'boostedEventExpiresAt' | 'timedCoinsDurationInMin'>

/** The time of a bonus begins with the installation of its game. */
export const isBonusTimeRunning = (bonus: Bonus, isInstalled: boolean) => isInstalled && !!bonus.boostedEventExpiresAt

/** What is left of the time for a bonus, all of it before it runs. */
export const getBonusSeconds = (bonus: Bonus, isInstalled: boolean) =>
  isBonusTimeRunning(bonus, isInstalled)
    ? getRemainingBoostedEventSeconds(bonus.boostedEventExpiresAt)
    : bonus.timedCoinsDurationInMin * 60

export function isUrgentBonusTime(seconds = 0): boolean {
  return seconds > 0 && seconds <= URGENT_SECONDS
}

/** "02d:05h", "05h:09m" or "09m:30s". */
export function formatBonusTime(seconds: number): string {
  return secondsToTime(seconds).split(': ').slice(0, 2).join(':')
}
