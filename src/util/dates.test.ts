/*
 * Checks calendar days, countdowns and date texts. The tests about days are run through
 * describeInTimeZones, because local midnights and changes of the clock depend on the zone. The
 * others work with plain milliseconds on a frozen clock.
 */
import { describeInTimeZones } from '@/testing/timeZones'
import { getSyncedMillisForCountdown, getTimeUntilMidnightInMs } from './countdown'
import { addDays, getDaysBetween, getMidnight, isToday } from './dates'
import { formatDateTime, getRelativeDate } from './dateTexts'
import { fakeStreakTask } from './engagement/demonstrationStreak'
import { sanitizeTask } from './engagement/streaks'

// Several tests freeze the clock, and the next one must not inherit that.
afterEach(() => {
  jest.useRealTimers()
})

describeInTimeZones('days', () => {
  test('each day of a year is one day long, also when the clocks change', () => {
    for (let day = new Date(2024, 0, 1); day.getFullYear() === 2024; day = addDays(day, 1)) {
      const next = getMidnight(new Date(day.getFullYear(), day.getMonth(), day.getDate(), 23, 59))
      expect(next).toEqual(addDays(day, 1))
      expect(getDaysBetween(day, next)).toBe(1)
      // Going back almost a whole day truncates to -0, which toBe(0) would refuse.
      expect(getDaysBetween(next, new Date(day.getTime() + 1))).toBeCloseTo(0)
    }
  })

  test('today lasts from midnight to midnight, and asking leaves the date alone', () => {
    const evening = new Date(2024, 2, 10, 23, 59, 59, 900)
    jest.useFakeTimers({ now: evening })
    expect([new Date(2024, 2, 10), evening, new Date(2024, 2, 11), new Date(2023, 2, 10)].map(isToday)).toEqual([
      true,
      true,
      false,
      false,
    ])
    // isToday must compute the start of the day on a new date and not move the one it was given.
    expect(evening.getHours()).toBe(23)
    // Only 100 ms are left, but the present is cut to 23:59:59.000, which gives a full second.
    expect(getTimeUntilMidnightInMs()).toBe(1000)
  })

  test("a task's day is the day that its text names, a timestamp the instant", () => {
    const read = (day: string) => {
      const task = fakeStreakTask({ day })
      // Changes the task in place, so the day is read from the same object afterwards.
      sanitizeTask(task)
      return task.day
    }
    // The zone in the text is ignored: the day named there is taken as a local one.
    expect(read('2024-05-01 00:00:00 +0000 UTC')).toEqual(new Date(2024, 4, 1))
    expect(read('2024-05-01')).toEqual(new Date(2024, 4, 1))
    expect(read('2024-05-01T22:00:00Z')).toEqual(new Date(Date.UTC(2024, 4, 1, 22)))
  })

  test('a day without a time is written as the day that it names', () => {
    expect(formatDateTime('2024-05-01')).toEqual({ date: '1 May 2024', time: '00:00' })
  })

  test('a date-time text gives the local day and the time in UTC', () => {
    const text = '2024-03-05T14:07:09Z'
    // The expected day is computed, as 14:07 UTC already falls on 6 March in zones far enough
    // east.
    expect(formatDateTime(text)).toEqual({ date: `${new Date(text).getDate()} Mar 2024`, time: '14:07' })
    expect(() => formatDateTime('soon')).toThrow('Invalid date-time string: soon')
  })
})

test('a countdown drops the fractions of both ends', () => {
  jest.useFakeTimers({ now: 10_200 })
  // 12,100 and 10,200 are cut to 12,000 and 10,000, so 2,000 remain; a past target gives 0.
  expect([12_100, new Date(9000), 0, undefined].map(getSyncedMillisForCountdown)).toEqual([2000, 0, 0, 0])
})

test.each([
  [59_600, false, '60 seconds ago'],
  [45_000, true, '45 seconds ago'],
  [7_200_000, false, '2 hours ago'],
  [7_200_000, true, 'Today'],
  [86_400_000, true, '1 day ago'],
  [45 * 86_400_000, false, '2 months ago'],
  [400 * 86_400_000, false, '1 year ago'],
  [-1, true, 'Unknown date'],
  [Number.NaN, false, 'Unknown date'],
])('%d ms ago (today allowed: %p) reads "%s"', (age, allowsToday, text) => {
  // 59.6 seconds still count in seconds and round to 60, and 45 days are 1.5 months, rounded to 2.
  jest.useFakeTimers({ now: 1e12 })
  expect(getRelativeDate(1e12 - age, allowsToday)).toBe(text)
})
