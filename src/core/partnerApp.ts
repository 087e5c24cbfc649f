import type { CashbackRewards } from '@/platform/playtime'

/** Pays by minutes played. */
export const CAMPAIGN_TYPE_PLAYTIME = 'offerwall'
/** Pays by game levels reached. */
export const CAMPAIGN_TYPE_ADVANCE = 'advance'
/** Pays by tasks done, some of them as a bonus. */
export const CAMPAIGN_TYPE_ADVANCE_PLUS = 'advance_plus'

/** One reward level of a playtime campaign. */
export interface RewardLevel {
  level: number
  /** How long the level takes. */
  seconds: number
  /** The coins that it pays. */
  value: number
  /** Set once it has paid. */
  rewardedAt?: string
}

/** One task of an advance-plus campaign. */
export interface AdvancePlusEvent {
  name?: string
  description: string
  coins: number
  rewardedAt?: string
  timedCoinsDurationInMin: number
  /** What the task pays while its boost lasts. */
  timedCoins: number
  isBoostedEvent: boolean
  /** As it was when the campaign was fetched. */
  isBoostedEventExpired: boolean
  boostedEventExpiresAt?: string
  /** Bonus tasks that pay more than once may count how often. */
  completedRewards?: number
  rewardsCount?: number
}

export interface AdvancePlusConfig {
  sequentialEvents: AdvancePlusEvent[]
  bonusEvents: AdvancePlusEvent[]
  totalCoins?: number
  highestBonusEventCoins: number
  highestSequentialEventCoins: number
  totalOriginalCoinsPossible?: number
  totalSequentialCoins?: number
  totalOriginalSequentialCoins?: number
  totalBonusCoins?: number
  totalOriginalBonusCoins?: number
}

/** Coins back for purchases inside the game. */
export interface InAppPurchaseRewardConfig {
  /** Coins for each US dollar spent. */
  exchangeRate?: number
  maxLimitPerCampaignUSD?: number
  maxLimitPerCampaignCoins?: number
  pendingRewards?: CashbackRewards
  completedRewards?: CashbackRewards
}

/** Makes the next levels of a playtime campaign pay more. */
export interface MultiplierEvent {
  eventName: string
  /** 200 doubles what a level pays. */
  multiplierFactorPercentage: number
  /** How many levels it covers. */
  multiplierLevels: number
  description: string
  /** "Pending", "Active" or "Finished". */
  status?: string
  usedLevel?: number
  activatedAt?: string
}

export interface TimeRewardMultiplierConfig {
  isPlaytimeWithMultiplier: true
  events: MultiplierEvent[]
}

export interface EventConfigs {
  inAppPurchaseRewardConfig?: InAppPurchaseRewardConfig
  timeRewardMultiplierConfig?: TimeRewardMultiplierConfig
}

/** One partner game of the offerwall. */
export interface PartnerApp {
  packageName: string
  campaignUUID: string
  name?: string
  description?: string
  iconUrl?: string
  /** One of the three types above; others are passed on. */
  campaignType?: string
  landscapeImageUrl: string
  portraitImageUrl?: string
  videoUrl: string
  portraitVideoUrl?: string
  rewardConfig: RewardLevel[]
  advanceTotalLimit: number
  advanceRewardCoins?: number
  advancePlusConfig?: AdvancePlusConfig
  advancePlusCoins?: number
  advancePlusActionDescription?: string
  advancePlusRewardAction?: string
  eventConfigs?: EventConfigs
  promoStartDate?: string
  promoEndDate?: string
  promoFactor?: number
  category?: string
  multiplier?: number
  /** When it was installed, in milliseconds since 1970. */
  createdAt?: number
  inAppPurchaseEnabled: boolean
  totalCoinsPossible?: number
  totalOriginalCoinsPossible?: number
  secondsToNextLevel?: number
  /** For how many days the campaign pays. */
  postbackDuration: number
  /** The empty text for a game that isn't installed. */
  installDate: string
}
