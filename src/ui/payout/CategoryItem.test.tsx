/*
 * Checks that a press on a category reaches the callback only while it isn't selected.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { CategoryItem } from './CategoryItem'

test('a category can be chosen until it is selected', () => {
  const onClick = jest.fn()
  // The lookup key says "Phones", the title on screen "Phone".
  const category = { merchantName: 'Phones & Wireless' }
  const { rerender } = render(<CategoryItem category={category} onClick={onClick} />)
  fireEvent.click(screen.getByText('Phone & Wireless'))
  expect(onClick).toHaveBeenCalledTimes(1)

  rerender(<CategoryItem category={category} isSelected onClick={onClick} />)
  expect(screen.getByRole('tab', { selected: true })).toBeTruthy()
  // The selected tab is disabled, so the count stays at one.
  fireEvent.click(screen.getByText('Phone & Wireless'))
  expect(onClick).toHaveBeenCalledTimes(1)
})
