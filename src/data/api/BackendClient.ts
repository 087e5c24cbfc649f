import type { AxiosInstance } from 'axios'
import type { ILogger } from '@/core/ILogger'
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import type { Answer } from './answerCache'
import type { HeaderConfigService } from './HeaderConfigService'
import { createHttpClient } from './httpClient'
import type { TokenRenewal } from './TokenRenewal'

export interface BackendRequest {
  method: 'GET' | 'POST'
  path: string
  content?: string | null
  headers: Record<string, string>
}

/** The one way to the backend, for all that speaks to it. */
export class BackendClient {
  static readonly needs = ['HeaderConfigService', 'TokenRenewal', 'Logger'] as const

  private readonly client: AxiosInstance

  constructor(
    private readonly headerConfig: HeaderConfigService,
    private readonly tokens: TokenRenewal,
    logger: ILogger,
  ) {
    this.client = createHttpClient(logger)
  }

  /** The header set for the request at hand, with a token that will last. */
  async loadHeaders(needsToken = true): Promise<Record<string, string>> {
    if (needsToken) await this.tokens.renewIfAboutToEnd()
    await this.headerConfig.loadConfig(needsToken)
    return this.headerConfig.getConfig()
  }

  /** Fails with `RxAxiosProviderException`. A request whose token is refused goes out once more with a new one. */
  async send(request: BackendRequest): Promise<Answer> {
    try {
      return await this.transmit(request)
    } catch (error) {
      const { Authorization: refused } = request.headers
      if (!refused || !(error instanceof RxAxiosProviderException) || error.code !== 401) throw error
      const Authorization = await this.tokens.replace(refused)
      if (!Authorization) throw error
      return this.transmit({ ...request, headers: { ...request.headers, Authorization } })
    }
  }

  private async transmit({ method, path, content = null, headers }: BackendRequest): Promise<Answer> {
    const { status, data } = await this.client.request<string>({ method, url: path, data: content, headers })
    return { status, text: data }
  }
}
