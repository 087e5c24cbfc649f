/*
 * Drives the game details screen of a signed-in app on a simulated phone, under a quickened clock.
 * The tests share one opening step, which selects the same game with or without an installation in
 * the past. They then press a button and check what reached the phone, the stores or the snackbar.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { quickenClock } from '@/testing/quickenClock'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startSignedIn } from '@/testing/startApp'
import { GameDetailsScreen } from './GameDetailsScreen'

const DRAGON = 'games.dragondough'
const HOUR = 3_600_000

quickenClock()

async function openDragon(installedHoursAgo?: number) {
  const app = await startSignedIn()
  app.phone.state.isTosAccepted = true
  // Compared with undefined and not by truthiness, so 0 would mean installed just now, while
  // leaving the argument out means not installed.
  if (installedHoursAgo !== undefined) {
    app.phone.state.installed[DRAGON] = new Date(Date.now() - installedHoursAgo * HOUR).toISOString()
  }
  // The screen reads the selection from this store, so it has to be set before the first render.
  resolve('AppDetailsScreenStore').setSelectedAppPackageName(DRAGON)
  await renderScreen(<GameDetailsScreen />)
  await screen.findByText('Dragon & Dough')
  return app
}

test.each([
  ['a new game opens its store page', undefined, 'openInStore', ['install_clicked', 'game_clicked']],
  ['an installed game opens itself', 1, 'openInstalledCampaign', ['game_clicked']],
])('%s, and is remembered as the last one that the user wanted', async (_, installedHoursAgo, operation, events) => {
  const { phone } = await openDragon(installedHoursAgo)
  fireEvent.click(screen.getByRole('button', { name: i18n.t('PLAY_NOW_TEXT') }))
  fireEvent.click(await screen.findByRole('button', { name: 'Back to the app' }))
  expect(phone.callsOf('playtimeStudio', operation)).toHaveLength(1)
  // The first argument of a call is the event's name. The comparison includes the order, so an
  // installation must be told before the click.
  expect(phone.callsOf('pushwoosh', 'postEvent').map(([name]) => name)).toEqual(events)

  // With no game given, the store has to come back to the game just played. That may take a
  // moment, hence the wait.
  const details = resolve('AppDetailsScreenStore')
  details.onAppDetailClick(undefined)
  await waitFor(() => expect(details.selectedAppPackageName).toBe(DRAGON))
})

test('before the installation a bonus says how long its time will be, and for how many coins', async () => {
  await openDragon()
  expect(screen.getByText('Total Bonus Reward')).toBeTruthy()
  fireEvent.click(screen.getAllByRole('button', { name: i18n.t('MORE_DETAILS') })[0])
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.ADVANCE_PLUS_BONUS_TIME_LEFT)
  expect(resolve('BottomSheetStore').bottomSheetPayload?.boostedTask).toMatchObject({
    timeLeftInS: 6 * 3600,
    rewardAmount: 2400,
    isAppInstalled: false,
  })
})

test('once a bonus is over a snackbar says what is left of it, for four seconds', async () => {
  // Seven hours ago is past the six hours that the bonus above lasts, so the button leads to the
  // snackbar and not to a sheet.
  await openDragon(7)
  fireEvent.click(screen.getByRole('button', { name: i18n.t('MORE_DETAILS') }))
  expect(screen.getByRole('status').textContent).toBe(i18n.t('BONUS_TASK_EXPIRED_MESSAGE'))
  act(() => jest.advanceTimersByTime(4000))
  expect(screen.queryByRole('status')).toBeNull()
})
