import { defer, firstValueFrom, type Observable } from 'rxjs'
import type { PayoutId } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import type { PayoutCategory, PayoutOption } from '@/core/payoutCatalogue'
import type { RxRemoteProvider } from '@/data/api/RxAxiosProvider'
import { normalizePayoutOptionData } from '@/util/payout/payoutCategories'
import { isPayoutRefused } from '@/util/payout/payoutErrors'
import { isSameReward, type SentPayout } from '@/util/payout/sentPayouts'
import type { SentPayouts } from './SentPayouts'
import type { WalletStore } from './WalletStore'

/** When to look into the wallet, in milliseconds: a payout is booked some time after its answer. */
const LOOKS = [1500, 3500, 7500, 15_500, 23_500, 31_500]
/** Leaves the last look as long as a good answer takes. The user doesn't wait longer for a backend that is silent. */
const LIMIT = 32_000

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

/** Nothing for an option that the backend couldn't know. */
export function getPayoutId(option?: PayoutOption): PayoutId | undefined {
  const { id, type } = option ? normalizePayoutOptionData(option) : {}
  return id && type ? { id, type } : undefined
}

/** One reward that the user asked for, and what became of it. */
export class RequestedPayout {
  /** Paid or refused. Until then it may go on after a gate that stopped it. */
  isOver = false

  /** Once it was sent, now or the last time that the reward was asked for. */
  private note: SentPayout | undefined = undefined
  /** All coins that the user had ever spent before. Unlike the balance, this doesn't change with what they earn. */
  private spentBefore = 0

  constructor(
    readonly id: PayoutId,
    readonly option: PayoutOption,
    readonly category: PayoutCategory | undefined,
    private readonly sent: SentPayouts,
    private readonly wallet: WalletStore,
    private readonly api: RxRemoteProvider,
    private readonly logger: ILogger,
  ) {}

  isFor(option?: PayoutOption): boolean {
    const other = getPayoutId(option)
    return other !== undefined && isSameReward(other, this.id)
  }

  /** The price in coins. */
  get units(): number {
    return this.option.units ?? 0
  }
  /** What the wallet holds once the payout is booked. */
  get balanceAfter(): number {
    return this.wallet.lifeTimeBalance - this.spentBefore - this.units
  }
  get isBooked(): boolean {
    return this.note !== undefined && this.sent.isBooked(this.note)
  }
  get mayStillBeBooked(): boolean {
    return this.note !== undefined && this.sent.mayStillBeBooked(this.note)
  }

  /** Whether the reward was asked for before, and nobody could tell so far what became of it. */
  async isInDoubt(): Promise<boolean> {
    this.note = await this.sent.findDoubtful(this.id)
    return this.note !== undefined
  }

  /**
   * No answer isn't a no: then the wallet tells whether the payout was made. If so, it resolves without an answer.
   * Nothing is asked for while the wallet can't be read.
   */
  async send<T>(ask: (id: PayoutId) => Observable<T>): Promise<T | undefined> {
    const failure = await this.lookIntoWallet()
    if (failure) throw failure
    this.spentBefore = this.wallet.lifeTimeBalance - this.wallet.balance
    this.note = await this.sent.add(this.id, this.units)
    let answer: T | undefined
    try {
      answer = await firstValueFrom(defer(() => ask(this.id)))
    } catch (error) {
      if (isPayoutRefused(error)) this.forget()
      if (!this.note || !(await this.waitForBooking())) throw error
    }
    this.isOver = true
    return answer
  }

  /** Resolves with whether the wallet shows the payout by now. */
  async waitForBooking(): Promise<boolean> {
    const start = Date.now()
    let isOver = false
    const look = async () => {
      for (const [index, moment] of LOOKS.entries()) {
        if (this.isBooked || isOver) break
        await wait(start + moment - Date.now())
        const failure = await this.lookIntoWallet()
        if (failure) this.logger.warn(describeFailedLook(index + 1, failure))
      }
    }
    await Promise.race([look(), wait(LIMIT)])
    isOver = true
    return this.isBooked
  }

  /** Past the cache. Yields the failure if the wallet can't be read. */
  async lookIntoWallet(): Promise<unknown> {
    this.api.clearCache('/wallet/')
    const failure = await this.wallet.reloadWallet()
    // Whoever pays with coins has earned some.
    const isBroken = this.units > 0 && this.wallet.entries.length === 0
    return failure ?? (isBroken ? new Error('The wallet came without its entries') : undefined)
  }

  /** The user is about to learn that it was made: the next press asks for another one. */
  confirm() {
    if (this.note) this.sent.confirm(this.note)
  }

  /** It wasn't made. */
  forget() {
    if (this.note) this.sent.remove(this.note)
    this.note = undefined
  }
}

function describeFailedLook(look: number, failure: unknown): string {
  const reason = failure instanceof Error ? failure.message : String(failure)
  if (look === 1) return `Network error on first poll: ${reason}`
  return `Network error on attempt ${look}/${LOOKS.length - 1}: ${reason}. Retrying...`
}
