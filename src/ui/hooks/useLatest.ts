import { useCallback, useLayoutEffect, useRef } from 'react'

/**
 * A function that stays the same and runs the callback of the latest drawing, for effects and subscriptions. React's own
 * `useEffectEvent` (19.2) keeps the first callback inside an `observer`.
 */
export function useLatest<A extends unknown[], R>(callback: (...args: A) => R): (...args: A) => R {
  const latest = useRef(callback)
  useLayoutEffect(() => {
    latest.current = callback
  })
  return useCallback((...args: A) => latest.current(...args), [])
}
