/*
 * Checks the filtering of repeated presses at two levels. A table of timed steps drives
 * `isMistaken` directly, on a mocked clock. Then a sheet is opened over a page with one button and
 * touched with the events of a browser, to see whether that button is called.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { Pressable, Text } from 'react-native'
import { BottomSheetHandler } from '@/app/BottomSheetHandler'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import '@/testing/allParts'
import { renderScreen } from '@/testing/renderScreen'
import { settled } from '@/testing/settled'
import { resolve, startApp } from '@/testing/startApp'
import { leadTo, noteChange, RepeatedPresses } from './RepeatedPresses'

/** A finger comes down at a place on the line, or a key presses something by its name. */
type Step = [time: number, at: number | string, isMistaken: boolean]

const CHANGE = 'a sheet comes'
/**
 * Makes "Cash Out" the element the app has led the focus to. A fingerless press of it then counts
 * as being at the same place as the press before, be that a key or a finger.
 */
const BACK = 'the focus goes back'

// The rows sit on the limits: 30 points away is the same place, 31 is another; 800 ms after the
// last press (700 to 1500) is a repetition, 801 is not. Who goes on tapping at 700, 1400 and 2100
// stays within 800 ms each time, so the old count of changes is handed on, but 2100 lies more than
// 2000 after the change at 0, and so the last press counts.
test.each<[string, (Step | string)[]]>([
  [
    'without a sheet every press counts',
    [
      [0, 0, false],
      [100, 0, false],
      [200, 'Claim', false],
      [300, 'Claim', false],
    ],
  ],
  ['a second touch doesn’t reach what a sheet has left', [[0, 0, false], CHANGE, [600, 30, true]]],
  ['nor do those that follow it closely', [[0, 0, false], CHANGE, [700, 0, true], [1500, 0, true]]],
  ['after a pause it does', [[0, 0, false], CHANGE, [700, 0, true], [1501, 0, false], [1600, 0, false]]],
  [
    'who goes on tapping does so after two seconds',
    [[0, 0, false], CHANGE, [700, 0, true], [1400, 0, true], [2100, 0, false]],
  ],
  ['another place answers at once', [[0, 0, false], CHANGE, [100, 31, false], [200, 31, false]]],
  ['a sheet that came before is meant', [CHANGE, [0, 0, false], [100, 0, false]]],
  ['a second press of a key doesn’t count either', [[0, 'Ok', false], CHANGE, [200, 'Ok', true], [1001, 'Ok', false]]],
  [
    'nor where the app has led it',
    [[0, 'Ok', false], CHANGE, BACK, [700, 'Cash Out', true], [1501, 'Cash Out', false]],
  ],
  ['nor after a finger', [[0, 0, false], CHANGE, BACK, [700, 'Cash Out', true]]],
  ['who has moved the focus means what is there', [[0, 'Ok', false], CHANGE, BACK, [300, 'Wallet', false]]],
])('%s', (_what, steps) => {
  // Moves only with the presses, so a change is dated by the press before it, or 0 if there was
  // none.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(0)
  // New for each row, as it remembers the last press. The count of changes belongs to the module
  // and runs on, which doesn't matter: counts are only compared with each other.
  const presses = new RepeatedPresses()
  const focus = jest.fn()
  const elements: Record<string, HTMLElement> = {}
  // One button for each name within a row, because targets are compared by identity.
  const find = (name: string) => (elements[name] ??= Object.assign(document.createElement('button'), { focus }))
  for (const step of steps) {
    if (step === CHANGE) noteChange()
    else if (step === BACK) leadTo(find('Cash Out') as never)
    else {
      const [time, at, isMistaken] = step as Step
      clock.mockReturnValue(time)
      const press = typeof at === 'number' ? { place: { pageX: at, pageY: 400 } } : { target: find(at) }
      expect(presses.isMistaken({ time, ...press })).toBe(isMistaken)
    }
  }
  clock.mockRestore()
})

/** A finger also finds what an open sheet keeps from the screen reader. */
const findButton = (name: string) => screen.getByRole('button', { name, hidden: true })

/** As a browser reports a finger. Returns how it is lifted, from whatever lies there by then. */
function putDown(target: Element, pageX: number) {
  // The same list says what is down and what has changed. When the finger is lifted nothing is
  // down any more, so `touches` is empty there.
  const touches = [{ identifier: 0, pageX, pageY: 800, clientX: pageX, clientY: 800, target }]
  fireEvent.pointerDown(target)
  fireEvent.touchStart(target, { touches, changedTouches: touches })
  // A browser sends touchend to the element where the touch began, even if something else lies
  // there by now. Only the click goes to what has been uncovered.
  return (uncovered = target) => {
    fireEvent.touchEnd(target, { touches: [], changedTouches: touches })
    // A click of a pointer has a detail of 1; one made by a key has 0.
    fireEvent.click(uncovered, { detail: 1 })
  }
}

const touch = (name: string, pageX: number) => putDown(findButton(name), pageX)()

/** A sheet over a page with one button. */
async function openSheet() {
  await startApp()
  const cashOut = jest.fn()
  await renderScreen(
    <>
      <Pressable role="button" onPress={cashOut}>
        <Text>Cash Out</Text>
      </Pressable>
      <BottomSheetHandler />
    </>,
  )
  const sheet = resolve('BottomSheetStore')
  sheet.setBottomSheetContent(BottomSheetContentState.CLAIMED_COINS_INFO)
  // The sheet has to be drawn before a test can touch it.
  await screen.findByRole('button', { name: 'Great!' })
  return { sheet, cashOut }
}

test('two touches on a button of a sheet don’t press the one beneath', async () => {
  const { sheet, cashOut } = await openSheet()
  touch('Great!', 200)
  await waitFor(() => expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED))
  await settled()
  // 10 points from the touch on "Great!", and the sheet has gone in between: a repetition.
  touch('Cash Out', 210)
  expect(cashOut).not.toHaveBeenCalled()
  // Measured from the touch before, though that was ignored: 110 points away is another place,
  // which answers at once.
  touch('Cash Out', 100)
  expect(cashOut).toHaveBeenCalledTimes(1)
})

test('a long touch beside the sheet closes it, and doesn’t press what has lain below', async () => {
  const { sheet, cashOut } = await openSheet()
  // Found by its position, as the first child of what comes just before the dialog, so this
  // depends on the order in which the sheet draws its parts.
  const beside = screen.getByRole('dialog').previousElementSibling?.firstElementChild as Element
  const lift = putDown(beside, 200)
  await waitFor(() => expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED))
  // The finger is lifted only now, over the uncovered button. No second press has come down that
  // `isMistaken` could judge; the click of the first one has to be dropped.
  lift(findButton('Cash Out'))
  expect(cashOut).not.toHaveBeenCalled()
})
