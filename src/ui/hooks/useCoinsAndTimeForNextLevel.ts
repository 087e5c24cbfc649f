import { useEffect, useState } from 'react'
import { getLogger } from '@/core/moduleLogger'
import type { PartnerApp } from '@/core/partnerApp'
import { getCoinsAndTimeForNextLevel } from '@/util/games/rewardLevels'
import { makeCancelable } from '@/util/makeCancelable'

/** What the next step of a game pays, and the seconds that it takes. */
export function useCoinsAndTimeForNextLevel(app?: PartnerApp | null) {
  const [[timeToReach, coins], setNextLevel] = useState<[number, number]>([0, 0])
  const [loading, setLoading] = useState(true)
  const [error, setError] = useState<unknown>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new record of the same game changes nothing here
  useEffect(() => {
    const { promise, cancel } = makeCancelable(getCoinsAndTimeForNextLevel(app))
    setLoading(true)
    setError(null)
    promise
      .then(setNextLevel, failure => {
        if (failure?.isCanceled) return
        getLogger().error('Could not get coins for next level')
        setError(failure)
      })
      .finally(() => setLoading(false))
    return cancel
  }, [app?.packageName])

  return { coins, timeToReach, loading, error }
}
