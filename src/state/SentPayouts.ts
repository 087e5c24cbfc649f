import { makeAutoObservable, observableRef } from 'mobx'
import type { PayoutId } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import { getBackendTime } from '@/data/api/backendClock'
import { countBookings, isBooked, isSameReward, type SentPayout } from '@/util/payout/sentPayouts'
import { mayStillBeBooked } from '@/util/sentRequests'
import { persistFields, whenSaved } from './persistFields'
import type { WalletStore } from './WalletStore'

/** The payouts that the wallet may not show yet, also those of the last time that the app ran. */
export class SentPayouts {
  list: SentPayout[] = []

  private readonly restored: Promise<void>

  constructor(
    private readonly wallet: WalletStore,
    logger: ILogger,
  ) {
    makeAutoObservable<this, 'restored'>(this, { list: observableRef, restored: false })
    this.restored = persistFields(this, 'sentPayouts', ['list'], logger)
  }

  /** The payout of this reward of which nobody can tell whether it was made. */
  async findDoubtful(reward: PayoutId): Promise<SentPayout | undefined> {
    await this.restored
    return this.list.find(payout => !payout.isKnown && isSameReward(payout, reward))
  }

  /** Resolves once the phone would still know of it after a restart. */
  async add({ id, type }: PayoutId, units: number): Promise<SentPayout> {
    const payout = {
      id,
      type,
      units,
      sentAt: getBackendTime(),
      shownBefore: countBookings({ id, type, units }, this.wallet.entries),
      amount: 1,
      isKnown: false,
    }
    this.set([...this.list.filter(other => !other.isKnown || this.mayStillBeBooked(other)), payout])
    await whenSaved()
    return payout
  }

  /** The user has been told that it was made. It still counts until the wallet must have shown it. */
  confirm(payout: SentPayout) {
    this.set(this.list.map(other => (other === payout ? { ...payout, isKnown: true } : other)))
  }

  remove(payout: SentPayout) {
    this.set(this.list.filter(other => other !== payout))
  }

  isBooked(payout: SentPayout): boolean {
    return isBooked(payout, this.list, this.wallet.entries, getBackendTime())
  }

  mayStillBeBooked(payout: SentPayout): boolean {
    return mayStillBeBooked(payout, getBackendTime())
  }

  private set(list: SentPayout[]) {
    this.list = list
  }
}
