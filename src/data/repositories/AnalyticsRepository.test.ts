/*
 * Checks how the app's events are translated for the analytics SDK, by logging them through the
 * repository and reading what reached publishEvent on a simulated phone. Buttons become events of
 * kind 'app' with a list of dimensions, ads become events of kind 'ad' with named fields.
 * Incomplete events must fail before anything is published.
 */
import { firstValueFrom } from 'rxjs'
import {
  EventActions,
  EventContexts,
  EventNames,
  EventValueUnits,
  type InAppEvent,
} from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'

let phone: SimulatedPhone
beforeEach(async () => {
  phone = (await startApp()).phone
})

/**
 * Nothing is awaited inside logInAppEvent itself: it returns a stream, and the first value or the
 * error of that stream settles this promise.
 */
const log = (event: InAppEvent, value?: number) =>
  firstValueFrom(resolve('AnalyticsRepository').logInAppEvent(event, value))
const published = () => phone.callsOf('kestrava', 'publishEvent').map(([event]) => event)

const makeEvent = (name: EventNames, action: EventActions, ...dimensions: [key: string, value: string][]) => ({
  name,
  action,
  dimensions: dimensions.map(([key, value]) => ({ key, value })),
  valueDescription: '',
  valueUnit: EventValueUnits.COUNT,
  context: EventContexts.GENERAL,
  description: '',
})
/**
 * The SDK's dimension is always there, so a failing test points to the dimension that its action
 * lacks.
 */
const makeAd = (action: EventActions, ...dimensions: [key: string, value: string][]) =>
  makeEvent(EventNames.KV_AD, action, ['kv_ad_sdk', 'adjoe'], ...dimensions)

test('a button becomes an app event: its action first, then its dimensions in their order', async () => {
  const event = QVEvents.ACTIVE_LAUNCH_APP_BUTTON_CLICK
  // Fills in the app's id and leaves the order of the dimensions alone, as the expected list
  // depends on it.
  const dimensions = event.dimensions.map(({ key, value }) => ({
    key,
    value: key === 'kv_ad_bundle_id' ? 'games.pocketputt' : value,
  }))
  // The value 5 is absent from the expected event: this button event goes out without it.
  await log({ ...event, dimensions }, 5)
  expect(published()).toEqual([
    {
      kind: 'app',
      name: 'button',
      dimensions: [
        { key: 'kv_action', value: 'click' },
        { key: 'kv_element', value: 'launchApp' },
        { key: 'kv_ad_bundle_id', value: 'games.pocketputt' },
      ],
    },
  ])
})

test('an ad event takes what its action needs, and a zero is a value', async () => {
  await log(QVEvents.ADJOE_AD_LOAD, 850)
  // More than any action here needs: of two equal keys the first counts, and 'promotion' is
  // dropped.
  const place: [string, string][] = [
    ['kv_ad_placement', 'list'],
    ['kv_ad_unit', 'playtime'],
    ['kv_ad_bundle_id', 'first'],
    ['kv_ad_bundle_id', 'second'],
    ['promotion', 'none'],
  ]
  await log(makeAd(EventActions.SHOW, ...place), 0)
  // The same dimensions as for 'show', but 'start' takes only the ad unit, and without a value
  // none is sent.
  await log(makeAd(EventActions.START, ...place))
  const ad = { kind: 'ad', adSdkName: 'adjoe' }
  expect(published()).toEqual([
    { ...ad, action: 'load', value: { amount: 850, unit: 'milliseconds' } },
    {
      ...ad,
      action: 'show',
      placement: 'list',
      adUnit: 'playtime',
      bundleId: 'first',
      value: { amount: 0, unit: 'count' },
    },
    { ...ad, action: 'start', adUnit: 'playtime' },
  ])
})

// Each row lacks one thing: a click its placement, a start its unit, the last one its action.
test.each([
  [makeAd(EventActions.CLICK), 'kv_ad with action click is missing dimension for key: kv_ad_placement'],
  [makeAd(EventActions.START), 'kv_ad with action start is missing dimension for key: kv_ad_unit'],
  [makeEvent(EventNames.CARD, '' as EventActions), 'Missing action'],
])('an incomplete event fails and is not published', async (event, message) => {
  await expect(log(event)).rejects.toThrow(message)
  expect(published()).toEqual([])
})
