import { defer, firstValueFrom, forkJoin, type Observable, of, switchMap } from 'rxjs'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { extractUuidFromToken, isTokenValid } from '@/data/api/tokens'
import type { AuthenticationRepository, AuthenticationResult } from '@/data/repositories/AuthenticationRepository'
import { storeTokens } from './storeTokens'

export interface AuthenticationRequest {
  isAnon: boolean
  /** The new user's id, should a new user be needed. */
  customUUID: string
  email: string
  password: string
}

/** Goes on with the stored sign-in as long as the backend takes it, else signs in and stores the new tokens. */
export class AuthenticationUseCase {
  static readonly needs = ['AuthenticationRepository'] as const

  constructor(private readonly authentication: AuthenticationRepository) {}

  call(request?: AuthenticationRequest): Observable<AuthenticationResult> {
    return defer(() => this.resume()).pipe(
      switchMap(stored =>
        stored
          ? of({ isUserAlreadyLoggedIn: true, ...stored })
          : this.signIn(request).pipe(storeTokens(this.authentication)),
      ),
    )
  }

  /** The stored tokens, if they still sign somebody in. */
  private async resume() {
    const stored = await this.readTokens()
    if (!stored.refreshToken) return undefined
    const hasUser = extractUuidFromToken(stored.accessToken) !== undefined
    if (hasUser && isTokenValid(stored.refreshToken)) return stored
    try {
      // The phone's clock may be wrong, so that a token has run out is for the backend to say.
      return (await firstValueFrom(this.authentication.renewTokens())) ? await this.readTokens() : undefined
    } catch (error) {
      if (hasUser) return stored
      throw error
    }
  }

  private async readTokens() {
    return firstValueFrom(
      forkJoin({
        accessToken: this.authentication.getToken(AsyncStorageKeys.TOKEN),
        refreshToken: this.authentication.getToken(AsyncStorageKeys.REFRESH_TOKEN),
      }),
    )
  }

  private signIn(request?: AuthenticationRequest): Observable<AuthenticationResult> {
    if (request?.isAnon) return this.authentication.createUser(request.customUUID)
    return this.authentication.signInEmail({ email: request?.email ?? '', password: request?.password ?? '' })
  }
}
