/*
 * Checks that the share is clamped to between 0 and 1, that infinity and NaN count as 0, and that
 * the computed width wins over `barStyle`.
 */
import { render, screen } from '@testing-library/react'
import { StreakProgressBar } from './StreakProgressBar'

test.each([
  [0.25, '25'],
  [1.4, '100'],
  [-0.2, '0'],
  [120 / 0, '0'],
  [0 / 0, '0'],
])('a share of %d fills %s percent, whatever width is given for the bar', (progress, percent) => {
  render(<StreakProgressBar progress={progress} barStyle={{ width: 7 }} />)
  const bar = screen.getByRole('progressbar')
  expect(bar.getAttribute('aria-valuenow')).toBe(percent)
  expect((bar.firstElementChild as HTMLElement).style.width).toBe(`${percent}%`)
})
