/*
 * Checks how a list of activity events becomes seconds in front, and how yearly records are merged
 * into one app. The cases are written as short strings, which readEvents turns into events with
 * times in milliseconds. A speed test guards against reading the list more than it needs.
 */
import { EventType } from '@/core/usage'
import { compareSpeed } from '@/testing/compareSpeed'
import { convertQueryUsageStatsToUsageApps, extractUsageAppsFromEvents } from './usageApps'

/**
 * The letters used in the cases below; a number after them is the second at which the event
 * happens.
 */
const EVENT_TYPES: Record<string, EventType> = {
  R: EventType.ACTIVITY_RESUMED,
  P: EventType.ACTIVITY_PAUSED,
  S: EventType.ACTIVITY_STOPPED,
  i: EventType.USER_INTERACTION,
  off: EventType.DEVICE_SHUTDOWN,
}

/** "other:R5" is another app that is resumed after five seconds. */
const readEvents = (text: string) =>
  Array.from(text.matchAll(/(?:(\w+):)?([a-zA-Z]+)(\d+)/g), ([, packageName = 'game', type, seconds]) => ({
    packageName,
    eventType: EVENT_TYPES[type],
    timeStamp: Number(seconds) * 1000,
  }))

// Each row holds a description, the events and the expected seconds of "game". In the last one it
// is in front from 0 to 30, when the phone goes off, and from 70 to 80, which makes 40. In the row
// with the dialog it is 5 seconds and then 12, from 8 to 20, so 17.
test.each([
  ['two visits', 'R10 P40 S41 R60 P90 S90', 60],
  ['a pause without a resume, since the start', 'other:S1 i20 P30 S31', 30],
  ['a session that is still open, up to the end', 'R30', 70],
  ['a second activity after the first is paused', 'R0 P10 R10 S11 P60 S60', 60],
  ['a second activity before the first is paused', 'R0 R10 P10 S11 P60 S60', 60],
  ['activities that open each other at once, and are stopped late', 'R0 P10 R10 P11 R11 S12 S12 P60 S60', 60],
  ['a second activity at the start', 'R5 P5 S6 P60 S61', 60],
  ['a second activity just before the start', 'S1 P60 S61', 60],
  ['a pause that belongs to no resume later on', 'other:R0 other:P5 R5 P10 S10 P60', 5],
  ['another app that comes to the front before the pause', 'R0 other:R30 P30 S31 other:P50', 30],
  ['another app side by side', 'R0 P10 R10 S11 other:R20 P60', 60],
  ['a crash', 'R0 S20 other:R20', 20],
  ['a crash after an ad over the game', 'R0 P5 R5 P8 R8 S9 S20 other:R20', 20],
  ["a crash after another app's dialog", 'R0 P5 other:R5 other:P8 R8 S20 other:R20', 17],
  ['a phone that goes off', 'R0 android:off30 other:R60 other:P70 R70 P80 S81', 40],
])('the time in front: %s', (_what, events, seconds) => {
  // The range is 0 to 100 seconds: a session opened at 30 and not closed counts 70, and a first
  // pause at 30 without a resume counts from 0.
  const apps = extractUsageAppsFromEvents(readEvents(events), 0, 100_000)
  expect(apps.find(({ packageName }) => packageName === 'game')?.totalTimeInForeground).toBe(seconds)
})

test('a long list is read in less time than a copy takes', () => {
  const visits = Array.from({ length: 20_000 }, (_, index) => `R${index * 2} P${index * 2 + 1}`)
  const events = readEvents(visits.join(' '))
  // The copy visits each event once, so code that searched the list again for each event would
  // fall far behind it.
  const copy = () => JSON.parse(JSON.stringify(events))
  // There are 20,000 visits of one second each, with a second between them.
  expect(extractUsageAppsFromEvents(events, 0)[0].totalTimeInForeground).toBe(20_000)
  expect(compareSpeed(() => extractUsageAppsFromEvents(events, 0), copy)).toBeLessThan(1)
})

test("the records of two years become one app's", () => {
  const record = { packageName: 'game', totalTimeInForeground: 90_000, firstTimeStamp: 5, lastTimeUsed: 9 }
  // The times add up to 180,000 ms, given as 180 seconds; the earliest first use and the latest
  // last use are kept.
  expect(convertQueryUsageStatsToUsageApps([record, { ...record, firstTimeStamp: 10, lastTimeUsed: 12 }])).toEqual([
    expect.objectContaining({ appName: 'game', totalTimeInForeground: 180, firstTimeStamp: 5, lastTimeUsed: 12 }),
  ])
})
