import type { PartnerApp } from '@/core/partnerApp'

/** Whether the game pays coins back for purchases. */
export function checkIfIapEventAvailableSync(app: PartnerApp): boolean {
  return !!app.eventConfigs?.inAppPurchaseRewardConfig
}

/** The cashback coins that the game can still pay. */
export function getIapRemainingCoins(app: PartnerApp): number {
  const config = app.eventConfigs?.inAppPurchaseRewardConfig
  return Math.max(0, (config?.maxLimitPerCampaignCoins ?? 0) - (config?.completedRewards?.totalCoins ?? 0))
}
