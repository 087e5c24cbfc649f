/*
 * Hands the given mail address to the repository as it is and returns the result.
 */
import type { UserRepository } from '@/data/repositories/UserRepository'

export class SetPromoMailForUserUseCase {
  static readonly needs = ['UserRepository'] as const

  constructor(private readonly users: UserRepository) {}

  call(address: { mail: string }) {
    return this.users.setPromoMail(address)
  }
}
