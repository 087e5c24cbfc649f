import type { AxiosInstance } from 'axios'
import { firstValueFrom, forkJoin } from 'rxjs'
import { AuthResponse } from '@/core/backendRecords'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { AsyncDataSource } from '../sources/AsyncDataSource'
import type { HeaderConfigService } from './HeaderConfigService'
import { parseBody } from './httpClient'
import { secondsToLive, toStoredTokens } from './tokens'

/** An access token with less to live, in seconds, is renewed before it is used. */
const RENEWAL_MARGIN = 180

let renewal: Promise<void> | undefined

/** The header set for the request at hand, with a token that will last. */
export class RequestHeaders {
  constructor(
    private readonly client: AxiosInstance,
    private readonly headerConfig: HeaderConfigService,
    private readonly storage: AsyncDataSource,
  ) {}

  async load(needsToken = true): Promise<Record<string, string>> {
    if (needsToken) await this.renewAccessToken()
    await this.headerConfig.loadConfig(needsToken)
    return this.headerConfig.getConfig()
  }

  private async renewAccessToken() {
    const token = await this.readToken(AsyncStorageKeys.TOKEN)
    if (!(secondsToLive(token) <= RENEWAL_MARGIN)) return
    // All requests that find the old token wait for the same renewal. If it fails, they go out with the old one.
    renewal ??= this.requestNewTokens()
      .catch(() => {})
      .finally(() => {
        renewal = undefined
      })
    await renewal
  }

  private async requestNewTokens() {
    await this.headerConfig.loadConfig()
    const { data } = await this.client.post<string>('/auth/v1/refresh-token', '{}', {
      headers: {
        ...this.headerConfig.getConfig(),
        Authorization: await this.readToken(AsyncStorageKeys.REFRESH_TOKEN),
      },
    })
    const tokens = parseBody(data)
    if (!AuthResponse.is(tokens)) throw new Error('The renewal brought no tokens')
    await firstValueFrom(forkJoin(toStoredTokens(tokens).map(([key, text]) => this.storage.saveString(key, text))))
  }

  private readToken(key: AsyncStorageKeys): Promise<string> {
    return firstValueFrom(this.storage.getString(key))
  }
}
