/*
 * Tests the usage report against a simulated phone and a sandbox backend. startWithGames records
 * usage of one partner game and one other game; the tests then check the request sent, the log and
 * the recorded error.
 */
import { firstValueFrom } from 'rxjs'
import { EventType } from '@/core/usage'
import { resolve, startSignedIn } from '@/testing/startApp'

const PATH = '/offerwall/v1/game-usage'
const start = new Date(Date.now() - 60 * 60 * 1000)
const send = () => firstValueFrom(resolve('SendUsageEventsUseCase').call(start))

async function startWithGames() {
  const app = await startSignedIn()
  const { state } = app.phone
  state.isUsageAccessGranted = true
  // A partner game, and a game that is none.
  state.installed['games.cometcats'] = new Date().toISOString()
  app.phone.play('games.cometcats', 90)
  app.phone.play('games.pocketputt', 90)
  // This event belongs to the partner game but is no coming or going, so the filter by type has
  // something to drop.
  const event = { packageName: 'games.cometcats', eventType: EventType.USER_INTERACTION, timeStamp: Date.now() }
  state.usageEvents.push(event)
  // Keeps the message and the counts, the first and fourth arguments of a log call.
  const infos = () => app.phone.callsOf('NBNativeLogger', 'reportLog').map(([message, , , counts]) => [message, counts])
  return { ...app, infos }
}

test('only the comings and goings of partner games are reported', async () => {
  const { sandbox, infos } = await startWithGames()
  await send()
  const [{ body }] = sandbox.requestsTo(PATH)
  const { usages } = body as { usages: { packageId: string; eventType: number }[] }
  expect(usages.map(({ packageId, eventType }) => [packageId, eventType])).toEqual([
    ['games.cometcats', EventType.ACTIVITY_RESUMED],
    ['games.cometcats', EventType.ACTIVITY_PAUSED],
    ['games.cometcats', EventType.ACTIVITY_STOPPED],
  ])
  // Seven events were read: three for each of the two games and the one interaction. Three are
  // left after filtering.
  expect(infos()).toContainEqual([
    'sent usage events',
    { installedApps: '1', installedAppsUsageEvents: '3', usageEvents: '7' },
  ])
})

test('without a partner game nothing is sent', async () => {
  const { sandbox, phone, infos } = await startWithGames()
  // The usage stays recorded, so the count below is still 7, but no partner game is left to match
  // it.
  delete phone.state.installed['games.cometcats']
  await send()
  expect(sandbox.requestsTo(PATH)).toEqual([])
  expect(infos()).toContainEqual(['no usage events for installed apps', { installedApps: '0', usageEvents: '7' }])
})

test('the report ends at the call; a failure is logged and passed on', async () => {
  const { sandbox, phone } = await startWithGames()
  sandbox.fail(PATH, { status: 500 })
  const report = resolve('SendUsageEventsUseCase').call(start)
  const called = Date.now()
  // The pause before subscribing would push the end past the call if it were taken on
  // subscription.
  await new Promise(resolve => setTimeout(resolve, 10))
  await expect(firstValueFrom(report)).rejects.toThrow()
  const [[, end]] = phone.callsOf('usageStatistics', 'queryEvents')
  expect(end).toBeLessThanOrEqual(called)
  expect(phone.callsOf('crashReporter', 'recordError')[0][1]).toBe('Error fetching or sending usage stats')
})
