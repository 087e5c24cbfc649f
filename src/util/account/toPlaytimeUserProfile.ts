import type { PlaytimeUserProfile } from '@/platform/playtime'
import { isGenderValid } from './age'

/** What the offerwall SDK is told of a user; fails without a valid birth date. */
export function toPlaytimeUserProfile(gender: string, birthDate?: string | null): PlaytimeUserProfile {
  return {
    gender: isGenderValid(gender) ? gender : 'unknown',
    birthday: new Date(birthDate ?? '').toISOString(),
  }
}
