/*
 * Runs the game list in a started app with a simulated phone, and checks it by the calls that
 * reach the phone's modules and by what is on the screen. Answers that differ from the usual ones
 * are set before the list is rendered, so that its first fetch already gets them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { i18n } from '@/core/i18n/i18n'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { settled } from '@/testing/settled'
import { resolve, startSignedIn } from '@/testing/startApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { ROUTES } from '@/util/navigation/routes'
import { GameList } from './GameList'

/**
 * Returns once the first game is on the screen, so a test starts with a loaded list and one
 * finished fetch.
 */
async function openList() {
  const { phone } = await startSignedIn()
  phone.state.isTosAccepted = true
  phone.answer('playtimeStudio', 'openInStore', async () => {})
  await renderScreen(<GameList />, 'discover')
  await screen.findByText('Dragon & Dough')
  return phone
}

test('the games are fetched anew for a user who comes back to them, not for one who looks at something else', async () => {
  const phone = await openList()
  // A function, so that each check counts the calls anew.
  const fetches = () => phone.callsOf('playtimeStudio', 'getCampaigns').length
  expect(fetches()).toBe(1)
  returnToApp()
  await waitFor(() => expect(fetches()).toBe(2))

  act(() => navigationRef.current?.navigate(ROUTES.WALLET))
  await screen.findByText(ROUTES.WALLET)
  returnToApp()
  // A fetch that doesn't happen can't be waited for. Pending work is finished first, or the count
  // might be compared too early.
  await act(settled)
  expect(fetches()).toBe(2)
})

test('a press on a card starts the game, one on its details shows them', async () => {
  const phone = await openList()
  fireEvent.click(screen.getByText('Dragon & Dough'))
  await waitFor(() => expect(phone.callsOf('playtimeStudio', 'openInStore')).toHaveLength(1))
  expect(phone.callsOf('pushwoosh', 'postEvent').map(([name]) => name)).toEqual(['game_clicked', 'install_clicked'])

  // Index 1 is the button of the second card.
  fireEvent.click(screen.getAllByRole('button', { name: i18n.t('DEATILS') })[1])
  await screen.findByText('appDetails')
  expect(resolve('AppDetailsScreenStore').selectedApp?.name).toBe('Sugar Volcano')
  // Still the one call from before: the button lies inside the pressable card, but its press must
  // not start the game as well.
  expect(phone.callsOf('playtimeStudio', 'openInStore')).toHaveLength(1)
})

test('without games the list says why there may be none', async () => {
  const { phone } = await startSignedIn()
  phone.answer('playtimeStudio', 'getCampaigns', async () => ({ campaigns: [] }))
  await renderScreen(<GameList />, 'discover')
  expect(screen.getByText(i18n.t('GAME_LIST_NO_APPS'))).toBeTruthy()
})
