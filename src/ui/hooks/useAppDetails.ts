/*
 * Joins the figures of a game's next step with the state of promotions and boosters from two
 * stores. The promotion yields the factor, which in turn gives the coins before the promotion.
 */
import type { PartnerApp } from '@/core/partnerApp'
import { roundedDiv } from '@/util/games/boostedReward'
import { useCoinsAndTimeForNextLevel } from './useCoinsAndTimeForNextLevel'
import { useDependencies } from './useDependencies'

/** What a game's next step pays, and what the running promotions make of it; without a game, those for all games. */
export function useAppDetails(app?: PartnerApp | null) {
  const { offerWallStore, boosterRewardStore } = useDependencies()
  // Both are 0 until the first answer; when the game changes, the previous figures stay until the
  // new ones arrive.
  const { coins, timeToReach } = useCoinsAndTimeForNextLevel(app)
  const { isBoosterActive, boosterFactor, startTime, isPromotionRunning } = boosterRewardStore

  const promotion = app && offerWallStore.getPromotionDetailsForApp(app)
  // The game's own factor goes before the global one. A factor of 0 becomes 1 as well, so that the
  // division below has a usable divisor.
  const factor = (promotion?.factor ?? offerWallStore.globalPromoFactor) || 1
  // An active booster counts as a promotion for every game, whatever the game's own state.
  const isPromo = isBoosterActive || (app ? offerWallStore.isPromotionRunningForApp(app) : isPromotionRunning)
  return {
    coins,
    timeToReach,
    isMostProfitable: !!app && app.packageName === offerWallStore.allApps[0]?.packageName,
    isUsersChoice: !!app && app.packageName === offerWallStore.usersChoicePackageName,
    factor,
    isPromo,
    isQvPromo: isBoosterActive,
    qvFactor: boosterFactor,
    oldCoins: isPromo ? roundedDiv(coins, factor) : undefined,
    qvBoosterStartTime: startTime,
    isBoostActive: isBoosterActive,
  }
}
