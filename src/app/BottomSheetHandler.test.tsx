/*
 * Follows the bottom sheet through opening, closing, queueing and being seen, with the real store
 * and a page with one button beneath it. Tests ask the store for a content, then act as the user
 * or the phone would and compare store and screen. Those two differ while the sheet moves, which
 * is why many steps wait before they check.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { AppState, type AppStateStatus, Pressable, Text } from 'react-native'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { BottomSheetStore } from '@/state/BottomSheetStore'
import '@/testing/allParts'
import { renderScreen } from '@/testing/renderScreen'
import { settled } from '@/testing/settled'
import { resolve, startApp } from '@/testing/startApp'
import { BottomSheetHandler } from './BottomSheetHandler'
import { bottomSheetContents } from './bottomSheetContents'

const { COLLAPSED, CLAIMED_COINS_INFO, EMAIL_COLLECTOR_INFO, DAILY_QUEST_TASK_COMPLETED } = BottomSheetContentState

let sheet: BottomSheetStore
let changeAppState: (state: AppStateStatus) => void
const pressBack = () => fireEvent.keyDown(document, { key: 'Escape' })
const showClaimed = () => sheet.setBottomSheetContentWithPayLoad(CLAIMED_COINS_INFO, { coins: 1500 })
const findClaimed = () => screen.findByRole('heading', { name: /1500 Coins/ })
/**
 * Asks the store and not the screen, so it also works while the app counts as left.
 */
const shows = (content: BottomSheetContentState) => waitFor(() => expect(sheet.bottomSheetContentState).toBe(content))

beforeEach(async () => {
  // Keeps the listener registered last, so that a test can send the app to the background and back
  // by calling it.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener
    return { remove() {} }
  })
  await startApp()
  sheet = resolve('BottomSheetStore')
  await renderScreen(
    <>
      <Pressable role="button">
        <Text>Page</Text>
      </Pressable>
      <BottomSheetHandler />
    </>,
  )
})

test('claimed coins can be read until their sheet is gone', async () => {
  showClaimed()
  await findClaimed()
  fireEvent.click(screen.getByRole('button', { name: 'Great!' }))
  // The store drops the payload at the press, but the sheet is still sliding down and must go on
  // showing the 1500 coins until it is gone.
  expect(sheet.bottomSheetPayload).toBeNull()
  await settled()
  expect(screen.queryByText(/1500 Coins/)).toBeTruthy()
  await waitFor(() => expect(screen.queryByText(/Coins/)).toBeNull())
})

test('a sheet takes the keyboard and the screen reader away from the page, says its title, and gives them back', async () => {
  const page = screen.getByRole('button', { name: 'Page' })
  page.focus()
  sheet.setBottomSheetContent(CLAIMED_COINS_INFO)
  const dialog = await screen.findByRole('dialog', { name: /You Claimed/ })
  expect(document.activeElement).toBe(dialog)
  expect(page.closest('[inert]')).toBeTruthy()
  expect(screen.queryByRole('button', { name: 'Page' })).toBeNull()

  // Swaps the content of the open sheet. On closing, the focus must still go back to the page's
  // button and not to anything from the first content.
  sheet.setBottomSheetContent(EMAIL_COLLECTOR_INFO)
  await screen.findByRole('dialog', { name: /Exclusive Rewards/ })
  await settled()
  pressBack()
  await waitFor(() => expect(document.activeElement).toBe(page))
  expect(page.closest('[inert]')).toBeNull()
})

test('what is asked for while the sheet closes is not put away with what it showed', async () => {
  showClaimed()
  await findClaimed()
  // The first round asks for the same content again, where the state alone shows no difference and
  // only the number of the request does.
  for (const next of [CLAIMED_COINS_INFO, EMAIL_COLLECTOR_INFO]) {
    pressBack()
    sheet.setBottomSheetContent(next)
    // The store holds the new content at once, so `waitFor` would pass too early. The fixed wait
    // lets the closing end, which is when the content could be lost.
    await new Promise(resolve => setTimeout(resolve, 500))
    expect(sheet.bottomSheetContentState).toBe(next)
  }
})

test('the keyboard goes with the sheet, and does not bring it up again', async () => {
  const seen = Object.assign(new EventTarget(), { width: 412, height: 892, offsetTop: 0, scale: 1 })
  Object.assign(window, { visualViewport: seen, innerHeight: 892 })
  // The keyboard takes its height from the visible part: 300 leaves 592 of 892, and 0 gives all of
  // it back.
  const openKeyboard = (height: number) => {
    seen.height = 892 - height
    seen.dispatchEvent(new Event('resize'))
  }
  showClaimed()
  await findClaimed()
  openKeyboard(300)
  await settled()
  pressBack()
  await settled()
  openKeyboard(0)
  await shows(COLLAPSED)
  Reflect.deleteProperty(window, 'visualViewport')
})

test('leaving the app closes the sheet and brings up what waits, where nothing is to be seen the next one', async () => {
  showClaimed()
  sheet.enqueue(DAILY_QUEST_TASK_COMPLETED)
  sheet.enqueue(EMAIL_COLLECTOR_INFO)
  await findClaimed()
  changeAppState('background')
  // Leaving closes the sheet by way of the queue and not by `collapse`. Of the two that wait, the
  // second is the one expected to stay.
  await shows(EMAIL_COLLECTOR_INFO)
  // It is closed by now, and a closed sheet that is told to close takes nothing away either.
  sheet.collapse()
  await shows(COLLAPSED)
  changeAppState('background')
  showClaimed()
  await findClaimed()
})

test('a sheet that comes up in the background is seen only on the return', async () => {
  const state = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background')
  showClaimed()
  await findClaimed()
  // That something does not happen can't be waited for, so the sheet gets ample time to come up
  // first.
  await new Promise(resolve => setTimeout(resolve, 500))
  expect(sheet.isSeen).toBe(false)
  state.mockReturnValue('active')
  changeAppState('active')
  expect(sheet.isSeen).toBe(true)
  // The same content asked for again is a new request, unseen until it has come up itself.
  showClaimed()
  expect(sheet.isSeen).toBe(false)
  await waitFor(() => expect(sheet.isSeen).toBe(true))
  state.mockRestore()
})

test('whatever can be asked for has something to show', () => {
  const states = Object.keys(bottomSheetContents).map(Number) as BottomSheetContentState[]
  // A state counts as empty if it shares its component with COLLAPSED. A new state given that
  // component fails here unless it is added to the list below.
  const isEmpty = (state: BottomSheetContentState) => bottomSheetContents[state] === bottomSheetContents[COLLAPSED]
  expect(states.filter(isEmpty)).toEqual([COLLAPSED, BottomSheetContentState.PAYOUT_INFO_COINBASE])
})
