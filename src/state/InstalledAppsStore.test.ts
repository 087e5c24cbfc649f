/*
 * Runs the store of installed games against a simulated phone whose SDK answers, fails, hangs or
 * is slow. `openStore` gives the store together with `answerWith`, which changes the list that the
 * SDK offers next, and `names`, which reads what the store holds. Fake timers drive the time
 * limits and the snackbar; what has to survive a restart is checked with a second store on the
 * same phone.
 */
import { fails, late, never, type SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { errorsOf } from '@/testing/errorsOf'
import { makePartnerApp } from '@/testing/records'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startApp } from '@/testing/startApp'

/**
 * The SDK's answer is in place before the store is resolved, and nothing is fetched until the test
 * asks.
 */
async function openStore(...packageNames: string[]) {
  const { phone } = await startApp()
  const answerWith = (...names: string[]) =>
    phone.answer('playtimeStudio', 'getInstalledCampaigns', async () => ({
      campaigns: names.map(appID => ({ appID, appName: `Game ${appID}` })),
    }))
  answerWith(...packageNames)
  const store = resolve('InstalledAppsStore')
  return { phone, store, answerWith, names: () => [...store.installedAppsMap.keys()] }
}

test('the push service is told how many games there are, from the start on', async () => {
  const { phone, store } = await openStore('a', 'b')
  await store.fetchInstalledApps()
  store.dispose()
  await store.fetchInstalledApps(true)
  // The 0 is sent on construction, before any fetch, and the 2 after the first fetch. The forced
  // fetch replaces the list again, but after `dispose` nobody reports it.
  expect(phone.callsOf('pushwoosh', 'setTags')).toEqual([[{ installed_apps: '0' }], [{ installed_apps: '2' }]])
})

test.each<[string, SimulatedPhone['platform']['playtime']['getStatus'], string[]]>([
  [
    'has not started',
    async () => ({ isInitialized: false }),
    ['Adjoe sdk is not initialized while fetching installed apps'],
  ],
  ['fails', fails('broken'), ['Failed to check adjoe sdk initialization before fetching installed apps']],
  [
    'is silent',
    never,
    [
      ...[1, 2, 3].map(
        attempt =>
          `Fetching the status of the adjoe sdk timed out after 5000ms (attempt ${attempt}/3), cancelling and retrying`,
      ),
      'Fetching the status of the adjoe sdk failed after 3 retries due to repeated timeouts',
    ],
  ],
])('an SDK that %s is not asked for games, and nobody waits for it', async (_what, getStatus, messages) => {
  const { phone, store } = await openStore('a')
  phone.answer('playtime', 'getStatus', getStatus)
  jest.useFakeTimers()
  const fetch = store.fetchInstalledApps()
  // The length of one attempt. Whoever waits for the fetch is let go after it, even while the
  // silent SDK is still being tried.
  await jest.advanceTimersByTimeAsync(5000)
  await fetch
  expect(store.isLoadingInstalledApps).toBeNull()
  // Time for the second and third attempts: 5000 and 10,000 ms make up the three times 5000 ms
  // after which it gives up.
  await jest.advanceTimersByTimeAsync(10_000)
  jest.useRealTimers()
  expect(errorsOf(phone)).toEqual(messages)
  // `whenReady` ended without a value, so the question for the games was never put.
  expect(phone.callsOf('playtimeStudio', 'getInstalledCampaigns')).toEqual([])
  expect(store).toMatchObject({ isLoadingInstalledApps: null, loadedInstalledApps: false })
})

test('an SDK that takes long to start is waited for, with the games that it offers as with the installed ones', async () => {
  const { phone, store, names } = await openStore('a')
  phone.state.isTosAccepted = true
  phone.answer('playtimeStudio', 'getCampaigns', async () => ({ campaigns: [{ appID: 'b' }] }))
  jest.useFakeTimers()
  // Called once here, so all attempts share one promise that settles 8000 ms from now. The first
  // attempt gives up at 5000 ms, and the second gets the answer 3000 ms after it began. A new
  // delay of 8000 ms for each attempt would let every one of them time out.
  const start = late(8000, { isInitialized: true })()
  phone.answer('playtime', 'getStatus', () => start)
  const offerwall = resolve('OfferwallStore')
  const fetches = Promise.all([store.fetchInstalledApps(), offerwall.fetchOfferwallApps()])
  await jest.advanceTimersByTimeAsync(8000)
  await fetches
  jest.useRealTimers()
  expect([names(), offerwall.allApps.map(({ packageName }) => packageName)]).toEqual([['a'], ['b']])
})

test('known games are good enough after a failure, none are not', async () => {
  const { phone, store, answerWith, names } = await openStore()
  phone.answer('playtimeStudio', 'getInstalledCampaigns', fails('broken'))
  await store.fetchInstalledApps()
  // No games are known, so the failure leaves the list as not loaded, and the unforced fetch below
  // asks again.
  expect(store.hasLoadedInstalledApps()).toBe(false)
  answerWith('a')
  await store.fetchInstalledApps()
  phone.answer('playtimeStudio', 'getInstalledCampaigns', fails('broken'))
  // Has to be forced, because the list now counts as loaded. It fails too, but the known game
  // stays and is good enough.
  await store.fetchInstalledApps(true)
  expect(store.hasLoadedInstalledApps()).toBe(true)
  expect(names()).toEqual(['a'])
  expect(errorsOf(phone)).toEqual(['Could not get installed apps', 'Could not get installed apps'])
})

test('a fetch goes on when the app is left, and a first one that hangs is replaced by a refresh', async () => {
  const { phone, store, answerWith, names } = await openStore()
  phone.answer('playtimeStudio', 'getInstalledCampaigns', never)
  const hanging = store.fetchInstalledApps()
  // Lets the first fetch get as far as the question that never gets an answer, before the answer
  // is changed.
  await settled()
  answerWith('a')
  // The refresh isn't forced by the caller; it forces itself, because a first fetch is running and
  // no game is known. The promise of the hanging fetch has to settle as well.
  await Promise.all([store.refreshInstalledApps(), hanging])
  expect(names()).toEqual(['a'])
  phone.answer('playtimeStudio', 'getInstalledCampaigns', late(10, { campaigns: [{ appID: 'b' }] }))
  const fetch = store.fetchInstalledApps(true)
  // Marking the list as not loaded must not throw away the answer that is still under way.
  store.setHasLoadedInstalledApps(false)
  await fetch
  expect(names()).toEqual(['b'])
})

test('a removed game never comes back, and the notice of it goes by itself', async () => {
  const { phone, store, names } = await openStore('a', 'b')
  await store.fetchInstalledApps()
  expect([...store.getOpenedAppIdsSet(['b', 'c'])]).toEqual(['a', 'b', 'c'])
  jest.useFakeTimers()
  // The spaces around the name are on purpose: the removal trims them and still finds the game.
  store.setSelectedExpiredApp(makePartnerApp({ packageName: ' a ', name: 'Game a' }))
  store.removeSelectedExpiredApp()
  expect(names()).toEqual(['b'])
  expect(store).toMatchObject({
    selectedExpiredApp: undefined,
    removalSnackbarVisible: true,
    removalSnackbarMessage: 'Removed Game a from your game list',
  })
  // The first notice has 1000 ms left when the second begins. The second must get its full 6000
  // ms, so it still shows after 5999 and is gone one millisecond later.
  jest.advanceTimersByTime(5000)
  store.showRemovalSnackbar('Game c')
  jest.advanceTimersByTime(5999)
  expect(store.removalSnackbarVisible).toBe(true)
  jest.advanceTimersByTime(1)
  expect(store.removalSnackbarVisible).toBe(false)
  jest.useRealTimers()

  // False because the game isn't in the list, yet the name is remembered as removed, as the check
  // after the restart shows.
  expect(store.removeInstalledApp('not there', 'Game')).toBe(false)
  expect(store.removeInstalledApp('  ')).toBe(false)
  expect(store.removalSnackbarVisible).toBe(false)
  expect(errorsOf(phone)).toEqual(['removeInstalledApp invalid packageName'])
  // Gives the removed names time to be stored before the app starts anew.
  await settled()
  restartApp()
  const next = resolve('InstalledAppsStore')
  await next.fetchInstalledApps()
  // The SDK still offers both games; the restored names are what keeps the removed one out.
  expect(next.removedInstalledPackageNames).toEqual(['a', 'not there'])
  expect(next.installedApps.map(({ packageName }) => packageName)).toEqual(['b'])
})
