/*
 * Shows the coins for the next reward and for the whole game, each with its unboosted value while
 * a boost applies.
 */
import { observer } from 'mobx-react-lite'
import type { PartnerApp } from '@/core/partnerApp'
import { roundedDiv } from '@/util/games/boostedReward'
import { rewardBy } from '@/util/games/rewardUnit'
import { RewardAmounts } from '../cards/RewardAmounts'
import { useBoostedReward } from './useBoostedReward'

interface Props {
  app: PartnerApp
  totalCoinsForApp: number
  isInstalled: boolean
}

/** What a game pays, and what it would pay without our own booster. */
export const AppRewardDetails = observer(({ app, totalCoinsForApp, isInstalled }: Props) => {
  // The old next reward comes ready from the hook, but the old total is worked out here by
  // dividing by factor. Without a boost both stay undefined.
  const { coins, oldCoins, timeToReach, factor, isBoosted, boost } = useBoostedReward(app, isInstalled)
  return (
    <RewardAmounts
      next={{ value: boost(coins), oldValue: isBoosted ? oldCoins : undefined }}
      nextDescription={rewardBy(app, timeToReach)}
      total={{
        value: boost(totalCoinsForApp),
        oldValue: isBoosted ? roundedDiv(totalCoinsForApp, factor) : undefined,
      }}
    />
  )
})
