/*
 * Plays through one opening and closing of a ModalView inside a ModalHost, with a spy on the
 * accessibility events that shows where the screen reader is led. While the dialog is open, it
 * sends captured clicks to the covered page and to a WindowModal, to see which of them are
 * stopped.
 */
import { Portal } from '@gorhom/portal'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { AccessibilityInfo, Pressable, Text } from 'react-native'
import { ModalHost } from './ModalHost'
import { ModalView } from './ModalView'
import { TextVariants } from './texts/TextVariants'
import { WindowModal } from './WindowModal'

/**
 * The dialog goes through a Portal because ModalHost hides the pages themselves while it is open.
 * The WindowModal stays among the pages' children, so its presses pass through their view.
 */
function Page({ isConnectionLost = false }) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Pressable role="button" aria-label="Open" onPress={() => setIsOpen(true)} />
      <Portal>
        <ModalView isOpen={isOpen}>
          <TextVariants.HeadlineLarge text="Title" />
          <Pressable role="button" aria-label="Close" onPress={() => setIsOpen(false)} />
        </ModalView>
      </Portal>
      <Text>Page</Text>
      <WindowModal visible={isConnectionLost}>
        <Pressable role="button" aria-label="Leave" />
      </WindowModal>
    </>
  )
}

test('a screen reader is led to the title of what has come over the page, and back to what was pressed', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => {})
  const draw = (isConnectionLost?: boolean) => (
    <ModalHost>
      <Page isConnectionLost={isConnectionLost} />
    </ModalHost>
  )
  const { rerender } = await render(draw())
  // Kept for later, since a query by role no longer finds the button once the pages are hidden.
  const open = screen.getByRole('button', { name: 'Open' })
  // As the phone tells of a press that its screen reader has made.
  await fireEvent(open, 'clickCapture', { target: 'the button' })
  await fireEvent.press(open)
  await waitFor(() => expect(focus).toHaveBeenCalledTimes(1))
  // Queries pass over hidden elements, so this means hidden, not unmounted.
  expect(screen.queryByText('Page')).toBeNull()
  // A keyboard still gets there.
  const stopPropagation = jest.fn()
  await fireEvent(open, 'clickCapture', { target: 'the button', stopPropagation })
  expect(stopPropagation).toHaveBeenCalledTimes(1)
  // But what lies above it all can be pressed.
  await rerender(draw(true))
  await fireEvent(screen.getByLabelText('Leave', { includeHiddenElements: true }), 'clickCapture', { stopPropagation })
  // Still the one call from before: with a window open, `windows.open === 0` no longer holds, and
  // ModalHost lets the press through.
  expect(stopPropagation).toHaveBeenCalledTimes(1)
  await rerender(draw())

  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  await waitFor(() => expect(focus).toHaveBeenCalledTimes(2))
  // The target from the first clickCapture: ModalHost kept it when the dialog covered the page,
  // and leads back to it once no cover is left.
  expect(focus).toHaveBeenLastCalledWith('the button', 'focus')
  screen.getByText('Page')
})
