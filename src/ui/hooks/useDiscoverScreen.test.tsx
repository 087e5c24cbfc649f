/*
 * Tests two hooks of the discover screen through small observer components: one opens the game
 * named in the route's parameters, the other puts a boost sheet in the queue. Both tests render
 * first and fill the stores afterwards, so that the hooks must react to the change and not just to
 * their first run.
 */
import { act, screen } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { resolve, startApp } from '@/testing/startApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { useDiscoverAppDetailDeepLink } from './useDiscoverAppDetailDeepLink'
import { useDiscoverScreenBottomSheets } from './useDiscoverScreenBottomSheets'

test('a game that a link names opens once it is known, and only once', async () => {
  const game = makePartnerApp()
  const Screen = observer(() => {
    const params = navigationRef.current?.getRootState()?.routes[0].params as { packageName?: string } | undefined
    useDiscoverAppDetailDeepLink(params?.packageName)
    return null
  })
  await startApp()
  // The second parameter is there to show that the hook clears only the package name.
  await renderScreen(<Screen />, 'discover', { packageName: game.packageName, source: 'push' })
  // Neither list holds the game yet, so the link has to wait.
  expect(screen.queryByText('appDetails')).toBeNull()
  act(() => setFields('InstalledAppsStore', { installedApps: [game] }))
  await screen.findByText('appDetails')
  expect(resolve('AppDetailsScreenStore').selectedApp).toEqual(game)
  // The hook sets packageName to undefined, which toEqual treats as absent.
  expect(navigationRef.current?.getRootState()?.routes[0].params).toEqual({ source: 'push' })
})

// The second row differs from the first only in having been seen, the third only in its factor, so
// each shows one condition that alone keeps the sheet shut.
test.each([
  [2, false, BottomSheetContentState.BOOSTER_REWARD],
  [2, true, BottomSheetContentState.COLLAPSED],
  [1.7, false, BottomSheetContentState.COLLAPSED],
])('of a booster of %f, seen before: %s, the user is told so: %s', async (boosterFactor, isBoosterSeen, content) => {
  const Screen = observer(() => {
    useDiscoverScreenBottomSheets()
    return null
  })
  await startApp()
  // Without this the hook would hold back the boost and schedule the welcome sheet instead.
  setFields('OfferwallStore', { isWelcomeBonusReceived: true })
  await renderScreen(<Screen />)
  act(() => setFields('BoosterRewardStore', { boosterFactor, isBoosterSeen, endsIn: 1000 }))
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(content)
})
