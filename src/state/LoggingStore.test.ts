/*
 * Follows reports from the store to the simulated phone and compares what arrives at the
 * analytics, push and playtime modules. The tests cover what is counted or sent once per
 * installation, how details of games and vouchers are turned into dimensions, and that failures
 * only reach the log.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import type { KestravaAppEvent } from '@/platform/kestrava'
import { fails, type SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { settled } from '@/testing/settled'
import { resolve, startApp } from '@/testing/startApp'
import { mapStudioAppToPartnerApp } from '@/util/games/mapStudioAppToPartnerApp'

const publishedBy = (phone: SimulatedPhone) =>
  phone.callsOf('kestrava', 'publishEvent').map(([event]) => event as KestravaAppEvent)

test('the second session is reported, counted from what the phone remembers', async () => {
  const { phone } = await startApp()
  // Must be written before the store is resolved, as its constructor starts reading the saved
  // fields.
  phone.state.values.loggingStore = JSON.stringify({ numSessions: 1, sentOncePushwooshEvents: ['offerwall_viewed'] })
  const logging = resolve('LoggingStore')
  // The count goes from 1 to 2 and then to 3. Only the step to 2 is reported, and both calls wait
  // for the stored 1 first.
  await Promise.all([logging.logNewSession(), logging.logNewSession()])
  expect(publishedBy(phone).map(event => event.dimensions)).toEqual([
    [{ key: 'kv_action', value: 'reached' }, ...QVEvents.SECOND_SESSION.dimensions],
  ])
  expect(logging.numSessions).toBe(3)

  // Already among the stored names, so nothing goes out. Of the two calls after it only the first
  // is sent.
  logging.logOfferwallViewed()
  logging.logOnboardingCompleted()
  logging.logOnboardingCompleted()
  await settled()
  expect(phone.callsOf('pushwoosh', 'postEvent').map(([event]) => event)).toEqual(['onboarding_completed'])
  expect(JSON.parse(phone.state.values.loggingStore)).toEqual({
    numSessions: 3,
    sentOncePushwooshEvents: ['offerwall_viewed', 'onboarding_completed'],
  })
})

test('an ad tells its game, its place and who pays more for it', async () => {
  const { phone } = await startApp()
  const logging = resolve('LoggingStore')
  const app = mapStudioAppToPartnerApp({ appID: 'a.b', campaignType: 'advance_plus' })
  // Index 0 is the first place in the list and must arrive as an amount of 0, not be dropped as
  // missing.
  logging.logAdjoeAdShow(app, 0, { provider: 'adjoe', factor: 3 }, 'discover')
  expect(publishedBy(phone)).toEqual([
    {
      kind: 'ad',
      action: 'show',
      adSdkName: 'adjoe',
      adUnit: 'advancePlus',
      bundleId: 'a.b',
      placement: 'discover',
      value: { amount: 0, unit: 'count' },
    },
  ])
})

test('a voucher without name and id is reported as unknown', async () => {
  const { phone } = await startApp()
  // An empty name and the id 0 are both falsy, so they count as missing just like `undefined`.
  resolve('LoggingStore').logWalletCardShow('deal', '', 0)
  expect(publishedBy(phone)[0].dimensions).toEqual(
    expect.arrayContaining([
      { key: 'voucher_name', value: 'unknown' },
      { key: 'voucher_id', value: 'unknown' },
    ]),
  )
})

test('a report that fails is logged, and whoever made it goes on', async () => {
  const { phone } = await startApp()
  const logging = resolve('LoggingStore')
  // This phase isn't in the table, so the event is `undefined`. The call must still not throw
  // here; the failure goes to the log.
  logging.logLogin('retry' as never, 'email')
  phone.answer('playtime', 'sendEvent', fails('offline'))
  logging.logToSShown()
  await settled()
  // Each of the two offerwall events fails on its own: the first failure doesn't keep the second
  // from being sent.
  expect(phone.callsOf('crashReporter', 'recordError').map(([, line]) => line)).toEqual([
    'failed to log in-app event',
    'failed to send adjoe offerwall event: AGB_SHOWN',
    'failed to send adjoe offerwall event: FIRST_IMPRESSION',
  ])
})
