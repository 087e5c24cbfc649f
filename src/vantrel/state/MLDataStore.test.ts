/*
 * Checks which stretch of time each usage report covers, what it holds, and what failures do to
 * it. openStore() sets the clock to a fixed noon, lets the user play one game and use one other
 * app, and gives back sent(), which lists the bodies of the reports that reached the backend. Time
 * passes only where a test sets the clock, so ranges can be compared to the millisecond.
 */
import { settings } from '@/core/settings'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { never } from '@/platform/simulated/SimulatedPhone'
import { setClock } from '@/testing/setClock'
import { resolve, restartApp, startSignedIn } from '@/testing/startApp'

const SINK = '/offerwall/v1/sink/usage'
const PROFILE = '/user/v1/profile'
const MINUTE = 60_000
const [{ packageName: GAME }] = SIMULATED_APPS.filter(({ isGame, campaign }) => isGame && !campaign)

async function openStore() {
  setClock(new Date('2024-05-01T12:00Z'))
  const app = await startSignedIn()
  app.phone.state.isUsageAccessGranted = true
  app.phone.state.isTosAccepted = true
  app.phone.play(GAME, 300)
  // Not a game, so neither it nor its events may turn up in a report.
  app.phone.play('tools.postbox', 300)
  const store = resolve('MLDataStore')
  store.setAgeRange('25-34')
  store.setGender('female')
  return { ...app, store, sent: () => app.sandbox.requestsTo(SINK).map(({ body }) => body as Record<string, never>) }
}
const errorsOf = ({ phone }: Awaited<ReturnType<typeof openStore>>) =>
  phone.callsOf('crashReporter', 'recordError').map(([, line]) => line)

test('the first report covers a year, the next one what came after it, an hour later', async () => {
  const { store, sent, phone } = await openStore()
  // Both calls wait for the restored fields; the second then finds the first one running and gives
  // up.
  await Promise.all([store.logData(), store.logData()])
  const [first] = sent()
  expect(sent()).toHaveLength(1)
  expect(first).toMatchObject({
    appInstallEvent: 'app_install',
    deviceInfo: { appId: 'com.fernplay.app' },
    userProfile: { countryIso: 'US', ageRange: '25-34', gender: 'female' },
    installedGames: [{ packageName: GAME, icon: '', totalTimeInForeground: 300 }],
    offeredGames: expect.arrayContaining([expect.stringMatching(/^games\./)]),
    attributionParams: { uaChannel: expect.any(String) },
    dataLogDateRange: { start: '2023-05-01T12:00:00.000Z', end: '2024-05-01T12:00:00.000Z' },
  })
  // These belong to the game alone; those of the other app are filtered out.
  expect(first.usageEvents).toHaveLength(3)
  // One millisecond short of the hour, so the next call sends nothing.
  setClock(new Date(Date.now() + 60 * MINUTE - 1))
  await store.logData()
  expect(sent()).toHaveLength(1)
  expect(store.isLoading).toBe(false)
  restartApp()
  // A changed version code after the restart is what makes the next report an update.
  settings.VERSION_CODE = '43'
  // A source that never answers must not hold up the report: after the timeout its part is an
  // empty object.
  phone.answer('deviceInfo', 'getTotalMemory', never)
  setClock(new Date(Date.now() + 1))
  const next = resolve('MLDataStore')
  // Long enough for the other sources on a busy machine.
  next.timeoutValue = 500
  await next.logData()
  settings.VERSION_CODE = '42'
  expect(sent()[1]).toMatchObject({
    appInstallEvent: 'app_update',
    userProfile: { ageRange: '25-34' },
    dataLogDateRange: { start: '2024-05-01T12:00:00.000Z', end: '2024-05-01T13:00:00.000Z' },
  })
  expect(sent()[1].deviceInfo).toEqual({})
})

test('nothing is sent without a profile, and the next run covers the same time', async () => {
  const app = await openStore()
  app.sandbox.fail(PROFILE, { status: 500 })
  await app.store.logData()
  expect(app.sent()).toEqual([])
  expect(errorsOf(app)).toEqual(['Error in logData'])
  app.sandbox.recover()
  await app.store.logData()
  // The failed run has not moved lastLoggedDate, so this one still goes back a whole year.
  expect(app.sent()[0].dataLogDateRange).toMatchObject({ start: '2023-05-01T12:00:00.000Z' })
})

test('a report that fails is not sent again, and recommendations that fail leave the old ones', async () => {
  const app = await openStore()
  const { store, sandbox } = app
  const data = { installedGames: [], offeredGames: [GAME], deviceInfo: {}, userProfile: { ageRange: '', gender: '' } }
  const ask = () => store.getRecommendations({ userUuid: '', version: 'v2', data })
  await ask()
  expect(store.recommendations).toEqual([{ packageName: GAME, rank: 0 }])
  // The prefix covers both the recommendations and the sink for reports.
  sandbox.fail('/offerwall/v1/', { status: 500 })
  await ask()
  await store.logData()
  expect(store.recommendations).toHaveLength(1)
  // The date moves although the sending failed, so this stretch of time is not reported again.
  expect(store.lastLoggedDate).toBe(Date.now())
  expect(store.isLoading).toBe(false)
  expect(errorsOf(app)).toEqual(['Failed to get ML recommendations', 'Failed to send ML data'])
})
