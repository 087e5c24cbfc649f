/*
 * Checks that dimensions are filled in on a copy and that an unknown key is reported without
 * stopping the rest.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { setValueOfDimension } from './setValueOfDimension'

test('filling in dimensions leaves the catalogue as it is', () => {
  const event = QVEvents.GAME_DETAILS_SCREEN_SHOW
  // A deep copy, since a second reference would change along with the event and hide the change.
  const before = structuredClone(event)
  // The same key twice: the later value wins, and an empty one replaces as well.
  const filled = setValueOfDimension(event, [
    { key: 'kv_ad_bundle_id', value: 'first' },
    { key: 'kv_ad_bundle_id', value: '' },
  ])
  expect(filled.dimensions).toEqual([
    { key: 'kv_element', value: 'gameDetails' },
    { key: 'kv_ad_bundle_id', value: '' },
  ])
  expect(event).toEqual(before)
})

test('a dimension that the event lacks is reported and left out', () => {
  const phone = new SimulatedPhone()
  // Has to come before the call, so that the logged error reaches this phone's crash reporter.
  installPlatform(phone.platform)
  const filled = setValueOfDimension(QVEvents.DISCOVER_SCREEN_SHOW, [
    { key: 'promotion', value: 'x' },
    { key: 'kv_element', value: 'y' },
  ])
  expect(filled.dimensions).toEqual([{ key: 'kv_element', value: 'y' }])
  expect(phone.callsOf('crashReporter', 'recordError').map(([, message]) => message)).toEqual([
    'Dimension key promotion does not exist in the predefined event screen_show',
  ])
})
