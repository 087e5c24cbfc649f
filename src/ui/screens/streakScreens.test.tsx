/*
 * Tests the list of streaks and the page of a single one. fillStreaks puts the streaks into the
 * stores; a test that leaves it out, or calls it late, sees the screens as they are before
 * loading. Where a press leads is read from the text of the next route, which includes its params.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { fillStreaks, makeStreak, streakGames } from '@/testing/fillStreaks'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { resolve, startApp } from '@/testing/startApp'
import { StreakDetailsScreen } from './StreakDetailsScreen'
import { StreakMainScreen } from './StreakMainScreen'

/**
 * The empty place skips the third game, so GAMES holds the first, second and fourth, in the order
 * the list is expected to show them.
 */
const [game, doneGame, , newGame] = streakGames
const GAMES = [game, doneGame, newGame].map(({ name = '' }) => name)

test('the list has the streaks, each with what it still pays, and a game to begin another one with', async () => {
  const { phone } = await startApp()
  fillStreaks()
  await renderScreen(<StreakMainScreen />)
  // Matches come in document order, so this checks the order of the games and that none of them is
  // shown twice.
  expect(screen.getAllByText(text => GAMES.includes(text)).map(({ textContent }) => textContent)).toEqual(GAMES)
  expect(screen.getByText('Day 5/14')).toBeTruthy()
  expect(screen.getByText('8,400')).toBeTruthy()
  expect(screen.getAllByText('Completed')).toHaveLength(1)

  // The game without a streak is opened in the store, whereas a press on a game with one leads to
  // its details.
  fireEvent.click(screen.getByRole('button', { name: 'Start Playing' }))
  await waitFor(() => expect(phone.callsOf('playtimeStudio', 'openInStore')).toHaveLength(1))
  fireEvent.click(screen.getByText(GAMES[0]))
  await screen.findByText(`streaksDetails {"streakAppId":"${game.packageName}"}`)
  // Checked at the end, by when a visit to the list has marked the tutorial as shown.
  expect(resolve('StreakStore').hasShownTutorialScreen).toBe(true)
})

test('without usage access, which streaks are measured by, the user is asked for it', async () => {
  await startApp()
  await renderScreen(<StreakMainScreen />)
  // Nothing is pressed: drawing the list is enough to bring up the sheet.
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.USAGE_PERMISSION)
})

test("a streak's page shows the day and its goal until the goal is reached", async () => {
  await startApp()
  fillStreaks()
  await renderScreen(<StreakDetailsScreen />, 'Streak', { streakAppId: game.packageName })
  // Half of the day's goal is played: 02:30 of the 5 minutes that the sentence below also names.
  for (const text of ['5/14', '9,000', '02:30 / 05:00 played']) expect(screen.getByText(text)).toBeTruthy()
  expect(screen.getByText(`Play ${game.name} for 5 minutes to complete your streak.`)).toBeTruthy()

  // Replaces the streaks with one for the same game whose goal for today is reached. The page is
  // already open and has to follow the store; act lets it redraw before the next line looks.
  act(() => setFields('StreakStore', { streaksData: [makeStreak(game.packageName, 4, true)] }))
  expect(screen.getByText("You've Completed Today's Streak!")).toBeTruthy()
})

test('a streak that is gone leads back to the list, once the streaks are loaded', async () => {
  await startApp()
  await renderScreen(<StreakDetailsScreen />, 'Streak', { streakAppId: 'gone' })
  // An unknown id alone doesn't send the user away, since the streak might still come with the
  // data.
  expect(screen.getByRole('heading', { name: 'Daily Streak' })).toBeTruthy()
  act(fillStreaks)
  // Two buttons are called 'Back' by now; the second one leads to the list.
  fireEvent.click(screen.getAllByRole('button', { name: 'Back' })[1])
  await screen.findByText('streaks {"screen":"streaksMain"}')
})
