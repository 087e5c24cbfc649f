/*
 * Checks ages and birth dates against a clock that is set by hand, in several time zones, as a day
 * can shift between them.
 */
import { describeInTimeZones } from '@/testing/timeZones'
import { calculateAge, calculateAgeToISODate, isAgeValid } from './age'

afterEach(() => {
  jest.useRealTimers()
})

describeInTimeZones('an age', () => {
  // Months count from 0, so 4 is May. Someone born on 29 February turns a year older on 1 March in
  // a common year.
  test.each([
    ['2006-05-01', [2024, 4, 1, 0, 5], 18],
    ['2006-05-01', [2024, 4, 1, 23, 55], 18],
    ['2006-05-01', [2024, 3, 30, 23, 55], 17],
    ['2004-02-29', [2023, 1, 28, 12, 0], 18],
    ['2004-02-29', [2023, 2, 1, 0, 5], 19],
    ['', [2024, 4, 1, 0, 5], 0],
  ] as [string, [number, number, number, number, number], number][])('born %s, at %j, is %d', (birthDate, now, age) => {
    jest.useFakeTimers({ now: new Date(...now) })
    expect(calculateAge(birthDate)).toBe(age)
  })

  test('turns into a birth date and back, also late in the evening', () => {
    jest.useFakeTimers({ now: new Date(2024, 1, 29, 23, 30) })
    // There is no 29 February 2006, so the date moves on to 1 March.
    expect(new Date(calculateAgeToISODate(18))).toEqual(new Date(2006, 2, 1, 23, 30))
    jest.setSystemTime(new Date(2024, 4, 1, 23, 30))
    expect(calculateAge(calculateAgeToISODate(18))).toBe(18)
  })
})

// Both limits, 18 and 90, are themselves valid.
test.each([
  [17, false],
  [18, true],
  [90, true],
  [91, false],
  [Number.NaN, false],
])('the age %d is valid: %s', (age, isValid) => {
  expect(isAgeValid(age)).toBe(isValid)
})
