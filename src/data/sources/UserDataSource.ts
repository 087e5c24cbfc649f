import type { ProfileData } from '@/core/backendRecords'
import type { Contract } from '@/util/streams'
import { body, type RxRemoteProvider } from '../api/RxAxiosProvider'

/** The profile as it arrives: it isn't validated, so further fields come with it. */
export type UserProfile = ProfileData & {
  inviteLink?: string
  /** False for users who need no face verification before a payout. */
  needsFV?: boolean
  promotionMailSubscribed?: boolean
  segment?: string
  isWhale?: boolean
  qvScore?: number
  timeZone?: string
}

/** A field without a value stays as it is. */
export interface ProfileEdit {
  inviteLink: string
  name?: string
  email?: string
  gender?: string
  birthDate?: string
  timeZone: string
  promotionMailSubscribed?: boolean
}

export class UserDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  getUserProfile = () => this.api.get<UserProfile>('/user/v1/profile').pipe(body())
  editUserProfile = (edit: ProfileEdit) => this.api.post<UserProfile>('/user/v1/profile/edit', edit).pipe(body())
  setPromoMail = (address: { mail: string }) => this.api.post<unknown>('auth/v1/promo/mail', address).pipe(body())
  anonymizeUser = () => this.api.get<unknown>('/auth/v1/temporary/anonymize').pipe(body())
  unAnonymizeUser = () => this.api.get<UserProfile>('/auth/v1/temporary/un-anonymize').pipe(body())
}

export type UserDataSource = Contract<UserDataSourceImpl>
