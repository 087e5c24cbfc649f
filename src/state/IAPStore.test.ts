import { when } from 'mobx'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { settled } from '@/testing/settled'
import { resolve, startSignedIn } from '@/testing/startApp'

async function fetchMessages(...types: string[]) {
  const { sandbox } = await startSignedIn()
  sandbox.user.messages.external_unique_reward = types.map((type, index) => ({
    type,
    amount: index + 1,
    packageId: 'a',
  }))
  const store = resolve('IAPStore')
  store.fetchMessages()
  await when(() => store.messages.length === types.length)
  return { store, sheet: resolve('BottomSheetStore') }
}

test('purchases are told one after the other', async () => {
  const { store, sheet } = await fetchMessages('IAP', 'IAP')
  expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.IAP_SUCCEEDED)
  expect(store.getIapData?.amount).toBe(1)
  store.onCloseBottomSheet()
  expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.IAP_SUCCEEDED)
  expect(store.getIapData?.amount).toBe(2)
  store.onCloseBottomSheet()
  expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED)
  expect(store.getIapData).toBeNull()

  // The answer still comes from the cache.
  store.fetchMessages()
  await settled()
  expect(store.getIapData).toBeNull()
})

test('a message of another kind shows nothing, and those behind it wait', async () => {
  const { sheet } = await fetchMessages('news', 'IAP')
  expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED)
})
