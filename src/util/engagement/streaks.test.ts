/*
 * Checks the streak rules on demonstration streaks: today's reward and completion, the sort order,
 * and the text of the progress bar. Tasks are dated relative to the current day, so no clock is
 * faked.
 */
import type { Streak } from '@/core/engagement'
import { addDays } from '../dates'
import { dummyStreak, fakeStreakTask } from './demonstrationStreak'
import * as rules from './streaks'

const makeStreak = (streak: Partial<Streak>): Streak => ({ ...dummyStreak(), ...streak })

test("today's reward adds up the open tasks of today", () => {
  const [open] = dummyStreak().tasks
  // In turn: open today, done today, open yesterday, and no tasks. Just the first one adds its 100
  // coins.
  const streaks = [[open], [{ ...open, completed: true }], [fakeStreakTask({ day: addDays(new Date(), -1) })], []]
  expect(rules.getTodaysRewardFromAllStreaks(streaks.map(tasks => makeStreak({ tasks })))).toBe(100)
  expect(rules.getTodaysRewardFromAllStreaks()).toBe(0)
  expect(rules.hasCompletedTodaysTask(makeStreak({ tasks: streaks[1] }))).toBe(true)
  expect(rules.hasCompletedTodaysTask()).toBe(false)
})

test('streaks stand by their start, then by their game, in a list of their own', () => {
  const [late, b, a] = [
    ['2024-05-02', 'a'],
    ['2024-05-01', 'b'],
    ['2024-05-01', 'a'],
  ].map(([createdAt, appId]) => makeStreak({ createdAt, appId }))
  const given = [late, b, a]
  expect(rules.sortStreaks(given)).toEqual([a, b, late])
  // The late streak still leads the given array, so sorting worked on a copy.
  expect(given[0]).toBe(late)
})

const MINUTE = 60_000
// The goal decides the fields: with a goal of two hours there is no field for days, so 25 hours
// read as 01:00:00.
test.each([
  [1.5 * MINUTE, 5 * MINUTE, '01:30 / 05:00'],
  [65 * MINUTE, 120 * MINUTE, '01:05:00 / 02:00:00'],
  [25 * 60 * MINUTE, 120 * MINUTE, '01:00:00 / 02:00:00'],
  [0, 26 * 60 * MINUTE, '00:00:00:00 / 01:02:00:00'],
])('%d of %d ms reads "%s"', (progress, goal, text) => {
  expect(rules.formatProgressBarDesc(progress, goal)).toBe(text)
})
