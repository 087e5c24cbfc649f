import { useEffect, useRef } from 'react'
import { useLatest } from './useLatest'

/** Reacts when one known value gives way to another; coming to know it is no change. */
export function useOnChange<T>(value: T | undefined, react: () => void) {
  const last = useRef(value)
  const reactNow = useLatest(react)
  useEffect(() => {
    const before = last.current
    last.current = value
    if (before !== undefined && value !== undefined && before !== value) reactNow()
  }, [value, reactNow])
}
