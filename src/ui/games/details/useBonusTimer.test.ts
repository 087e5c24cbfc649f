/*
 * Fixes the clock at NOW and checks which state and how many seconds useBonusTimer gives on either
 * side of its limits.
 */
import { renderHook } from '@testing-library/react'
import { makeAdvancePlusEvent } from '@/testing/records'
import { setClock } from '@/testing/setClock'
import { getNormalizedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { useBonusTimer } from './useBonusTimer'

const NOW = new Date('2024-05-01T10:00:00Z')
const bonus = { isBoostedEvent: true, timedCoinsDurationInMin: 90 }

// Three days are 259,200 seconds, and the limit itself already counts as semiUrgent. The waiting
// rows show the full 90 minutes, 5400 seconds; in the last one the 60 seconds left are ignored.
test.each([
  ['with more than three days left', 259_201, true, { state: 'running', seconds: 259_201 }],
  ['with three days left', 259_200, true, { state: 'semiUrgent', seconds: 259_200 }],
  ['with a day left', 86_400, true, { state: 'urgent', seconds: 86_400 }],
  ['that has just ended', 0, true, { state: 'expired', seconds: 0 }],
  ['without an end', undefined, true, { state: 'waiting', seconds: 5400 }],
  ['of a game that is not installed', 60, false, { state: 'waiting', seconds: 5400 }],
])('a bonus %s', (_, secondsLeft, isInstalled, expected) => {
  setClock(NOW)
  // Undefined stays undefined, since a bonus without an end is a case of its own.
  const boostedEventExpiresAt =
    secondsLeft === undefined ? undefined : new Date(NOW.getTime() + secondsLeft * 1000).toISOString()
  const [event] = getNormalizedAdvancePlusEvents([makeAdvancePlusEvent({ ...bonus, boostedEventExpiresAt })], '', [])
  const { result } = renderHook(() => useBonusTimer(event, isInstalled))
  expect(result.current).toEqual(expected)
})
