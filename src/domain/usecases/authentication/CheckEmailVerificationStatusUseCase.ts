/*
 * Asks the authentication repository how far the user's e-mail verification has come and hands its
 * answer on unchanged.
 */
import type { AuthenticationRepository } from '@/data/repositories/AuthenticationRepository'

export class CheckEmailVerificationStatusUseCase {
  static readonly needs = ['AuthenticationRepository'] as const

  constructor(private readonly authentication: AuthenticationRepository) {}

  call() {
    return this.authentication.checkEmailVerificationStatus()
  }
}
