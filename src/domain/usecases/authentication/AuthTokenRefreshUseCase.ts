/*
 * Asks the repository for new tokens with the given headers and sends the answer through
 * storeTokens, which works on the same repository.
 */
import type { AuthenticationRepository } from '@/data/repositories/AuthenticationRepository'
import { storeTokens } from './storeTokens'

export class AuthTokenRefreshUseCase {
  static readonly needs = ['AuthenticationRepository'] as const

  constructor(private readonly authentication: AuthenticationRepository) {}

  call(headers: Record<string, string>) {
    return this.authentication.refreshToken(headers).pipe(storeTokens(this.authentication))
  }
}
