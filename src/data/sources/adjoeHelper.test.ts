/*
 * Starts the app on a simulated phone and checks which calls the helper makes to the offerwall SDK
 * and the crash reporter. Some of that work isn't awaited by the helper, so tests let it settle
 * before they count calls.
 */
import { fails } from '@/platform/simulated/SimulatedPhone'
import { settled } from '@/testing/settled'
import { startApp } from '@/testing/startApp'
import { adjoeHelper } from './adjoeHelper'

const profile = { gender: 'female', birthday: '1990-05-17T00:00:00.000Z' } as const

test('the user and their origin go to the offerwall, whose own user id is checked', async () => {
  const { phone } = await startApp()
  phone.state.values.user_id = 'u1'
  await adjoeHelper.initAdjoeSDK(profile)
  const [[options]] = phone.callsOf('playtime', 'setPlaytimeOptions')
  expect(options).toEqual({
    userId: 'u1',
    playtimeParams: {
      uaChannel: 'social',
      uaNetwork: 'adnetwork',
      uaSubPublisherCleartext: 'com.example.news',
      uaSubPublisherEncrypted: 'source-1',
    },
    playtimeUserProfile: profile,
  })
  expect(phone.callsOf('crashReporter', 'log')).toEqual([])

  // The SDK keeps u1 from the first round because the new options fail, so the comparison with u2
  // finds a difference. Both errors are reported, the failed options first.
  phone.answer('playtime', 'setPlaytimeOptions', fails('offline'))
  phone.state.values.user_id = 'u2'
  await adjoeHelper.initAdjoeSDK(profile)
  await settled()
  expect(phone.callsOf('crashReporter', 'log')).toEqual([['user uuid: u2'], ['adjoe uuid: u1']])
  expect(phone.callsOf('crashReporter', 'recordError').map(([, line]) => line)).toEqual([
    'adjoe initialization error | offline',
    'Adjoe uuid is different than user uuid',
  ])
})

test('only what is known of the origin is passed on', async () => {
  const { phone } = await startApp()
  // The empty partner name and the absent bundle id are both left out, not passed on as empty
  // fields.
  phone.answer('kestrava', 'getAttribution', async () => ({
    channel: { name: 'social' },
    partner: { name: '' },
    sourceId: 's',
  }))
  expect(await adjoeHelper.getAdjoeParams()).toEqual({ uaChannel: 'social', uaSubPublisherEncrypted: 's' })
  phone.answer('kestrava', 'getAttribution', async () => null)
  expect(await adjoeHelper.getAdjoeParams()).toEqual({})
})

test('the terms are accepted once', async () => {
  const { phone } = await startApp()
  await adjoeHelper.callAdjoeAccept()
  await adjoeHelper.callAdjoeAccept()
  // The event is sent without being awaited, so it may still be under way here.
  await settled()
  expect(phone.callsOf('playtime', 'setTosAccepted')).toHaveLength(1)
  expect(phone.callsOf('playtime', 'sendEvent')).toHaveLength(1)
})
