/*
 * Checks milliseconds, dates and unusable values; a day without a time means midnight on the local
 * clock.
 */
import { parsePromotionTimeMs } from './parsePromotionTimeMs'

test.each([
  ['1714550400000', 1714550400000],
  [1714550400000, 1714550400000],
  ['2024-05-01T08:00:00Z', 1714550400000],
  ['2024-05-01', new Date(2024, 4, 1).getTime()],
  ['soon', null],
  ['', null],
  [0, null],
  [undefined, null],
])('%p ends at %p', (value, time) => {
  expect(parsePromotionTimeMs(value)).toBe(time)
})
