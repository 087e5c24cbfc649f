/*
 * Runs the completed-task sheet inside the real BottomSheetHandler and follows its messages from
 * the store to the screen and into saved state. The first test goes on through a restart, to show
 * that a told message doesn't come back. The second opens the sheet with no message waiting and
 * expects it to collapse.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { BottomSheetHandler } from '@/app/BottomSheetHandler'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { StreakMessageType } from '@/core/engagement'
import '@/testing/allParts'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { resolve, restartApp, startApp } from '@/testing/startApp'
import { fakeStreakTask } from '@/util/engagement/demonstrationStreak'

const { DAILY_STREAK_TASK_COMPLETED } = BottomSheetContentState

/** As a load of the streaks does it. */
function tellOf(...rewards: number[]) {
  // Resolved at each call, because the first test calls this again after restartApp.
  const streaks = resolve('StreakStore')
  const messages = rewards.map(amount => {
    const task = fakeStreakTask()
    task.reward.value.amount = amount
    return { type: StreakMessageType.DAILY_STREAK_TASK_COMPLETED, task }
  })
  streaks.updateState([], messages)
  streaks.processMessages()
}

test('completed tasks are told once, with all that they paid', async () => {
  const { phone } = await startApp()
  await renderScreen(<BottomSheetHandler />)
  // Two messages make one sheet: 100 + 200 is shown as a single 300.
  tellOf(100, 200)
  await screen.findByText('+ 300')
  expect(screen.getByText(/playing for 1 days straight/)).toBeTruthy()
  await waitFor(() => expect(resolve('StreakStore').messages).toEqual([]))
  // The sheet keeps its sum in component state, so emptying the store under it must not change
  // what is on screen.
  act(() => setFields('StreakStore', { completedAllTasks: false, streaksData: [] }))
  expect(screen.getByText('+ 300')).toBeTruthy()

  // The restart reads saved state, so the emptied message list has to be written before it.
  await waitFor(() => expect(phone.state.values.streakStore).toMatch('"messagesData":[]'))
  fireEvent.click(await screen.findByRole('button', { name: 'Great!' }))
  await waitFor(() => expect(screen.queryByText('+ 300')).toBeNull())
  restartApp()
  tellOf()
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED)
})

test('asked for when all is told, the sheet gives way', async () => {
  await startApp()
  await renderScreen(<BottomSheetHandler />)
  const sheets = resolve('BottomSheetStore')
  act(() => sheets.setBottomSheetContent(DAILY_STREAK_TASK_COMPLETED))
  await waitFor(() => expect(sheets.bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED))
})
