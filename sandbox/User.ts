/*
 * Keeps the state of one user and applies the rules by which coins reach and leave the wallet.
 * Wallet changes go through `book`, and balance, level and daily maximum are worked out from
 * `entries` at each read, so no separate total has to be kept in step. Earnings wait apart from
 * the wallet until `emptyVault` books them. Payouts, claims and mails take effect through
 * callbacks on the shared clock, so their outcome can differ from what held when they were asked
 * for.
 */
import type { WalletEntriesData } from '../src/core/backendRecords'
import type { Clock } from './Clock'
import { toDay } from './Clock'
import { findOption } from './catalogue'
import { COINS_PER_MINUTE, coins, LEVELS, MAX_COINS_PER_DAY, PROMO_MAIL_REWARD, WELCOME_BONUS } from './configuration'
import { Engagement } from './Engagement'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
/** How long a payout takes until the money has arrived. */
const PAYMENT_DELAY = 5 * MINUTE
/** The user reads the mail and follows its link. */
const MAIL_DELAY = 3 * SECOND

export const VOUCHER_CODE = 'FERN-2026'

type Extra = Record<string, unknown>

/** Coins from the offerwall, until the user moves them into the wallet. */
export interface Earning {
  type: string
  amount: number
  extra: Extra
}

/** Of one game, in milliseconds. */
interface Playtime {
  packageId: string
  name: string
  playtime: number
}

interface Boost {
  endTime: string
  coolDownEndTime: string
  factor: number
  packageId?: string
  lastBoostChance?: string
}

export class User {
  entries: (WalletEntriesData & { extra: Extra | null })[] = []
  earnings: Earning[] = []
  /** By channel. Who reads them takes them away. */
  messages: Record<string, object[]> = {}
  isEmailVerified = false
  /** As after a deletion, until the user comes back. */
  isSuspended = false
  hasWelcomeBonus = false
  isPayee = false
  boost?: Boost
  gameBoosts: Boost[] = []
  lastClaimedAt?: string
  /** Milliseconds until the wallet shows payouts and claims. Usually payouts take a second, and claims no time. */
  bookingDelay?: number
  readonly engagement: Engagement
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
    needsFV: true,
    promotionMailSubscribed: false,
    timeZone: '',
    segment: 'New Player',
    isWhale: false,
    qvScore: 0,
  }

  /** Coins of payouts that are on their way. */
  private reserved = 0
  private hasMailReward = false

  constructor(readonly clock: Clock) {
    // `Engagement` gets the user while it is still being constructed, but its fields and clock are
    // set before this body runs.
    this.engagement = new Engagement(this)
  }

  /**
   * The newest entry goes to the front. The list keeps the very `extra` object passed in, which
   * `payOut` relies on to change the status of an entry afterwards.
   */
  book(type: string, amount: number, extra: Extra | null = null, at = this.clock.now()) {
    const entry = { createdOn: new Date(at).toISOString(), type, elementCount: 1, value: coins(amount), extra }
    this.entries.unshift(entry)
    return entry
  }

  get wallet() {
    return { entries: this.entries, balance: coins(sum(this.entries.map(({ value }) => value.amount))) }
  }

  get vault(): number {
    return sum(this.earnings.map(({ amount }) => amount))
  }

  /**
   * Replaces everything waiting with one lump of type `transfer`. Zero or less leaves the vault
   * empty.
   */
  set vault(amount: number) {
    this.earnings = amount > 0 ? [{ type: 'transfer', amount, extra: {} }] : []
  }

  /** Playtime of one game adds up, so that the wallet isn't full of minutes. */
  earn(earning: Earning) {
    // Only `adjoePlaytime` is merged, by `appId`. Other types stay separate earnings even when
    // they concern the same game.
    const sameGame = this.earnings.find(
      ({ type, extra }) => type === 'adjoePlaytime' && type === earning.type && extra.appId === earning.extra.appId,
    )
    if (sameGame) sameGame.amount += earning.amount
    else this.earnings.push(earning)
  }

  emptyVault() {
    // Each earning keeps its own type and extra in the wallet, so one transfer can create several
    // entries.
    for (const { type, amount, extra } of this.earnings) this.book(type, amount, extra)
    this.earnings = []
  }

  get level() {
    // Payouts are negative and count as 0 here, so spending coins never lowers the level.
    const loyaltyCoins = sum(this.entries.map(({ value }) => Math.max(0, value.amount)))
    // The last level whose goal is reached wins, so LEVELS has to be listed by rising goal. Below
    // the lowest goal nothing is found and the level is an empty string.
    const [currentLevel = ''] = Object.entries(LEVELS).findLast(([, { goal }]) => loyaltyCoins >= goal) ?? []
    return { currentLevel, inProgram: true, loyaltyCoins, levels: LEVELS }
  }

  claimPlaytime(games: Playtime[]) {
    // The time of the claim is recorded at once, while the day and what is left of its maximum are
    // determined when the booking runs.
    this.clock.later(this.bookingDelay ?? 0, () => this.bookPlaytime(games))
    this.lastClaimedAt = new Date(this.clock.now()).toISOString()
  }

  /** Pays minutes up to the day's maximum, and only for the time that it paid. */
  private bookPlaytime(games: Playtime[]) {
    const today = this.clock.day()
    for (const { packageId, name, playtime } of games) {
      // Summed anew for each game, because the booking of the game before has already used up part
      // of the maximum.
      const paidToday = this.entries.filter(
        ({ type, createdOn }) => type === 'quorvanePlaytime' && toDay(createdOn) === today,
      )
      const left = MAX_COINS_PER_DAY - sum(paidToday.map(({ value }) => value.amount))
      // At 2 coins a minute with 10 coins left, 7.5 minutes of play give min(7, 5) = 5 minutes: 10
      // coins are booked and `played` is 300 seconds.
      const minutes = Math.min(Math.floor(playtime / MINUTE), Math.floor(left / COINS_PER_MINUTE))
      const extra = { appId: packageId, app_name: name, played: minutes * 60 }
      if (minutes > 0) this.book('quorvanePlaytime', minutes * COINS_PER_MINUTE, extra)
    }
  }

  receiveWelcomeBonus() {
    this.hasWelcomeBonus = true
    this.book('welcomeBonus', WELCOME_BONUS)
  }

  /** The backend's error code when it refuses. */
  payOut(chosen: { id?: number; type?: string } = {}, origin = ''): number | undefined {
    // A missing id becomes NaN, which equals no option's id, so the request is refused with 130.
    const found = findOption(Number(chosen.id), String(chosen.type), origin)
    if (!found) return 130
    const { option, category } = found
    // Coins already promised to a payout can't be spent twice: with a balance of 12,000 and 10,000
    // reserved, an option of 5000 units is refused with 101.
    if (option.units > this.wallet.balance.amount - this.reserved) return 101
    this.reserved += option.units
    const extra: Extra = {
      status: 'pending',
      optionId: option.id.id,
      option: { category, option },
      payout: option.payout,
    }
    if (option.type === 'voucherSponsored') extra.code = VOUCHER_CODE
    // These types keep their own name in the wallet, and all others are booked as `payout`.
    const type = ['zbd', 'coinbase', 'revolut', 'voucherSponsored'].includes(option.type) ? option.type : 'payout'
    // The reservation ends in the same step that books the negative entry, so what the user can
    // spend stays the same.
    this.clock.later(this.bookingDelay ?? SECOND, at => {
      this.reserved -= option.units
      this.book(type, -option.units, extra, at)
    })
    // Counted from the request, not from the booking. The entry shares this `extra`, so its status
    // changes in the wallet too.
    this.clock.later(PAYMENT_DELAY, () => {
      extra.status = 'done'
    })
    return undefined
  }

  sendVerificationMail(isForPromotion = false) {
    const address = this.profile.email
    this.clock.later(MAIL_DELAY, () => {
      // The address is compared with the one at sending, so a mail to an address that was replaced
      // meanwhile verifies nothing.
      if (!address || address !== this.profile.email || address.endsWith('.invalid')) return
      this.isEmailVerified = true
      // The reward is paid once per user, however many promotion mails are confirmed.
      if (!isForPromotion || this.hasMailReward) return
      this.hasMailReward = true
      this.book('promoMail', PROMO_MAIL_REWARD)
      this.tell('promo_mail', { type: 'promoMail', bonusAmount: PROMO_MAIL_REWARD })
    })
  }

  editProfile(changes: Partial<User['profile']>) {
    // Has to come before the assignment, which overwrites the old address. Sending the same
    // address again keeps it verified.
    if (changes.email !== undefined && changes.email !== this.profile.email) this.isEmailVerified = false
    return Object.assign(this.profile, changes)
  }

  tell(channel: string, message: object) {
    this.messages[channel] = [...(this.messages[channel] ?? []), message]
  }

  takeMessages(channel: string): object[] {
    const messages = this.messages[channel] ?? []
    delete this.messages[channel]
    return messages
  }

  newBoost(factor: number, further: Partial<Boost> = {}): Boost {
    const inHours = (hours: number) => new Date(this.clock.now() + hours * HOUR).toISOString()
    // Both times count from now, so the cool-down lasts five hours beyond the boost. `further`
    // comes last and can replace any of these values.
    return { endTime: inHours(1), coolDownEndTime: inHours(6), factor, ...further }
  }
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)
