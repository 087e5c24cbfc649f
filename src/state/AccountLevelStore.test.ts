/*
 * Checks how the account level store loads, reports, remembers and announces loyalty levels. Most
 * tests run the signed-in app and set the backend's next answer with `sandbox.fail`, which serves
 * for good answers as well as failures. The last one builds the store by hand with stubs, since it
 * needs another brand's settings.
 */
import { of } from 'rxjs'
import { CrashlyticsLogger } from '@/core/CrashlyticsLogger'
import type { KestravaAppEvent } from '@/platform/kestrava'
import type { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { loadWithSettings } from '@/testing/loadWithSettings'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startSignedIn } from '@/testing/startApp'

const PATH = '/wallet/v2/loyalty-level-info'
const levels = {
  bronze: { goal: 1000, discount: 0 },
  silver: { goal: 10_000, discount: 10 },
  gold: { goal: 50_000, discount: 20 },
}
const answerWith = (currentLevel: string, loyaltyCoins: number) => ({
  status: 200,
  body: { currentLevel, loyaltyCoins, inProgram: true, levels },
})
/**
 * Collects the element names from the published analytics events, in the order of sending.
 */
const reachedLevels = (phone: SimulatedPhone) =>
  phone
    .callsOf('kestrava', 'publishEvent')
    .flatMap(([event]) => (event as KestravaAppEvent).dimensions.filter(({ key }) => key === 'kv_element'))
    .map(({ value }) => value)

test('each level is reported when it is first reached, also when several are at once, and not after a restart', async () => {
  const { phone, sandbox } = await startSignedIn()
  // One coin short of the bronze goal: the coins decide, not the level's name, so nothing is
  // reported.
  sandbox.fail(PATH, answerWith('bronze', 999))
  await resolve('AccountLevelStore').loadAccountLevel()
  expect(reachedLevels(phone)).toEqual([])
  sandbox.fail(PATH, answerWith('gold', 50_000))
  // Without this the earlier answer could be served again.
  resolve('ApiProvider').clearCache(PATH)
  await resolve('AccountLevelStore').loadAccountLevel()
  expect(reachedLevels(phone)).toEqual(['bronzeAccountLevel', 'silverAccountLevel', 'goldAccountLevel'])
  // Gives the store time to save its flags; the restarted one must find them, or it would report
  // all three levels again.
  await settled()

  restartApp()
  const store = resolve('AccountLevelStore')
  await store.loadAccountLevel()
  expect(reachedLevels(phone)).toHaveLength(3)
  // Gold has no next level, so its own goal is given.
  expect(store).toMatchObject({ hasReachedGoldBefore: true, previousAccountLevelType: 'gold', nextLevelGoal: 50_000 })
})

test('a load that runs is not waited for; a forced one takes its place; a failure keeps the level', async () => {
  const { sandbox } = await startSignedIn()
  const store = resolve('AccountLevelStore')
  expect(store.nextLevelGoal).toBeUndefined()
  sandbox.fail(PATH, answerWith('silver', 10_000))
  const first = store.loadAccountLevel()
  // Returns at once, as the first load still runs, so there is no level yet.
  await store.loadAccountLevel()
  expect(store.accountLevel).toBeUndefined()
  await store.loadAccountLevel(true)
  // The replaced load's promise must settle too, or its caller would hang.
  await first
  expect([store.isSilverLevel(), store.nextLevelGoal, store.isLoading]).toEqual([true, 50_000, false])

  resolve('ApiProvider').clearCache(PATH)
  // A failed load sets `error` but doesn't touch the level.
  sandbox.fail(PATH, { status: 500 })
  await store.loadAccountLevel()
  expect(store.error).toBeInstanceOf(Error)
  expect([store.isSilverLevel(), store.isLoading]).toEqual([true, false])
})

test('prices are asked for anew once a level sheet closes, and the cash options on demand', async () => {
  const { sandbox } = await startSignedIn()
  const store = resolve('AccountLevelStore')
  await store.loadCashMerchantOptions()
  await settled()
  // The store starts loading the merchants without waiting for them, so the test waits here.
  while (store.isLoadingCashMerchantOptions) await settled()
  expect(store.optionWithMerchantForAccountStatus?.merchant.name).toBe('PayPal')
  // From here on, only requests caused by closing the sheet count.
  sandbox.requests.length = 0
  await store.closeAccountLevelStatusBottomSheet()
  const { payoutTypes } = resolve('GraphQLPayoutStore')
  // Closing doesn't wait for the merchants either. One request for the types and one for each type
  // are due.
  while (sandbox.requests.length <= payoutTypes.length) await settled()
  expect(sandbox.requestsTo('/payout/v2/options')).toHaveLength(1 + payoutTypes.length)
})

test('Tillmoss greets the first level with a tutorial and each later one with a sheet', async () => {
  // The brand is a setting that the store's imports read, so the module is loaded under the
  // changed settings.
  const { AccountLevelStore } = loadWithSettings(
    { FLAVOR: 'tillmoss' },
    () => require('./AccountLevelStore') as typeof import('./AccountLevelStore'),
  )
  // The first silver opens the tutorial, the repeated one shows nothing, and the change to gold
  // queues the sheet.
  const answers = ['', 'silver', 'silver', 'gold']
  const useCase = { call: () => of(answerWith(answers.shift() ?? '', 0).body) }
  const sheet = { setBottomSheetContentWithQueue: jest.fn() }
  const store = new AccountLevelStore(
    useCase as never,
    {} as never,
    sheet as never,
    {} as never,
    new CrashlyticsLogger(),
  )
  const seen: [boolean, number][] = []
  while (answers.length) {
    await store.loadAccountLevel()
    // Noted before the tutorial is closed, so that each pair shows what this load did.
    seen.push([store.showTutorial, sheet.setBottomSheetContentWithQueue.mock.calls.length])
    store.closeTutorial()
  }
  expect(seen).toEqual([
    [false, 0],
    [true, 0],
    [false, 0],
    [false, 1],
  ])
})
