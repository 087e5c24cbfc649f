import { act, fireEvent, render, screen } from '@testing-library/react'
import { startApp } from '@/testing/startApp'
import { afterDrawing } from '@/util/afterDrawing'
import { AppRoot } from './AppRoot'

let mockIsOffline = true
jest.mock('./parts', () => {
  if (mockIsOffline) throw new Error('offline')
  return { GamesDashboardScreen: () => 'The games' }
})

test('the app goes on without what it could not fetch, and fetches it when it is needed', async () => {
  const { phone } = await startApp()
  phone.state.isTosAccepted = true
  render(<AppRoot />)
  const games = await screen.findByRole('tab', { name: 'Games' })
  await act(afterDrawing)
  mockIsOffline = false
  fireEvent.click(games)
  screen.getByRole('heading', { name: 'Games' })
  await screen.findByText('The games')
})
