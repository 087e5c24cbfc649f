/*
 * Checks that nothing personal passes from one user to the next on the same phone, while values of
 * the installation stay. Each test first builds a used app, then ends that user by a refused
 * sign-in or by deletion, and lets one shared check compare storage and stores with the earlier
 * user. That check restarts the app itself, so it has to come last.
 */
import { runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startApp } from '@/testing/startApp'
import { makeToken } from '../../sandbox/tokens'

const OF_INSTALLATION = { app_version: '41', app_bundle_version: '7', experiment_id: 'e', is_retarget_user: 'true' }
const OF_USER = { paypal_login_completed_paypal: 'true', user_fraud_status: '64', got_fb_follow_reward: 'true' }

/** A user who has used the app for a while, with what the stores have saved of them. */
async function startUsed() {
  const app = await startApp()
  await resolve('SplashStore').init()
  const storage = resolve('LocalStorageStore')
  for (const [key, value] of Object.entries({ ...OF_INSTALLATION, ...OF_USER, tos_accepted: 'true' })) {
    await storage.saveValue(key, value)
  }
  await resolve('LoggingStore').logNewSession()
  runInAction(() => {
    resolve('WalletStore').hasHadCoins = true
    resolve('StreakStore').shownTutorialScreen = true
  })
  await settled()
  // Taken while the first user is still signed in, to be compared with the id that follows.
  const { user_id } = app.phone.state.values
  return { ...app, user_id, read: (key: string) => storage.getLocalStorageDataValue(key, '') }
}

type App = Awaited<ReturnType<typeof startUsed>>

/** Where the user's sign-in has run out, and the backend refuses to renew it. */
async function startLater() {
  const expired = `Bearer ${makeToken('somebody', 0, 1)}`
  await firstValueFrom(resolve('AuthenticationRepository').saveToken(AsyncStorageKeys.REFRESH_TOKEN, expired))
  restartApp()
  // The stores are there before the new user is.
  resolve('WalletStore')
  await resolve('SplashStore').init()
}

async function expectNewUser({ phone, user_id, read }: App, kept: object) {
  expect(phone.state.values.user_id).not.toBe(user_id)
  expect(await read(AsyncStorageKeys.USER_ID)).toBeTruthy()
  // The key stands beside the value so that a failed comparison names it. A removed value reads as
  // '', the default passed to the storage.
  for (const key of Object.keys(OF_USER)) expect([key, await read(key)]).toEqual([key, ''])
  for (const [key, value] of Object.entries(kept)) expect([key, await read(key)]).toEqual([key, value])
  expect([resolve('WalletStore').hasHadCoins, resolve('LoggingStore').numSessions]).toEqual([false, 1])
  // A second start makes the stores restore from the phone, which would bring back old values that
  // were cleared only in memory.
  restartApp()
  await settled()
  expect([resolve('WalletStore').hasHadCoins, resolve('StreakStore').shownTutorialScreen]).toEqual([false, false])
}

test('whoever follows a user whose sign-in has run out starts with nothing of theirs', async () => {
  const app = await startUsed()
  await startLater()
  await expectNewUser(app, { ...OF_INSTALLATION, tos_accepted: 'true' })
})

test.each([1, 2, 20])('also when the app ends after %s steps of clearing', async steps => {
  const app = await startUsed()
  let left = steps
  app.phone.answer('keyValueStore', 'removeItem', async key => {
    // With 2 steps, the first two removals delete their keys and the third throws, as does every
    // later one until the count is raised.
    if (left-- <= 0) throw new Error('ended')
    delete app.phone.state.values[key]
  })
  await startLater()
  expect(resolve('SplashStore').isInitialized).toBe(false)
  // Lets all removals through again, so the next start has to finish the clearing that was cut
  // short.
  left = Number.POSITIVE_INFINITY
  restartApp()
  await resolve('SplashStore').init()
  await expectNewUser(app, { ...OF_INSTALLATION, tos_accepted: 'true' })
})

test('an account that was deleted is gone at once, though Android keeps the app’s process', async () => {
  const app = await startUsed()
  // Loads the wallet first, so that the empty list expected below isn't merely one that was never
  // loaded.
  await resolve('WalletStore').loadWallet()
  await resolve('UserStore').anonymizeUser()
  expect(app.phone.callsOf('NBNativeDeviceHelper', 'justFinish')).toHaveLength(1)
  // Checked before any restart, since the stores in memory outlive the deletion when the process
  // does.
  expect(resolve('WalletStore').entries).toEqual([])
  await resolve('SplashStore').init()
  // Unlike after a sign-in that has run out, the accepted terms are gone too.
  await expectNewUser(app, { ...OF_INSTALLATION, tos_accepted: '' })
})
