/*
 * Checks where the bubble lands for anchors along the width of the screen.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { Tooltip } from './Tooltip'

// The anchor's centre is x + 12 and the bubble is 270 wide: 194 gives 206 - 135 = 71, 16 gives
// -107, raised to 8, and 372 gives 249, lowered to 412 - 270 - 8 = 134.
test.each([
  ['the left edge', 16, 8],
  ['the middle', 194, 71],
  ['the right edge', 372, 134],
])('near %s the bubble stays on a screen 412 wide', async (_, x, left) => {
  render(
    <Tooltip title="What it is">
      <Text>?</Text>
    </Tooltip>,
  )
  const anchor = screen.getByRole('button', { name: 'What it is' })
  anchor.getBoundingClientRect = () => ({ x, left: x, top: 100, width: 24, height: 24 }) as DOMRect
  fireEvent.click(anchor)
  const bubble = await screen.findByRole('tooltip')
  expect(getComputedStyle(bubble)).toMatchObject({ left: `${left}px`, top: '132px' })
})
