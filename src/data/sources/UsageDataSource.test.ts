/*
 * Plays sessions on a simulated phone and compares what the usage data source makes of them. A
 * test signs in, grants usage access, lays sessions into the phone's past and then reads the first
 * value of a stream. The lists of games, the seconds per weekday and the report to the backend are
 * covered, with time zones for the week.
 */
import { firstValueFrom } from 'rxjs'
import type { UsageApp } from '@/core/usage'
import { fails, late, type SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { resolve, startSignedIn } from '@/testing/startApp'
import { describeInTimeZones } from '@/testing/timeZones'
import { addDays, startOfDay } from '@/util/dates'

const [SUDOKU, CHESS, MARBLES, POSTBOX] = [
  'games.wordorchard',
  'games.pocketputt',
  'games.dicedistrict',
  'tools.postbox',
]
const usage = () => resolve('UsageDataSource')
const namesOf = (apps: UsageApp[]) => apps.map(({ appName }) => appName)

async function startWithUsageAccess() {
  const app = await startSignedIn()
  app.phone.state.isUsageAccessGranted = true
  return app
}

/**
 * The last session ends ten seconds ago and the others are laid before it, back to back, so that
 * the arguments read from oldest to newest. With 90 and then 80 seconds, the second ends 10
 * seconds ago and the first 90 seconds ago.
 */
function play(phone: SimulatedPhone, ...games: [packageName: string, seconds: number][]) {
  let end = Date.now() - 10_000
  for (const [packageName, seconds] of games.toReversed()) {
    phone.play(packageName, seconds, end)
    end -= seconds * 1000
  }
}

describe('the lists of games', () => {
  const since = new Date(Date.now() - 60 * 60 * 1000)
  const lists = () => [
    usage().getAllUsedAppsSince(since),
    usage().getAllUsedAppsSinceWithInterval(since),
    usage().getTopApps(),
  ]

  test('hold games of more than a minute, and neither other apps nor games that are gone', async () => {
    const { phone } = await startWithUsageAccess()
    // The limit is exclusive: 61 seconds pass and 60 don't. The other two are played long enough,
    // but one is no game and the other is no longer installed.
    play(phone, [SUDOKU, 61], [CHESS, 60], [POSTBOX, 600], [MARBLES, 300])
    delete phone.state.installed[MARBLES]
    for (const list of lists()) expect(namesOf(await firstValueFrom(list))).toEqual(['Word Orchard'])
  })

  test('keep their order, whatever package answers first', async () => {
    const { phone } = await startWithUsageAccess()
    play(phone, [SUDOKU, 70], [CHESS, 90], [MARBLES, 80])
    // One package answers 20 ms after the others, which would put it last if the list followed the
    // answers. The empty name makes the list fall back to the app's own name, here the package
    // name.
    phone.answer('usageStatistics', 'getPackageInfo', name =>
      late(name === CHESS ? 20 : 0, { name, icon: '', isGame: true })(),
    )
    expect(namesOf(await firstValueFrom(usage().getAllUsedAppsSince(since)))).toEqual([SUDOKU, CHESS, MARBLES])
    // A limit of 0 counts as none, so all three come back, sorted by their 90, 80 and 70 seconds.
    expect(namesOf(await firstValueFrom(usage().getTopApps(0)))).toEqual([CHESS, MARBLES, SUDOKU])
    expect(namesOf(await firstValueFrom(usage().getTopApps(2)))).toEqual([CHESS, MARBLES])
  })

  test('fail when the phone cannot tell about a package', async () => {
    const { phone } = await startWithUsageAccess()
    play(phone, [SUDOKU, 61])
    phone.answer('usageStatistics', 'getPackageInfo', fails('dead'))
    // The packages are asked about together, and one failure rejects the whole list instead of
    // leaving a game out.
    for (const list of lists()) await expect(firstValueFrom(list)).rejects.toThrow('dead')
  })
})

describeInTimeZones('the usage of a week', () => {
  afterEach(() => {
    jest.useRealTimers()
  })

  // In each of the places, the clocks change in one of these weeks.
  test.each(['2024-03-05', '2024-03-27', '2024-04-03'])('counts the days on the calendar from %s on', async date => {
    const { phone } = await startWithUsageAccess()
    // A date and time without a zone is read as local time, so this is three in the afternoon in
    // whichever zone the test runs.
    const start = new Date(`${date}T15:00`)
    // Now is the seventh day, so the last day ends at the present and not at midnight. The three
    // functions stay real because asynchronous work has to go on while the clock stands still.
    jest.useFakeTimers({ now: addDays(start, 6), doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] })
    for (let day = 0; day < 7; day++) {
      // Ten minutes each, half of them before midnight.
      phone.play(CHESS, 600, startOfDay(addDays(start, day)).getTime() + 300_000)
    }
    phone.play(POSTBOX, 600)
    const days = await firstValueFrom(usage().getCurrentWeekDailyUsage(new Set([CHESS]), start))
    // Each session runs from 23:55 to 00:05. A day gets 300 seconds from its own session and 300
    // from the start of the next day's; the last day has no next one and keeps 300. The first 300
    // seconds of all lie before the week.
    expect([...days.values()]).toEqual([600, 600, 600, 600, 600, 600, 300])
    expect([...days.keys()][0]).toBe(start.toLocaleDateString('en', { weekday: 'short' }))
    // Weekdays are the keys, so a day met twice because of a clock change would leave fewer than
    // seven entries.
    expect(days.size).toBe(7)
  })
})

test('without apps there is no usage to ask for', async () => {
  const { phone } = await startWithUsageAccess()
  expect(await firstValueFrom(usage().getCurrentWeekDailyUsage(new Set(), new Date()))).toEqual(new Map())
  // The empty set is answered before the phone is asked for any events.
  expect(phone.callsOf('usageStatistics', 'queryEvents')).toEqual([])
})

test('a report holds the events in their order and an id of its own', async () => {
  const { sandbox, phone } = await startWithUsageAccess()
  play(phone, [CHESS, 5])
  const events = await firstValueFrom(usage().getUsageEvents(new Date(0), new Date()))
  expect(await firstValueFrom(usage().sendUsageEvents(events))).toBeUndefined()
  // The id is only required to have some text; the package name travels as packageId.
  expect(sandbox.requestsTo('/offerwall/v1/game-usage')[0].body).toEqual({
    sid: expect.stringMatching(/./),
    usages: events.map(({ timeStamp, eventType }) => ({ packageId: CHESS, timeStamp, eventType })),
  })
})
