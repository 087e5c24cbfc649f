/*
 * Walks through both survey sheets in the real sheet handler, by each of the three ways out, and
 * checks what the stores hold at the end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { BottomSheetHandler } from '@/app/BottomSheetHandler'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import '@/testing/allParts'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startApp } from '@/testing/startApp'

// Only continuing twice asks for the surveys. The list scrolls to the top in all three cases.
test.each([
  [['Earn more'], false],
  [['Continue', 'Show me!'], false],
  [['Continue', 'Continue'], true],
])('a user who presses %p gets to the surveys: %s', async (buttons, isSurveyWanted) => {
  await startApp()
  await renderScreen(<BottomSheetHandler />)
  const sheets = resolve('BottomSheetStore')
  act(() => sheets.setBottomSheetContent(BottomSheetContentState.SURVEY_FIRST))
  for (const [step, name] of buttons.entries()) {
    // Both sheets have a Continue button, so without waiting for the second title the next click
    // could hit the first sheet again.
    if (step > 0) await screen.findByText('Don’t miss out!')
    fireEvent.click(await screen.findByRole('button', { name }))
  }
  await waitFor(() => expect(sheets.bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED))
  expect(resolve('OfferwallStore')).toMatchObject({ scrollToTop: true, showBitlabSurvey: isSurveyWanted })
})
