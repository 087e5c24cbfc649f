/*
 * Checks the offerwall source against a simulated phone: how errors are labelled, when a call goes
 * out and how the usage settings behave. Each test starts its own app, so recorded calls and
 * prepared answers belong to that test alone.
 */
import { firstValueFrom } from 'rxjs'
import { PlaytimeEvent } from '@/platform/playtime'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'

test('a failure says which question failed and stays what it is', async () => {
  const { phone } = await startApp()
  const failure = new RangeError('offline')
  phone.answer('playtimeStudio', 'getCampaigns', () => Promise.reject(failure))
  // toBe asks for the very same object: the tag is written into the message of the original error,
  // so its class and identity survive.
  await expect(firstValueFrom(resolve('OfferwallDataSource').fetchPartnerApps({}))).rejects.toBe(failure)
  expect(failure.message).toBe('PlaytimeStudio.getCampaigns: offline')
})

test('an event goes out at the call, with the app id last', async () => {
  const { phone } = await startApp()
  const sent = resolve('OfferwallDataSource').sendEvent(PlaytimeEvent.EVENT_VIDEO_PLAY, { uaChannel: 'social' }, 'a.b')
  // Checked before anybody subscribes, which proves that the call itself sends the event.
  expect(phone.callsOf('playtime', 'sendEvent')).toEqual([
    [PlaytimeEvent.EVENT_VIDEO_PLAY, undefined, { uaChannel: 'social' }, 'a.b'],
  ])
  expect(await firstValueFrom(sent)).toBeUndefined()
})

test('the way to the usage settings yields once, even when they cannot be shown', async () => {
  const { phone } = await startApp()
  phone.answer('playtime', 'showUsagePermissionScreen', fails('no settings'))
  const forward = resolve('OfferwallDataSource').forwardToUsagePermission()
  // Here, unlike with sendEvent, nothing may happen before the subscription.
  expect(phone.callsOf('playtime', 'showUsagePermissionScreen')).toEqual([])
  // The observable never completes, but firstValueFrom is content with the first value.
  expect(await firstValueFrom(forward)).toBeUndefined()
  expect(phone.callsOf('crashReporter', 'recordError')).toHaveLength(1)
})
