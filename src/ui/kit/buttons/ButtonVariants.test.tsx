/*
 * Checks through the public variants what `ButtonBase` and `InViewPort` report and when. Time,
 * screen size, element position and the logging store are all replaced, and both the logged events
 * and the presses land in `calls`, so that one list also proves their order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Dimensions } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { container } from '@/core/container'
import { ButtonVariants } from './ButtonVariants'

const events = {
  showEvent: QVEvents.NAVIGATE_BACK_BUTTON_SHOW,
  clickEvent: QVEvents.NAVIGATE_BACK_BUTTON_CLICK,
}
const calls: unknown[] = []
/**
 * The extra 10 ms carry the clock safely past the tick that falls on the full second.
 */
const seconds = (count: number) => act(() => jest.advanceTimersByTime(count * 1000 + 10))

function scrollTo(top: number) {
  // As large as the mocked screen, so only `top` decides: at 0 the bottom is 892 and just fits, at
  // 50 it is 942 and the button counts as out of view.
  const place = { left: 0, top, width: 412, height: 892 } as DOMRect
  jest.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue(place)
}

beforeEach(() => {
  jest.useFakeTimers()
  calls.length = 0
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 412, height: 892, scale: 1, fontScale: 1 })
  jest.spyOn(container, 'resolve').mockReturnValue({ logInAppEvent: (event: unknown) => calls.push(event) } as never)
  scrollTo(0)
})
afterEach(() => jest.useRealTimers())

test('a button reports once that it is seen, and again when it returns', () => {
  const { rerender } = render(<ButtonVariants.FilledButton text="Play" {...events} />)
  // The first look still judges the empty starting place and only asks for the real one; the
  // second look, a second later, sees the button.
  seconds(1)
  expect(calls).toEqual([])
  seconds(1)
  // A new render brings a new `onChange`, which must not lead to a second report.
  rerender(<ButtonVariants.FilledButton text="Play now" {...events} />)
  seconds(5)
  expect(calls).toEqual([events.showEvent])

  scrollTo(50)
  seconds(5)
  scrollTo(0)
  seconds(5)
  expect(calls).toEqual([events.showEvent, events.showEvent])
})

test('a press is reported before it acts; a disabled button takes none', () => {
  const { rerender } = render(
    <ButtonVariants.FilledButton text="Play" onPress={() => calls.push('acts')} {...events} />,
  )
  fireEvent.click(screen.getByRole('button', { name: 'Play' }))
  expect(calls).toEqual([events.clickEvent, 'acts'])

  rerender(<ButtonVariants.FilledButton text="Play" disabled onPress={() => calls.push('acts')} {...events} />)
  fireEvent.click(screen.getByRole('button', { name: 'Play' }))
  expect(calls).toHaveLength(2)
})

test('a button works without the store that its events go to, and an icon has a name', () => {
  // Stands for an app whose container can't supply the store: the press must still act.
  jest.spyOn(container, 'resolve').mockImplementation(() => {
    throw new Error('not there')
  })
  render(<ButtonVariants.IconButton text="Back" image={{ body: '' }} onPress={() => calls.push('acts')} {...events} />)
  fireEvent.click(screen.getByRole('button', { name: 'Back' }))
  expect(calls).toEqual(['acts'])
})
