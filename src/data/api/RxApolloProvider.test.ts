/*
 * Runs payout queries against the sandbox backend and counts the requests that reach it, which
 * shows when the cache answered. The other cases cover errors in the answer, a refused token and a
 * clearing while a query is under way.
 */
import { firstValueFrom } from 'rxjs'
import { resolve, startSignedIn } from '@/testing/startApp'

const QUERY = 'query PayoutOptions { payoutOptions { payoutTypes { id slug } } }'
const PATH = '/payout/v2/options'
const ask = (query = QUERY, forceRefresh = false) =>
  firstValueFrom(
    resolve('GraphQLApiProvider').executeQuery<Record<string, unknown>>(query, undefined, { forceRefresh }),
  )

test('a query is answered from the cache until a refresh is forced', async () => {
  const { sandbox } = await startSignedIn()
  // The cache belongs to the module and not to a provider, so the counts below need it emptied
  // first.
  resolve('GraphQLApiProvider').clearCache()
  await ask()
  const answer = await ask()
  expect(answer).toMatchObject({ payoutOptions: { payoutTypes: [{ id: 1, slug: 'cash' }, {}, {}] } })
  expect(sandbox.requestsTo(PATH)).toHaveLength(1)
  expect(sandbox.requestsTo(PATH)[0].headers.authorization).toMatch(/^Bearer /)
  await ask(QUERY, true)
  expect(sandbox.requestsTo(PATH)).toHaveLength(2)
})

test('each error of an answer is logged, and the query fails', async () => {
  const { sandbox, phone } = await startSignedIn()
  const errors = [{ message: 'one' }, { message: 'two' }]
  // Errors come with status 200 here, so the request itself succeeds and the query fails on its
  // content.
  sandbox.fail(PATH, { status: 200, body: { errors } })
  await expect(ask(QUERY, true)).rejects.toThrow()
  sandbox.fail(PATH, { status: 502 })
  await expect(ask(QUERY, true)).rejects.toThrow()
  // The first failure gives a warning for each of its two errors and none about the network. The
  // 502 gives the line of the request and one network warning.
  expect(phone.callsOf('crashReporter', 'log')).toEqual([
    ['[WARN] GraphQL error in PayoutOptions: one'],
    ['[WARN] GraphQL error in PayoutOptions: two'],
    ['HTTP 502 POST /payout/v2/options'],
    ['[WARN] GraphQL network error in PayoutOptions'],
  ])
})

test('an answer may say outright that it holds no errors', async () => {
  const { sandbox } = await startSignedIn()
  sandbox.fail(PATH, { status: 200, body: { data: { payoutOptions: [] }, errors: null } })
  await expect(ask(QUERY, true)).resolves.toEqual({ payoutOptions: [] })
})

test('a query whose token is refused goes out again with a new one', async () => {
  const { sandbox } = await startSignedIn()
  // Two hours on, the backend takes the token as run out, while the phone's own clock hasn't
  // moved.
  sandbox.clock.ahead = 2 * 60 * 60 * 1000
  await ask(QUERY, true)
  const [refused, renewed] = sandbox.requestsTo(PATH).map(({ headers }) => headers.authorization)
  expect(renewed).toMatch(/^Bearer /)
  expect(renewed).not.toBe(refused)
})

test('equal questions at the same time share an answer, which a clearing meanwhile keeps from being used again', async () => {
  const { sandbox } = await startSignedIn()
  const both = Promise.all([ask(QUERY, true), ask(QUERY, true)])
  // Both queries have subscribed by now and share one entry. The clearing takes that entry out of
  // the map, so its answer still reaches both but is not found by the next query.
  resolve('GraphQLApiProvider').clearCache()
  const [one, other] = await both
  expect(one).toBe(other)
  expect(sandbox.requestsTo(PATH)).toHaveLength(1)
  await ask()
  expect(sandbox.requestsTo(PATH)).toHaveLength(2)
})
