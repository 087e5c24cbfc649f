/*
 * Fetches the payout types, and the merchants of one type, over GraphQL. Both methods take their
 * query from the query builder and send it through ask. That passes no variables, so the type id
 * has to be part of the query text. Unless the caller sets forceRefresh, it goes to the provider
 * as false.
 */
import type { PayoutCatalogueAnswer } from '@/core/payoutCatalogue'
import type { GraphQLQueryBuilder } from '@/util/payout/GraphQLQueryBuilder'
import type { Contract } from '@/util/streams'
import type { RxRemoteGraphQLProvider } from '../api/RxApolloProvider'

export class GraphQLPayoutDataSourceImpl {
  static readonly needs = ['GraphQLApiProvider', 'GraphQLQueryBuilder'] as const

  constructor(
    private readonly api: RxRemoteGraphQLProvider,
    private readonly queries: GraphQLQueryBuilder,
  ) {}

  getPayoutTypes(forceRefresh = false) {
    return this.ask(this.queries.getPayoutTypesQuery(), forceRefresh)
  }

  getMerchantsByTypeId(id: number, forceRefresh = false) {
    return this.ask(this.queries.getPayoutMerchantsQuery(id), forceRefresh)
  }

  private ask(query: string, forceRefresh: boolean) {
    return this.api.executeQuery<PayoutCatalogueAnswer>(query, undefined, { forceRefresh })
  }
}

export type GraphQLPayoutDataSource = Contract<GraphQLPayoutDataSourceImpl>
