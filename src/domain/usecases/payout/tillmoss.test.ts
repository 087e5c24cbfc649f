/*
 * Runs the same payout checks for Tillmoss and for the default brand, and compares the paths and
 * the number of requests that reach the sandbox.
 */
import { firstValueFrom } from 'rxjs'
import { loadWithSettings } from '@/testing/loadWithSettings'
import * as fernplay from '@/testing/startApp'

/**
 * The app is loaded a second time under the Tillmoss setting, while the import above keeps the
 * default one.
 */
const tillmoss = loadWithSettings({ FLAVOR: 'tillmoss' }, () => require('@/testing/startApp') as typeof fernplay)

test.each([
  ['Tillmoss', tillmoss, '/payout/v4/request', '/payout/v3/request/voucher-sponsored'],
  ['every other brand', fernplay, '/payout/v3/request', '/payout/v1/request/voucher-sponsored'],
])('%s pays out under its own addresses', async (_brand, { startSignedIn, resolve }, request, voucherRequest) => {
  const { sandbox } = await startSignedIn()
  sandbox.user.book('manual', 100_000)
  await firstValueFrom(resolve('PerformPaypalPayoutUseCase').call({ id: 12, type: 'paypal' }))
  await firstValueFrom(resolve('PerformVoucherPayoutRequest').call({ id: 82, type: 'voucherSponsored' }))
  expect(sandbox.requests.map(({ path }) => path)).toEqual([request, voucherRequest])
})

test.each([
  ['Tillmoss', tillmoss, 1],
  ['every other brand', fernplay, 0],
])('the start of %s asks for the payout types so many times', async (_brand, { startSignedIn, resolve }, times) => {
  const { sandbox } = await startSignedIn()
  // A list left in the cache would hide the requests that are counted here.
  resolve('GraphQLApiProvider').clearCache()
  await resolve('InitializePayoutCacheUseCase').execute()
  await resolve('InitializePayoutCacheUseCase').execute()
  // For Tillmoss the second run sends no further request; elsewhere neither run sends one.
  expect(sandbox.requestsTo('/payout/v2/options')).toHaveLength(times)
})
