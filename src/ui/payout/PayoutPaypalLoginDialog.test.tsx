/*
 * Plays the ways in which a login can end against the started app, with the dialog's iframe as the
 * login page. One helper draws the dialog and gives back a function that reports an address as the
 * frame would, by a message to the window. The tests then look at the callbacks and at what the
 * phone has stored.
 */
import { fireEvent, waitFor } from '@testing-library/react'
import { AppState } from 'react-native'
import { renderScreen } from '@/testing/renderScreen'
import { settled } from '@/testing/settled'
import { startApp } from '@/testing/startApp'
import { PayoutPaypalLoginDialog } from './PayoutPaypalLoginDialog'

const END = '/paypal/finished?status='

async function openLogin(optionType = 'paypal') {
  const { phone, sandbox } = await startApp()
  // As a mere mock it never turns `visible` off, so the dialog stays mounted after it has asked to
  // be hidden, and later reports still reach it.
  const setVisible = jest.fn()
  const onSuccess = jest.fn()
  const onDismiss = jest.fn()
  const drawn = await renderScreen(
    <PayoutPaypalLoginDialog
      visible
      useBottomSheet
      headers={{}}
      category={{ optionType }}
      {...{ setVisible, onSuccess, onDismiss }}
    />,
  )
  const frame = document.querySelector('iframe') as HTMLIFrameElement
  const { origin } = new URL(frame.src)
  // `from` sets both the start of the address and the origin of the message, while the source
  // stays the real frame. A foreign report thus differs by its origin alone.
  const comeTo = async (path: string, from = origin) => {
    const message = { data: { address: from + path }, origin: from, source: frame.contentWindow }
    fireEvent(window, new MessageEvent('message', message))
    await settled()
  }
  return { ...drawn, phone, sandbox, frame, comeTo, setVisible, onSuccess, onDismiss }
}

test.each([
  ['paypal', '/payout/v1/paypal/auth', 'paypal_login_completed_paypal'],
  ['hyperwalletPaypal', '/payout/v1/paypal/hyperwallet/auth', 'paypal_login_completed_hyperwallet'],
])('a login for %s is remembered and goes on once, however often its end is reported', async (type, page, key) => {
  const { phone, frame, comeTo, setVisible, onSuccess } = await openLogin(type)
  expect(new URL(frame.src).pathname).toBe(page)
  await comeTo(`${END}success`, 'https://evil.example')
  expect(onSuccess).not.toHaveBeenCalled()
  // The second report goes out before the first has settled, so it arrives while the first may
  // still be in progress.
  await Promise.all([comeTo(`${END}success`), comeTo(`${END}success`)])
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1))
  expect(setVisible.mock.calls).toEqual([[false]])
  expect(phone.state.values[key]).toBe('true')
  // The sheet tells of the payout here, so no notice may appear as well.
  expect(phone.callsOf('notices', 'toast')).toEqual([])
})

test('a cancelled login only closes, and a login that ends in the background changes nothing', async () => {
  const { phone, comeTo, setVisible, onSuccess, onDismiss } = await openLogin()
  const state = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background')
  await comeTo(`${END}success`)
  state.mockRestore()
  expect(setVisible).not.toHaveBeenCalled()
  // The success reported in the background must not have used up the login, or this cancel would
  // be ignored.
  await comeTo(`${END}cancel`)
  expect(setVisible).toHaveBeenCalledWith(false)
  await comeTo(`${END}success`)
  expect(onSuccess).not.toHaveBeenCalled()
  expect(onDismiss).not.toHaveBeenCalled()
  expect(phone.state.values).not.toHaveProperty('paypal_login_completed_paypal')
})

test('who leaves the login or its screen isn’t paid', async () => {
  const { comeTo, setVisible, onSuccess, onDismiss, unmount } = await openLogin()
  fireEvent.keyUp(document, { key: 'Escape' })
  expect(setVisible).toHaveBeenCalledWith(false)
  expect(onDismiss).toHaveBeenCalledTimes(1)
  // Forgets the call made by Escape, so that the one expected below can only come from what
  // follows.
  setVisible.mockClear()
  // Not awaited yet: the screen has to go while the end of the login is still being handled.
  const end = comeTo(`${END}success`)
  unmount()
  await end
  expect(setVisible).toHaveBeenCalledWith(false)
  expect(onSuccess).not.toHaveBeenCalled()
})
