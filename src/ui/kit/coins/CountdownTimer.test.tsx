/*
 * Checks the countdown's text against a clock that stands still until advanced, with one mounted
 * timer passing from goal to goal.
 */
import { act, render } from '@testing-library/react'
import { CountdownTimer } from './CountdownTimer'

afterEach(() => jest.useRealTimers())

test('a countdown leaves whole days out, follows a new goal and ends at zero', () => {
  jest.useFakeTimers({ now: new Date('2026-03-12T10:00:00Z') })
  // The goal is 26 h and 5 s ahead; without the whole day, 2 h and 5 s stay.
  const { container, rerender } = render(<CountdownTimer goal={new Date('2026-03-13T12:00:05Z')} separator />)
  expect(container.textContent).toBe('02h:00m:05s')

  rerender(<CountdownTimer goal={new Date('2026-03-12T10:00:02Z')} separator />)
  act(() => jest.advanceTimersByTime(800))
  expect(container.textContent).toBe('00h:00m:01s')
  act(() => jest.advanceTimersByTime(60_000))
  expect(container.textContent).toBe('00h:00m:00s')
})
