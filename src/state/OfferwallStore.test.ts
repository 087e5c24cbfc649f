import { fails, late, never, type SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'

afterEach(() => jest.useRealTimers())

const errorsOf = (phone: SimulatedPhone) => phone.callsOf('crashReporter', 'recordError').map(([, message]) => message)
const alarmsOf = (phone: SimulatedPhone) =>
  phone.callsOf('NBNativeLogger', 'reportLog').filter(([, category]) => category === 'alarm')
const campaigns = (...packageNames: string[]) => ({
  campaigns: packageNames.map(appID => ({ appID, campaignType: 'offerwall' })),
})

describe('the games of the offerwall', () => {
  /** The clock stands still but for what a test lets pass. */
  async function openStore() {
    const { phone } = await startApp()
    phone.state.isTosAccepted = true
    jest.useFakeTimers()
    const store = resolve('OfferwallStore')
    const answerWith = (answer: () => Promise<ReturnType<typeof campaigns>>) =>
      phone.answer('playtimeStudio', 'getCampaigns', answer)
    const shown = () => store.allApps.map(({ packageName }) => packageName)
    return { phone, store, answerWith, shown, asked: () => phone.callsOf('playtimeStudio', 'getCampaigns').length }
  }

  test('are fetched once for all who ask, and anew when forced, while the old ones stay', async () => {
    const { phone, store, answerWith, shown, asked } = await openStore()
    answerWith(late(300, campaigns('a', 'b')))
    const ends = Promise.all([store.fetchOfferwallApps(), store.fetchOfferwallApps()])
    await jest.advanceTimersByTimeAsync(300)
    await ends
    await store.fetchOfferwallApps()
    expect(asked()).toBe(1)
    expect(store).toMatchObject({ loadedApps: true, isLoadingApps: null, playtimeAppsLength: 2, advanceAppsLength: 0 })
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
    await jest.advanceTimersByTimeAsync(14_999)
    expect(asked()).toBe(3)
    expect(onEnd).not.toHaveBeenCalled()
    await jest.advanceTimersByTimeAsync(1)
    expect(onEnd).toHaveBeenCalled()
    const timedOut = (attempt: number) =>
      `Fetching offerwall apps timed out after 5000ms (attempt ${attempt}/3), cancelling and retrying`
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
    answerWith(late(6000, campaigns('late')))
    store.fetchOfferwallApps()
    await jest.advanceTimersByTimeAsync(4000)
    answerWith(late(3000, campaigns('in time')))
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
    await jest.advanceTimersByTimeAsync(20_000)
    expect(asked()).toBe(2)
    expect(errorsOf(phone)).toEqual(['Could not get partner apps from Adjoe'])
    expect(alarmsOf(phone).map(([name]) => name)).toEqual(['adjoe_load_ad_finish', 'adjoe_load_ad_fail'])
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
    await first
    expect(store.isLoadingApps).toBe(second)
    await jest.advanceTimersByTimeAsync(999)
    expect(shown()).toEqual([])
    await jest.advanceTimersByTimeAsync(1)
    expect(shown()).toEqual(['new'])

    // The app goes to the background and comes back.
    answerWith(fails('too late'))
    const broken = store.fetchOfferwallApps(true)
    store.resetLoadingState()
    await broken
    expect(store).toMatchObject({ loadedApps: false, isLoadingApps: null })
    expect(errorsOf(phone)).toEqual([])
    answerWith(late(0, campaigns('fresh')))
    store.fetchOfferwallApps(true)
    await jest.advanceTimersByTimeAsync(0)
    expect(shown()).toEqual(['fresh'])
  })
})
