/*
 * Follows the booster through its life, from the request through its run and cooldown to the next
 * one, and checks the offerwall's promotions that count beside it. The backend's answers carry
 * times relative to now, and the tests move the clock or pick times in the past instead of
 * waiting. Fields of neighbouring stores are set directly to bring about the situation that a test
 * needs.
 */
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { makePartnerApp } from '@/testing/records'
import { setFields } from '@/testing/setFields'
import { resolve, startSignedIn } from '@/testing/startApp'
import { RequestStatus } from '@/util/requestStatus'

const PATH = '/reward/v1/booster'
const HOUR = 60 * 60 * 1000

// Some tests switch to fake timers and would otherwise pass them on to the next.
afterEach(() => jest.useRealTimers())

async function openStore() {
  const { sandbox } = await startSignedIn()
  // Without this the payouts count as locked, and loading the booster would return before it asks
  // the backend, as the test for users who can not cash out shows.
  setFields('AccountLevelStore', { hasReachedBronzeBefore: true })
  return { sandbox, store: resolve('BoosterRewardStore') }
}
/**
 * Both times count from the call, and a negative one lies in the past. The cooldown is measured
 * from now too, not from the end of the booster.
 */
const boosterFor = (milliseconds: number, cooldown: number, factor = 3) => ({
  status: 200,
  body: {
    endTime: new Date(Date.now() + milliseconds).toISOString(),
    coolDownEndTime: new Date(Date.now() + cooldown).toISOString(),
    factor,
  },
})

test('a started booster runs out, cools down and is there again, and the user hears of its end', async () => {
  const { sandbox, store } = await openStore()
  setFields('InstalledAppsStore', { installedApps: ['a', 'b'].map(packageName => makePartnerApp({ packageName })) })
  sandbox.fail(PATH, boosterFor(HOUR, 2 * HOUR))
  const request = store.onBoosterButtonPressed()
  // Pressed again while the first request runs; the backend is to see one request.
  store.onBoosterButtonPressed()
  // Switched before the answer is awaited, because the store starts its one-second ticker when the
  // answer arrives, and that ticker has to be a fake one. The functions left real are those that
  // the pending request may need to finish.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  await request
  expect(sandbox.requestsTo(PATH).map(({ body }) => body)).toEqual([{ ba: ['a', 'b'] }])
  expect(store.applyAdjoeBoosterRewardRequestResult).toBe(RequestStatus.SUCCESSFUL)
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.BOOSTER_REWARD)
  const state = () => [store.isBoosterActive, store.isBoosterOnCooldown, store.showExpirationSnackbar]
  expect(state()).toEqual([true, false, false])
  expect(store.promotionDetails).toEqual({ provider: 'quorvane', factor: 3 })
  // The extra second makes sure that a tick falls after the end. That tick finds the booster still
  // active from the one before and the cooldown running, which is what raises the snackbar.
  jest.advanceTimersByTime(HOUR + 1000)
  expect(state()).toEqual([false, true, true])
  store.dismissExpirationSnackbar()
  jest.advanceTimersByTime(HOUR)
  expect(state()).toEqual([false, false, false])
  // The factor of 3 stays after the booster is over, so promoType still says tripleBoost, while
  // promotionDetails also asks for a running booster.
  expect(store).toMatchObject({ endsIn: 0, cooldownEndsIn: 0, promoType: 'tripleBoost', promotionDetails: undefined })
})

test('the booster is asked for by its kind, not twice in ten seconds, but again after a failure', async () => {
  const { sandbox, store } = await openStore()
  sandbox.fail(PATH, { status: 500 })
  await store.loadAdjoeBoosterReward()
  // A failure still makes the state known, and with no time left on any booster it can be started.
  // It does not count as a fresh answer, so the next load asks again.
  expect(store.isAvailable).toBe(true)
  sandbox.fail(PATH, boosterFor(-1, HOUR))
  await store.loadAdjoeBoosterReward()
  // The booster was already over when it was first heard of. It was never active here, so there is
  // no end to announce.
  expect(store).toMatchObject({ isBoosterOnCooldown: true, isAvailable: false, showExpirationSnackbar: false })
  resolve('ApiProvider').clearCache('')
  await store.loadAdjoeBoosterReward()
  // The two are the failed request and the one that was answered; the third load came too soon
  // after that answer.
  expect(sandbox.requestsTo(`${PATH}?rewardType=adjoePlaytime`)).toHaveLength(2)
})

test('without a booster the next one is news', async () => {
  const { store } = await openStore()
  // Before the first answer the store does not know how the booster stands, and isBoosterSeen is
  // null, which is not the false that the dialog waits for.
  expect([store.isAvailable, store.canShowBoosterDialog]).toEqual([false, false])
  await store.loadAdjoeBoosterReward()
  expect([store.isAvailable, store.canShowBoosterDialog, store.boosterFactor]).toEqual([true, true, 0])
  store.setBoosterSeen()
  expect(store.canShowBoosterDialog).toBe(false)
})

test('users who can not cash out yet have no booster', async () => {
  const { sandbox } = await startSignedIn()
  const store = resolve('BoosterRewardStore')
  await store.loadAdjoeBoosterReward()
  expect(sandbox.requests).toEqual([])
  // Being locked is separate from being available: isAvailable looks at time and loading, not at
  // payouts.
  expect([store.isAvailable, store.isBoosterLocked]).toEqual([true, true])
})

test('a promotion of the offerwall counts while no booster runs, and is told once', async () => {
  const { store } = await openStore()
  // The dialog may show although no promotion runs, because the user has not been told of one yet.
  expect([store.isPromotionRunning, store.canShowPromoDialog, store.promotionDetails]).toEqual([false, true, undefined])
  const offer = (promoStartDate: number) => {
    const promoEndDate = String(Date.now() + HOUR)
    const promotion = { promoFactor: 2, promoStartDate: String(promoStartDate), promoEndDate }
    setFields('OfferwallStore', { allPartnerApps: [makePartnerApp(promotion)] })
  }
  // Began an hour ago, so the moment of telling lies after its start and the dialog is not due
  // again.
  offer(Date.now() - HOUR)
  expect(store).toMatchObject({ promoType: 'weekendBoost', promotionDetails: { provider: 'adjoe', factor: 2 } })
  store.setPromoDialogShown()
  expect([store.canShowPromoDialog, store.lastSeenPromoFactor]).toEqual([false, 2])
  // The clock moves on by a second so that the new promotion starts strictly later than the moment
  // the user was last told.
  jest.useFakeTimers({ now: Date.now() + 1000 })
  offer(Date.now())
  expect(store.canShowPromoDialog).toBe(true)
})
