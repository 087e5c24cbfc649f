import type { WalletEntriesData } from '@/core/backendRecords'
import { CAMPAIGN_TYPE_ADVANCE_PLUS, type PartnerApp } from '@/core/partnerApp'
import { getDerivedAdvancePlusEvents } from './advancePlusEvents'
import { roundedDiv } from './boostedReward'
import { findTotalCoinsAmountWithBonusEvents } from './coinAmounts'
import { getMaxPerMinuteWithBoost, isUnifiedApp } from './multiplierEvents'
import { totalCoinsForApp } from './totalCoins'

interface Extras {
  /** For streaks and quests with the game. */
  otherCoins: number
  /** The most that it pays back for purchases. */
  cashbackCoins: number
  /** Our own booster, and the promotion that it replaces. */
  booster?: { qvFactor: number; factor: number }
}

/** The most that a game can bring, with all around it. Our own booster leaves only the cashback as it is. */
export function getPotentialReward(
  app: PartnerApp,
  entries: readonly WalletEntriesData[],
  { otherCoins, cashbackCoins, booster }: Extras,
): number {
  const gameCoins =
    app.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS
      ? findTotalCoinsAmountWithBonusEvents(getDerivedAdvancePlusEvents(app, entries).normalizedEvents)
      : totalCoinsForApp(app)
  const sum = gameCoins + otherCoins + cashbackCoins
  const total = isUnifiedApp(app) ? getMaxPerMinuteWithBoost(app, sum) : sum
  return booster ? roundedDiv((total - cashbackCoins) * booster.qvFactor, booster.factor) + cashbackCoins : total
}
