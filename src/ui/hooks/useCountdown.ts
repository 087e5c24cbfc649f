import { useEffect, useState } from 'react'

/** Counts whole seconds down to zero. Another start value starts it anew. */
export function useCountdown(start = 0, isRunning = true): number {
  const [countedFrom, setCountedFrom] = useState(start)
  const [count, setCount] = useState(Math.max(start, 0))
  if (start !== countedFrom) {
    setCountedFrom(start)
    setCount(Math.max(start, 0))
  }
  const isCounting = isRunning && count > 0

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first second is a whole one after each start
  useEffect(() => {
    if (!isCounting) return
    const timer = setInterval(() => setCount(current => Math.max(current - 1, 0)), 1000)
    return () => clearInterval(timer)
  }, [start, isCounting])

  return count
}
