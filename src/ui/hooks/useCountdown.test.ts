/*
 * Takes one hook instance through a pause, restarts and bad input on fake timers, each step
 * building on the count that the last one left.
 */
import { act, renderHook } from '@testing-library/react'
import { useCountdown } from './useCountdown'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('seconds are counted down to zero, rest while told to, and start anew with another start', () => {
  const { result, rerender } = renderHook(([start, isRunning]: [number, boolean]) => useCountdown(start, isRunning), {
    initialProps: [10, true],
  })
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  pass(3000)
  expect(result.current).toBe(7)
  rerender([10, false])
  pass(5000)
  rerender([10, true])
  pass(1000)
  // 10 less 3 is 7; the five paused seconds cost nothing, and one more second gives 6.
  expect(result.current).toBe(6)
  pass(900)
  rerender([30, true])
  expect(result.current).toBe(30)
  // 900 ms had already passed before the restart. Had the old interval lived on, it would tick
  // here and show 29.
  pass(900)
  expect(result.current).toBe(30)
  rerender([2, true])
  pass(5000)
  expect(result.current).toBe(0)
  // At zero the effect clears its interval and starts no other.
  expect(jest.getTimerCount()).toBe(0)
  rerender([-3, true])
  expect(result.current).toBe(0)
})
