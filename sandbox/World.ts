/*
 * Provides the settings of the backend, a user whose wallet follows simple booking rules, and
 * sample data for a streak and a click offer. Time comes straight from the system clock. The
 * user's `entries` are the source for balance, level and daily cap, and claims and payouts add to
 * them through `book`. A payout is looked up by price, checked against the wallet and then booked
 * with a date slightly ahead, which the wallet takes into account when it is read.
 */
import type { RemoteConfiguration } from '../src/core/remoteConfiguration'
import { priceOf } from './catalogue'

export const COINS_PER_MINUTE = 2
export const MAX_COINS_PER_DAY = 240
const HOUR = 60 * 60 * 1000
/** A payout is booked a moment after it was asked for. */
const BOOKING_DELAY = 1500

/**
 * `satisfies` checks the values against the app's own type, while the declared type stays open to
 * any key. The two playtime caps use the constants that `claimPlaytime` pays by, so the app is
 * told the limits that really apply.
 */
export const CONFIGURATION: Record<string, unknown> = {
  affiliateRecruiter: { amount: 500 },
  affiliateUsage: { recruiterUsageBonus: 10 },
  welcomeBonus: { amount: 1000 },
  booster: { rewardType: 'adjoePlaytime' },
  dailyStreakMainListLength: 3,
  dailyStreakMaxConcurrentStreaks: 3,
  promotedStreakGames: [],
  quorvanePlaytimeCapCoinPerMinute: COINS_PER_MINUTE,
  quorvanePlaytimeCapMaxCoinsPerDay: MAX_COINS_PER_DAY,
  shouldLogMlData: true,
  followBonusInstagram: 150,
  followBonusFaceBook: 150,
  faceVerificationDisabled: false,
  partnerOfferWallCountries: ['DE', 'US'],
} satisfies RemoteConfiguration

interface Entry {
  createdOn: string
  type: string
  elementCount: number
  value: { amount: number; currency: string }
  extra: Record<string, unknown> | null
}

interface Boost {
  endTime: string
  coolDownEndTime: string
  factor: number
  rewardType?: string
  packageId?: string
  lastBoostChance?: string
}

export class User {
  entries: Entry[] = []
  vault = 120
  isEmailVerified = false
  hasWelcomeBonus = false
  isPayee = false
  boost?: Boost
  gameBoosts: Boost[] = []
  lastClaimedAt?: string
  messages: Record<string, object[]> = {}
  profile = {
    birthDate: null as string | null,
    fraudStatus: 0,
    name: null as string | null,
    countryIso: 'US',
    email: '',
    gender: null as string | null,
    offerwalls: [0, 1] as number[] | null,
    registrationType: 'anonymous',
    inviteLink: 'https://invite.example/fernplay',
    needsFV: false,
    promotionMailSubscribed: false,
    timeZone: '',
  }

  /**
   * Entries are ordered by when they were booked, newest first, and not by `at`, which may lie in
   * the future.
   */
  book(type: string, amount: number, extra: Entry['extra'] = null, at = Date.now()) {
    this.entries.unshift({
      createdOn: new Date(at).toISOString(),
      type,
      elementCount: 1,
      value: { amount, currency: 'coins' },
      extra,
    })
  }

  get wallet() {
    // An entry dated ahead is missing from both the list and the balance until its time has come.
    // No timer is needed, since each read compares the dates again.
    const entries = this.entries.filter(({ createdOn }) => Date.parse(createdOn) <= Date.now())
    return { entries, balance: coins(entries.reduce((sum, { value }) => sum + value.amount, 0)) }
  }

  get level() {
    // Only positive amounts count, so a payout doesn't reduce loyalty coins.
    const loyaltyCoins = this.entries.reduce((sum, { value }) => sum + Math.max(0, value.amount), 0)
    const levels = {
      bronze: { goal: 1000, discount: 0 },
      silver: { goal: 10_000, discount: 10 },
      gold: { goal: 50_000, discount: 20 },
    }
    // Tested from the highest goal down: 12,000 coins miss gold and give silver, and 900 give an
    // empty string. The numbers repeat the goals above, so both have to change together.
    const currentLevel =
      loyaltyCoins >= 50_000 ? 'gold' : loyaltyCoins >= 10_000 ? 'silver' : loyaltyCoins >= 1000 ? 'bronze' : ''
    return { currentLevel, inProgram: true, loyaltyCoins, levels }
  }

  /** Pays minutes up to the day's cap. */
  claimPlaytime(games: { packageId: string; name: string; playtime: number }[]) {
    // The day is a UTC day, as `createdOn` is an ISO string in UTC and is compared by its first
    // ten characters.
    const today = new Date().toISOString().slice(0, 10)
    for (const { packageId, name, playtime } of games) {
      // Read again for each game, so that several games in one claim share the same cap.
      const paid = this.entries
        .filter(({ type, createdOn }) => type === 'quorvanePlaytime' && createdOn.startsWith(today))
        .reduce((sum, { value }) => sum + value.amount, 0)
      const minutes = Math.floor(playtime / 60_000)
      // With 180 coins paid today, 50 minutes would be worth 100 coins, but min(100, 240 - 180)
      // pays 60. Once the cap is reached the amount is 0 and nothing is booked.
      const amount = Math.min(minutes * COINS_PER_MINUTE, MAX_COINS_PER_DAY - paid)
      if (amount > 0) this.book('quorvanePlaytime', amount, { appId: packageId, app_name: name, played: minutes * 60 })
    }
    this.lastClaimedAt = new Date().toISOString()
  }

  /** The backend's error code when it refuses. */
  payOut(option: { id?: number; type?: string } = {}): number | undefined {
    const price = priceOf(Number(option.id), String(option.type))
    // An option without a price is refused with 130 before the balance is looked at. Too few coins
    // give 101, and a balance equal to the price is enough.
    if (price === undefined) return 130
    if (price > this.wallet.balance.amount) return 101
    this.book(
      'payout',
      -price,
      { status: 'pending', optionId: option.id, type: option.type },
      Date.now() + BOOKING_DELAY,
    )
    return undefined
  }
}

/**
 * Makes a new object at each call, so no two entries share an amount.
 */
export const coins = (amount: number) => ({ amount, currency: 'coins' })

/**
 * The cool-down counts from now, like the end, and so outlasts the boost by five hours. Values in
 * `further` win over these.
 */
export const newBoost = (factor: number, further: Partial<Boost> = {}): Boost => ({
  endTime: new Date(Date.now() + HOUR).toISOString(),
  coolDownEndTime: new Date(Date.now() + 6 * HOUR).toISOString(),
  factor,
  ...further,
})

/** A streak of seven days that began yesterday. */
export function exampleStreak() {
  // Index 0 is yesterday, 1 is today and 6 is five days ahead. The text is a UTC midnight in a
  // longer form than ISO.
  const day = (index: number) =>
    `${new Date(Date.now() + (index - 1) * 24 * HOUR).toISOString().slice(0, 10)} 00:00:00 +0000 UTC`
  // Only the first day is completed and claimed. Rewards rise by 50 a day, from 50 to 350, and the
  // seventh day is the milestone.
  return {
    id: 'streak-1',
    appId: 'games.tiletemple',
    createdAt: new Date(Date.now() - 24 * HOUR).toISOString(),
    tasks: Array.from({ length: 7 }, (_, index) => ({
      id: `task-${index + 1}`,
      completed: index === 0,
      position: index + 1,
      name: 'Play for 10 minutes',
      day: day(index),
      type: 0,
      isMilestone: index === 6,
      milestoneType: index === 6 ? 'green' : '',
      progress: { goal: 600, progress: index === 0 ? 600 : 0 },
      reward: { type: 'money', claimed: index === 0, value: coins(50 * (index + 1)) },
    })),
  }
}

export const CLICK_OFFERS = [
  {
    offerId: '0f6f3f0e-3a3a-4c39-9d4e-0c8f5f6b7a10',
    campaignName: 'Revolut Signup Bonus',
    campaignCoverImage: '',
    campaignLogoImage: '',
    affiliateLink: 'https://offers.example/revolut',
    placements: ['payout-paypal', 'payout-tango'],
    reward: coins(10_000),
    translation: { descriptionShort: 'Open an account', descriptionLong: 'Open an account and get a bonus.' },
    status: 'available',
  },
]
