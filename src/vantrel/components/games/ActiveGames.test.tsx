/*
 * Checks that ActiveGames reads no usage events without access, and that it shows the played game
 * after the access is granted and the user comes back.
 */
import { screen } from '@testing-library/react'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { startApp } from '@/testing/startApp'
import { ActiveGames } from './ActiveGames'

const game = SIMULATED_APPS.find(({ isGame, campaign }) => isGame && !campaign) ?? SIMULATED_APPS[0]

test('the games of the user show once the app may see them', async () => {
  const { phone } = await startApp()
  phone.play(game.packageName, 600)
  await renderScreen(<ActiveGames />)
  expect(await screen.findByText('No Active Games Found')).toBeTruthy()
  // The empty text alone would not prove that the usage data was left untouched.
  expect(phone.callsOf('usageStatistics', 'queryEvents')).toEqual([])

  // Granting happens outside the component, which looks again once the app returns.
  phone.state.isUsageAccessGranted = true
  returnToApp()
  expect(await screen.findByText(game.name)).toBeTruthy()
  expect(screen.getByText('Your Games Are Here!')).toBeTruthy()
})
