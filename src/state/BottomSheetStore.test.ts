/*
 * Checks in which order the one sheet shows what is asked for by queue, directly or with a delay.
 * Each test makes its requests on a new store and then puts the sheets away one by one, so the
 * list of what was shown is the order the user would see.
 */
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { BottomSheetStore } from './BottomSheetStore'

const { COLLAPSED, ACCOUNT_LEVEL: A, STREAKS_INFO: B, PAYOUT_FAILURE: D } = BottomSheetContentState

let sheet: BottomSheetStore
beforeEach(() => {
  sheet = new BottomSheetStore()
})

/**
 * Collapses until the sheet is closed and returns each content in turn, with the closing
 * `COLLAPSED` last.
 */
function closeAll() {
  const shown = [sheet.bottomSheetContentState]
  while (shown.at(-1) !== COLLAPSED) {
    sheet.collapse()
    shown.push(sheet.bottomSheetContentState)
  }
  return shown
}

// The second A is dropped only while A shows and the queue is empty. With B waiting, A has a turn
// of its own after B.
test.each([
  ['the same again while nothing waits', [A, A], [A, COLLAPSED]],
  ['the same again behind another', [A, B, A], [A, B, A, COLLAPSED]],
])('queued: %s', (_what, requests, shown) => {
  for (const content of requests) sheet.setBottomSheetContentWithQueue(content)
  expect(closeAll()).toEqual(shown)
})

test('a direct show takes the place of what is there, and the queue goes on after it', () => {
  sheet.setBottomSheetContentWithQueue(A)
  sheet.setBottomSheetContentWithQueue(B)
  sheet.setBottomSheetContentWithPayLoad(D, { errorMessage: 'no' })
  expect(sheet.bottomSheetPayload).toEqual({ errorMessage: 'no' })
  expect(closeAll()).toEqual([D, B, COLLAPSED])
  expect(sheet.bottomSheetPayload).toBeNull()
})

test('what is asked for with a delay comes when its time is up, behind what shows then', () => {
  jest.useFakeTimers()
  sheet.setBottomSheetContentWithTimeout(A, 5000)
  sheet.setBottomSheetContentWithProviderQueue(B, 'revolut')
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  jest.advanceTimersByTime(200)
  expect(sheet).toMatchObject({ bottomSheetContentState: B, providerName: 'revolut' })
  // 200 + 4800 makes the 5000 ms of A, which comes due while B shows and so has to queue.
  jest.advanceTimersByTime(4800)
  expect(closeAll()).toEqual([B, A, COLLAPSED])
  jest.useRealTimers()
})
