/*
 * Checks when payouts unlock and how many level requests a series of refreshes causes, by swapping
 * the backend's level answer between them.
 */
import { resolve, startSignedIn } from '@/testing/startApp'

const LEVEL = '/wallet/v2/loyalty-level-info'

async function openLocker() {
  const app = await startSignedIn()
  return { ...app, locker: resolve('PayoutLockerStore') }
}

test('payouts unlock at the first level, for good', async () => {
  const { locker, sandbox } = await openLocker()
  expect(locker).toMatchObject({ isPayoutsLocked: true, showTabs: false, amount: 0, neededAmount: 5000, progress: 0 })
  const answer = (loyaltyCoins: number, goal = 2000) => ({
    status: 200,
    body: { loyaltyCoins, currentLevel: '', inProgram: true, levels: { bronze: { goal, discount: 0 } } },
  })
  // Despite its name, `fail` also serves a good answer: 500 of 2000 coins make 0.25.
  sandbox.fail(LEVEL, answer(500))
  await locker.forceRefresh()
  expect(locker).toMatchObject({ isPayoutsLocked: true, neededAmount: 2000, progress: 0.25 })
  sandbox.fail(LEVEL, answer(3000))
  await locker.forceRefresh()
  expect(locker).toMatchObject({ isPayoutsLocked: false, progress: 1.5 })
  // The coins drop below the goal, yet the lock stays open. A goal of 0 falls back to 5000.
  sandbox.fail(LEVEL, answer(100, 0))
  await locker.forceRefresh()
  expect(locker).toMatchObject({ isPayoutsLocked: false, showTabs: true, neededAmount: 5000 })
})

test('a refresh reaches the backend, but not again within three seconds unless forced', async () => {
  const { locker, sandbox } = await openLocker()
  const asked = () => sandbox.requestsTo(LEVEL).length
  // The first call marks itself pending before it waits, so the other two are dropped, even the
  // forced one.
  await Promise.all([locker.refresh(), locker.refresh(), locker.forceRefresh()])
  await locker.refresh()
  expect(asked()).toBe(1)
  await locker.forceRefresh()
  expect(asked()).toBe(2)
  // Only the clock moves; the listed timers stay real so that requests can finish. At exactly 3000
  // ms a refresh is allowed again.
  jest.useFakeTimers({
    now: Date.now() + 3000,
    doNotFake: ['setTimeout', 'setImmediate', 'nextTick', 'queueMicrotask'],
  })
  await locker.refresh()
  jest.useRealTimers()
  expect(asked()).toBe(3)
})
