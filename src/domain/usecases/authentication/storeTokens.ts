import { map, type OperatorFunction, switchMap } from 'rxjs'
import type { AuthenticationRepository, AuthenticationResult } from '@/data/repositories/AuthenticationRepository'

/** Keeps both tokens of a sign-in before it hands the result on. */
export function storeTokens(
  authentication: AuthenticationRepository,
): OperatorFunction<AuthenticationResult, AuthenticationResult> {
  return switchMap(result => authentication.saveSignIn(result).pipe(map(() => result)))
}
