import { forkJoin, map, type OperatorFunction, switchMap } from 'rxjs'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { toStoredToken } from '@/data/api/tokens'
import type { AuthenticationRepository, AuthenticationResult } from '@/data/repositories/AuthenticationRepository'

/** Keeps both tokens of a sign-in before it hands the result on. */
export function storeTokens(
  authentication: AuthenticationRepository,
): OperatorFunction<AuthenticationResult, AuthenticationResult> {
  return switchMap(result =>
    forkJoin([
      authentication.saveToken(AsyncStorageKeys.REFRESH_TOKEN, toStoredToken(result.refreshToken)),
      authentication.saveToken(AsyncStorageKeys.TOKEN, toStoredToken(result.accessToken)),
    ]).pipe(map(() => result)),
  )
}
