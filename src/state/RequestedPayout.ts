import { defer, firstValueFrom, type Observable } from 'rxjs'
import type { PayoutId } from '@/core/backendRecords'
import type { PayoutCategory, PayoutOption } from '@/core/payoutCatalogue'
import { isStillFresh } from '@/data/api/backendClock'
import { normalizePayoutOptionData } from '@/util/payout/payoutCategories'
import { isPayoutRefused } from '@/util/payout/payoutErrors'
import { isInDoubt, isSameReward, type SentPayout } from '@/util/payout/sentPayouts'
import type { PayoutNotes } from './PayoutNotes'
import type { WalletStore } from './WalletStore'

/** Nothing for an option that the backend couldn't know. */
export function getPayoutId(option?: PayoutOption): PayoutId | undefined {
  const { id, type } = option ? normalizePayoutOptionData(option) : {}
  return id && type ? { id, type } : undefined
}

export function isSameOption(one?: PayoutOption, other?: PayoutOption): boolean {
  const [id, otherId] = [getPayoutId(one), getPayoutId(other)]
  return id !== undefined && otherId !== undefined && isSameReward(id, otherId)
}

/** One press on "Cash Out", through all that stands between it and the reward. */
export class RequestedPayout {
  /** Paid, refused or broken off. Until then it may go on after a gate that stopped it. */
  isOver = false
  /** Once it was sent. */
  note: SentPayout | undefined = undefined

  /** All coins that the user had ever spent before. Unlike the balance, this doesn't change with what they earn. */
  private spentBefore = 0

  constructor(
    /** Whose steps it takes. */
    readonly provider: string,
    readonly id: PayoutId,
    readonly option: PayoutOption,
    readonly category: PayoutCategory | undefined,
    private readonly notes: PayoutNotes,
    private readonly wallet: WalletStore,
  ) {}

  /** The price in coins. */
  get units(): number {
    return this.option.units ?? 0
  }
  /** What the wallet holds once the payout is booked. */
  get balanceAfter(): number {
    return this.wallet.lifeTimeBalance - this.spentBefore - this.units
  }
  get isInDoubt(): boolean {
    return this.note !== undefined && this.notes.list.includes(this.note) && isInDoubt(this.note)
  }

  /**
   * No answer isn't a no: then the wallet tells whether the payout was made. If so, it resolves without an answer.
   * Nothing is asked for while the wallet can't be read.
   */
  async send<T>(ask: (id: PayoutId) => Observable<T>): Promise<T | undefined> {
    const note = await this.notes.add(this.id, this.option, this.category)
    this.note = note
    this.spentBefore = this.wallet.lifeTimeBalance - this.wallet.balance
    if (!isStillFresh(note.sentAt)) {
      // The phone has slept since. What goes out now could be booked after the note has ended, and be paid again.
      this.notes.remove(note)
      throw new Error('The payout would go out too late')
    }
    let answer: T | undefined
    try {
      answer = await firstValueFrom(defer(() => ask(this.id)))
      this.notes.noteMade(note)
    } catch (error) {
      if (isPayoutRefused(error)) this.notes.remove(note)
      await this.notes.awaitBooking(() => !this.isInDoubt)
      if (isInDoubt(note)) throw error
    }
    this.isOver = true
    return answer
  }

  /** After a yes. Resolves with whether the wallet shows the payout by now. */
  awaitBooking(): Promise<boolean> {
    return this.notes.awaitBooking(() => this.note !== undefined && this.notes.isBooked(this.note))
  }
}
