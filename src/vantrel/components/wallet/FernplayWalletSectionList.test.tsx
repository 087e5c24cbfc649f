/*
 * Runs the wallet's history against a simulated backend, checking that it loads and that showing
 * vouchers is logged once.
 */
import { screen, waitFor } from '@testing-library/react'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { resolve, startSignedIn } from '@/testing/startApp'
import { FernplayWalletSectionList } from './FernplayWalletSectionList'

test('the history loads when it comes before the user, and tells of a day’s vouchers once', async () => {
  const { sandbox } = await startSignedIn()
  // The same voucher is bought twice with another booking between, yet one log call is expected.
  sandbox.user.payOut({ id: 82, type: 'voucherSponsored' })
  sandbox.user.book('manual', 20_000)
  sandbox.user.payOut({ id: 82, type: 'voucherSponsored' })
  sandbox.clock.ahead += 2000
  const logShow = jest.spyOn(resolve('LoggingStore'), 'logWalletCardShow')
  await renderScreen(<FernplayWalletSectionList />)
  await screen.findByText('Pending')
  await waitFor(() => expect(logShow.mock.calls).toEqual([['coupon', 'Shoe Barn', 82]]))

  // The cache for the wallet is cleared so that the return to the app fetches the new booking.
  // Waiting for 77 proves that the list was redrawn, and the count that redrawing logs nothing
  // again.
  sandbox.user.book('manual', 77)
  resolve('ApiProvider').clearCache('/wallet')
  returnToApp()
  await screen.findByText('77')
  expect(logShow).toHaveBeenCalledTimes(1)
})
