/*
 * Checks the payout catalogue store in two settings. The first two tests run it inside the started
 * app against the sandbox backend; the later group builds it by hand around a fake use case that
 * answers through RxJS subjects, so a test decides when each answer comes and can look at the
 * store before it does. Both settings clear the merchant caches first, because the cache of merged
 * lists lives outside the store and would carry lists from one test into the next.
 */
import { Subject } from 'rxjs'
import type { GraphQLPayoutType, PayoutMerchant } from '@/core/payoutCatalogue'
import { resolve, startSignedIn } from '@/testing/startApp'
import { GraphQLPayoutStore } from './GraphQLPayoutStore'

const PATH = '/payout/v2/options'

async function openStore() {
  const app = await startSignedIn()
  const store = resolve('GraphQLPayoutStore')
  store.invalidateMerchantsCache()
  return { ...app, store }
}
const answerWith = (...payoutTypes: Partial<GraphQLPayoutType>[]) => ({
  status: 200,
  body: { data: { payoutOptions: { payoutTypes } } },
})
const merchant = (id: number, units = 1000) => ({ id, options: [{ id, place: 1, units }] }) as unknown as PayoutMerchant

test('the types come by their place, and are asked for again only when forced', async () => {
  const { store, sandbox } = await openStore()
  const type = (id: number, place: number) => ({ id, place, image: '', name: '', slug: '', withHeader: false })
  // Ids 2 and 4 share place 1 and keep the order in which they were sent, so places 3, 1, 2, 1
  // come out as ids 2, 4, 3, 1.
  sandbox.fail(PATH, answerWith(type(1, 3), type(2, 1), type(3, 2), type(4, 1)))
  expect((await store.getTypesGraphQL()).map(({ id }) => id)).toEqual([2, 4, 3, 1])
  await store.getTypesGraphQL()
  expect(sandbox.requests).toHaveLength(1)
  sandbox.fail(PATH, { status: 500 })
  await expect(store.getTypesGraphQL(true)).rejects.toThrow('GraphQLPayoutRepository.getPayoutTypes')
  // The failure is thrown before `payoutTypes` is assigned, so the four earlier types stay.
  expect(store.payoutTypes).toHaveLength(4)
})

test('the merchants of a type and of the cash type come with their options', async () => {
  const { store } = await openStore()
  await store.getMerchantsByTypeId(2)
  expect(store).toMatchObject({ isOptionsLoading: false, currentTypeId: 2 })
  // There is an entry for each option, not for each merchant, which is why Amazon comes twice.
  expect(store.optionsWithMerchants.map(({ merchant, option }) => [merchant.name, option.amount])).toEqual([
    ['Amazon', 10],
    ['Google Play', 15],
    ['Amazon', 50],
  ])
  await store.getCashMerchants(1)
  expect(store.optionsWithMerchantsCash[0].merchant.name).toBe('PayPal')
})

describe('with answers that come when they like', () => {
  const answers = new Map<number, Subject<{ merchants: PayoutMerchant[] }>>()
  const answer = (id: number, units?: number) => answers.get(id)?.next({ merchants: [merchant(id, units)] })
  // A new request replaces the subject of its id, so `answer` reaches the latest request for that
  // id.
  const call = jest.fn((id: number) => {
    answers.set(id, new Subject())
    return answers.get(id)
  })
  const logger = { error: jest.fn() }
  // A timer fires only after the waiting promise callbacks, so the store has dealt with an answer
  // by then.
  const settle = () => new Promise(resolve => setTimeout(resolve))
  let store: GraphQLPayoutStore

  beforeEach(() => {
    jest.clearAllMocks()
    store = new GraphQLPayoutStore({} as never, { call } as never, logger as never, { clearCache() {} } as never)
    store.invalidateMerchantsCache()
  })

  test('one for a type that the user has left is dropped', async () => {
    store.getMerchantsByTypeId(1)
    store.getMerchantsByTypeId(2)
    answer(1)
    await settle()
    // Type 2 is current, so the answer for type 1 may touch neither the list nor the loading flag.
    expect(store).toMatchObject({ isOptionsLoading: true, optionsWithMerchants: [] })
    answer(2)
    await settle()
    expect(store.isOptionsLoading).toBe(false)
    expect(store.optionsWithMerchants.map(entry => entry.merchant.id)).toEqual([2])
  })

  test('one that cannot be read is logged, and the list stops loading', async () => {
    store.getMerchantsByTypeId(1)
    // Without `options` the merging throws; `load` catches that and returns undefined.
    answers.get(1)?.next({ merchants: [{ id: 1 } as PayoutMerchant] })
    await settle()
    expect(store.isOptionsLoading).toBe(false)
    expect(logger.error).toHaveBeenCalledWith('GraphQLPayoutStore.getMerchantsByTypeIdGraphQL', expect.any(Error))
  })

  test('new prices replace the old ones, which stay on screen until then', async () => {
    store.getMerchantsByTypeId(1)
    answer(1, 1000)
    await settle()
    // Forced, so that the merge cache is emptied: merchant 1 keeps its id, and the list with 1000
    // units would otherwise be found again.
    store.getMerchantsByTypeId(1, true, false)
    expect(store.optionsWithMerchants[0].option.units).toBe(1000)
    answer(1, 800)
    await settle()
    expect(store.optionsWithMerchants[0].option.units).toBe(800)
  })

  test('each type is fetched ahead once, and again after a failure', async () => {
    store.prefetchAllMerchants([1, 2, 2])
    answer(1)
    answers.get(2)?.error(new Error('down'))
    await settle()
    expect(logger.error).toHaveBeenCalledWith('GraphQLPayoutStore.prefetchAllMerchants (type 2)', expect.any(Error))
    store.prefetchAllMerchants([1, 2])
    // The second 2 of the first round was skipped, as ids are noted before the answer. The failure
    // took 2 off the notes, so only 2 is fetched again.
    expect(call.mock.calls.map(([id]) => id)).toEqual([1, 2, 2])
  })
})
