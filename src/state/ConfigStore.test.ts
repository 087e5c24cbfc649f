/*
 * Checks that a failed load keeps the countries of the one before.
 */
import { resolve, startSignedIn } from '@/testing/startApp'

test('the countries come from the backend, and stay when it fails', async () => {
  const { sandbox } = await startSignedIn()
  const store = resolve('ConfigStore')
  const path = '/config/v1/configs'
  sandbox.fail(path, { status: 200, body: { partnerOfferWallCountries: ['DE'] } })
  await store.getPartnerOfferWallCountriesConfig()
  // Without this the second call could be answered from the cache and never meet the failure.
  resolve('ApiProvider').clearCache(path)
  sandbox.fail(path, { status: 500 })
  await store.getPartnerOfferWallCountriesConfig()
  expect(store.partnerOfferWallCountries).toEqual(['DE'])
})
