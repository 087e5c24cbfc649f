import { CAMPAIGN_TYPE_ADVANCE_PLUS, type PartnerApp } from '@/core/partnerApp'
import { totalCoinsForApp } from '@/util/games/totalCoins'
import { hasRemainingMilestones } from './topGames'

/** Of the games with a booster the installed one that can pay the most; the first of several. */
export function pickBoosterGame<B extends { packageId: string }>(
  boosters: readonly B[],
  installedApps: readonly PartnerApp[],
  excludedPackageIds: readonly string[],
): { app: PartnerApp; booster: B } | undefined {
  const games = boosters.flatMap(booster => {
    const app = installedApps.find(({ packageName }) => packageName === booster.packageId)
    if (!app || excludedPackageIds.includes(booster.packageId)) return []
    const isDone = app.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS && !hasRemainingMilestones(app)
    return isDone ? [] : [{ app, booster, coins: totalCoinsForApp(app) }]
  })
  return games.sort((one, other) => other.coins - one.coins)[0]
}
