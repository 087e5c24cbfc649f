/*
 * Checks which game gets the booster, when the choice changes and how a started booster runs out.
 * openStore sets up two installed games and a fixed reply of the backend, and the tests then call
 * the store as screens and timers would. To reach a state that would take days, they write the
 * store's fields directly. All but the last run on the real clock.
 */
import type { GameBooster } from '@/data/sources/RewardDataSource'
import { makePartnerApp } from '@/testing/records'
import { setFields } from '@/testing/setFields'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startSignedIn } from '@/testing/startApp'
import { PerGameBoosterState } from '@/util/boosters/perGameBooster'

const { INIT, READY_TO_ACTIVATE, ACTIVATED, COOLDOWN } = PerGameBoosterState
const PATH = '/reward/v1/booster/per-game'
const HOUR = 60 * 60 * 1000
const UNSET = '0001-01-01T00:00:00Z'
const [POOR, RICH, NEW] = ['com.moonactive.coinmaster', 'com.scopely.monopolygo', 'com.king.candycrushsaga']

// The last test switches to fake timers, which would otherwise stay on after it.
afterEach(() => jest.useRealTimers())

/** Two games are installed and have a booster; it is time for a look. */
async function openStore() {
  const { sandbox } = await startSignedIn()
  // Sets the backend's reply for this path; whatever a test leaves out gets the values of a
  // booster that was never started.
  const offer = (...boosters: Partial<GameBooster>[]) =>
    sandbox.fail(PATH, {
      status: 200,
      body: boosters.map(booster => ({
        endTime: UNSET,
        coolDownEndTime: UNSET,
        lastBoostChance: UNSET,
        factor: 2,
        ...booster,
      })),
    })
  // The one in the middle has no installed game and must be passed over.
  offer({ packageId: POOR }, { packageId: 'not installed' }, { packageId: RICH })
  install({ [POOR]: 100, [RICH]: 200 })
  const store = resolve('PerGameBoosterStore')
  const chosen = async () => {
    // Loading goes on after getGameBoosters was called without await, so the choice is read once
    // it has ended.
    while (store.isLoadingBoosters) await settled()
    return store.activeBoosterApp?.packageName
  }
  return { sandbox, store, offer, chosen }
}

/** Each with the coins that it can pay. */
function install(games: Record<string, number>) {
  const installedApps = Object.entries(games).map(([packageName, totalCoinsPossible]) =>
    makePartnerApp({ packageName, totalCoinsPossible }),
  )
  setFields('InstalledAppsStore', { installedApps })
}

test('the installed game that can pay the most is chosen, and another one once a new game is installed', async () => {
  const { store, chosen } = await openStore()
  store.getGameBoosters()
  expect(await chosen()).toBe(RICH)
  store.setButtonState()
  expect(store.boosterState).toBe(READY_TO_ACTIVATE)
  // With both old games noted, NEW alone counts as new. RICH is then excluded, NEW could pay 300
  // but has no booster, and so POOR is chosen with its 100.
  setFields('PerGameBoosterStore', { previousInstalledApps: [POOR, RICH] })
  install({ [POOR]: 100, [RICH]: 200, [NEW]: 300 })
  store.trackSession()
  expect(await chosen()).toBe(POOR)

  // With all games passed over, all may be chosen again.
  setFields('PerGameBoosterStore', { excludedPackageIds: [POOR, RICH] })
  store.getGameBoosters()
  expect(await chosen()).toBe(RICH)
})

test('after a week the choice is made anew, but the store looks only every few seconds', async () => {
  const { store, chosen } = await openStore()
  store.getGameBoosters()
  await chosen()
  const weekAgo = new Date(Date.now() - 7 * 24 * HOUR).toISOString()
  // RICH is excluded as well: that it is chosen again shows that the list was emptied.
  const makeOld = () => setFields('PerGameBoosterStore', { lastRotationDate: weekAgo, excludedPackageIds: [RICH] })
  makeOld()
  store.trackSession()
  expect(store.activeBoosterApp).toBeNull()
  expect(await chosen()).toBe(RICH)
  makeOld()
  store.trackSession()
  // The second look comes within three seconds of the first and ends at once, so the old date
  // stays.
  expect(store.lastRotationDate).toBe(weekAgo)
})

test('with a single game left none is offered', async () => {
  const { store, chosen } = await openStore()
  store.getGameBoosters()
  expect(await chosen()).toBe(RICH)
  install({ [RICH]: 200 })
  store.trackSession()
  expect(store).toMatchObject({ boosterState: INIT, activeBoosterApp: null })
})

test('an activated booster runs out and cools down, also over a restart', async () => {
  const { sandbox, store, chosen } = await openStore()
  store.getGameBoosters()
  await chosen()
  // A press counts only when the booster is ready, and this call brings it from its first state to
  // that one.
  store.setButtonState()
  const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString()
  const booster = {
    packageId: RICH,
    endTime: inHours(1),
    coolDownEndTime: inHours(3),
    factor: 3,
    lastBoostChance: UNSET,
  }
  sandbox.fail(PATH, { status: 200, body: booster })
  store.onButtonClick()
  // The second press comes while the first request is running, and a single POST is expected.
  store.onButtonClick()
  while (store.isRequesting) await settled()
  expect(sandbox.requests.filter(({ method }) => method === 'POST').map(({ body }) => body)).toEqual([
    { packageId: RICH },
  ])
  store.setButtonState()
  expect(store).toMatchObject({ boosterState: ACTIVATED, factor: 3, showActivationSnackbar: true })
  await settled()

  // Half of the booster's hour has passed when the app starts again, so at most 30 minutes are
  // left.
  jest.useFakeTimers({ now: Date.now() + HOUR / 2 })
  restartApp()
  const next = resolve('PerGameBoosterStore')
  await jest.advanceTimersByTimeAsync(1000)
  expect(next.boosterState).toBe(ACTIVATED)
  expect(next.usingTimeLeft).toBeLessThanOrEqual(HOUR / 2)
  // Now the hour is over, but the cooldown lasts until the third one.
  await jest.advanceTimersByTimeAsync(HOUR / 2)
  expect(next).toMatchObject({ boosterState: COOLDOWN, usingTimeLeft: 0, showExpirationSnackbar: true })
  next.dismissExpirationSnackbar()
  // Another tick finds the booster cooling down as before, so the snackbar must not come back.
  await jest.advanceTimersByTimeAsync(1000)
  expect(next.showExpirationSnackbar).toBe(false)
})
