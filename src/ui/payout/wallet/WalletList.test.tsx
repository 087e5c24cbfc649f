/*
 * Runs the wallet list in a signed-in app with vouchers as the user's entries, and checks copying,
 * day headings and show reports. The reports are watched through a spy whose calls pile up over
 * the whole test, so the last check expects the first visit's calls twice.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import type { WalletEntriesData } from '@/core/backendRecords'
import { WalletEntryType } from '@/core/walletEntries'
import { makeWalletEntry } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startSignedIn } from '@/testing/startApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { WalletList } from './WalletList'

/**
 * With a code the voucher is reported as a `coupon`, without one as a `deal`. Category and id are
 * the same for all, so only code and time tell them apart.
 */
const makeVoucher = (createdOn: string, code?: string): WalletEntriesData =>
  makeWalletEntry({
    type: WalletEntryType.VOUCHER_SPONSORED,
    createdOn,
    extra: {
      code,
      affiliateLink: 'https://shop.example',
      payout: { amount: 5, currency: 'USD' },
      option: { category: { name: 'Books', imagePath: '' }, option: { id: { id: 7, type: 'voucherSponsored' } } },
    } as WalletEntriesData['extra'],
  })

async function openWallet(entries: WalletEntriesData[]) {
  const { sandbox, phone } = await startSignedIn()
  sandbox.user.entries = entries as typeof sandbox.user.entries
  // Set before the screen is drawn, or the reports of the first drawing would be missed.
  const log = jest.spyOn(resolve('LoggingStore'), 'logWalletCardShow')
  await renderScreen(<WalletList />)
  return { phone, log }
}

test('vouchers are listed by day with what can be done, and reported once a day until the user comes back', async () => {
  const { phone, log } = await openWallet([
    makeVoucher('2024-03-05T10:00:00', 'FERN-1'),
    makeVoucher('2024-03-05T09:00:00', 'FERN-2'),
    makeVoucher('2024-03-04T10:00:00'),
  ])
  fireEvent.click(await screen.findByRole('button', { name: /FERN-1/ }))
  expect(phone.callsOf('clipboard', 'setText')).toEqual([['FERN-1']])
  expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual(['5 Mar 2024', '4 Mar 2024'])
  // Three vouchers give two reports: FERN-1 and FERN-2 share their day, kind and id and count
  // once.
  const once = [
    ['coupon', 'Books', 7],
    ['deal', 'Books', 7],
  ]
  await waitFor(() => expect(log.mock.calls).toEqual(once))

  navigationRef.current?.navigate('Main')
  await screen.findByText('Main')
  navigationRef.current?.goBack()
  await waitFor(() => expect(log.mock.calls).toEqual([...once, ...once]))
})
