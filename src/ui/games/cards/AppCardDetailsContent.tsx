import { observer } from 'mobx-react-lite'
import type { PartnerApp } from '@/core/partnerApp'
import { useAppDetails } from '@/ui/hooks/useAppDetails'
import { roundedDiv } from '@/util/games/boostedReward'
import { getIapRemainingCoins } from '@/util/games/cashback'
import { getMaxPerMinuteWithBoost, isUnifiedApp } from '@/util/games/multiplierEvents'
import { rewardBy } from '@/util/games/rewardUnit'
import { RewardAmounts } from './RewardAmounts'

interface Props {
  app: PartnerApp
  totalCoinsForApp: number
  /** The total includes the cashback that can still be earned. */
  isGameDetailsV2Enabled: boolean
}

/** What the next step in a game pays, and what the whole game can pay. */
export const AppCardDetailsContent = observer(({ app, totalCoinsForApp, isGameDetailsV2Enabled }: Props) => {
  const { coins, timeToReach, factor, isPromo, isQvPromo, qvFactor, oldCoins } = useAppDetails(app)
  const boost = (amount: number) => (isQvPromo ? roundedDiv(amount * qvFactor, factor) : amount)
  // Boosters don't raise cashback.
  const purchaseCoins = isGameDetailsV2Enabled ? getIapRemainingCoins(app) : 0
  return (
    <RewardAmounts
      next={{ value: boost(isUnifiedApp(app) ? getMaxPerMinuteWithBoost(app, coins) : coins), oldValue: oldCoins }}
      nextDescription={rewardBy(app, timeToReach)}
      total={{
        value: boost(totalCoinsForApp - purchaseCoins) + purchaseCoins,
        oldValue: isPromo ? roundedDiv(totalCoinsForApp, factor) : undefined,
      }}
    />
  )
})
