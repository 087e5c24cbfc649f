import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { noteSheetChange } from './RepeatedTouches'
import { TouchFilter } from './TouchFilter'

test('on a phone, too, a touch that a sheet has left behind stays above all buttons', async () => {
  await render(
    <TouchFilter>
      <Text>Cash Out</Text>
    </TouchFilter>,
  )
  // What Android tells of a finger, asked for on its way down to the button.
  const isTaken = (timestamp: number) =>
    fireEvent(screen.getByText('Cash Out'), 'startShouldSetResponderCapture', {
      nativeEvent: { pageX: 200, pageY: 800, timestamp },
    })
  expect(await isTaken(1000)).toBe(false)
  noteSheetChange()
  expect(await isTaken(1400)).toBe(true)
  expect(await isTaken(2300)).toBe(false)
})
