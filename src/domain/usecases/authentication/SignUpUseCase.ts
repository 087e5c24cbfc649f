/*
 * Creates a user under the caller's id; unlike AuthenticationUseCase, it doesn't pipe the result
 * through storeTokens.
 */
import type { AuthenticationRepository } from '@/data/repositories/AuthenticationRepository'

export class SignUpUseCase {
  static readonly needs = ['AuthenticationRepository'] as const

  constructor(private readonly authentication: AuthenticationRepository) {}

  call(uuid: string) {
    return this.authentication.createUser(uuid)
  }
}
