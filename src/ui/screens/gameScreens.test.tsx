/*
 * Tests both designs of a game's page in a started app with a signed-in user. Each test begins
 * with open(), which puts the page above the wallet, then presses, scrolls or returns to the app,
 * and looks at the screen, the current route and the calls the phone has recorded. Order matters:
 * whether the game is installed and which one is selected are settled before the page is drawn,
 * and the phone's answers before the press that needs them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { errorsOf } from '@/testing/errorsOf'
import { findPartnerGame } from '@/testing/partnerGames'
import { quickenClock } from '@/testing/quickenClock'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { setFields } from '@/testing/setFields'
import { resolve, startSignedIn } from '@/testing/startApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { AppDetailsScreen } from './AppDetailsScreen'
import { AppDetailsScreenV2 } from './AppDetailsScreenV2'

const DRAGON = 'games.dragondough'
const DESIGNS = { first: AppDetailsScreen, second: AppDetailsScreenV2 }
/**
 * Taken from the keys of DESIGNS, so another design added there can be opened by its key at once.
 */
type Design = keyof typeof DESIGNS

quickenClock()

/** The wallet lies behind the game's page. */
async function open(design: Design, isInstalled = false) {
  const { phone } = await startSignedIn()
  phone.state.isTosAccepted = true
  // What the phone holds for an installed game is the time of its installation, not a flag.
  if (isInstalled) phone.state.installed[DRAGON] = new Date().toISOString()
  resolve('AppDetailsScreenStore').setSelectedAppPackageName(DRAGON)
  const Screen = DESIGNS[design]
  await renderScreen(<Screen />, 'appDetails')
  // Index 1 makes 'appDetails' the route on top, with 'wallet' below it. Without the second route
  // there would be nothing to fall back to when the page is left, and the tests couldn't tell
  // leaving from staying.
  act(() => navigationRef.current?.resetRoot({ index: 1, routes: [{ name: 'wallet' }, { name: 'appDetails' }] }))
  await screen.findByRole('heading', { name: 'Dragon & Dough' })
  return phone
}

/**
 * The button's label depends on whether the game is installed. Pass the same value as to open(),
 * or no button is found and the query throws.
 */
const pressPlay = (isInstalled: boolean) =>
  fireEvent.click(
    screen.getByRole('button', {
      name: i18n.t(isInstalled ? 'TORRICK_LIBRARY_CONTINUE_TEXT' : 'APP_DETAILS_PLAY_STORE_BUTTON'),
    }),
  )
const currentRoute = () => navigationRef.current?.getCurrentRoute()?.name

// The first design, with a game not yet installed, calls openInStore, posts install_clicked and
// then game_clicked, and stays on 'appDetails'. The second, with an installed game, calls
// openInstalledCampaign, posts game_clicked alone and ends on 'wallet'.
test.each([
  ['first design stays', 'first', false, 'openInStore', ['install_clicked', 'game_clicked'], 'appDetails'],
  ['second design is left', 'second', true, 'openInstalledCampaign', ['game_clicked'], 'wallet'],
] as const)('the %s when the game opens', async (_, design, isInstalled, operation, events, route) => {
  const phone = await open(design, isInstalled)
  phone.answer('playtimeStudio', operation, async () => {})
  pressPlay(isInstalled)
  await waitFor(() => expect(phone.callsOf('playtimeStudio', operation)).toHaveLength(1))
  await waitFor(() => expect(currentRoute()).toBe(route))
  // The whole list of names is compared, so an event too many, or the two in another order, fails
  // as well.
  expect(phone.callsOf('pushwoosh', 'postEvent').map(([name]) => name)).toEqual(events)
})

test.each([
  ['first', 'AppDetailsScreen: Failed to launch app'],
  ['second', 'AppDetailsScreenV2: Failed to launch app'],
] as const)(
  'a game that does not open leaves the user on the %s design, with a word about it',
  async (design, error) => {
    // Installed, because the answer that is made to fail below belongs to openInstalledCampaign,
    // the operation for installed games.
    const phone = await open(design, true)
    phone.answer('playtimeStudio', 'openInstalledCampaign', () => Promise.reject(new Error('gone')))
    pressPlay(true)
    await waitFor(() => expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t('GENERIC_ERROR_MESSAGE'), 'long']]))
    // Each design logs under its own name, which is why the expected text comes from the table.
    // Other errors may be logged beside it.
    expect(errorsOf(phone)).toContainEqual(expect.stringContaining(error))
    expect(currentRoute()).toBe('appDetails')
  },
)

test("the phone's back button forgets the game", async () => {
  await open('first')
  fireEvent.keyDown(document, { key: 'Escape' })
  await waitFor(() => expect(currentRoute()).toBe('wallet'))
  // Going back must also clear the selection in the store, which outlives the page.
  expect(resolve('AppDetailsScreenStore').selectedAppPackageName).toBeUndefined()
})

test.each([
  ['first', 0],
  ['second', 1],
] as const)(
  'while the games are fetched for a user who returns, the %s design shows %i of them',
  async (design, count) => {
    await open(design)
    returnToApp()
    // Looked at in the same tick as the return, before the fetched games can arrive: the first
    // design has taken its heading away, the second keeps it. A query that allows for none is
    // needed, since the first case expects 0. Afterwards both designs must show the heading again.
    expect(screen.queryAllByRole('heading', { name: 'Dragon & Dough' })).toHaveLength(count)
    await screen.findByRole('heading', { name: 'Dragon & Dough' })
  },
)

test('the second design has one button to the store at a time', async () => {
  await open('second')
  const button = { name: i18n.t('APP_DETAILS_PLAY_STORE_BUTTON') }
  // At the top of the page no button has the store's label yet; it turns up after the scroll.
  expect(screen.queryByRole('button', button)).toBeNull()
  // The scrolling element has no role or text of its own, so it is reached from a text inside it,
  // through the class name that react-native-web gives for overflowY.
  const area = screen.getByText(i18n.t('MAIN_TASKS')).closest('[class*="overflowY"]') as Element
  // The position has to be set before the event: firing a scroll event moves nothing, and the
  // page's handler reads the position from the element.
  area.scrollTop = 3000
  fireEvent.scroll(area)
  await screen.findByRole('button', button)
})

test('a new boost of an installed game is told, and reported with the page', async () => {
  // Spread into two events that differ in their status alone. The active one accounts for
  // boost_active 'true' below, the finished one for boost_completed '1'.
  const event = { eventName: 'first', description: '', multiplierFactorPercentage: 200, multiplierLevels: 1 }
  const owls: PartnerApp = {
    ...findPartnerGame('Owl Post Express', { installedAt: new Date().toISOString() }),
    eventConfigs: {
      timeRewardMultiplierConfig: {
        isPlaytimeWithMultiplier: true,
        events: [
          { ...event, status: 'Active' },
          { ...event, status: 'Finished' },
        ],
      },
    },
  }
  const phone = await open('second')
  // The game must be in the store when it is selected, as the page finds it by its package name.
  // One act lets the page redraw after both changes.
  act(() => {
    setFields('InstalledAppsStore', { installedApps: [owls] })
    resolve('AppDetailsScreenStore').setSelectedAppPackageName(owls.packageName)
  })
  await screen.findByRole('heading', { name: 'Owl Post Express' })
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.PLAYTIME_REWARD_BOOST)
  // These must match in full, in number and order, while the rest of the published event is left
  // open.
  const dimensions = [
    { key: 'kv_action', value: 'show' },
    { key: 'kv_element', value: 'appDetailsUnifiedV2' },
    { key: 'boost_active', value: 'true' },
    { key: 'boost_completed', value: '1' },
  ]
  await waitFor(() =>
    expect(phone.callsOf('kestrava', 'publishEvent')).toContainEqual([expect.objectContaining({ dimensions })]),
  )
})
