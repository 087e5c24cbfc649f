import { defer, firstValueFrom, type Observable } from 'rxjs'
import type { PayoutId } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import type { PayoutCategory, PayoutOption } from '@/core/payoutCatalogue'
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import type { RxRemoteProvider } from '@/data/api/RxAxiosProvider'
import { normalizePayoutOptionData } from '@/util/payout/payoutCategories'
import type { WalletStore } from './WalletStore'

/** How long to wait before each look into the wallet, in milliseconds: a payout is booked some time after its answer. */
const PAUSES = [1500, 2000, 4000, 8000, 8000, 8000]
/** What a gateway answers in place of a backend that didn't. */
const GATEWAY_STATUSES = [502, 504]

/** Nothing for an option that the backend couldn't know. */
export function getPayoutId(option?: PayoutOption): PayoutId | undefined {
  const { id, type } = option ? normalizePayoutOptionData(option) : {}
  return id && type ? { id, type } : undefined
}

/** One reward that the user asked for, and what became of it. */
export class RequestedPayout {
  /** Paid or refused. Until then it may go on after a gate that stopped it. */
  isOver = false
  /** The request got no answer, and the wallet hasn't shown the payout so far. */
  isUncertain = false

  /** All coins that the user had ever spent before. Unlike the balance, this doesn't change with what they earn. */
  private spentBefore = 0

  constructor(
    readonly id: PayoutId,
    readonly option: PayoutOption,
    readonly category: PayoutCategory | undefined,
    private readonly wallet: WalletStore,
    private readonly api: RxRemoteProvider,
    private readonly logger: ILogger,
  ) {}

  isFor(option?: PayoutOption): boolean {
    const other = getPayoutId(option)
    return other?.id === this.id.id && other.type === this.id.type
  }

  /** The price in coins. */
  private get units(): number {
    return this.option.units ?? 0
  }
  /** What the wallet holds once the payout is booked. */
  get balanceAfter(): number {
    return this.wallet.lifeTimeBalance - this.spentBefore - this.units
  }
  get isBooked(): boolean {
    return this.wallet.balance <= this.balanceAfter
  }

  /**
   * No answer isn't a no: then the wallet tells whether the payout was made. If so, it resolves without an answer.
   * Nothing is asked for while the wallet can't be read.
   */
  async send<T>(ask: (id: PayoutId) => Observable<T>): Promise<T | undefined> {
    const failure = await this.lookIntoWallet()
    if (failure) throw failure
    this.spentBefore = this.wallet.lifeTimeBalance - this.wallet.balance
    try {
      const answer = await firstValueFrom(defer(() => ask(this.id)))
      this.isOver = true
      return answer
    } catch (error) {
      this.isUncertain = isUnanswered(error) && this.units > 0
      if (!this.isUncertain || !(await this.waitForBooking())) throw error
      this.isUncertain = false
      this.isOver = true
      return undefined
    }
  }

  /** Resolves with whether the wallet shows the payout by now. */
  async waitForBooking(): Promise<boolean> {
    for (const [index, pause] of PAUSES.entries()) {
      if (this.isBooked) break
      await new Promise(resolve => setTimeout(resolve, pause))
      const failure = await this.lookIntoWallet()
      if (failure) this.logger.warn(describeFailedLook(index + 1, failure))
    }
    return this.isBooked
  }

  /** Past the cache. Yields the failure if the wallet can't be read. */
  async lookIntoWallet(): Promise<unknown> {
    this.api.clearCache('/wallet/')
    const { error } = this.wallet
    await this.wallet.reloadWallet()
    return this.wallet.error === error ? undefined : this.wallet.error
  }
}

function isUnanswered(failure: unknown): boolean {
  if (!(failure instanceof RxAxiosProviderException)) return false
  return failure.code === undefined || GATEWAY_STATUSES.includes(failure.code)
}

function describeFailedLook(look: number, failure: unknown): string {
  const reason = failure instanceof Error ? failure.message : String(failure)
  if (look === 1) return `Network error on first poll: ${reason}`
  return `Network error on attempt ${look}/${PAUSES.length - 1}: ${reason}. Retrying...`
}
