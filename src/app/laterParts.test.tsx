/*
 * Makes the import of the later parts fail until a flag is turned, and checks what the Games tab
 * shows before and after. Meanwhile the tab has its heading and the user gets a toast; the real
 * screen follows without another press.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { startApp } from '@/testing/startApp'
import { afterDrawing } from '@/util/afterDrawing'
import { AppRoot } from './AppRoot'

/**
 * Jest moves the mock above the imports and lets its factory use an outer variable only if the
 * name begins with 'mock'. The factory reads the flag when the parts are imported, so turning it
 * changes the outcome of the next attempt.
 */
let mockIsOffline = true
jest.mock('./parts', () => {
  if (mockIsOffline) throw new Error('offline')
  return { GamesDashboardScreen: () => 'The games' }
})

test('the app goes on without what it could not fetch, and fetches it until it comes once it is needed', async () => {
  const { phone } = await startApp()
  phone.state.isTosAccepted = true
  render(<AppRoot />)
  const games = await screen.findByRole('tab', { name: 'Games' })
  await act(afterDrawing)
  fireEvent.click(games)
  // Exactly one toast is expected: the early fetch swallows its failure, and of the attempts made
  // for the tab only the first one reports.
  await waitFor(() => expect(phone.callsOf('notices', 'toast')).toEqual([['Connection problem', 'long']]))
  screen.getByRole('heading', { name: 'Games' })
  mockIsOffline = false
  await screen.findByText('The games')
})
