/*
 * Checks where an open sheet comes to rest and from where it closes when let go. Positions are
 * negative, as they count upwards from the lower edge.
 */
import { getSnapPoint, isPulledAway } from './sheetPosition'

const HEADER = 32
/**
 * The frame is 50 lower than the window, so a keyboard of 200 lifts the sheet by only 150, from
 * -480 to -630.
 */
const frame = { windowHeight: 850, frameHeight: 800, backdropHeight: HEADER, keyboardHeight: 0 }

test.each([
  ['a low content', { contentHeight: 100 }, -480],
  ['one that needs more', { contentHeight: 568 }, -600],
  ['one that is taller than the screen', { contentHeight: 2000 }, -640],
  ['a low content on a low screen', { contentHeight: 100, frameHeight: 500 }, -400],
  ['the keyboard, less what it covers below the frame', { contentHeight: 100, keyboardHeight: 200 }, -630],
  ['a keyboard that would push the sheet out', { contentHeight: 100, keyboardHeight: 400 }, -720],
  ['a content that is not measured yet', { contentHeight: 0 }, 0],
  ['a header that is not measured yet', { contentHeight: 100, backdropHeight: 0 }, 0],
])('%s', (_what, changes, expected) => {
  expect(getSnapPoint({ ...frame, ...changes })).toBe(expected)
})

test('a sheet that is let go closes once it is a good quarter down', () => {
  // The limit is 0.735 of -480, which is -352.8: -352 lies below it on the screen, -353 above.
  expect([-336, -352, -353, -384].map(position => isPulledAway(position, -480))).toEqual([true, true, false, false])
})
