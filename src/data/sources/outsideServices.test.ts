/*
 * Checks how the app copes when services outside it fail, hang or give odd answers. Before each
 * test a new app starts on a simulated phone, and the test then replaces single answers of that
 * phone. The data sources and repositories come from the container, and the results are read from
 * their streams, from the calls the phone received and from the errors it recorded.
 */
import { firstValueFrom, type Observable } from 'rxjs'
import type { Platform } from '@/platform/platform'
import { fails, never, type SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'

/**
 * Renewed before each test, so that answers replaced in one don't carry over to the next.
 */
let phone: SimulatedPhone
beforeEach(async () => {
  phone = (await startApp()).phone
})

const errors = () => phone.callsOf('crashReporter', 'recordError').map(([error]) => (error as Error).message)

describe('attribution', () => {
  const attribution = () => resolve('AttributionDataSource')

  test('works without an adapter, and says which one is missing', async () => {
    // Covers the three outcomes of a registration: it throws for one adapter, answers false for
    // another and true for the rest. Both failures are reported, yet the start completes.
    phone.answer('kestrava', 'registerAdapter', async name => {
      if (name === 'Facebook') throw new Error('no')
      return name !== 'Firebase'
    })
    await firstValueFrom(attribution().initialize('token'))
    expect(errors()).toEqual([
      'Firebase adapter registration returned false (module missing or native registration failed)',
      'Failed to register Facebook adapter | no',
    ])
  })

  test('registers nothing when the SDK does not start', async () => {
    phone.answer('kestrava', 'initialize', fails('no'))
    await expect(firstValueFrom(attribution().initialize('token'))).rejects.toThrow('Kestrava.initialize: no')
    // Adapters are registered only after the SDK has started, so its failure leaves none behind.
    expect(phone.callsOf('kestrava', 'registerAdapter')).toEqual([])
  })

  test('names where the user came from, or fails', async () => {
    expect(await firstValueFrom(attribution().getSubIds())).toEqual({
      channelName: 'social',
      networkName: 'adnetwork',
      sourceBundleId: 'com.example.news',
      campaignName: 'winter',
    })
    phone.answer('kestrava', 'getAttribution', async () => null)
    // Here a missing attribution is an error, unlike in the function getSubIds, which answers with
    // an empty object.
    await expect(firstValueFrom(attribution().getSubIds())).rejects.toThrow('Kestrava.getAttribution')
  })

  test('a variant is set when somebody listens, and a failure is logged and passed on', async () => {
    phone.answer('kestrava', 'setExperimentVariant', fails('no'))
    const variant = attribution().setExperimentVariant('adjoe', '3')
    // Building the stream sends nothing yet; the call goes out with the subscription that
    // firstValueFrom makes.
    expect(phone.callsOf('kestrava', 'setExperimentVariant')).toEqual([])
    await expect(firstValueFrom(variant)).rejects.toThrow('no')
    // A single entry also shows that the failed call isn't repeated.
    expect(phone.callsOf('kestrava', 'setExperimentVariant')).toEqual([['adjoe', '3', [], expect.any(Number)]])
    expect(errors()).toEqual(['Failed to set experiment variant | no'])
  })
})

// Each row names the service and the operation that hangs, the call that depends on it and what
// that call must come to. Most calls complete with a value or a substitute such as the empty
// advertising id; "failed" stands for a stream that ends in an error.
test.each<[keyof Platform, string, () => Observable<unknown>, unknown]>([
  ['kestrava', 'initialize', () => resolve('AttributionDataSource').initialize('token'), undefined],
  ['kestrava', 'getAdvertiserIdInfo', () => resolve('AttributionDataSource').getAdvertisingId(), ''],
  ['kestrava', 'setUserId', () => resolve('AttributionDataSource').setCustomUserId('u1'), undefined],
  ['kestrava', 'getAttribution', () => resolve('OfferwallRepository').getPlaytimeOptions(), expect.anything()],
  ['kestrava', 'fetchAndActivateExperiments', () => resolve('FeatureFlagRepository').init('u1'), undefined],
  ['firebase', 'fetchAndActivate', () => resolve('FeatureFlagRepository').init('u1'), undefined],
  ['appEventsLogger', 'setUserID', () => resolve('FacebookAnalyticsDataSource').setUserId('u1'), undefined],
  ['playtimeStudio', 'getPermissions', () => resolve('OfferwallRepository').hasTosAccepted(), 'failed'],
])('the start goes on when %s.%s never answers', async (service, operation, call, expected) => {
  // Switched on only now, after the app has started with real timers.
  jest.useFakeTimers()
  // The names come from the table, so the compiler can't match the operation to its service; hence
  // the casts.
  phone.answer(service, operation as never, never as never)
  // The catch is attached before the clock moves, so that an error during those two seconds isn't
  // an unhandled rejection.
  const answer = firstValueFrom(call()).catch(() => 'failed')
  // Two seconds of simulated time are all that a call gets to give up waiting.
  await jest.advanceTimersByTimeAsync(2000)
  expect(await answer).toEqual(expected)
  jest.useRealTimers()
})

describe('push', () => {
  const crm = () => resolve('CRMDataSource')

  test('an event is handed over at once, whatever the service makes of it', async () => {
    // The promise of this answer stays open, and the next one throws before there is a promise at
    // all; neither may hold up or fail the stream.
    phone.answer('pushwoosh', 'postEvent', never)
    await firstValueFrom(crm().postEvent('a'))
    phone.answer('pushwoosh', 'postEvent', () => {
      throw new Error('no')
    })
    await firstValueFrom(crm().postEvent('b', { game_id: 'g' }))
    // An event without attributes is posted with an empty object.
    expect(phone.callsOf('pushwoosh', 'postEvent')).toEqual([
      ['a', {}],
      ['b', { game_id: 'g' }],
    ])
  })

  test('its failed start has one message', async () => {
    phone.answer('pushwoosh', 'init', fails('bad id'))
    // The pattern is anchored at both ends, so the reason "bad id" must not appear in the message.
    await expect(firstValueFrom(crm().initialize('', ''))).rejects.toThrow(/^Failed to initialize Pushwoosh$/)
    expect(phone.callsOf('pushwoosh', 'init')).toEqual([[{ pw_appid: '', project_number: '' }]])
  })
})
