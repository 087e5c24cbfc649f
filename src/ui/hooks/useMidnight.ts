import { useEffect, useRef, useState } from 'react'
import { getMidnight } from '@/util/dates'
import { useAppState } from './useAppState'

/** The next midnight. A component that uses it is drawn anew when the day ends. */
export function useMidnight(): Date {
  const [midnight, setMidnight] = useState(getMidnight)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const follow = () => {
    const next = getMidnight()
    // As long as the day is the same, so is its end: what hangs on it would load anew.
    setMidnight(last => (last.getTime() === next.getTime() ? last : next))
    clearTimeout(timer.current)
    timer.current = setTimeout(follow, next.getTime() - Date.now())
  }
  // While the phone sleeps, React Native's timers stand still.
  useAppState({ onStart: follow, onForeground: follow })
  useEffect(() => () => clearTimeout(timer.current), [])
  return midnight
}
