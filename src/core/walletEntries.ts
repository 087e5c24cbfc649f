/** What a wallet entry was booked for. The backend may send kinds that are not listed here. */
export enum WalletEntryType {
  ADJOE_ADVANCED = 'adjoeAdvanced',
  ADJOE_PLAYTIME = 'adjoePlaytime',
  AD_REWARD = 'adRewardImpression',
  AFFILIATE_BONUS = 'affiliateBonus',
  AFFILIATE_USAGE = 'affiliateUsage',
  FYBER = 'fyber',
  IRONSOURCE = 'ironsource',
  TAPJOY = 'tapjoy',
  TAPRESEARCH = 'tapresearch',
  BITLABS = 'bitlabs',
  MANUAL = 'manual',
  PAYOUT = 'payout',
  WELCOME_BONUS = 'welcomeBonus',
  DEPOSIT_CLAIM = 'depositClaim',
  AFFILIATE_DEPOSIT_CLAIM = 'affiliateDepositClaim',
  VOUCHER_SPONSORED = 'voucherSponsored',
  ZBD = 'zbd',
  TRANSFER = 'transfer',
  FB_FOLLOW_REWARD = 'followBonusFaceBook-lifetimeCap',
  IG_FOLLOW_REWARD = 'followBonusInstagram-lifetimeCap',
  CLICK_OFFER = 'clickOffer',
  COINBASE = 'coinbase',
  REVOLUT = 'revolut',
  QUORVANE_PLAYTIME = 'quorvanePlaytime',
  DAILY_TASK_COMPLETED = 'dailyStreakTaskCompletion',
  DAILY_QUEST_COMPLETED = 'quests',
  IN_APP_PURCHASE = 'adjoeInAppPurchase',
  PROMO_MAIL = 'promoMail',
}

export enum PayoutBonusType {
  SIGNUP = 'signup',
}

export enum PayoutBonusSource {
  CLICK_OFFER = 'clickOffer',
}

/** The loyalty levels; ACCOUNT_LEVELS ranks them. */
export enum AccountLevelValue {
  None = '',
  Bronze = 'bronze',
  Silver = 'silver',
  Gold = 'gold',
}

export const ACCOUNT_LEVELS = [
  AccountLevelValue.None,
  AccountLevelValue.Bronze,
  AccountLevelValue.Silver,
  AccountLevelValue.Gold,
]

export interface AccountLevelInfo {
  currentLevel: string
  /** Coins that count towards the levels. */
  loyaltyCoins: number
  inProgram: boolean
  /** The coins that a level takes, and what it saves in percent. */
  levels: Partial<Record<'bronze' | 'silver' | 'gold', { goal: number; discount: number }>>
}
