/*
 * Forwards reading and editing the profile, the promo mail address, and anonymizing a user or
 * undoing it to the user source. It keeps no profile, so an edit updates nothing here.
 */
import type { Contract } from '@/util/streams'
import type { ProfileEdit, UserDataSource } from '../sources/UserDataSource'

export class UserRepositoryImpl {
  static readonly needs = ['UserDataSource'] as const

  constructor(private readonly remote: UserDataSource) {}

  setPromoMail = (address: { mail: string }) => this.remote.setPromoMail(address)
  editUserProfile = (edit: ProfileEdit) => this.remote.editUserProfile(edit)
  getUserProfile = () => this.remote.getUserProfile()
  anonymizeUser = () => this.remote.anonymizeUser()
  unAnonymizeUser = () => this.remote.unAnonymizeUser()
}

export type UserRepository = Contract<UserRepositoryImpl>
