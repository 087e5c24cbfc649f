/*
 * Plays the streak store against a simulated phone and a sandbox backend under a clock that the
 * tests set. `openStore` signs in a user with two streaks and enough coins for the bronze level;
 * the tests then queue messages, load, leave and come back. Leaving is `resetLoadingState`, a
 * restart is `restartApp` followed by resolving the store again. Expectations cover the requests
 * made, the state of the store and the sheet that opens.
 */
import { waitFor } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { type QueueMessage, StreakMessageType, type StreakTask } from '@/core/engagement'
import { WalletEntryType } from '@/core/walletEntries'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { late } from '@/platform/simulated/SimulatedPhone'
import { makePartnerApp, makeWalletEntry } from '@/testing/records'
import { setClock } from '@/testing/setClock'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startSignedIn } from '@/testing/startApp'
import { LEVELS } from '../../sandbox/configuration'
import type { StreakStore } from './StreakStore'

const STREAKS = '/game/v1/daily-streak'
const { COLLAPSED, DAILY_STREAK_TASK_COMPLETED } = BottomSheetContentState
const { DAILY_STREAK_FAILED, DAILY_STREAK_COMPLETED, DAILY_STREAK_TASK_COMPLETED: TASK_COMPLETED } = StreakMessageType

/**
 * The day is written as text with a time and zone, which the store has to parse before it can
 * compare days.
 */
const message = (type: string, day = '2024-05-01', amount = 100): QueueMessage => {
  const reward = { type: 'money', claimed: true, value: { currency: 'coins', amount } }
  return { type, task: { day: `${day} 00:00:00 +0000 UTC`, reward } as StreakTask }
}

/**
 * The default lands exactly on the bronze goal, which unlocks streaks; one coin less keeps them
 * locked.
 */
async function openStore(coins = LEVELS.bronze.goal) {
  // Set before the app starts, so that the sign-in and both streaks belong to 1 May.
  setClock(new Date('2024-05-01T12:00'))
  const app = await startSignedIn()
  const { user } = app.sandbox
  user.book('manual', coins)
  user.engagement.startStreak('games.one')
  user.engagement.startStreak('games.two')
  const sheet = resolve('BottomSheetStore')
  return { ...app, user, store: resolve('StreakStore'), sheet }
}

test('a user of the bronze level gets their streaks, once until the app comes back', async () => {
  const { sandbox, phone, store } = await openStore()
  // The second call joins the running load, and the one after it finds the load done: three calls,
  // one request.
  await Promise.all([store.loadStreaks(), store.loadStreaks()])
  await store.loadStreaks()
  expect(sandbox.requestsTo(STREAKS)).toHaveLength(1)
  expect(phone.callsOf('crashReporter', 'log')).toContainEqual(['streaks: send usage'])
  expect(store.streaks.map(({ appId }) => appId)).toEqual(['games.one', 'games.two'])
  // Three streaks allowed less two running leaves one free slot.
  expect(store).toMatchObject({
    isStreaksUnlocked: true,
    hasCompletedAllTasks: false,
    maxStreaks: 3,
    freeStreakSlots: 1,
  })
  const apps = ['a', 'b', 'c'].map(packageName => makePartnerApp({ packageName }))
  store.promotedApps = ['b']
  // Three places less two streaks leave room for one app, and the promoted "b" goes ahead of "a".
  expect(store.getRecommendedAppsToShow(apps).map(({ packageName }) => packageName)).toEqual(['b'])

  const collected = makeWalletEntry({ type: WalletEntryType.DAILY_TASK_COMPLETED, extra: { appId: 'games.one' } })
  // Open rewards of 1400 and the 10 from the completed task make 1410; the second wallet entry is
  // no streak reward and adds nothing.
  expect(store.getTotalCoins('games.one', [collected, makeWalletEntry()])).toBe(50 * 28 + 10)
  store.resetLoadingState()
  // The reset alone makes the store ask again; the cache is emptied too, so that the question gets
  // as far as the backend.
  resolve('ApiProvider').clearCache('')
  await store.loadStreaks()
  expect(sandbox.requestsTo(STREAKS)).toHaveLength(2)
})

test('below bronze nothing is asked for or reported, and what was unlocked once stays so', async () => {
  const { sandbox, store } = await openStore(LEVELS.bronze.goal - 1)
  await store.loadStreaks()
  // Sorted because the two questions go out together, in no promised order.
  expect(sandbox.requests.map(({ path }) => path.split('?')[0]).sort()).toEqual([
    '/config/v1/configs',
    '/wallet/v2/loyalty-level-info',
  ])
  // An empty list counts as loaded, and `every` is true for it, hence `hasCompletedAllTasks`.
  expect(store).toMatchObject({
    streaks: [],
    isStreaksUnlocked: false,
    hasCompletedAllTasks: true,
    loadedStreaks: true,
  })
  // The first call leaves a lasting mark, which the second doesn't remove.
  store.setStreaksUnlocked(true)
  store.setStreaksUnlocked(false)
  expect(store.isStreaksUnlocked).toBe(true)
})

// Each of the four requests behind a load fails in turn; the store counts as loaded all the same
// and doesn't ask again until it is reset.
test.each(['/config/v1/configs', '/wallet/v2/loyalty-level-info', STREAKS, '/user/v2/message-queue'])(
  'a failure of %s is logged, and the load ends',
  async path => {
    const { sandbox, phone, store } = await openStore()
    sandbox.fail(path, { status: 500 })
    await store.loadStreaks()
    expect(phone.callsOf('crashReporter', 'recordError').map(([, line]) => line)).toEqual(['Failed to load streaks'])
    expect(store).toMatchObject({ loading: false, loadedStreaks: true })
    // Another question may still wait for its answer.
    await late(50, undefined)()
  },
)

test('completed tasks are told of in one sheet, also after a restart', async () => {
  const { user, store, sheet } = await openStore()
  user.tell('daily_streak', message(DAILY_STREAK_FAILED))
  // The later day comes first on purpose: the summary has to sort. From 1 to 4 May is 4 days, and
  // 200 and 100 make 300.
  user.tell('daily_streak', message(TASK_COMPLETED, '2024-05-04', 200))
  user.tell('daily_streak', message(DAILY_STREAK_COMPLETED))
  user.tell('daily_streak', message(TASK_COMPLETED, '2024-05-01'))
  await store.loadStreaks()
  expect(sheet.bottomSheetContentState).toBe(DAILY_STREAK_TASK_COMPLETED)
  // Gives the store time to write its messages down before the restart reads them.
  await settled()
  restartApp()
  const next = resolve('StreakStore')
  // The backend hands messages out once, so what this store tells of comes from its own storage.
  await next.loadStreaks()
  const summary = { consecutiveDays: 4, totalReward: 300, totalCompletedTasks: 2 }
  expect(next.getNextStreakTaskCompletionBottomSheetData()).toEqual(summary)
  resolve('BottomSheetStore').collapse()
  next.onClosedTasksCompletionBottomSheet()
  // Closing also drops the message about the whole streak that stood between the two tasks, and no
  // further sheet opens.
  expect(next.messages).toEqual([])
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(COLLAPSED)
})

describe('who comes back', () => {
  const leave = (store: StreakStore) => store.resetLoadingState()
  const unread = (store: StreakStore) => store.getNextStreakTaskCompletionBottomSheetData()?.totalReward

  test('is not told the same once more, and sees the coins in the wallet', async () => {
    const { user, store } = await openStore()
    // Loaded before the coins are booked, so the new balance can appear only through the reload
    // that showing the sheet sets off.
    await resolve('WalletStore').loadWallet()
    user.book('dailyStreakTaskCompletion', 300)
    user.tell('daily_streak', message(TASK_COMPLETED, '2024-05-01', 300))
    await store.loadStreaks()
    expect(unread(store)).toBe(300)
    store.onShownTasksCompletedBottomSheet()
    await waitFor(() => expect(resolve('WalletStore').balance).toBe(user.wallet.balance.amount))
    leave(store)
    await store.loadStreaks()
    expect(unread(store)).toBeUndefined()
  })

  test('is told what was on its way when they left', async () => {
    const { user, store } = await openStore()
    // Leaves while the messages are being handed out: the load is cancelled, but its messages
    // still have to arrive.
    jest.spyOn(user, 'takeMessages').mockImplementationOnce(() => {
      leave(store)
      return [message(TASK_COMPLETED)]
    })
    await store.loadStreaks()
    // The cancelled load ends its promise early, so the messages may come in after it.
    await waitFor(() => expect(unread(store)).toBe(100))
  })

  test('finds the streak moved on by what they have just played', async () => {
    const { phone, user, store } = await openStore()
    const [game] = SIMULATED_APPS
    phone.state.isUsageAccessGranted = true
    phone.install(game)
    // With just this game left, `hasCompletedAllTasks` depends on it alone.
    user.engagement.streaks = []
    user.engagement.startStreak(game.packageName)
    await store.loadStreaks()
    leave(store)
    setClock(new Date('2024-05-01T12:10'))
    phone.play(game.packageName, 400)
    // The play is reported before the streaks are asked for, so this one load brings both the
    // finished task and its message.
    await store.loadStreaks()
    expect(store.hasCompletedAllTasks).toBe(true)
    expect(unread(store)).toBe(50)
  })
})

test('the icon moves on the first load of each day, until it is pressed', async () => {
  const { store } = await openStore()
  const load = async (time: string) => {
    setClock(new Date(time))
    // Without the reset the later loads would end at once and never reach the check of the day.
    store.resetLoadingState()
    await store.loadStreaks()
    // Read before the press, which stops the icon.
    const isMoving = store.shouldShowMainAppBarIconAnimation
    store.onClickedMainAppBarStreakIcon()
    return isMoving
  }
  expect([await load('2024-05-01T12:00'), await load('2024-05-01T23:59'), await load('2024-05-02T00:00')]).toEqual([
    true,
    false,
    true,
  ])
})
