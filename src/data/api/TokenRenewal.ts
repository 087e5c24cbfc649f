import { firstValueFrom, race, timer } from 'rxjs'
import { NetworkErrorCodeMapping } from '@/core/backendErrorCodes'
import type { ILogger } from '@/core/ILogger'
import { isBackendError, RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { parseJson } from '@/util/parseJson'
import type { AsyncDataSource } from '../sources/AsyncDataSource'
import type { HeaderConfigService } from './HeaderConfigService'
import { sendRequest } from './httpClient'
import { extractUuidFromToken, isSignIn, secondsToLive, toStoredTokens } from './tokens'

/** An access token with less to live, in seconds, is renewed before it is used. */
const RENEWAL_MARGIN = 180

/**
 * How long a request waits for that, in milliseconds. Its own answer may take ten seconds more, and no page is to look as
 * if it loaded for longer than fifteen.
 */
const RENEWAL_PATIENCE = 3000

/** By these the backend says that it doesn't know the refresh token or its user; any other failure may pass. */
const REFUSALS: (number | undefined)[] = [
  NetworkErrorCodeMapping.INVALID_AUTHENTICATION,
  NetworkErrorCodeMapping.USER_NOT_FOUND,
]

/**
 * Keeps the user signed in. The stored tokens are all that ties an anonymous user to their coins, so nothing but the
 * backend's own refusal, or their time, ever ends them.
 */
export class TokenRenewal {
  static readonly needs = ['HeaderConfigService', 'LocalAsyncDataSource', 'Logger'] as const

  private running: Promise<boolean> | undefined
  /** It takes a new token for an old one. Then only the backend can tell when a token has run out. */
  private isClockWrong = false

  constructor(
    private readonly headerConfig: HeaderConfigService,
    private readonly storage: AsyncDataSource,
    private readonly logger: ILogger,
  ) {}

  /** If it can't be done now, or not soon, the request at hand goes out with the old token. */
  async renewIfAboutToEnd(): Promise<void> {
    if (this.isClockWrong || !isAboutToEnd(await this.read(AsyncStorageKeys.TOKEN))) return
    const renewal = this.renew().catch(() => {})
    await firstValueFrom(race(renewal, timer(RENEWAL_PATIENCE)))
  }

  /** What to send in place of a token that the backend has refused; nothing when there is no other. */
  async replace(refused: string): Promise<string> {
    // Another request may have had the same answer before.
    if ((await this.read(AsyncStorageKeys.TOKEN)) === refused) await this.renew().catch(() => {})
    const token = await this.read(AsyncStorageKeys.TOKEN)
    return token === refused ? '' : token
  }

  /**
   * Asks once for all who want new tokens. Resolves with whether there are any: if not, the backend has refused and the
   * old ones are forgotten. Fails without a usable answer, and then the old ones still stand.
   */
  renew(): Promise<boolean> {
    this.running ??= this.requestTokens().finally(() => {
      this.running = undefined
    })
    return this.running
  }

  private async requestTokens(): Promise<boolean> {
    const refreshToken = await this.read(AsyncStorageKeys.REFRESH_TOKEN)
    const accessToken = await this.read(AsyncStorageKeys.TOKEN)
    if (!refreshToken) throw new Error('There is nothing to renew the sign-in with')
    const user = extractUuidFromToken(accessToken) ?? extractUuidFromToken(refreshToken)
    // The backend may take each refresh token only once.
    await firstValueFrom(this.storage.proveRoomForTokens())
    await this.headerConfig.loadConfig(false)
    const headers = { ...this.headerConfig.getConfig(), 'X-User-Uuid': user ?? '', Authorization: refreshToken }
    try {
      const request = { method: 'POST', path: '/auth/v1/refresh-token', content: '{}', headers } as const
      const tokens = parseJson((await sendRequest(request, this.logger)).text)
      if (!isSignIn(tokens, user)) throw new Error('The renewal brought no tokens of this user')
      this.isClockWrong = isAboutToEnd(tokens.accessToken)
      await this.exchange(refreshToken, toStoredTokens(tokens))
      return true
    } catch (error) {
      if (!isFinal(error, refreshToken)) throw error
      await this.exchange(refreshToken, [
        [AsyncStorageKeys.TOKEN, ''],
        [AsyncStorageKeys.REFRESH_TOKEN, ''],
      ])
      return false
    }
  }

  private read(key: AsyncStorageKeys): Promise<string> {
    return firstValueFrom(this.storage.getString(key))
  }

  /** A user who has left since must not be signed in again, nor the next one signed out. */
  private async exchange(refreshToken: string, values: [AsyncStorageKeys, string][]) {
    if ((await this.read(AsyncStorageKeys.REFRESH_TOKEN)) !== refreshToken)
      throw new Error('The sign-in is another one')
    await Promise.all(values.map(([key, text]) => firstValueFrom(this.storage.saveString(key, text))))
  }
}

const isAboutToEnd = (accessToken: string) => secondsToLive(accessToken) <= RENEWAL_MARGIN

/** A gateway on the way may refuse for a moment whom the backend knows. Its word only counts for a token that has run out. */
function isFinal(error: unknown, refreshToken: string): boolean {
  if (!(error instanceof RxAxiosProviderException)) return false
  const { data, headers } = error.raw.response ?? {}
  if (isBackendError(data)) return error.code === 401 || REFUSALS.includes(error.backendCode)
  return error.code === 401 && secondsToLive(refreshToken, Date.parse(headers?.date ?? '')) <= 0
}
