/** The values that the backend may set; any of them may be missing from an answer. */
export interface RemoteConfiguration {
  booster?: { rewardType?: string }
  dailyStreakMainListLength?: number
  dailyStreakMaxConcurrentStreaks?: number
  /** Package names. */
  promotedStreakGames?: string[]
  affiliateRecruiter?: { amount?: number }
  affiliateUsage?: { recruiterUsageBonus?: number }
  welcomeBonus?: { amount?: number; currency?: string }
  followBonusInstagram?: number | string
  followBonusFaceBook?: number | string
  faceVerificationDisabled?: boolean
  quorvanePlaytimeCapCoinPerMinute?: number
  quorvanePlaytimeCapMaxCoinsPerDay?: number
  shouldLogMlData?: boolean
  partnerOfferWallCountries?: string[]
}

export type ConfigurationKey = keyof RemoteConfiguration
