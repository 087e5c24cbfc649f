import { makeAutoObservable, observableRef } from 'mobx'
import type { ILogger } from '@/core/ILogger'
import type { BackendErrorBody, RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import { extractPayoutBackendError, getPayoutErrorMessage } from '@/util/payout/payoutErrors'

/** The last failure of the backend that concerns the whole app, with the text that tells the user of it. */
export class ErrorStore {
  static readonly needs = ['Logger'] as const

  error: BackendErrorBody | undefined = undefined
  errorMessage = ''

  constructor(private readonly logger: ILogger) {
    makeAutoObservable(this, { error: observableRef }, { autoBind: true })
  }

  setError(failure: RxAxiosProviderException) {
    const body = failure.raw.response?.data
    this.error = body
    this.errorMessage = getPayoutErrorMessage(body ?? {})
    if (extractPayoutBackendError(failure)) return
    this.logger.warn('ErrorStore.setError', { code: String(body?.code ?? ''), err: String(body?.err ?? '') })
  }

  clearError() {
    this.error = undefined
    this.errorMessage = ''
  }
}
