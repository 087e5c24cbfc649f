/*
 * Walks a user in and out of the dashboard on a fake clock, to pin down when the notice counts as
 * shown. A first visit of 900 ms is cut short and must leave the store's flag alone; a second one
 * runs through the delay of 1000 ms and the 3000 ms on view.
 */
import { act, screen } from '@testing-library/react'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startApp } from '@/testing/startApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { ROUTES } from '@/util/navigation/routes'
import { FirstVisitSnackbar } from './FirstVisitSnackbar'

afterEach(() => jest.useRealTimers())

test('who leaves before the notice shows gets it the next time, and then never again', async () => {
  await startApp()
  const store = resolve('VXUsageStore')
  await renderScreen(<FirstVisitSnackbar />)
  const leave = () => act(() => navigationRef.current?.navigate(ROUTES.WALLET))
  const comeBack = () => act(() => navigationRef.current?.goBack())
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
  leave()
  // Fake timers come in while the screen is out of focus, so the delay that starts on coming back
  // runs on the clock that wait() moves.
  jest.useFakeTimers()

  comeBack()
  wait(900)
  leave()
  wait(5000)
  expect(store.shouldShowFirstTimeSnackbar).toBe(true)
  comeBack()
  wait(1000)
  expect(screen.getByRole('status').textContent).toMatch(/Your games are ready/)
  wait(3000)
  expect(screen.queryByRole('status')).toBeNull()
  expect(store.shouldShowFirstTimeSnackbar).toBe(false)
})
