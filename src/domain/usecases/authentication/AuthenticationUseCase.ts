import { defer, forkJoin, type Observable, of, switchMap } from 'rxjs'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { extractToken, isTokenValid } from '@/data/api/tokens'
import type { AuthenticationRepository, AuthenticationResult } from '@/data/repositories/AuthenticationRepository'
import { storeTokens } from './storeTokens'

export interface AuthenticationRequest {
  isAnon: boolean
  /** The new user's id, should a new user be needed. */
  customUUID: string
  email: string
  password: string
}

/** Goes on with the stored tokens as long as they are good, else signs in and stores the new ones. */
export class AuthenticationUseCase {
  static readonly needs = ['AuthenticationRepository'] as const

  constructor(private readonly authentication: AuthenticationRepository) {}

  call(request?: AuthenticationRequest): Observable<AuthenticationResult> {
    return defer(() =>
      forkJoin({
        accessToken: this.authentication.getToken(AsyncStorageKeys.TOKEN),
        refreshToken: this.authentication.getToken(AsyncStorageKeys.REFRESH_TOKEN),
      }),
    ).pipe(
      switchMap(stored =>
        // A sign-in whose second token could not be stored would leave the app without a user at every start.
        stored.accessToken && isTokenValid(extractToken(stored.refreshToken))
          ? of({ isUserAlreadyLoggedIn: true, ...stored })
          : this.signIn(request).pipe(storeTokens(this.authentication)),
      ),
    )
  }

  private signIn(request?: AuthenticationRequest): Observable<AuthenticationResult> {
    if (request?.isAnon) return this.authentication.createUser(request.customUUID)
    return this.authentication.signInEmail({ email: request?.email ?? '', password: request?.password ?? '' })
  }
}
