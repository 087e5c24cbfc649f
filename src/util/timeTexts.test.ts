/*
 * Checks how durations and countdowns read, mostly at the borders where a unit fills up or another
 * layout begins. The expected values fix the rounding and which fields are shown.
 */
import { getRelativeTime } from './timeParts'
import * as texts from './timeTexts'

const DAY = 86400

// Most rows pass seconds, but formatToHoursOrMinutes takes milliseconds and rounds up: 3599
// seconds read 60m, and one second over an hour reads 02h. From a day on secondsToTime shows days
// and leaves the seconds out. Negative durations read like positive ones.
test.each([
  [texts.formatSecondsAsTimeString(59.6), '01:00'],
  [[0, -61].map(texts.formatSecondsAsTimeString).join(), '00:00,01:01'],
  [texts.formatSecondsAsTimeString(DAY), '01:00:00:00'],
  [texts.formatSecondsToMinutesAndHours(3599), '59:59'],
  [texts.formatSecondsToMinutesAndHours(3600), '01:00:00'],
  [texts.secondsToTime(0), '00m: 00s'],
  [texts.secondsToTime(3600), '01h: 00m: 00s'],
  [texts.secondsToTime(DAY - 1), '23h: 59m: 59s'],
  [texts.secondsToTime(DAY + 3661), '01d: 01h: 01m'],
  [texts.secondsToTimeHHMMSS(360000), '100:00:00'],
  [texts.formatToHoursOrMinutes(0), '00m'],
  [texts.formatToHoursOrMinutes(3599_000), '60m'],
  [texts.formatToHoursOrMinutes(3600_000), '01h'],
  [texts.formatToHoursOrMinutes(3601_000), '02h'],
  [texts.formatGoalDuration(1), '1 second'],
  [texts.formatGoalDuration(0), '0 seconds'],
  [texts.formatGoalDuration(90), '1 minute'],
  [texts.formatGoalDuration(-300), '5 minutes'],
  [texts.formatGoalDuration(3600), '1 hour'],
  [texts.formatGoalDuration(3660), '1 hour 1 minute'],
  [texts.formatGoalDuration(7320), '2 hours 2 minutes'],
])('a duration reads "%s"', (text, expected) => {
  expect(text).toBe(expected)
})

// 93,784 seconds are 1 day, 2 hours, 3 minutes and 4 seconds. Days aren't padded, the 999 ms left
// over are dropped, and an unknown time shows question marks.
test.each([
  [93_784_000, ['1', '02', '03', '04']],
  [40 * DAY * 1000 + 999, ['40', '00', '00', '00']],
  [0, ['0', '00', '00', '00']],
  [undefined, ['?', '??', '??', '??']],
])('a countdown of %p ms shows %j', (milliseconds, fields) => {
  const { days, hours, minutes, seconds } = texts.formatRemainingTime(milliseconds)
  expect([days, hours, minutes, seconds]).toEqual(fields)
})

test('a played time counts in its largest unit', () => {
  // 30 seconds are less than a hundredth of an hour and round to nothing.
  expect(getRelativeTime({ hours: 1, minutes: 30, seconds: 30 })).toEqual({ time: 1.5, unit: 'hours' })
  // 15 seconds are 0.25 minutes, which rounds up to 0.3.
  expect(getRelativeTime({ hours: 0, minutes: 2, seconds: 15 })).toEqual({ time: 2.3, unit: 'minutes' })
  expect(getRelativeTime({ hours: 0, minutes: 0, seconds: 0 })).toEqual({ time: 0, unit: 'seconds' })
})
