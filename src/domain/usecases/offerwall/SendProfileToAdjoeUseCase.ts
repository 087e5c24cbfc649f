/*
 * Adds a user profile, made from gender and birth date, to the SDK's options. The current options
 * are read first and spread into the new ones, so that writing the profile keeps the other
 * settings.
 */
import { switchMap } from 'rxjs'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import { toPlaytimeUserProfile } from '@/util/account/toPlaytimeUserProfile'

export class SendProfileToAdjoeUseCase {
  static readonly needs = ['OfferwallRepository'] as const

  constructor(private readonly offerwall: OfferwallRepository) {}

  call({ gender, birthDate }: { gender: string; birthDate?: string | null }) {
    return this.offerwall
      .getPlaytimeOptions()
      .pipe(
        switchMap(options =>
          this.offerwall.setPlaytimeOptions({ ...options, userProfile: toPlaytimeUserProfile(gender, birthDate) }),
        ),
      )
  }
}
