/*
 * Runs the offerwall's store against a simulated phone and, where somebody is signed in, a sandbox
 * backend. A test starts the app, resolves the store, prepares SDK answers with phone.answer or
 * backend failures with sandbox.fail, and then compares the store's fields with the calls, errors
 * and notices that were recorded. Tests about timeouts and countdowns switch to fake timers once
 * the app has started, so waiting work moves on as they advance the clock. A prepared answer holds
 * for the calls made after it, which lets a test change it halfway through.
 */
import { when } from 'mobx'
import { map } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { KestravaAdEvent } from '@/platform/kestrava'
import { fails, late, never, type SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { compareSpeed } from '@/testing/compareSpeed'
import { errorsOf } from '@/testing/errorsOf'
import { makePartnerApp } from '@/testing/records'
import { setFields } from '@/testing/setFields'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startApp, startSignedIn } from '@/testing/startApp'
import { mapAdjoeAppsToPartnerApps } from '@/util/games/mapStudioAppToPartnerApp'

// Without this, fake timers would outlast the test that turned them on, and the next one would
// begin with a clock that stands still.
afterEach(() => jest.useRealTimers())

/**
 * callsOf gives the arguments of each call as a list, with the category in second place. The whole
 * list is kept, so that a test can compare the name and the payload too.
 */
const alarmsOf = (phone: SimulatedPhone) =>
  phone.callsOf('NBNativeLogger', 'reportLog').filter(([, category]) => category === 'alarm')
/**
 * The appID comes out as the packageName of the mapped game, and the type offerwall counts as
 * playtime: two names give playtimeAppsLength 2 and advanceAppsLength 0.
 */
const campaigns = (...packageNames: string[]) => ({
  campaigns: packageNames.map(appID => ({ appID, campaignType: 'offerwall' })),
})

describe('the games of the offerwall', () => {
  /** The clock stands still but for what a test lets pass. */
  async function openStore() {
    // The app starts on the real clock. The fake one takes over afterwards, so what the store sets
    // going from then on waits for the test to advance it.
    const { phone } = await startApp()
    phone.state.isTosAccepted = true
    jest.useFakeTimers()
    const store = resolve('OfferwallStore')
    // Changes the answer for later requests; one that is already waiting keeps the answer it was
    // asked with.
    const answerWith = (answer: () => Promise<ReturnType<typeof campaigns>>) =>
      phone.answer('playtimeStudio', 'getCampaigns', answer)
    const shown = () => store.allApps.map(({ packageName }) => packageName)
    // shown and asked are functions, so that each check reads the state of that moment and not the
    // one at the start.
    return { phone, store, answerWith, shown, asked: () => phone.callsOf('playtimeStudio', 'getCampaigns').length }
  }

  test('are fetched once for all who ask, and anew when forced, while the old ones stay', async () => {
    const { phone, store, answerWith, shown, asked } = await openStore()
    answerWith(late(300, campaigns('a', 'b')))
    // Not awaited here: the answer takes 300 ms of a clock that moves only in the next step, so
    // awaiting at once would hang.
    const ends = Promise.all([store.fetchOfferwallApps(), store.fetchOfferwallApps()])
    await jest.advanceTimersByTimeAsync(300)
    await ends
    // Neither of the first two calls nor this one is forced. The second joins the running fetch,
    // and this one finds the games loaded, so the SDK is asked a single time.
    await store.fetchOfferwallApps()
    expect(asked()).toBe(1)
    expect(store).toMatchObject({ loadedApps: true, isLoadingApps: null, playtimeAppsLength: 2, advanceAppsLength: 0 })
    // Two callers share one fetch and so one alarm. Its time is a text of three digits beginning
    // with 3, as the answer took 300 ms, and the counts are texts as well.
    expect(alarmsOf(phone)).toEqual([
      [
        'adjoe_load_ad_finish',
        'alarm',
        'info',
        { time: expect.stringMatching(/^3\d\d/), playtime: '2', advance: '0', advance_plus: '0' },
      ],
    ])

    answerWith(late(300, campaigns('c')))
    store.fetchOfferwallApps(true)
    // One millisecond before the answer the old list must still be there: a forced fetch replaces
    // the games when it succeeds, not when it begins.
    await jest.advanceTimersByTimeAsync(299)
    expect(shown()).toEqual(['a', 'b'])
    await jest.advanceTimersByTimeAsync(1)
    expect(shown()).toEqual(['c'])
  })

  test('are given up after three attempts at an SDK that never answers', async () => {
    const { phone, store, answerWith, asked } = await openStore()
    answerWith(never)
    const onEnd = jest.fn()
    store.fetchOfferwallApps().then(onEnd)
    // Three attempts of 5000 ms each end at 15,000 ms. At 14,999 the third is under way and the
    // caller still waits; the next millisecond ends it.
    await jest.advanceTimersByTimeAsync(14_999)
    expect(asked()).toBe(3)
    expect(onEnd).not.toHaveBeenCalled()
    await jest.advanceTimersByTimeAsync(1)
    expect(onEnd).toHaveBeenCalled()
    const timedOut = (attempt: number) =>
      `Fetching offerwall apps timed out after 5000ms (attempt ${attempt}/3), cancelling and retrying`
    // One message per attempt and one for giving up. 'Could not get partner apps from Adjoe' isn't
    // among them, so running out of attempts doesn't reach the store's error callback, unlike an
    // SDK that answers with an error.
    expect(errorsOf(phone)).toEqual([
      timedOut(1),
      timedOut(2),
      timedOut(3),
      'Fetching offerwall apps failed after 3 retries due to repeated timeouts',
    ])
    expect(store).toMatchObject({ loadedApps: false, isLoadingApps: null })
  })

  test('come from the attempt that is answered in time, not from one that is answered late', async () => {
    const { store, answerWith, shown } = await openStore()
    // The first attempt is cut off at 5000 ms, before its answer at 6000. The second starts at
    // 5000 with the answer set in the meantime and gets it at 8000.
    answerWith(late(6000, campaigns('late')))
    store.fetchOfferwallApps()
    await jest.advanceTimersByTimeAsync(4000)
    answerWith(late(3000, campaigns('in time')))
    // Now at 6000 ms, when the answer of the first attempt would arrive: it must not fill the
    // list.
    await jest.advanceTimersByTimeAsync(2000)
    expect(shown()).toEqual([])
    await jest.advanceTimersByTimeAsync(2000)
    expect(shown()).toEqual(['in time'])
  })

  test('stay after a failure, which is final until somebody asks again', async () => {
    const { phone, store, answerWith, shown, asked } = await openStore()
    answerWith(late(0, campaigns('a')))
    store.fetchOfferwallApps()
    await jest.advanceTimersByTimeAsync(0)
    answerWith(fails('SDK broken'))
    store.fetchOfferwallApps(true)
    // Twenty seconds are more than three attempts could take. Still there are two requests, one
    // per fetch, so an error isn't retried the way a timeout is.
    await jest.advanceTimersByTimeAsync(20_000)
    expect(asked()).toBe(2)
    expect(errorsOf(phone)).toEqual(['Could not get partner apps from Adjoe'])
    expect(alarmsOf(phone).map(([name]) => name)).toEqual(['adjoe_load_ad_finish', 'adjoe_load_ad_fail'])
    // The failed fetch takes loadedApps back to false although the games of the earlier one stay.
    // A later call therefore asks the SDK again even without force.
    expect(store).toMatchObject({ loadedApps: false, isLoadingApps: null })
    expect(shown()).toEqual(['a'])
  })

  test('are those of the newest fetch: one that was replaced or broken off changes nothing', async () => {
    const { phone, store, answerWith, shown } = await openStore()
    answerWith(late(1000, campaigns('old')))
    const first = store.fetchOfferwallApps()
    await jest.advanceTimersByTimeAsync(500)
    answerWith(late(1000, campaigns('new')))
    const second = store.fetchOfferwallApps(true)
    // The clock stands at 500 ms and the first answer is due at 1000, so this ends only because
    // being replaced resolves the promise of the older fetch.
    await first
    // The very promise that the caller got, not a wrapper around it: fetchOfferwallApps has to
    // hand on what the load returns.
    expect(store.isLoadingApps).toBe(second)
    // Now at 1499 ms. The old answer was due at 1000 and has left no trace; the new one, asked for
    // at 500, lands at 1500.
    await jest.advanceTimersByTimeAsync(999)
    expect(shown()).toEqual([])
    await jest.advanceTimersByTimeAsync(1)
    expect(shown()).toEqual(['new'])

    // The app goes to the background and comes back.
    answerWith(fails('too late'))
    const broken = store.fetchOfferwallApps(true)
    store.resetLoadingState()
    // The reset settles the promise of the fetch it breaks off, and the error of that fetch is
    // dropped without being logged.
    await broken
    expect(store).toMatchObject({ loadedApps: false, isLoadingApps: null })
    expect(errorsOf(phone)).toEqual([])
    answerWith(late(0, campaigns('fresh')))
    store.fetchOfferwallApps(true)
    await jest.advanceTimersByTimeAsync(0)
    expect(shown()).toEqual(['fresh'])
  })
})

test('what is left of the longest promotion counts down once its game is there', async () => {
  const { phone } = await startApp()
  phone.state.isTosAccepted = true
  jest.useFakeTimers()
  // The end is given as a text of milliseconds, 2500 from now on the clock that stands still.
  const promotion = { boostFactor: 2, endTime: String(Date.now() + 2500) }
  phone.answer('playtimeStudio', 'getCampaigns', async () => ({ campaigns: [{ appID: 'a', promotion }] }))
  const store = resolve('OfferwallStore')
  store.fetchOfferwallApps()
  const left: number[] = []
  for (let second = 0; second < 4; second++) {
    // The first round advances by 0, which just lets the fetch finish and the countdown show its
    // first value; the later ones advance by a full second.
    await jest.advanceTimersByTimeAsync(second && 1000)
    left.push(store.promotionEndsIn)
  }
  // The fourth value would be 2500 - 3000 = -500 and is held at 0. Reaching 0 also clears the
  // interval, so no timer is left.
  expect(left).toEqual([2500, 1500, 500, 0])
  expect(store).toMatchObject({ globalPromoFactor: null, longestRunningPromotion: null })
  expect(jest.getTimerCount()).toBe(0)
})

describe('a game that shows', () => {
  const seen = (phone: SimulatedPhone) => ({
    events: phone.callsOf('kestrava', 'publishEvent').map(([event]) => event as KestravaAdEvent),
    engagements: phone.callsOf('playtimeStudio', 'executeEngagement'),
  })

  test('is reported once, and again after a reset', async () => {
    const { phone } = await startApp()
    const store = resolve('OfferwallStore')
    const look = (...packageNames: string[]) =>
      store.handleOfferwallImpression(
        packageNames.map((packageName, index) => ({ item: makePartnerApp({ packageName }), index })),
      )
    // The second look passes a and b again, built by new calls of makePartnerApp, so a game must
    // be recognised by more than being the same object. Only c is new.
    look('a', 'b')
    look('a', 'b', 'c')
    await settled()
    // The place in the list travels as the amount of the event's value: 0, 1 and 2.
    expect(seen(phone).events.map(({ bundleId, placement, value }) => [bundleId, placement, value?.amount])).toEqual([
      ['a', 'discover', 0],
      ['b', 'discover', 1],
      ['c', 'discover', 2],
    ])
    expect(seen(phone).engagements[2]).toEqual([{ campaignUUID: 'campaign-c' }, 'default'])
    store.resetImpressions()
    look('a')
    // Checked without waiting: the event is published before look returns.
    expect(seen(phone).events).toHaveLength(4)
  })

  test('is not reported without its place in the list', async () => {
    const { phone } = await startApp()
    // A missing place stops both reports, the event and the engagement, and leaves an error in the
    // log instead.
    resolve('OfferwallStore').handleOfferwallImpression([{ item: makePartnerApp(), index: null }])
    expect(seen(phone)).toEqual({ events: [], engagements: [] })
    expect(errorsOf(phone)).toEqual(['Could not log impression'])
  })
})

test('500 games are taken in, and looked through for new ones, in a few times what reading them from a text takes', async () => {
  const { phone } = await startApp()
  const { campaigns: offered } = await phone.platform.playtimeStudio.getCampaigns({})
  // Repeats the simulated campaigns in turn until there are 500, each with an appID of its own, so
  // that none passes for another when impressions are compared.
  const games = Array.from({ length: 500 }, (_, index) => ({
    ...offered[index % offered.length],
    appID: `game-${index}`,
  }))
  const store = resolve('OfferwallStore')
  const look = () => store.handleOfferwallImpression(store.allApps.map((item, index) => ({ item, index })))
  const takeIn = () => {
    setFields('OfferwallStore', { allPartnerApps: mapAdjoeAppsToPartnerApps(games) })
    expect([store.playtimeAppsLength > 0, store.globalPromoFactor]).toEqual([true, 2])
    look()
  }
  // The first run reports all 500 impressions. The measured runs then search for new games among
  // 500 known ones and find none, which is where comparing each with each would show.
  takeIn()
  // Measured against a copy through JSON in the same process, so the limit is a ratio and doesn't
  // hang on how fast the machine is.
  expect(compareSpeed(takeIn, () => JSON.parse(JSON.stringify(games)))).toBeLessThan(5)
})

describe('starting a game', () => {
  test.each([
    ['', 'openInStore'],
    ['2024-05-01T10:00:00Z', 'openInstalledCampaign'],
  ] as const)('installed "%s" calls %s, once at a time', async (installDate, operation) => {
    const { phone } = await startApp()
    phone.answer('playtimeStudio', operation, late(10, undefined))
    const store = resolve('OfferwallStore')
    const app = makePartnerApp({ installDate })
    const first = store.launchApp(app)
    expect(store.isLaunching).toBe(true)
    // The first launch still waits its 10 ms, so this press is turned away. It carries no error,
    // which tells it apart from a launch that failed.
    expect(await store.launchApp(app)).toEqual({ success: false })
    expect(await first).toEqual({ success: true })
    expect(phone.calls.filter(call => /^open/.test(call.operation)).map(call => call.operation)).toEqual([operation])
    phone.answer('playtimeStudio', operation, fails('gone'))
    expect(await store.launchApp(app)).toEqual({ success: false, error: expect.any(Error) })
    expect(errorsOf(phone)).toEqual(['Could not execute engaged click'])
    // The user reads of the failure, not of the press while another game opens.
    expect(phone.callsOf('notices', 'toast')).toHaveLength(1)
  })

  // The ten seconds free the button, not the launch: at 10,000 ms isLaunching is false while the
  // promise is open, and at 12,000 it still resolves with success.
  test('is possible again after ten seconds, and one that takes longer hasn’t failed', async () => {
    const { phone } = await startApp()
    const store = resolve('OfferwallStore')
    jest.useFakeTimers()
    phone.answer('playtimeStudio', 'openInStore', late(12_000, undefined))
    const slow = store.launchApp(makePartnerApp())
    await jest.advanceTimersByTimeAsync(10_000)
    expect(store.isLaunching).toBe(false)
    await jest.advanceTimersByTimeAsync(2000)
    expect(await slow).toEqual({ success: true })

    phone.answer('playtimeStudio', 'openInStore', never)
    // This launch gets no answer at all. After ten seconds it must neither block the next one nor
    // show a notice.
    store.launchApp(makePartnerApp())
    await jest.advanceTimersByTimeAsync(10_000)
    phone.answer('playtimeStudio', 'openInStore', late(0, undefined))
    const next = store.launchApp(makePartnerApp())
    await jest.advanceTimersByTimeAsync(0)
    expect(await next).toEqual({ success: true })
    expect(phone.callsOf('notices', 'toast')).toEqual([])
  })
})

test('the welcome bonus is looked up once, and again only after a failure; once granted it shows', async () => {
  const { sandbox } = await startSignedIn()
  const store = resolve('OfferwallStore')
  const path = '/reward/v1/welcome-bonus'
  sandbox.fail(path, { status: 500 })
  await store.getReceivedWelcomeBonus()
  expect(store).toMatchObject({ loadedWelcomeBonus: false, isLoadingWelcomeBonus: null })
  sandbox.recover()
  // Two calls at once make one request, and the call after them makes none. With the failed one
  // before, that is two in total.
  await Promise.all([store.getReceivedWelcomeBonus(), store.getReceivedWelcomeBonus()])
  await store.getReceivedWelcomeBonus()
  expect(sandbox.requestsTo(path)).toHaveLength(2)
  expect(store).toMatchObject({ isWelcomeBonusReceived: false, welcomeBonusCoins: 500 })

  const sheet = resolve('BottomSheetStore')
  store.requestWelcomeBonus()
  // Setting the fields, reloading the wallet and opening the sheet happen in one callback, so once
  // the new balance has arrived the other two are done.
  await when(() => resolve('WalletStore').balance === 500)
  expect(store.isWelcomeBonusReceived).toBe(true)
  expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.WELCOME_BONUS)
})

test('two quick presses ask for one welcome bonus, and one whose answer got lost is told like any other', async () => {
  const { sandbox, phone } = await startSignedIn()
  const store = resolve('OfferwallStore')
  sandbox.fail('/reward/v1/welcome-bonus', { status: 500 })
  // Both the request and the lookup that follows it fail here, so nothing shows that the bonus was
  // granted, and the user gets the one notice counted below.
  await store.requestWelcomeBonus()
  sandbox.recover()
  const grant = resolve('RequestWelcomeBonusUseCase')
  // Taken before the spy replaces it, so that the mock can run the real request.
  const { call } = grant
  const lose = () => {
    throw new Error('no connection')
  }
  // The request reaches the backend and the bonus is granted, but its answer turns into an error
  // on the way back. The store has to find the bonus by looking it up.
  jest.spyOn(grant, 'call').mockImplementation(() => call.call(grant).pipe(map(lose)))
  await Promise.all([store.requestWelcomeBonus(), store.requestWelcomeBonus()])
  await when(() => resolve('WalletStore').balance === 500)
  // One POST from the failed attempt and one for the two quick presses together.
  expect(sandbox.requests.filter(({ method }) => method === 'POST')).toHaveLength(2)
  expect(resolve('BottomSheetStore').bottomSheetContentState).toBe(BottomSheetContentState.WELCOME_BONUS)
  expect(phone.callsOf('notices', 'toast')).toHaveLength(1)
  expect(store).toMatchObject({ isWelcomeBonusReceived: true, welcomeBonusCoins: 500 })
})

describe('push messages', () => {
  test('are enabled for the signed-in user and the test group; a failure disables them', async () => {
    const { phone } = await startSignedIn()
    phone.state.values.user_id = 'test-user'
    const store = resolve('OfferwallStore')
    await store.enablePushwoosh()
    expect(
      phone.calls.filter(({ service }) => service === 'pushwoosh').map(({ operation, args }) => [operation, ...args]),
    ).toEqual([
      ['init', { pw_appid: '', project_number: '' }],
      ['setUserId', 'test-user'],
      ['register'],
      ['setTags', { test_group_id: '7' }],
    ])
    expect(store.isPushwooshEnabled).toBe(true)
    expect(JSON.stringify(phone.callsOf('NBNativeLogger', 'reportLog'))).not.toContain('simulated-push-token')
    phone.answer('pushwoosh', 'register', fails('refused'))
    // The flag was true before; a refused registration must set it back and not leave the old
    // value.
    await store.enablePushwoosh()
    expect(store.isPushwooshEnabled).toBe(false)
  })

  test('go by e-mail too if the user wants that, who is told to the service once', async () => {
    const { phone } = await startApp()
    const store = resolve('OfferwallStore')
    // Without the opt-in nothing is sent. Of the two calls after it the first sends the address
    // and the second finds it already told, which makes one call in all.
    await store.setEmailToPushWoosh('a@b.cd')
    phone.state.values.opt_in_for_email = 'true'
    await store.setEmailToPushWoosh('a@b.cd')
    await store.setEmailToPushWoosh('a@b.cd')
    expect(phone.callsOf('pushwoosh', 'setEmails')).toEqual([['a@b.cd']])
  })
})

test('Facebook hears of each revenue message, whatever becomes of the others', async () => {
  const { phone, sandbox } = await startSignedIn()
  const message = (value: number, eventName = 'revenueScore') => ({ type: 'fb', eventName, value })
  // The second message has another name and is left out. The first makes the logger throw, and yet
  // 3 and 4 must follow.
  sandbox.user.messages.fb_events = [message(1), message(2, 'other'), message(3), message(4)]
  phone.answer('appEventsLogger', 'logPurchase', amount => {
    if (amount === 1) throw new Error('refused')
  })
  await resolve('OfferwallStore').sendRevenueEventsToFacebook()
  expect(phone.callsOf('appEventsLogger', 'logPurchase')).toEqual([
    [1, 'EUR'],
    [3, 'EUR'],
    [4, 'EUR'],
  ])
  // The failure is logged for the single message; the store's own message about retrieving them
  // doesn't appear, so the error hasn't ended the whole run.
  expect(errorsOf(phone)).toEqual(['Failed to send revenue event to Facebook'])
})

test('the usage permission and the games that were tried are known again after a restart', async () => {
  const { phone } = await startApp()
  phone.state.isUsageAccessGranted = true
  const store = resolve('OfferwallStore')
  await store.checkUsagePermissionAccepted()
  for (const name of ['a', 'b', 'a']) store.setClickedAppForPotentialInstall(name)
  // The fields must have been written before the restart, and after it the new store needs the
  // same pause to read them back.
  await settled()
  restartApp()
  const next = resolve('OfferwallStore')
  await settled()
  expect(next).toMatchObject({ usagePermissionAccepted: true, clickedAppsForPotentialInstall: ['a', 'b', 'a'] })
  phone.answer('playtimeStudio', 'getPermissions', fails('SDK broken'))
  // A check that fails keeps the last known answer, here the one read from storage.
  await next.checkUsagePermissionAccepted()
  expect(next).toMatchObject({ usagePermissionAccepted: true, isCheckingUsagePermission: false })
})
