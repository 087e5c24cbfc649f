import { map } from 'rxjs'
import { addContextToErrors, type Contract } from '@/util/streams'
import type { GraphQLPayoutDataSource } from '../sources/GraphQLPayoutDataSource'

export class GraphQLPayoutRepositoryImpl {
  static readonly needs = ['GraphQLPayoutDataSource'] as const

  constructor(private readonly remote: GraphQLPayoutDataSource) {}

  getPayoutTypes(forceRefresh = false) {
    return this.remote.getPayoutTypes(forceRefresh).pipe(
      map(answer => answer?.payoutOptions?.payoutTypes ?? []),
      addContextToErrors('GraphQLPayoutRepository.getPayoutTypes'),
    )
  }

  getMerchantsByTypeId(id: number, forceRefresh = false) {
    return this.remote.getMerchantsByTypeId(id, forceRefresh).pipe(
      map(({ payoutOptions }) => ({ merchants: payoutOptions.payoutTypes?.[0]?.merchants ?? [] })),
      addContextToErrors('GraphQLPayoutRepository.getMerchantsByTypeId'),
    )
  }
}

export type GraphQLPayoutRepository = Contract<GraphQLPayoutRepositoryImpl>
