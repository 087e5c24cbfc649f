/*
 * Walks through the e-mail collector in one long test, from the information to the mail and back
 * to the empty form. Each step starts from what the one before has left on the screen, so their
 * order matters.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { BottomSheetHandler } from '@/app/BottomSheetHandler'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import '@/testing/allParts'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startSignedIn } from '@/testing/startApp'

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))
const type = (value: string) => fireEvent.change(screen.getByLabelText('Email'), { target: { value } })

test('an address is taken from those who want mail, one mail at a time, and can be changed', async () => {
  const { sandbox, phone } = await startSignedIn()
  await renderScreen(<BottomSheetHandler />)
  resolve('BottomSheetStore').setBottomSheetContent(BottomSheetContentState.EMAIL_COLLECTOR_INFO)
  await press('Continue')

  await screen.findByRole('heading', { name: 'Please Provide Your Email' })
  // Looks the button up anew at each call, so it tells the state after the latest change.
  const isBlocked = () => screen.getByRole('button', { name: 'Continue' }).getAttribute('aria-disabled') === 'true'
  type('fern')
  // A text alone is not enough, the box has to be ticked too.
  expect(isBlocked()).toBe(true)
  fireEvent.click(screen.getByRole('checkbox'))
  // The text is no valid address yet: its form is only checked on pressing, which brings the toast
  // below.
  expect(isBlocked()).toBe(false)
  type('')
  expect(isBlocked()).toBe(true)
  expect(screen.getByLabelText('Email').getAttribute('aria-invalid')).toBe('true')

  type('fern')
  await press('Continue')
  await waitFor(() => expect(phone.callsOf('notices', 'toast')).toEqual([['Email is invalid', 'short']]))
  type('fern@example.com')
  await press('Continue')
  await screen.findByText(/fern@example.com/)
  // Continue and three more presses could make four requests, but only two may reach the server.
  for (let presses = 0; presses < 3; presses++) await press('Send Again')
  await waitFor(() => expect(sandbox.requestsTo('/auth/v1/promo/mail')).toHaveLength(2))
  expect(sandbox.requestsTo('/auth/v1/promo/mail')[1].body).toEqual({ mail: 'fern@example.com' })

  await press('Change Email')
  // Going back starts afresh: neither the address nor the tick is kept.
  await waitFor(() => expect(screen.getByLabelText('Email')).toHaveProperty('value', ''))
  expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('false')
})
