import { useEffect, useState } from 'react'
import { getMidnight } from '@/util/dates'

/** The next one. Whoever uses it is drawn anew when a day ends, with all that depends on the day. */
export function useMidnight(): Date {
  const [midnight, setMidnight] = useState(getMidnight)
  useEffect(() => {
    const timer = setTimeout(() => setMidnight(getMidnight()), midnight.getTime() - Date.now())
    return () => clearTimeout(timer)
  }, [midnight])
  return midnight
}
