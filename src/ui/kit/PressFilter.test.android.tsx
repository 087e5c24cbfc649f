/*
 * Sends a text inside PressFilter both kinds of press, a touch as a responder event and a
 * fingerless one as a captured click, and asks whether each is held back after a change.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { PressFilter } from './PressFilter'
import { noteChange } from './RepeatedPresses'

test('on a phone, too, a press that a sheet has left behind stays above all buttons, with and without a finger', async () => {
  await render(
    <PressFilter>
      <Text>Cash Out</Text>
    </PressFilter>,
  )
  // What Android tells of a finger, asked for on its way down to the button.
  const isTaken = (timestamp: number) =>
    fireEvent(screen.getByText('Cash Out'), 'startShouldSetResponderCapture', {
      nativeEvent: { pageX: 200, pageY: 800, timestamp },
    })
  expect(await isTaken(1000)).toBe(false)
  noteChange()
  // 400 ms after the last press, at the same place, with a change in between. These times are only
  // compared with each other; the 2000 ms of doubt after a change run on the real clock.
  expect(await isTaken(1400)).toBe(true)
  // 900 ms after the last press, more than the 800 of NEXT_PRESS.
  expect(await isTaken(2300)).toBe(false)

  const isStopped = async (timeStamp: number) => {
    const stopPropagation = jest.fn()
    const press = { target: 'Cash Out', timeStamp, stopPropagation }
    await fireEvent(screen.getByText('Cash Out'), 'clickCapture', press)
    return stopPropagation.mock.calls.length > 0
  }
  expect(await isStopped(5000)).toBe(false)
  noteChange()
  expect(await isStopped(5400)).toBe(true)
})
