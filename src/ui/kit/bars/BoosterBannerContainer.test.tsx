/*
 * Runs the banner list inside a started app, with store fields set by hand. It begins with two
 * banners and checks their order, their timed moves and their dots, then ends one boost and checks
 * that the other stands alone and opens its sheet.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { resolve, startApp } from '@/testing/startApp'
import { PerGameBoosterState } from '@/util/boosters/perGameBooster'
import { BoosterBannerContainer } from './BoosterBannerContainer'

const HOUR = 3_600_000

// Otherwise a later test would inherit the stopped clock.
afterEach(() => jest.useRealTimers())

/** Where the list is told to go. */
function watchScrolling() {
  // The replacement only records, so the list never really moves in this test.
  const calls: object[] = []
  HTMLElement.prototype.scroll = (position?: unknown) => calls.push(position as object)
  return calls
}

test('what can be started comes first; several banners move on by themselves, one fills the width', async () => {
  await startApp()
  const game = makePartnerApp({ name: 'Comet Cats' })
  setFields('PerGameBoosterStore', { activeBoosterApp: game, boosterState: PerGameBoosterState.READY_TO_ACTIVATE })
  // In milliseconds: 3,720,000 shows up below as 01h:02m.
  setFields('BoosterRewardStore', { endsIn: HOUR + 2 * 60_000 })
  const scrolling = watchScrolling()
  // The timers named here stay real, so awaited work can finish; intervals move only when the test
  // advances the clock.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'setTimeout'] })
  const { container } = await renderScreen(<BoosterBannerContainer />)
  expect(container.textContent).toMatch(/Comet Cats.*Activate.*Mega Boost.*01h:02m/)

  // One step of the list: 85 percent of a screen 412 wide, so 350.2.
  const L = 0.85 * 412
  act(() => jest.advanceTimersByTime(8000))
  // The list is still where it was, its dots aren't.
  const elements = [...container.querySelectorAll('*')]
  // Sent to every element, as the test doesn't single out the one that scrolls.
  for (const element of elements) fireEvent.scroll(element)
  // Dots are told by their height of 4; the wider one marks the current banner, here the second.
  const dots = elements.map(element => getComputedStyle(element)).filter(({ height }) => height === '4px')
  expect(dots.map(({ width }) => width)).toEqual(['4px', '11px'])
  act(() => jest.advanceTimersByTime(8000))
  expect(scrolling).toEqual([
    { left: L, top: 0, behavior: 'smooth' },
    { left: 0, top: 0, behavior: 'auto' },
  ])

  // With this boost over, one banner is left, and the anchored pattern below proves that nothing
  // stands around it.
  act(() => setFields('BoosterRewardStore', { endsIn: 0 }))
  act(() => setFields('PerGameBoosterStore', { boosterState: PerGameBoosterState.ACTIVATED, usingTimeLeft: 59_000 }))
  expect(container.textContent).toMatch(/^Comet Cats.*00m:59s$/)
  // Finding a single button shows that the activated banner is itself what is pressed.
  fireEvent.click(screen.getByRole('button'))
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.PER_GAME_BOOSTER)
  // Long enough for two more steps of 8 seconds, yet a lone banner adds no scrolling.
  act(() => jest.advanceTimersByTime(20_000))
  expect(scrolling).toHaveLength(2)
})
