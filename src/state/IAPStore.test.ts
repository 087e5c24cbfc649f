/*
 * Books purchases in the sandbox and watches which amount the success sheet tells, also across
 * restarts of the app. Amounts differ within a test, so each one identifies its purchase.
 */
import { waitFor } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { watchSheets } from '@/testing/payouts'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startSignedIn } from '@/testing/startApp'

async function startWithPurchases(...amounts: number[]) {
  const { sandbox } = await startSignedIn()
  const buy = (amount: number, type = 'IAP') => {
    // Both the coins and the message are needed: the wallet shows the one, the sheet tells the
    // other.
    sandbox.user.book('adjoeInAppPurchase', amount)
    sandbox.user.tell('external_unique_reward', { type, amount, packageId: 'a' })
  }
  for (const amount of amounts) buy(amount)
  return { sandbox, buy }
}

/** What the sheet tells, once the backend has answered. */
async function askForNews() {
  await resolve('IAPStore').fetchMessages()
  return told()
}
const told = () =>
  resolve('BottomSheetStore').bottomSheetContentState === BottomSheetContentState.IAP_SUCCEEDED
    ? resolve('IAPStore').getIapData?.amount
    : undefined

test('purchases are told one after the other, each once, and then the wallet has their coins', async () => {
  const { buy } = await startWithPurchases(1, 2)
  watchSheets()
  const wallet = resolve('WalletStore')
  await wallet.loadWallet()
  buy(3)
  expect(await askForNews()).toBe(1)
  const store = resolve('IAPStore')
  // 1 + 2 + 3; the last purchase came after the wallet was loaded.
  await waitFor(() => expect(wallet.balance).toBe(6))
  store.onCloseBottomSheet()
  // Closing brings up the next purchase without another fetch.
  expect(told()).toBe(2)
  // Put away without the button.
  resolve('BottomSheetStore').collapse()
  // Collapsing the sheet counted as told for 2, so 3 follows.
  expect(await askForNews()).toBe(3)
  store.onCloseBottomSheet()
  expect([told(), await askForNews()]).toEqual([undefined, undefined])
})

test('what the user has not seen outlives a restart, and other messages keep nobody waiting', async () => {
  const { buy } = await startWithPurchases()
  // A message of another type comes first and must not block the purchase behind it.
  buy(1, 'news')
  buy(2)
  await askForNews()
  await settled()
  restartApp()
  resolve('IAPStore')
  await waitFor(() => expect(told()).toBe(2))
  // Once the sheet is noted as seen, the purchase must stay silent after the next restart.
  watchSheets().noteSeen(resolve('BottomSheetStore').request)
  await settled()
  restartApp()
  expect(await askForNews()).toBe(undefined)
})

test('a purchase whose sheet was put away while it still came up is not told again', async () => {
  await startWithPurchases(1)
  expect(await askForNews()).toBe(1)
  resolve('BottomSheetStore').collapse()
  expect(await askForNews()).toBe(undefined)
})
