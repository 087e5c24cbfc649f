/*
 * Runs useDiscoverTasks inside an empty component and watches its effects on the stores. One test
 * follows the request for push notices through the queue of the bottom sheet, the other the counts
 * of games that are logged.
 */
import { act, waitFor } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { CAMPAIGN_TYPE_ADVANCE_PLUS, CAMPAIGN_TYPE_PLAYTIME } from '@/core/partnerApp'
import { makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { setFields } from '@/testing/setFields'
import { settled } from '@/testing/settled'
import { resolve, startApp, startSignedIn } from '@/testing/startApp'
import { useDiscoverTasks } from './useDiscoverTasks'

const { COLLAPSED, PAYOUT_SUCCESS, PUSH_WOOSH_ACTIVATION } = BottomSheetContentState

/**
 * Draws nothing, so whatever the tests observe comes from the hook.
 */
function Screen() {
  useDiscoverTasks()
  return null
}

test('with coins in the vault the user is asked for push notices, after a payout’s sheet and at each return', async () => {
  const { sandbox } = await startSignedIn()
  sandbox.user.vault = 50
  const sheet = resolve('BottomSheetStore')
  // The sheet is already taken, so the hook's request has to wait in the queue and must not push
  // the payout's news aside.
  sheet.setBottomSheetContent(PAYOUT_SUCCESS)
  await renderScreen(<Screen />)
  const waiting = () => sheet.queue.map(({ content }) => content)
  await waitFor(() => expect(waiting()).toEqual([PUSH_WOOSH_ACTIVATION]))
  // A return while the request still waits must not add a second one. The test lets everything
  // settle first, as a late duplicate would otherwise go unnoticed.
  returnToApp()
  await act(settled)
  expect(waiting()).toEqual([PUSH_WOOSH_ACTIVATION])
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)

  sheet.collapse()
  expect(sheet.bottomSheetContentState).toBe(PUSH_WOOSH_ACTIVATION)
  // The queue is empty now, so the sheet really closes, and the next return may ask again.
  sheet.collapse()
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  returnToApp()
  await waitFor(() => expect(sheet.bottomSheetContentState).toBe(PUSH_WOOSH_ACTIVATION))
})

test('each kind of game that there is is counted, and all of them anew when one changes', async () => {
  await startApp()
  const log = jest.spyOn(resolve('LoggingStore'), 'logAdjoeAdStart')
  await renderScreen(<Screen />)
  // Once the vault has loaded and there are no games, nothing may have been logged, not even a
  // count of 0.
  await waitFor(() => expect(resolve('WalletStore').isLoadVaultRequestLoading).toBe(false))
  expect(log).not.toHaveBeenCalled()
  const offer = (...types: string[]) =>
    setFields('OfferwallStore', { allPartnerApps: types.map(campaignType => makePartnerApp({ campaignType })) })
  offer(CAMPAIGN_TYPE_PLAYTIME, CAMPAIGN_TYPE_ADVANCE_PLUS, CAMPAIGN_TYPE_PLAYTIME)
  // One playtime game fewer turns 2 into 1. The other kind still has 1, yet it is logged again,
  // which makes four calls in all.
  offer(CAMPAIGN_TYPE_PLAYTIME, CAMPAIGN_TYPE_ADVANCE_PLUS)
  const counts = log.mock.calls.map(([count, type]) => `${count} ${type}`)
  expect(counts).toEqual(['2 offerwall', '1 advance_plus', '1 offerwall', '1 advance_plus'])
})
