import { forkJoin, map, type OperatorFunction, switchMap } from 'rxjs'
import { toStoredTokens } from '@/data/api/tokens'
import type { AuthenticationRepository, AuthenticationResult } from '@/data/repositories/AuthenticationRepository'

/** Keeps both tokens of a sign-in before it hands the result on. */
export function storeTokens(
  authentication: AuthenticationRepository,
): OperatorFunction<AuthenticationResult, AuthenticationResult> {
  return switchMap(result =>
    forkJoin(toStoredTokens(result).map(([key, text]) => authentication.saveToken(key, text))).pipe(map(() => result)),
  )
}
