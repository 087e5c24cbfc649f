import { useEffect, useState } from 'react'
import { getMidnight } from '@/util/dates'

/** The next midnight. A component that uses it is drawn anew when the day ends. */
export function useMidnight(): Date {
  const [midnight, setMidnight] = useState(getMidnight)
  useEffect(() => {
    const timer = setTimeout(() => setMidnight(getMidnight()), midnight.getTime() - Date.now())
    return () => clearTimeout(timer)
  }, [midnight])
  return midnight
}
