/*
 * Takes the affiliate screen from its state without a link to the loaded one, and checks copying,
 * the notice and sharing. The data is loaded by hand in the middle, which leaves room to press
 * both buttons before there is a link.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startSignedIn } from '@/testing/startApp'
import { AffiliateScreen } from './AffiliateScreen'

test('the link comes with what an invitation pays, is copied whole and shared with the bonus', async () => {
  const { phone } = await startSignedIn()
  await renderScreen(<AffiliateScreen />)
  const share = screen.getByRole('button', { name: 'Share Link' })
  // Without a link there is nothing to press.
  for (const button of [screen.getByRole('button', { name: '' }), share]) fireEvent.click(button)
  expect(phone.callsOf('clipboard', 'setText')).toEqual([])
  expect(phone.callsOf('NBNativeFriendInviteHelper', 'shareAffiliateLink')).toEqual([])
  expect(screen.queryByRole('status')).toBeNull()

  resolve('AffiliateStore').loadAffiliateData()
  await screen.findByText('Get 500')
  expect(screen.getByText("Enjoy 10% of your friends' gem earnings.")).toBeTruthy()

  const link = 'https://invite.example/fernplay'
  const copy = await screen.findByRole('button', { name: link })
  fireEvent.click(copy)
  fireEvent.click(copy)
  expect(phone.callsOf('clipboard', 'setText')).toEqual([[link], [link]])
  // Two presses copy twice but show one notice, which then goes by itself.
  expect(screen.getAllByRole('status')).toHaveLength(1)
  await waitFor(() => expect(screen.queryByRole('status')).toBeNull())

  fireEvent.click(share)
  // Only the first two arguments are compared, the link and the bonus.
  expect(phone.callsOf('NBNativeFriendInviteHelper', 'shareAffiliateLink')[0].slice(0, 2)).toEqual([link, 500])
})
