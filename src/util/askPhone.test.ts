/*
 * Checks with fake timers how long askPhone waits for a service: 2000 ms at first, 50 ms once it
 * has been silent, and 2000 ms again after an answer.
 */
import { never } from '@/platform/simulated/SimulatedPhone'
import { askPhone } from './askPhone'

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

test('a service that hangs is waited for once, until it answers again', async () => {
  const first = askPhone('clock', never, () => 'none')
  await jest.advanceTimersByTimeAsync(1999)
  jest.advanceTimersByTime(1)
  expect(await first).toBe('none')
  const second = askPhone('clock', never)
  jest.advanceTimersByTime(50)
  await expect(second).rejects.toThrow('clock gave no answer')
  // The answer takes clock off the list of silent services, which outlives a single call.
  expect(await askPhone('clock', () => 'noon')).toBe('noon')
  let isOver = false
  askPhone('clock', never, () => {
    isOver = true
  })
  await jest.advanceTimersByTimeAsync(1999)
  expect(isOver).toBe(false)
  await jest.advanceTimersByTimeAsync(1)
  expect(isOver).toBe(true)
})

test('a failure comes through at once', async () => {
  await expect(askPhone('clock', () => Promise.reject(new Error('broken')))).rejects.toThrow('broken')
  // The alarm is cleared with the failure, so no timer is left.
  expect(jest.getTimerCount()).toBe(0)
})
