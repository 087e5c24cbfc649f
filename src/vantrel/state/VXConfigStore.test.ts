/*
 * Takes one store through a partial answer, a failure, an empty answer and a full one, so each
 * step starts from the values that the last one left.
 */
import { resolve, startSignedIn } from '@/testing/startApp'

const CONFIGS = '/config/v1/configs'

test('what the backend leaves out counts as nothing, and a failed reading changes nothing', async () => {
  const { sandbox } = await startSignedIn()
  const store = resolve('VXConfigStore')
  sandbox.fail(CONFIGS, { status: 200, body: { quorvanePlaytimeCapCoinPerMinute: 3, welcomeBonus: { amount: 500 } } })
  const values = { coinsPerMinute: 3, maxCoinsPerDay: 0, welcomeBonus: 500, welcomeBonusCurrency: '' }
  const first = store.loadConfigs()
  expect(store.isLoading).toBe(true)
  // Asks again while the first call still runs: both promises resolve, yet the backend sees one
  // request.
  await store.loadConfigs()
  await first
  expect(store).toMatchObject({ ...values, shouldLogMlData: false, isLoading: false })
  expect(sandbox.requests).toHaveLength(1)
  resolve('ApiProvider').clearCache('')
  sandbox.fail(CONFIGS, { status: 500 })
  await store.loadConfigs()
  expect(store).toMatchObject({ ...values, isLoading: false })
  // Unlike the 500, a 204 counts as an answer in which everything is left out, so the values fall
  // to zero.
  sandbox.fail(CONFIGS, { status: 204 })
  await store.loadConfigs()
  expect(store).toMatchObject({ coinsPerMinute: 0, welcomeBonus: 0 })
  resolve('ApiProvider').clearCache('')
  sandbox.recover()
  await store.loadConfigs()
  expect(store).toMatchObject({ coinsPerMinute: 2, maxCoinsPerDay: 240, welcomeBonus: 500, shouldLogMlData: true })
})
