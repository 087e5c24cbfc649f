/*
 * Checks that the offerwall is told who the user is and where they came from, that it still works
 * when the origin can't be read, and that errors name the operations they passed through. The
 * calls recorded by the simulated phone are compared whole, so an extra or missing argument fails
 * a test.
 */
import { firstValueFrom } from 'rxjs'
import { VideoEvent } from '@/core/VideoEvent'
import { PlaytimeEvent } from '@/platform/playtime'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'

/**
 * The params expected from the attribution that the simulated phone starts with.
 */
const origin = {
  uaChannel: 'social',
  uaNetwork: 'adnetwork',
  uaSubPublisherCleartext: 'com.example.news',
  uaSubPublisherEncrypted: 'winter',
}

test('the offerwall hears who asks, and its campaigns come back timed as partner games', async () => {
  const { phone } = await startApp()
  phone.state.values.user_id = 'u1'
  const { result, time } = await firstValueFrom(resolve('OfferwallRepository').fetchPartnerApps())
  expect(phone.callsOf('playtimeStudio', 'getCampaigns')).toEqual([[{ userId: 'u1', params: origin }]])
  expect(result[0]).toMatchObject({ name: 'Dragon & Dough', installDate: '' })
  // Only a lower bound, since a simulated fetch may take no measurable time.
  expect(Number(time)).toBeGreaterThanOrEqual(0)
})

test('without an attribution games and events still get through, under the name of the user', async () => {
  const { phone } = await startApp()
  phone.state.values.user_id = 'u1'
  phone.answer('kestrava', 'getAttribution', async () => null)
  const offerwall = resolve('OfferwallRepository')
  const { result } = await firstValueFrom(offerwall.fetchInstalledApps())
  expect(result).toEqual([])
  await firstValueFrom(offerwall.sendVideoEvent({ appId: 'a.b', event: VideoEvent.STOP }))
  // The params key is absent, while the user id, read separately, survives.
  expect(phone.callsOf('playtimeStudio', 'getInstalledCampaigns')).toEqual([[{ userId: 'u1' }]])
  expect(phone.callsOf('playtime', 'sendEvent')).toEqual([
    [PlaytimeEvent.EVENT_VIDEO_ENDED, undefined, undefined, 'a.b'],
  ])
  // One error for the fetch and one for the event, as each reads the attribution anew.
  expect(phone.callsOf('crashReporter', 'recordError')).toHaveLength(2)
})

test('a failed fetch tells its way', async () => {
  const { phone } = await startApp()
  phone.answer('playtimeStudio', 'getCampaigns', fails('offline'))
  // Each layer puts its name in front, so the message reads from the outermost operation down to
  // the cause.
  await expect(firstValueFrom(resolve('OfferwallRepository').fetchPartnerApps())).rejects.toThrow(
    'OfferwallRepositoryImpl.fetchPartnerApps: PlaytimeStudio.getCampaigns: offline',
  )
})
