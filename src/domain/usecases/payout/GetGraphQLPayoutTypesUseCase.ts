import { map } from 'rxjs'
import { AppDependencies } from '@/core/AppDependencies'
import type { GraphQLPayoutRepository } from '@/data/repositories/GraphQLPayoutRepository'
import { getPayoutTypesSortedByPlaceAsc } from '@/util/payout/bestOffers'

export class GetGraphQLPayoutTypesUseCase {
  static readonly needs = [AppDependencies.GraphQLPayoutRepository] as const

  constructor(private readonly catalogue: GraphQLPayoutRepository) {}

  call(forceRefresh = false) {
    return this.catalogue.getPayoutTypes(forceRefresh).pipe(map(types => getPayoutTypesSortedByPlaceAsc([...types])))
  }
}
