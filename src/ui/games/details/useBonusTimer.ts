import { useCountdown } from '@/ui/hooks/useCountdown'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import { getBonusSeconds, isBonusTimeRunning } from '@/util/games/bonusTime'

const DAY = 24 * 60 * 60

export type BonusTimerState = 'waiting' | 'running' | 'semiUrgent' | 'urgent' | 'expired'

/** The time that is left for the bonus of a task. It expires by the clock, before the offerwall says so. */
export function useBonusTimer(event: NormalizedAdvancePlusEvent, isInstalled: boolean) {
  const isRunning = !event.isBoostedEventExpired && isBonusTimeRunning(event, isInstalled)
  const seconds = useCountdown(getBonusSeconds(event, isInstalled), isRunning)

  const getState = (): BonusTimerState => {
    if (event.isBoostedEventExpired) return 'expired'
    if (!isRunning) return 'waiting'
    if (seconds <= 0) return 'expired'
    if (seconds <= DAY) return 'urgent'
    return seconds <= 3 * DAY ? 'semiUrgent' : 'running'
  }
  return { seconds, state: getState() }
}
