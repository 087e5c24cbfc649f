/*
 * Passes the request to anonymize the user on to the repository and returns its result.
 */
import type { UserRepository } from '@/data/repositories/UserRepository'

export class AnonymizeUserUseCase {
  static readonly needs = ['UserRepository'] as const

  constructor(private readonly users: UserRepository) {}

  call() {
    return this.users.anonymizeUser()
  }
}
