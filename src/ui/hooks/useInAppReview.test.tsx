/*
 * Starts the app signed in, draws the hook alone and counts the calls to the native review dialog
 * before and after the balance rises.
 */
import { waitFor } from '@testing-library/react'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { resolve, startSignedIn } from '@/testing/startApp'
import { RequestStatus } from '@/util/requestStatus'
import { useInAppReview } from './useInAppReview'

function Screen() {
  useInAppReview()
  return null
}

test('the user is asked for a rating as soon as the balance reaches a reward', async () => {
  const { phone } = await startSignedIn()
  phone.answer('NBNativeInAppReview', 'show', async () => {})
  const asked = () => phone.callsOf('NBNativeInAppReview', 'show').length
  await renderScreen(<Screen />)
  // The payout types must have loaded first; else the zero below could just mean that there was no
  // reward to compare with yet.
  await waitFor(() => expect(resolve('CorePayoutStore').getPayoutTypesRequestResult).toBe(RequestStatus.SUCCESSFUL))
  expect(asked()).toBe(0)
  setFields('WalletStore', { balance: 1_000_000 })
  await waitFor(() => expect(asked()).toBe(1))
})
