/*
 * Finds a country's disclaimer, or an empty text without one.
 */
import { RevolutCountryDisclaimerMap } from '@/core/revolut'

export function getRevolutDisclaimer(country: string): string {
  return RevolutCountryDisclaimerMap[country] ?? ''
}
