/*
 * Follows a notice through its life on a fake clock: it stays for its duration, takes 300 ms to
 * leave, then disappears and calls `onDismiss`.
 */
import { act, render, screen } from '@testing-library/react'
import { InfoSnackbar, SnackBarDuration } from './InfoSnackbar'

/**
 * Wrapped in `act`, so that the state changes of the timers are rendered before the next check.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
const isShown = () => screen.queryByText('Copied') !== null

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a notice goes by itself and says so once; another duration starts it anew', () => {
  const onDismiss = jest.fn()
  const { rerender } = render(<InfoSnackbar text="Copied" duration={SnackBarDuration.SHORT} onDismiss={onDismiss} />)
  wait(1900)
  rerender(<InfoSnackbar text="Copied" duration={SnackBarDuration.LONG} onDismiss={onDismiss} />)
  // The 1900 ms before don't count any more: the new run ends at 4000 + 300 = 4300 ms, so 10 ms
  // are left here.
  wait(4290)
  expect(isShown()).toBe(true)
  expect(onDismiss).not.toHaveBeenCalled()
  wait(10)
  expect(isShown()).toBe(false)
  wait(10_000)
  expect(onDismiss).toHaveBeenCalledTimes(1)
})

test('a notice that is taken away while it leaves still says so, one taken away before does not', () => {
  const onDismiss = jest.fn()
  const first = render(<InfoSnackbar text="Copied" duration={SnackBarDuration.SHORT} onDismiss={onDismiss} />)
  wait(1000)
  first.unmount()
  wait(10_000)
  expect(onDismiss).not.toHaveBeenCalled()

  const second = render(<InfoSnackbar text="Copied" duration={SnackBarDuration.SHORT} onDismiss={onDismiss} />)
  // Between 2000 and 2300 ms: the notice is leaving but hasn't gone.
  wait(2100)
  second.unmount()
  wait(10_000)
  expect(onDismiss).toHaveBeenCalledTimes(1)
})
