/*
 * Checks in a started app that bonus animations seen once stay seen after a restart, and that the
 * store gets ready even when its memory can't be read. Each test reads the store through
 * openStore(), which waits until earlier marks are restored.
 */
import { when } from 'mobx'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startApp } from '@/testing/startApp'

const GAME = 'games.cometcats'

async function openStore() {
  const store = resolve('VXGamesDashboardStore')
  await when(() => store.isHydrated)
  return store
}

test('each animation plays once for every installation of a game, also after a restart', async () => {
  await startApp()
  const store = await openStore()
  expect(store.shouldPlayInstallBonusAnimation(GAME, 'May', false)).toBe(false)
  expect(store.shouldPlayInstallBonusAnimation(GAME, '', true)).toBe(false)
  expect(store.shouldPlayInstallBonusAnimation(GAME, 'May', true)).toBe(true)
  store.markInstallBonusAnimationSeen(GAME, 'May')
  // The two kinds of animation are remembered apart: the mark for the install bonus leaves the
  // urgent one unseen.
  expect(store.shouldPlayUrgentBonusAnimation(GAME, 'May', true)).toBe(true)
  // Lets the mark reach the phone's storage, from which the restarted app has to read it.
  await settled()
  restartApp()
  const next = await openStore()
  expect(next.shouldPlayInstallBonusAnimation(GAME, 'May', true)).toBe(false)
  expect(next.shouldPlayInstallBonusAnimation(GAME, 'June', true)).toBe(true)
  expect(next.shouldPlayUrgentBonusAnimation(GAME, 'May', true)).toBe(true)
})

test('the dashboard does not wait for a memory that cannot be read', async () => {
  const { phone } = await startApp()
  // Has to be set before the store is made, as its constructor starts the reading.
  phone.answer('keyValueStore', 'getItem', fails('disk broken'))
  const store = await openStore()
  expect(store.shouldPlayUrgentBonusAnimation(GAME, 'May', true)).toBe(true)
  expect(phone.callsOf('crashReporter', 'recordError')[0][1]).toBe('Could not makePersistable GamesDashboardStore')
})
