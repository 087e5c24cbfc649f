import { container } from '@/core/container'
import type { ILogger } from '@/core/ILogger'
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import type { Answer } from './answerCache'
import type { HeaderConfigService } from './HeaderConfigService'
import { type BackendRequest, sendRequest } from './httpClient'
import type { TokenRenewal } from './TokenRenewal'

const RESTORATION = '/auth/v1/temporary/un-anonymize'
const LEAVING = /\/anonymize$/

/** The one way to the backend, for all that speaks to it. */
export class BackendClient {
  static readonly needs = ['HeaderConfigService', 'TokenRenewal', 'Logger'] as const

  private restoration: Promise<void> | undefined
  private endedRestorations = 0
  private isUserLeaving = false

  constructor(
    private readonly headerConfig: HeaderConfigService,
    private readonly tokens: TokenRenewal,
    private readonly logger: ILogger,
  ) {}

  /** The header set for the request at hand, with a token that will last. */
  async loadHeaders(needsToken = true): Promise<Record<string, string>> {
    if (needsToken) await this.tokens.renewIfAboutToEnd()
    await this.headerConfig.loadConfig(needsToken)
    return this.headerConfig.getConfig()
  }

  /** Fails with `RxAxiosProviderException`. What the user of a suspended account asks for first restores it. */
  async send(request: BackendRequest): Promise<Answer> {
    const { endedRestorations } = this
    const isLeaving = LEAVING.test(request.path)
    // What is under way then is refused, too, and would bring the account back at once.
    this.isUserLeaving ||= isLeaving
    try {
      return await this.sendSignedIn(request)
    } catch (error) {
      const isSuspended = error instanceof RxAxiosProviderException && error.isSuspension
      if (isLeaving) this.isUserLeaving = isSuspended
      if (!isSuspended || this.isUserLeaving || request.path === RESTORATION) throw error
      // A refusal that comes after the end of one may be from before it.
      if (endedRestorations === this.endedRestorations) await this.restoreAccount()
      return this.sendSignedIn(request)
    }
  }

  /** Once for all who are refused. */
  private restoreAccount(): Promise<void> {
    this.restoration ??= container
      .resolve('UserStore')
      .unAnonymizeUser()
      .finally(() => {
        this.restoration = undefined
        this.endedRestorations += 1
      })
    return this.restoration
  }

  /** A request whose token is refused goes out once more with a new one. */
  private async sendSignedIn(request: BackendRequest): Promise<Answer> {
    try {
      return await sendRequest(request, this.logger)
    } catch (error) {
      const { Authorization: refused } = request.headers
      if (!refused || !(error instanceof RxAxiosProviderException) || error.code !== 401) throw error
      const Authorization = await this.tokens.replace(refused)
      if (!Authorization) throw error
      return sendRequest({ ...request, headers: { ...request.headers, Authorization } }, this.logger)
    }
  }
}
