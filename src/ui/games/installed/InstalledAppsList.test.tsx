/*
 * Plays through the removal of an expired game. The list, the snackbar and the bottom sheet
 * handler are rendered together because the removal passes through all three: the card opens the
 * sheet, the sheet changes the store, and the list and the snackbar follow the store.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { BottomSheetHandler } from '@/app/BottomSheetHandler'
import { CAMPAIGN_TYPE_ADVANCE_PLUS } from '@/core/partnerApp'
import '@/testing/allParts'
import { errorsOf } from '@/testing/errorsOf'
import { makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { startApp } from '@/testing/startApp'
import { ExpiredGameRemovedSuccessfulSnackBar } from './ExpiredGameRemovedSuccessfulSnackBar'
import { InstalledAppsList } from './InstalledAppsList'

const DAY = 86_400_000
/**
 * Dates are counted back from now, so the result doesn't depend on the day of the run. Name and
 * package name are the same, so one word finds the game on the screen and in the events.
 */
const installedDaysAgo = (days: number, packageName: string) =>
  makePartnerApp({
    packageName,
    name: packageName,
    campaignType: CAMPAIGN_TYPE_ADVANCE_PLUS,
    postbackDuration: 30,
    installDate: new Date(Date.now() - days * DAY).toISOString(),
  })

test('the user takes a game that pays no more out of the list, and only such a game', async () => {
  const { phone } = await startApp()
  const unknown = makePartnerApp({ packageName: 'other', name: 'other', campaignType: 'lottery' })
  // With a duration of 30 days these two sit on either side of the limit: day 30 still pays, day
  // 31 doesn't.
  setFields('InstalledAppsStore', {
    installedApps: [installedDaysAgo(30, 'last day'), installedDaysAgo(31, 'over'), unknown],
  })
  await renderScreen(
    <>
      <InstalledAppsList onInstalledAppPress={() => undefined} />
      <ExpiredGameRemovedSuccessfulSnackBar />
      <BottomSheetHandler />
    </>,
  )
  // A game of an unknown type gets no card, but it has to leave a trace in the error reports.
  expect(screen.queryByText('other')).toBeNull()
  expect(errorsOf(phone)).toContain('Unknown campaign type in InstalledList: lottery')

  // Finds no second one: the other game still pays today.
  fireEvent.click(screen.getByRole('button', { name: /^Remove/ }))
  fireEvent.click(await screen.findByRole('button', { name: 'Yes, Remove it' }))
  // The row goes only once the store has changed, hence the wait. The second game must survive it.
  await waitFor(() => expect(screen.queryByText('over')).toBeNull())
  expect(screen.getByText('last day')).toBeTruthy()
  expect((await screen.findByRole('status')).textContent).toBe('Removed over from your game list')
  const events = phone.callsOf('kestrava', 'publishEvent')
  expect(JSON.stringify(events)).toMatch(/installAppRemoval.*over/)
})
