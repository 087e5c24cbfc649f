/*
 * Drives useScreenLogging through a component whose event and loading state the tests change with
 * `set`. Reports are counted as publishEvent calls on the simulated phone, and errors are read
 * from the same phone. Fake timers start after the app has, so that the long wait for loading can
 * be stepped through.
 */
import { act } from '@testing-library/react'
import { useState } from 'react'
import { EventDimensionKeys, type InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { errorsOf } from '@/testing/errorsOf'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { startApp } from '@/testing/startApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { ROUTES } from '@/util/navigation/routes'
import { useScreenLogging } from './useScreenLogging'

/**
 * A new object with equal content at every drawing: the hook must compare what is in the event,
 * not its identity.
 */
const copy = (event: InAppEvent) => ({ ...event, dimensions: event.dimensions.map(dimension => ({ ...dimension })) })

let phone: SimulatedPhone
let set: (state: { isLoading?: boolean; event?: InAppEvent }) => void
const reports = () => phone.callsOf('kestrava', 'publishEvent').length

function Screen({ isLoading = false }) {
  const [state, setState] = useState({ isLoading, event: QVEvents.DISCOVER_SCREEN_SHOW as InAppEvent })
  set = changes => act(() => setState(current => ({ ...current, ...changes })))
  useScreenLogging(copy(state.event), state.isLoading)
  return null
}

beforeEach(async () => {
  phone = (await startApp()).phone
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'], advanceTimers: true })
})
afterEach(() => jest.useRealTimers())

test('a screen is reported when it shows, with each other content, and when the user returns to it', async () => {
  await renderScreen(<Screen />)
  // Draws again with nothing changed, which must not add a report.
  set({ isLoading: false })
  expect(reports()).toBe(1)
  const dimensions = [{ key: EventDimensionKeys.KV_ELEMENT, value: 'other' }]
  set({ event: { ...QVEvents.DISCOVER_SCREEN_SHOW, dimensions } })
  expect(reports()).toBe(2)
  returnToApp()
  expect(reports()).toBe(3)
  // With the wallet in front, neither the return to the app nor going back to this screen reports
  // it, so the count stays at 3.
  act(() => navigationRef.current?.navigate(ROUTES.WALLET))
  returnToApp()
  act(() => navigationRef.current?.goBack())
  expect(reports()).toBe(3)
})

test('a loading screen is reported once it has loaded, and one that takes long is logged', async () => {
  const { unmount } = await renderScreen(<Screen isLoading />)
  returnToApp()
  // 8 s is short of the limit; the next 2 s reach 10 s and bring the error.
  act(() => jest.advanceTimersByTime(8000))
  expect([reports(), errorsOf(phone)]).toEqual([0, []])
  act(() => jest.advanceTimersByTime(2000))
  const line = 'Could not log screen show event for discover due to loading taking more than 10s'
  expect([reports(), errorsOf(phone)]).toEqual([0, [line]])
  // Loading that ends after the error is still reported, and a second round of loading reports
  // again: 2 in all.
  set({ isLoading: false })
  set({ isLoading: true })
  set({ isLoading: false })
  expect(reports()).toBe(2)
  set({ isLoading: true })
  unmount()
  // Unmounting cleared the timer, so even 20 s later no second error appears.
  jest.advanceTimersByTime(20_000)
  expect([reports(), errorsOf(phone)]).toEqual([2, [line]])
})
