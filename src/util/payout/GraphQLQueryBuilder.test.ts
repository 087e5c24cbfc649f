/*
 * Sends both of the builder's queries through the provider that a signed-in app resolves and
 * compares the field names of the answers, in their order, with fixed lists. The id of the second
 * payout type in the first answer feeds the second query, so the two requests have to run in this
 * order. A separate group of cases checks ids that must be refused before any query text exists.
 */
import { firstValueFrom } from 'rxjs'
import type { PayoutCatalogueAnswer } from '@/core/payoutCatalogue'
import { resolve, startSignedIn } from '@/testing/startApp'

const ask = async (query: string) => {
  const answer = resolve('GraphQLApiProvider').executeQuery<PayoutCatalogueAnswer>(query)
  return (await firstValueFrom(answer)).payoutOptions.payoutTypes
}
const fieldsOf = (record: object) => Object.keys(record).join(' ')

test('the backend answers both queries with every field that the app reads', async () => {
  await startSignedIn()
  const builder = resolve('GraphQLQueryBuilder')
  const types = await ask(builder.getPayoutTypesQuery())
  expect(types.map(({ slug }) => slug)).toEqual(['cash', 'gift-cards', 'best-offers'])
  expect(fieldsOf(types[0])).toBe('id image name place slug withHeader')

  const [giftCards, ...others] = await ask(builder.getPayoutMerchantsQuery(types[1].id))
  expect(others).toEqual([])
  const [merchant] = giftCards.merchants ?? []
  expect(fieldsOf(merchant)).toBe(
    'description id image name place promotionImage provider providerId providerName type options',
  )
  expect(fieldsOf(merchant.options[0])).toBe(
    'affiliateLink amount conditionLink conditions ctaOne currency id image name place type units voucherTos loyaltyLevels',
  )
  expect(fieldsOf(merchant.options[0].loyaltyLevels[0])).toBe('available discount name units')
})

// The text would close the argument list and add a selection of its own. 1e21 is whole but beyond
// the safe integers, and a template would write it as "1e+21".
test.each(['1) { payoutTypes { id } } other: payoutOptions(payoutTypeId: 2', 1.5, 1e21, Number.NaN, undefined])(
  '%p does not get into a query',
  id => {
    expect(() => resolve('GraphQLQueryBuilder').getPayoutMerchantsQuery(id as number)).toThrow(
      /^A payout type id is a whole number/,
    )
  },
)
