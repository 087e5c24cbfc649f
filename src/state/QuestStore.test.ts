import { waitFor } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { QuestMessageType } from '@/core/engagement'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { setClock } from '@/testing/setClock'
import { resolve, startSignedIn } from '@/testing/startApp'
import { RequestStatus } from '@/util/requestStatus'
import { LEVELS } from '../../sandbox/configuration'

const QUESTS = '/game-quest/v2/quests'
const [GAME] = SIMULATED_APPS.filter(({ campaign }) => campaign)

async function openStore(coins = LEVELS.bronze.goal) {
  setClock(new Date('2024-05-01T12:00'))
  const app = await startSignedIn()
  app.sandbox.user.book('manual', coins)
  await resolve('AccountLevelStore').loadAccountLevel()
  const store = resolve('QuestStore')
  const load = async () => {
    await store.loadQuest()
    // It goes on alone.
    await Reflect.get(store, 'questLoad').running
  }
  return { ...app, store, load, asked: () => app.sandbox.requestsTo(QUESTS).length }
}

test('quests are asked for again when they are old, when a game was installed, or after a reset', async () => {
  const { phone, store, load, asked } = await openStore()
  await load()
  expect(store).toMatchObject({
    isQuestsUnlocked: true,
    hasCompletedAllTasks: false,
    loading: RequestStatus.SUCCESSFUL,
  })
  setClock(new Date(Date.now() + 299_999))
  await load()
  expect(asked()).toBe(1)
  setClock(new Date(Date.now() + 1))
  await load()
  expect(asked()).toBe(2)
  phone.install(GAME)
  await resolve('InstalledAppsStore').fetchInstalledApps(true)
  await load()
  expect(asked()).toBe(3)
  expect(store.quests.find(({ appId }) => appId === GAME.packageName)?.imageUrl).toContain('http')
  store.resetLoadingState()
  await load()
  expect(asked()).toBe(4)
})

test('below bronze there are none, until the level is reached', async () => {
  const { sandbox, store, load, asked } = await openStore(LEVELS.bronze.goal - 1)
  await load()
  await load()
  expect(asked()).toBe(0)
  expect(store).toMatchObject({ quests: [], isQuestsUnlocked: false, loading: RequestStatus.SUCCESSFUL })
  sandbox.user.book('manual', 1)
  resolve('ApiProvider').clearCache('')
  await resolve('AccountLevelStore').loadAccountLevel()
  await load()
  expect(asked()).toBe(1)
})

test('quests that cannot be loaded leave the old ones, and messages that cannot don’t matter', async () => {
  const { sandbox, phone, store, load } = await openStore()
  sandbox.fail('/user/v2/message-queue', { status: 500 })
  await load()
  const { quests } = store
  expect(quests.length).toBeGreaterThan(0)
  sandbox.fail(QUESTS, { status: 500 })
  store.resetLoadingState()
  await load()
  expect(store).toMatchObject({ quests, loading: RequestStatus.FAILURE })
  expect(phone.callsOf('crashReporter', 'recordError').map(([, line]) => line)).toEqual([
    'Failed to load messages',
    'Failed to load quests',
  ])
})

test('a completed quest opens no sheet and does not come back, but its coins show', async () => {
  const { sandbox, store, load } = await openStore(5000)
  const wallet = resolve('WalletStore')
  await wallet.loadWallet()
  sandbox.user.book('quest', 100)
  const quest = { id: 'q1', reward: { amount: 100 } }
  sandbox.user.tell('quest_v2', { type: QuestMessageType.DAILY_QUEST_COMPLETED, quest })
  await load()
  expect(store.messages).toEqual([])
  await waitFor(() => expect(wallet.balance).toBe(5100))
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED)
})
