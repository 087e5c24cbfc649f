/*
 * Compares groupDigits with what Intl itself writes, so that its shortcut for English can't drift
 * from the real format.
 */
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { groupDigits } from './numbers'

test.each(['en-US', 'en-IN', 'de', 'de-CH'])('numbers are written as a phone set to %s writes them', language => {
  installPlatform(new SimulatedPhone({ languages: [language] }).platform)
  // Covers no separator, one, two, a sign and a fraction.
  for (const number of [0, 999, -1000, 1_234_567, 1234.5]) {
    expect(groupDigits(number)).toBe(new Intl.NumberFormat(language).format(number))
    const format = new Intl.NumberFormat(language, { minimumFractionDigits: 2, maximumFractionDigits: 2 })
    expect(groupDigits(number, 2)).toBe(format.format(number))
  }
})

test('a phone that has other digits writes 0 to 9 too, which the texts around them are written in', () => {
  installPlatform(new SimulatedPhone({ languages: ['ar-EG'] }).platform)
  // \D matches all but 0 to 9, so digits of another script would vanish here and fail the
  // comparison.
  expect(groupDigits(20_000).replace(/\D/g, '')).toBe('20000')
})
