import { makeAutoObservable, observableRef } from 'mobx'
import { firstValueFrom } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import type { ExchangeRate } from '@/data/sources/PayoutDataSource'
import type { GetExchangeRateUseCase } from '@/domain/usecases/payout/GetExchangeRateUseCase'
import { isTillmoss } from '@/util/brand'

/** What a coin is worth in money. */
export class ExchangeRateStore {
  static readonly needs = ['GetExchangeRateUseCase', 'Logger'] as const

  exchangeRate: ExchangeRate | undefined = undefined
  isLoading = false
  /** Shared by all who ask while it is under way. */
  pendingRequest: Promise<ExchangeRate> | undefined = undefined
  /** Since the last reset. */
  hasLoaded = false

  constructor(
    private readonly getExchangeRate: GetExchangeRateUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this, { exchangeRate: observableRef, pendingRequest: observableRef })
  }

  /** Members of the loyalty program may have a rate of their own, but only with Tillmoss. */
  fetchExchangeRate(inProgram: boolean): Promise<ExchangeRate> {
    if (this.hasLoaded && this.exchangeRate) return Promise.resolve(this.exchangeRate)
    if (this.pendingRequest) return this.pendingRequest
    const request = firstValueFrom(this.getExchangeRate.call(inProgram && isTillmoss))
    this.isLoading = true
    this.pendingRequest = request
    request.then(
      rate => this.end(request, rate),
      error => {
        this.logger.error('ExchangeRateStore.fetchExchangeRate', error)
        this.end(request)
      },
    )
    return request
  }

  /** The old rate stays visible until the next one is there. */
  reset() {
    this.hasLoaded = false
    this.pendingRequest = undefined
  }

  private end(request: Promise<ExchangeRate>, rate?: ExchangeRate) {
    // After a reset a newer request may be under way, and its answer is the one that counts.
    if (this.pendingRequest && this.pendingRequest !== request) return
    this.exchangeRate = rate
    this.hasLoaded = rate !== undefined
    this.isLoading = false
    this.pendingRequest = undefined
  }
}
