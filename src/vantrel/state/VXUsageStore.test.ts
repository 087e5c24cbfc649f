/*
 * Tests the usage store on a simulated phone, whose recorded calls show which spans of time were
 * asked for. The tests set the clock, script the phone's answers and then read the store's lists.
 * They cover calendar days around clock changes, midnight, answers that overtake each other,
 * failures, slow answers and a flag that outlives a restart.
 */
import { waitFor } from '@testing-library/react'
import { autorun } from 'mobx'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { fails, late } from '@/platform/simulated/SimulatedPhone'
import type { UsageStatsRecord } from '@/platform/usageStatistics'
import { setClock } from '@/testing/setClock'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startApp } from '@/testing/startApp'
import { describeInTimeZones } from '@/testing/timeZones'
import { addDays } from '@/util/dates'

const games = SIMULATED_APPS.filter(({ isGame, campaign }) => isGame && !campaign)
const [FIRST, SECOND] = games.map(({ packageName }) => packageName)
const MINUTE = 60_000
const none = new Set<string>()

async function openStore() {
  const { phone } = await startApp()
  phone.state.isUsageAccessGranted = true
  return { phone, store: resolve('VXUsageStore') }
}

describeInTimeZones('the user sees', () => {
  // In each of the places, the clocks change in the week before one of these days.
  test.each(['2024-03-13', '2024-04-03', '2024-04-09'])('the days that they chose, on %s', async today => {
    const { phone, store } = await openStore()
    const now = new Date(`${today}T09:00`)
    setClock(now)
    const ago = (days: number) => addDays(now, -days)
    // Goes by the local calendar, since a day on which the clocks change doesn't have 24 hours.
    // setHours returns a number, hence the outer Date.
    const midnight = (days: number) => new Date(new Date(ago(days)).setHours(0, 0, 0, 0))
    await store.loadTodayTopApps()
    await store.loadWeekTopApps(ago(10))
    await store.loadWeekTopApps(midnight(0))
    await store.loadMonthTopApps(ago(30))
    await store.loadMonthTopApps(ago(2))
    // A start too far back is cut: ten days become midnight six days ago for the week, and thirty
    // become seven days ago, to the hour, for the month. A later start is passed on as it is.
    expect(phone.callsOf('usageStatistics', 'queryEvents').map(([start]) => new Date(Number(start)))).toEqual([
      midnight(0),
      midnight(6),
      midnight(0),
      ago(7),
      ago(2),
    ])
    await store.loadAllTopApps(ago(1000))
    expect(phone.callsOf('usageStatistics', 'queryUsageStats')[0][1]).toBe(ago(1000).getTime())
    phone.play(SECOND, 600)
    await store.loadCurrentWeekDailyUsage(new Set([SECOND]), ago(14))
    // Seven days come back although the start lies fourteen days ago. Today is the last of them
    // and holds the 600 seconds.
    expect([...store.currentWeekDailyUsageMap.values()]).toEqual([0, 0, 0, 0, 0, 0, 600])
  })

  test('their minutes of today, and none of them after midnight', async () => {
    const { phone, store } = await openStore()
    setClock(new Date('2024-05-01T23:58'))
    phone.play(FIRST, 300, Date.now() - MINUTE)
    phone.play(SECOND, 90)
    const seen: number[] = []
    // Notes the length at each change that an observer sees. Going from 0 straight to 2 shows that
    // a list is swapped in one step, without an empty or half-filled one in between.
    autorun(() => seen.push(store.getPlayTimeTodayByGame.length))
    await store.loadTodayTopApps()
    expect(store.getPlayTimeTodayByGame).toEqual([
      { packageId: FIRST, name: games[0].name, playtime: 300_000 },
      { packageId: SECOND, name: games[1].name, playtime: 90_000 },
    ])
    expect(store.totalPlayTimeToday(none)).toBe(390_000)
    expect(store.totalPlayTimeToday(new Set([FIRST]))).toBe(90_000)
    expect(seen).toEqual([0, 2])
    // Three minutes later, but on the next day. Nothing is loaded again, so the getters themselves
    // have to drop the old entries.
    setClock(new Date('2024-05-02T00:01'))
    expect(store.getPlayTimeTodayByGame).toEqual([])
    expect(store.totalPlayTimeToday(none)).toBe(0)
  })
})

test('the answer to an older question does not replace that to a newer one', async () => {
  const { phone, store } = await openStore()
  const record = { packageName: FIRST, totalTimeInForeground: 100_000, firstTimeStamp: 0, lastTimeUsed: 0 }
  phone.answer('usageStatistics', 'queryUsageStats', late(20, [record]))
  store.loadAllTopApps(new Date())
  phone.answer('usageStatistics', 'queryUsageStats', late(0, [{ ...record, packageName: SECOND }]))
  // Taken before any answer is there: the check at the end reads this same array, so it also shows
  // that the store refills its lists in place.
  const list = store.topUsedGamesForAll
  const newer = store.loadAllTopApps(new Date(0))
  expect(store.isLoading).toBe(true)
  await newer
  expect(store.isLoading).toBe(false)
  // Longer than the 20 milliseconds of the older answer, which has therefore come by the time of
  // the check.
  await late(30, undefined)()
  expect(list.map(({ packageName }) => packageName)).toEqual([SECOND])
})

test('a list that cannot be loaded stays as it is', async () => {
  const { phone, store } = await openStore()
  phone.play(SECOND, 600)
  await store.loadWeekTopApps(new Date(0))
  phone.answer('usageStatistics', 'queryEvents', fails('no access'))
  await store.loadWeekTopApps(new Date(0))
  expect(store.weekTopGames).toHaveLength(1)
  expect(store.isLoading).toBe(false)
  expect(phone.callsOf('crashReporter', 'recordError').map(([, line]) => line)).toEqual([
    'Failed to load top apps for the week',
  ])
})

test('the dashboard greets its user once', async () => {
  const { store } = await openStore()
  await settled()
  expect(store.shouldShowFirstTimeSnackbar).toBe(true)
  store.markFirstTimeSnackbarShown()
  // Gives the changed flag time to be saved before the app restarts.
  await settled()
  restartApp()
  const next = resolve('VXUsageStore')
  await settled()
  expect(next.shouldShowFirstTimeSnackbar).toBe(false)
})

test('nobody waits for long, and a late answer still counts', async () => {
  const { phone, store } = await openStore()
  let answer: (records: UsageStatsRecord[]) => void = () => {}
  // Leaves the question open and keeps its resolver, so that the test can answer after the store
  // has stopped waiting.
  phone.answer('usageStatistics', 'queryUsageStats', () => new Promise(resolve => (answer = resolve)))
  jest.useFakeTimers()
  const load = store.loadAllTopApps(new Date(0))
  // As long as the store's patience: the load then resolves without an answer, and the list is
  // still empty.
  await jest.advanceTimersByTimeAsync(10_000)
  await load
  jest.useRealTimers()
  expect([store.isLoading, store.topUsedGamesForAll]).toEqual([false, []])
  answer([{ packageName: FIRST, totalTimeInForeground: 100_000, firstTimeStamp: 0, lastTimeUsed: 0 }])
  await waitFor(() => expect(store.topUsedGamesForAll).toHaveLength(1))
})
