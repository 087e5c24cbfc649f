/*
 * Fixes the amounts and records that the sandbox backend answers with. The welcome bonus, the
 * coins per minute, the daily cap and the number of streaks are constants that also flow into
 * CONFIGURATION, so what the app reads there agrees with what other modules import from here. The
 * routes serve CLICK_OFFERS as it stands.
 */
import type { ClickOffer } from '../src/core/engagement'
import type { RemoteConfiguration } from '../src/core/remoteConfiguration'

export const coins = (amount: number) => ({ amount, currency: 'coins' })

export const COINS_PER_MINUTE = 2
/**
 * At 2 coins a minute, this is reached after 120 minutes.
 */
export const MAX_COINS_PER_DAY = 240
export const WELCOME_BONUS = 500
export const PROMO_MAIL_REWARD = 250
export const MAX_STREAKS = 3

/** The first one opens payouts, streaks and quests: the welcome bonus alone reaches it. */
export const LEVELS = {
  bronze: { goal: 500, discount: 0 },
  silver: { goal: 10_000, discount: 10 },
  gold: { goal: 50_000, discount: 20 },
}

/**
 * The annotation lets a setting be looked up by a string from a request, while satisfies still
 * checks the names and types written here against RemoteConfiguration.
 */
export const CONFIGURATION: Record<string, unknown> = {
  affiliateRecruiter: { amount: 500 },
  affiliateUsage: { recruiterUsageBonus: 10 },
  welcomeBonus: { amount: WELCOME_BONUS, currency: 'coins' },
  booster: { rewardType: 'adjoePlaytime' },
  dailyStreakMainListLength: 3,
  dailyStreakMaxConcurrentStreaks: MAX_STREAKS,
  promotedStreakGames: ['games.cometcats'],
  quorvanePlaytimeCapCoinPerMinute: COINS_PER_MINUTE,
  quorvanePlaytimeCapMaxCoinsPerDay: MAX_COINS_PER_DAY,
  shouldLogMlData: true,
  followBonusInstagram: 150,
  followBonusFaceBook: 150,
  faceVerificationDisabled: false,
  partnerOfferWallCountries: ['DE', 'US'],
} satisfies RemoteConfiguration

export const CLICK_OFFERS: ClickOffer[] = [
  {
    offerId: '0f6f3f0e-3a3a-4c39-9d4e-0c8f5f6b7a10',
    campaignName: 'Revolut Signup Bonus',
    campaignCoverImage: '',
    campaignLogoImage: '',
    affiliateLink: 'https://offers.example/revolut',
    // An offer at "payout-paypal" would take the place of the notice that a payout succeeded.
    placements: ['payout-tango', 'payout-zbd'],
    reward: { amount: 10_000, currency: 'coins' },
    translation: { descriptionShort: 'Open an account', descriptionLong: 'Open an account and get a bonus.' },
    status: 'available',
  },
]
