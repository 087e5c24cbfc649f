/*
 * Checks how the store shares, keeps and replaces requests. Each call to the faked use case opens
 * a Subject, so a test decides when and in which order the answers arrive.
 */
import { Subject } from 'rxjs'
import type { ExchangeRate } from '@/data/sources/PayoutDataSource'
import { settled } from '@/testing/settled'
import { ExchangeRateStore } from './ExchangeRateStore'

const EURO = { rate: 0.001, currency: 'EUR' }
const DOLLAR = { rate: 0.002, currency: 'USD' }
const requests: Subject<ExchangeRate>[] = []
const call = jest.fn(() => {
  requests.push(new Subject())
  return requests.at(-1)
})
let store: ExchangeRateStore
beforeEach(() => {
  // Clears the recorded calls but keeps the implementation of call.
  jest.clearAllMocks()
  requests.length = 0
  store = new ExchangeRateStore({ call } as never, { error: jest.fn() } as never)
})

test('all who ask share one request, and its answer serves until the next reset', async () => {
  const answers = [store.fetchExchangeRate(true), store.fetchExchangeRate(false)]
  requests[0].next(EURO)
  expect(await Promise.all(answers)).toEqual([EURO, EURO])
  expect(await store.fetchExchangeRate(true)).toBe(EURO)
  // One call for three questions. The first caller passed true, yet false arrives, because
  // membership counts only together with the brand.
  expect(call.mock.calls).toEqual([[false]])
  store.reset()
  store.fetchExchangeRate(false)
  expect(store).toMatchObject({ exchangeRate: EURO, isLoading: true })
  expect(requests).toHaveLength(2)
})

test('a failure reaches all who wait, and no rate stands for it', async () => {
  const answers = [store.fetchExchangeRate(false), store.fetchExchangeRate(false)]
  requests[0].error(new Error('down'))
  await Promise.all(answers.map(answer => expect(answer).rejects.toThrow('down')))
  expect(store).toMatchObject({ exchangeRate: undefined, isLoading: false, hasLoaded: false })
  // The failure cleared the pending request, so asking again starts a second one.
  store.fetchExchangeRate(false)
  expect(requests).toHaveLength(2)
})

test('an answer from before a reset gives way to the newer request', async () => {
  store.fetchExchangeRate(false)
  store.reset()
  store.fetchExchangeRate(false)
  // The first request answers late. By now the pending one is the second, so the euro rate is
  // discarded and loading goes on.
  requests[0].next(EURO)
  await settled()
  expect(store).toMatchObject({ exchangeRate: undefined, isLoading: true })
  requests[1].next(DOLLAR)
  await settled()
  expect(store).toMatchObject({ exchangeRate: DOLLAR, isLoading: false })
})
