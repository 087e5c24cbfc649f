/*
 * Converts between birth dates and ages and checks ages and genders; the age limits come from the
 * brand's configuration.
 */
import { Gender } from '@/core/backendRecords'
import { brandAppConfig } from '@/core/brandAppConfig'
import { isPellmark, isTillmoss } from '../brand'
import { addYears, readInstant, startOfDay } from '../dates'

/** Whole years on the calendar; 0 without a birth date. */
export function calculateAge(birthDate?: string | Date | null): number {
  if (!birthDate) return 0
  const now = new Date()
  const birth = readInstant(birthDate)
  const years = now.getFullYear() - birth.getFullYear()
  // The difference in years is one too many until this year's birthday has begun: born 15 June
  // 2000, on 14 June 2024 the 24 becomes 23, and from midnight on the 15th it stays 24.
  return startOfDay(addYears(birth, years)) > now ? years - 1 : years
}

/** The birth date of somebody whose birthday is today. */
export function calculateAgeToISODate(age: number): string {
  return addYears(new Date(), -age).toISOString()
}

export function isAgeValid(age: number): boolean {
  return age >= brandAppConfig.min_user_age && age <= brandAppConfig.max_user_age
}

export function isGenderValid(gender: string): gender is `${Gender.MALE | Gender.FEMALE}` {
  return gender === Gender.MALE || gender === Gender.FEMALE
}

export function shouldRegisterWithoutAgeAndGender(): boolean {
  return isTillmoss || isPellmark
}
