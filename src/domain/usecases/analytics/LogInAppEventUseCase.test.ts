/*
 * Drives the gate for analytics events and compares its answers with the publish calls that the
 * simulated phone recorded. The helper log turns the resulting stream into a promise, so refusals
 * show up as rejections and dropped events as a default value.
 */
import { lastValueFrom } from 'rxjs'
import { EventValueUnits, type InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'

const click = QVEvents.ACTIVE_LAUNCH_APP_BUTTON_CLICK
/**
 * A copy with another unit; the catalogue's own event keeps NONE. It still passes as predefined,
 * which the tests below rely on.
 */
const counting: InAppEvent = { ...click, valueUnit: EventValueUnits.COUNT }
/**
 * lastValueFrom rejects when a stream ends without a value. The default keeps a dropped event
 * apart from a failed one.
 */
const log = (...event: Parameters<ReturnType<typeof resolve<'LogInAppEventUseCase'>>['call']>) =>
  lastValueFrom(resolve('LogInAppEventUseCase').call(...event), { defaultValue: 'nothing' })

// A row gets past the checks that come before the one it names. The fourth passes 0 to show that 0
// counts as a set value.
test.each<[string, InAppEvent | undefined, number | undefined]>([
  ['Not a predefined event', undefined, undefined],
  ['Not a predefined event', { ...click, action: 'dance' as never }, undefined],
  ['Event dimension kv_element is missing', { ...click, dimensions: [] }, undefined],
  ['Event value is set but unit is NONE. Please remove the value.', click, 0],
  ['Event value is not set but unit is not NONE. Please set the value.', counting, undefined],
])('refuses with "%s" and publishes nothing', async (reason, event, value) => {
  const { phone } = await startApp()
  await expect(log(event, value)).rejects.toThrow(reason)
  expect(phone.callsOf('kestrava', 'publishEvent')).toEqual([])
})

test("an event goes out with the caller's values; the catalogue keeps its own", async () => {
  const { phone } = await startApp()
  await log(counting, 0, [{ key: 'kv_ad_bundle_id', value: 'a.b' }])
  const [[published]] = phone.callsOf('kestrava', 'publishEvent')
  expect(published).toMatchObject({
    name: 'button',
    dimensions: expect.arrayContaining([{ key: 'kv_ad_bundle_id', value: 'a.b' }]),
    value: { amount: 0, unit: 'count' },
  })
  // The values must go into a copy: written into the shared catalogue entry, they would turn up in
  // later events too.
  expect(click.dimensions).not.toContainEqual({ key: 'kv_ad_bundle_id', value: 'a.b' })
})

test('an event that stands for none is dropped without a word, and a failed one is named', async () => {
  const { phone } = await startApp()
  // This event is dropped before the checks, so its value of 3 isn't judged.
  expect(await log(QVEvents.NO_OP, 3, [])).toBe('nothing')
  expect(phone.callsOf('kestrava', 'publishEvent')).toEqual([])
  phone.answer('kestrava', 'publishEvent', fails('offline'))
  await expect(log(click)).rejects.toThrow(/^failed to log in-app event button_click_\w+: .*offline$/)
})
