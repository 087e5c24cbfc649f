/*
 * Checks the days left, the warning and the expiry of a game together, in several time zones and
 * around changes of the clock. They are tested as one triple because they part at the edges: a
 * game can have no days left and still not be expired.
 */
import { describeInTimeZones } from '@/testing/timeZones'
import { addDays } from '@/util/dates'
import { getPostbackDaysLeft, isInPostbackWarningWindow, isPostbackExpired } from './postback'

afterEach(() => {
  jest.useRealTimers()
})

describeInTimeZones('a game pays by the days on the phone', () => {
  // Around these days the clocks change in one place or the other.
  test.each([
    [2, 12],
    [3, 2],
    [3, 9],
    [9, 29],
    [10, 4],
  ])('around day %#', (month, day) => {
    // Months count from 0, so 2 is March. Shortly after midnight, an hour gained or lost could
    // push a count by hours into another day.
    const now = new Date(2024, month, day, 0, 30)
    jest.useFakeTimers({ now })
    const state = (installed: Date | string, window = 7) => {
      const text = typeof installed === 'string' ? installed : installed.toISOString()
      const left = getPostbackDaysLeft(text, window)
      return [left, isInPostbackWarningWindow(left), isPostbackExpired(text, window)]
    }
    expect(state(now)).toEqual([7, true, false])
    expect(state(addDays(now, -6))).toEqual([1, true, false])
    expect(state(addDays(now, -7))).toEqual([0, false, false])
    expect(state(addDays(now, -8))).toEqual([0, false, true])
    expect(state(addDays(now, -8), 0)).toEqual([0, false, false])
    expect(state(addDays(now, 2))).toEqual([7, true, false])
    expect(state('')).toEqual([7, true, false])
    // A window that is no number gives no days, but doesn't count as expired either.
    expect(state('', Number.NaN)).toEqual([0, false, false])
  })
})
