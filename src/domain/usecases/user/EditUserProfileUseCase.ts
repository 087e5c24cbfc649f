/*
 * Brings the email of a profile edit into one form before the repository gets the edit.
 */
import type { UserRepository } from '@/data/repositories/UserRepository'
import type { ProfileEdit } from '@/data/sources/UserDataSource'

export class EditUserProfileUseCase {
  static readonly needs = ['UserRepository'] as const

  constructor(private readonly users: UserRepository) {}

  call(edit: ProfileEdit) {
    // Changes the caller's own object. An empty or missing address is falsy and stays as it is.
    if (edit.email) edit.email = edit.email.trim().toLowerCase()
    return this.users.editUserProfile(edit)
  }
}
