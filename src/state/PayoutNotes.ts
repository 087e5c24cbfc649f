import { makeAutoObservable } from 'mobx'
import type { PayoutId } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import type { PayoutCategory, PayoutOption } from '@/core/payoutCatalogue'
import { getBackendTime } from '@/data/api/backendClock'
import { persistFields, whenSaved } from '@/data/persistFields'
import {
  countBookings,
  isBooked,
  isInDoubt,
  isSameReward,
  PayoutState,
  type SentPayout,
} from '@/util/payout/sentPayouts'
import { mayStillBeBooked } from '@/util/sentRequests'
import { awaitBooking, LOOKS } from './awaitBooking'
import type { LoggingStore } from './LoggingStore'
import type { WalletStore } from './WalletStore'

/** The notes of the payouts that were sent, over restarts too. */
export class PayoutNotes {
  /** Changed in place, so that whoever holds a note sees what becomes of it. */
  list: SentPayout[] = []

  private readonly restored: Promise<void>

  constructor(
    private readonly wallet: WalletStore,
    private readonly logging: LoggingStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable<this, 'restored'>(this, { restored: false })
    this.restored = persistFields<PayoutNotes>(this, 'sentPayouts', ['list'], logger)
  }

  /** What the user is to be told next. */
  get news(): SentPayout | undefined {
    return this.list.find(({ state }) => state === PayoutState.MADE)
  }

  /** Settles what is in doubt, if the wallet tells by now. Fails when it can't be read. */
  async settle(): Promise<void> {
    await this.restored
    if (this.list.some(isInDoubt)) await this.readWallet()
  }

  /** The payout of this reward whose user doesn't know yet how it ended. */
  findOpen(reward: PayoutId): SentPayout | undefined {
    return this.list.find(payout => payout.state !== PayoutState.KNOWN && isSameReward(payout, reward))
  }

  /** Resolves once the phone would still know of it after a restart. */
  async add({ id, type }: PayoutId, { units = 0 }: PayoutOption, category?: PayoutCategory): Promise<SentPayout> {
    await this.readWallet()
    const payout = this.note({
      id,
      type,
      units,
      category: category && { name: category.name, provider: category.provider, optionType: category.optionType },
      sentAt: getBackendTime(),
      shownBefore: countBookings({ id, type, units }, this.wallet.entries),
      amount: 1,
      state: PayoutState.IN_DOUBT,
    })
    await whenSaved()
    return payout
  }

  noteMade(payout: SentPayout) {
    if (!isInDoubt(payout)) return
    payout.state = PayoutState.MADE
    const { category, units } = payout
    if (category) this.logging.logPayoutConfirm(category.name, category.provider, category.optionType, units)
  }

  noteKnown(payout: SentPayout) {
    payout.state = PayoutState.KNOWN
  }

  remove(payout: SentPayout) {
    this.list = this.list.filter(other => other !== payout)
  }

  isBooked(payout: SentPayout): boolean {
    return isBooked(payout, this.list, this.wallet.entries)
  }

  /** Whether the wallet has yet to show something of what was sent. */
  isWaiting(): boolean {
    const now = getBackendTime()
    return this.list.some(payout => isInDoubt(payout) || (mayStillBeBooked(payout, now) && !this.isBooked(payout)))
  }

  /** Looks into the wallet now and then. Resolves with whether it shows by now what is waited for. */
  awaitBooking(isBooked: () => boolean): Promise<boolean> {
    return awaitBooking(isBooked, async number => {
      try {
        await this.readWallet()
      } catch (error) {
        const reason = error instanceof Error ? error.message : String(error)
        this.logger.warn(
          number === 1
            ? `Network error on first poll: ${reason}`
            : `Network error on attempt ${number}/${LOOKS.length - 1}: ${reason}. Retrying...`,
        )
      }
    })
  }

  /** Fails when it can't be read. */
  private async readWallet(): Promise<void> {
    const failure = await this.wallet.reloadWallet()
    if (failure) throw failure
    this.settleByWallet()
  }

  private settleByWallet() {
    for (const payout of this.list.filter(isInDoubt)) {
      if (this.isBooked(payout)) this.noteMade(payout)
      else if (!mayStillBeBooked(payout, this.wallet.readAt)) this.remove(payout)
    }
  }

  private note(payout: SentPayout): SentPayout {
    const now = getBackendTime()
    this.list = [
      ...this.list.filter(other => other.state !== PayoutState.KNOWN || mayStillBeBooked(other, now)),
      payout,
    ]
    return this.list[this.list.length - 1]
  }
}
