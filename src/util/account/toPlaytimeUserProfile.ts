import { Gender } from '@/core/backendRecords'
import type { PlaytimeUserProfile } from '@/platform/playtime'
import { readAsUtcMidnight } from '@/util/dates'

/** What the offerwall SDK is told of a user; fails without a valid birth date. */
export function toPlaytimeUserProfile(gender: string, birthDate?: string | null): PlaytimeUserProfile {
  return {
    gender: gender === Gender.MALE || gender === Gender.FEMALE ? gender : 'unknown',
    birthday: readAsUtcMidnight(birthDate ?? '').toISOString(),
  }
}
