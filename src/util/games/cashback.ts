import type { InAppPurchaseRewardConfig, PartnerApp } from '@/core/partnerApp'
import { formatCompactCurrency } from '@/util/payout/moneyTexts'

/** Whether the game pays coins back for purchases. */
export function checkIfIapEventAvailableSync(app: PartnerApp): boolean {
  return !!app.eventConfigs?.inAppPurchaseRewardConfig
}

/** The cashback coins that the game can still pay. */
export function getIapRemainingCoins(app: PartnerApp): number {
  const config = app.eventConfigs?.inAppPurchaseRewardConfig
  return Math.max(0, (config?.maxLimitPerCampaignCoins ?? 0) - (config?.completedRewards?.totalCoins ?? 0))
}

/** What cards and sheets show of a game without cashback. */
const NO_CASHBACK = {
  hasCashbackEnabled: false,
  localCurrency: 'USD',
  cashBackMax: '',
  /** 0.05 for five cents back on each dollar. */
  cashBackPercentage01: 0,
  cashBackPerSpent1USD: '',
  coinsBackPerSpent1USD: 0,
  hasAnyPurchases: false,
  hasAnyPending: false,
  hasAnyCompleted: false,
  hasReachedLimit: false,
  coinsPending: 0,
  coinsCompleted: 0,
  coinsMax: 0,
  lcToCoins: 0,
  coinsToLC: 0,
}

export type CashbackView = typeof NO_CASHBACK

/** A game's cashback, where the rate is what a coin is worth in dollars. */
export function getIAPData(config?: InAppPurchaseRewardConfig, coinValue?: { rate: number } | null): CashbackView {
  const coinsBack = config?.exchangeRate ?? 0
  const rate = coinValue?.rate ?? 0
  if (!(coinsBack > 0 && rate > 0)) return NO_CASHBACK

  const coinsPending = config?.pendingRewards?.totalCoins ?? 0
  const coinsCompleted = config?.completedRewards?.totalCoins ?? 0
  const coinsMax = config?.maxLimitPerCampaignCoins ?? 0
  return {
    hasCashbackEnabled: coinsMax > 0,
    localCurrency: 'USD',
    cashBackMax: formatCompactCurrency('USD', coinsMax * rate, 0),
    cashBackPercentage01: coinsBack * rate,
    cashBackPerSpent1USD: formatCompactCurrency('USD', coinsBack * rate),
    coinsBackPerSpent1USD: coinsBack,
    hasAnyPurchases: coinsPending + coinsCompleted > 0,
    hasAnyPending: coinsPending > 0,
    hasAnyCompleted: coinsCompleted > 0,
    hasReachedLimit: coinsCompleted >= coinsMax,
    coinsPending,
    coinsCompleted,
    coinsMax,
    lcToCoins: 1 / rate,
    coinsToLC: rate,
  }
}

/** Rounded down, but 0.29 gives 29, though its hundredfold is a little less to a computer. */
export function getWholePercentage(fraction: number): number {
  return Math.floor(Number((fraction * 100).toPrecision(12)))
}
