/*
 * Checks which stretch of time each usage report covers, by moving the clock by hand and reading
 * the start that reaches the phone's queryEvents. The last test covers the sheet that asks for the
 * usage permission.
 */
import { firstValueFrom } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { setClock } from '@/testing/setClock'
import { resolve, restartApp, startSignedIn } from '@/testing/startApp'

/**
 * The string names no zone, so this is local time. Only distances from it are compared, which
 * makes the zone irrelevant.
 */
const START = new Date('2024-05-01T12:00')
/** Seconds after noon. */
const at = (seconds: number) => new Date(START.getTime() + seconds * 1000)

async function openStore() {
  setClock(START)
  const { phone } = await startSignedIn()
  return {
    phone,
    /** When each reported time began, in seconds after noon. */
    starts: () =>
      phone.callsOf('usageStatistics', 'queryEvents').map(([start]) => (Number(start) - START.getTime()) / 1000),
  }
}
/**
 * Resolves the store at each call, so that a report after restartApp comes from the new one.
 */
const report = () => firstValueFrom(resolve('UsageStore').sendInstalledAppsUsageToBackend())

test('each report goes on five seconds before the end of the last one that was answered', async () => {
  const { phone, starts } = await openStore()
  await report()
  setClock(at(60))
  await report()
  setClock(at(100))
  phone.answer('usageStatistics', 'queryEvents', fails('no access'))
  await expect(report()).rejects.toThrow('SendUsageEventsUseCase.call: no access')
  restartApp()
  await expect(report()).rejects.toThrow()
  // Reports at 0 and 60 s start at 0 - 5 and 0 + 55. The failed one at 100 s doesn't move the mark
  // of 60, which also survives the restart, so both failures start at 55.
  expect(starts()).toEqual([-5, -5, 55, 55])
})

test('what happens while an answer is on its way is in the next report', async () => {
  const { phone, starts } = await openStore()
  phone.answer('usageStatistics', 'queryEvents', async () => {
    setClock(at(30))
    return []
  })
  await report()
  await report()
  // Asked at 0 and answered at 30, the first report sets the mark to min(30, 0 + 5) = 5, and the
  // next starts at 5 - 5 = 0. A mark of 30 would skip what happened while waiting.
  expect(starts()).toEqual([-5, 0])
})

test('a clock that was set back does not make the next report begin in the future', async () => {
  const { starts } = await openStore()
  setClock(at(3600))
  await report()
  setClock(at(60))
  await report()
  // The mark of 3600 lies ahead of the clock, so min(3600, 60) - 5 = 55 is used.
  expect(starts()).toEqual([3595, 55])
})

test('a phone whose memory cannot be read still reports', async () => {
  const { phone, starts } = await openStore()
  phone.answer('keyValueStore', 'getItem', fails('disk broken'))
  // Has to resolve even though reading failed, as each report waits for it.
  await resolve('UsageStore').isHydrated
  expect(phone.callsOf('crashReporter', 'recordError')[0][1]).toBe('Could not makePersistable UsageStore')
  phone.answer('keyValueStore', 'getItem', async () => null)
  await report()
  expect(starts()).toEqual([-5])
})

test('the question for the usage permission takes the place of any other sheet', async () => {
  await openStore()
  const sheet = resolve('BottomSheetStore')
  sheet.setBottomSheetContentWithQueue(BottomSheetContentState.STREAKS_INFO)
  const props = { ...resolve('UsageStore').usagePermissionBottomSheetProps, headline: 'Play and earn' }
  resolve('UsageStore').openUsagePermissionBottomSheet(props)
  expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.USAGE_PERMISSION)
  // The very same object comes back because the field is observed by reference only.
  expect(resolve('UsageStore').usagePermissionBottomSheetProps).toBe(props)
})
