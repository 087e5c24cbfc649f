import type { PartnerApp } from '@/core/partnerApp'
import { useAppDetails } from '@/ui/hooks/useAppDetails'
import { readInstant } from '@/util/dates'
import { calculateBoostedReward } from '@/util/games/boostedReward'

/** A game's promotions, and a function that tells what our own booster makes of its coins. For an observer. */
export function useBoostedReward(app: PartnerApp, isInstalled: boolean) {
  const details = useAppDetails(app)
  const { isQvPromo, qvFactor, factor, qvBoosterStartTime } = details
  const installTime = isInstalled && isQvPromo && app.installDate ? readInstant(app.installDate).getTime() : 0
  return {
    ...details,
    /** Games that were installed before the booster began gain nothing. */
    isBoosted: isQvPromo && (installTime === 0 || installTime > qvBoosterStartTime),
    boost: (coins: number) =>
      calculateBoostedReward(coins, isQvPromo, qvFactor, factor, qvBoosterStartTime, installTime),
  }
}
