/*
 * Covers how a game is chosen, kept over a restart and explained in the bottom sheet. The store is
 * resolved together with the real stores for the sheet, the offerwall and the installed games, so
 * the checks read those stores as well as the simulated phone. The offerwall's native part is
 * given answers that hang, fail or list campaigns.
 */
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { fails, never } from '@/platform/simulated/SimulatedPhone'
import { makePartnerApp } from '@/testing/records'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startApp } from '@/testing/startApp'

/**
 * Has no rewardedAt on purpose: each call adds its own, since that field decides here whether the
 * task is done.
 */
const task = {
  description: '',
  coins: 5,
  timedCoinsDurationInMin: 0,
  timedCoins: 0,
  isBoostedEvent: true,
  isBoostedEventExpired: false,
}

test('a touched game shows at once, whatever the offerwall makes of it', async () => {
  const { phone } = await startApp()
  const store = resolve('AppDetailsScreenStore')
  const [one, other] = ['a', 'b'].map(packageName => makePartnerApp({ packageName }))
  // This engagement never answers, so the selection can't have waited for it.
  phone.answer('playtimeStudio', 'executeEngagement', never)
  store.onAppDetailClick(one)
  expect(store.selectedApp).toEqual(one)
  // The second one fails, which the store logs without taking the selection back.
  phone.answer('playtimeStudio', 'executeEngagement', fails('broken'))
  store.onAppDetailClick(other)
  await settled()
  expect(store.selectedApp).toEqual(other)
  expect(phone.callsOf('playtimeStudio', 'executeEngagement')).toEqual([
    [{ campaignUUID: 'campaign-a' }, 'engaged'],
    [{ campaignUUID: 'campaign-b' }, 'engaged'],
  ])
  // A call without a game clears the selection; no third engagement is sent.
  store.onAppDetailClick()
  expect(store.selectedApp).toBeUndefined()
})

test('after a restart the chosen game comes from the lists, the installed record first', async () => {
  const { phone } = await startApp()
  phone.state.isTosAccepted = true
  resolve('AppDetailsScreenStore').onAppDetailClick(makePartnerApp({ packageName: 'a' }))
  // Leaves time for the package name to reach storage before the app restarts.
  await settled()
  restartApp()
  const store = resolve('AppDetailsScreenStore')
  await settled()
  // The name survived but the record did not, and both lists are still empty, so there is no game
  // to show yet.
  expect(store).toMatchObject({ selectedAppPackageName: 'a', selectedApp: undefined })
  phone.answer('playtimeStudio', 'getCampaigns', async () => ({ campaigns: [{ appID: 'a', appName: 'offered' }] }))
  await resolve('OfferwallStore').fetchOfferwallApps()
  // The getter finds the record as soon as the offerwall's list holds it, without another click.
  expect(store.selectedApp?.name).toBe('offered')
  phone.answer('playtimeStudio', 'getInstalledCampaigns', async () => ({
    campaigns: [{ appID: 'a', appName: 'installed' }],
  }))
  await resolve('InstalledAppsStore').fetchInstalledApps()
  // The same game is now in both lists, and the installed record wins.
  expect(store.selectedApp?.name).toBe('installed')
})

test('a boosted task explains itself until it is done', async () => {
  await startApp()
  const store = resolve('AppDetailsScreenStore')
  const sheet = resolve('BottomSheetStore')
  store.onClickAdvPlusBoostedTaskInfo({ ...task, rewardedAt: '2024-05-01' }, 60, 10, true, true)
  // With a rewardedAt the task is done, so the sheet is left alone.
  expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED)
  store.onClickAdvPlusBoostedTaskInfo({ ...task, rewardedAt: '' }, 60, 10, true, false)
  expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.ADVANCE_PLUS_BONUS_TIME_LEFT)
  expect(sheet.bottomSheetPayload?.boostedTask).toMatchObject({ timeLeftInS: 60, rewardAmount: 10 })
})

test('each percentage of a playtime boost is told once', async () => {
  await startApp()
  const store = resolve('AppDetailsScreenStore')
  const sheet = resolve('BottomSheetStore')
  // Offers one game with an event for each percentage, named by position, and says whether the
  // sheet opened. It collapses the sheet afterwards, so that one round can't be taken for the
  // next.
  const tells = (...percentages: number[]) => {
    const events = percentages.map((multiplierFactorPercentage, index) => ({
      eventName: `boost ${index}`,
      multiplierFactorPercentage,
      multiplierLevels: 1,
      description: '',
      status: 'Active',
    }))
    const eventConfigs = { timeRewardMultiplierConfig: { isPlaytimeWithMultiplier: true as const, events } }
    store.checkAndShowPlaytimeRewardBoost(makePartnerApp({ eventConfigs }))
    const isShown = sheet.bottomSheetContentState === BottomSheetContentState.PLAYTIME_REWARD_BOOST
    sheet.collapse()
    return isShown
  }
  // The calls run from left to right on the same store. No event tells nothing; 200 is new; 200
  // beside 300 is quiet, as the event looked at is still "boost 0" with 200; 250 differs from the
  // remembered 200 and is told; the same 250 again is not.
  expect([tells(), tells(200), tells(200, 300), tells(250), tells(250)]).toEqual([false, true, false, true, false])
})
