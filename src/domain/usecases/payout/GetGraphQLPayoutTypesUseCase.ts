/*
 * Delivers the payout types sorted by place, ascending. The sorter gets a copy, so even sorting in
 * place would leave the repository's own array untouched.
 */
import { map } from 'rxjs'
import type { GraphQLPayoutRepository } from '@/data/repositories/GraphQLPayoutRepository'
import { getPayoutTypesSortedByPlaceAsc } from '@/util/payout/bestOffers'

export class GetGraphQLPayoutTypesUseCase {
  static readonly needs = ['GraphQLPayoutRepository'] as const

  constructor(private readonly catalogue: GraphQLPayoutRepository) {}

  call(forceRefresh = false) {
    return this.catalogue.getPayoutTypes(forceRefresh).pipe(map(types => getPayoutTypesSortedByPlaceAsc([...types])))
  }
}
