/*
 * Reads the access token from the key that AuthenticationUseCase reads too, without checking
 * whether it has run out.
 */
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { AuthenticationRepository } from '@/data/repositories/AuthenticationRepository'

export class GetAccessTokenUseCase {
  static readonly needs = ['AuthenticationRepository'] as const

  constructor(private readonly authentication: AuthenticationRepository) {}

  call() {
    return this.authentication.getToken(AsyncStorageKeys.TOKEN)
  }
}
