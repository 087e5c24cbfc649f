import { type ApolloClient, gql, type OperationVariables } from '@apollo/client'
import { defer, map, type Observable } from 'rxjs'

/** The queries of the payout catalogue. */
export interface RxRemoteGraphQLProvider {
  executeQuery<T>(query: string, variables?: OperationVariables, options?: { forceRefresh?: boolean }): Observable<T>
  clearCache(): void
}

export class RxApolloProvider implements RxRemoteGraphQLProvider {
  constructor(private readonly client: ApolloClient) {}

  executeQuery<T>(query: string, variables?: OperationVariables, { forceRefresh = false } = {}): Observable<T> {
    return defer(() =>
      this.client.query<T>({
        query: gql(query),
        variables,
        fetchPolicy: forceRefresh ? 'network-only' : 'cache-first',
      }),
    ).pipe(map(({ data }) => data as T))
  }

  clearCache() {
    this.client.cache.reset()
  }
}
