import { defer, type Observable } from 'rxjs'
import { container } from '@/core/container'
import type { PayoutClient } from './payoutClient'

/** The queries of the payout catalogue. */
export interface RxRemoteGraphQLProvider {
  executeQuery<T>(
    query: string,
    variables?: Record<string, unknown>,
    options?: { forceRefresh?: boolean },
  ): Observable<T>
  clearCache(): void
}

/** One client for all, loaded with the first query: its library would slow the app's start. */
let loading: Promise<PayoutClient> | undefined

async function loadClient() {
  loading ??= import('./payoutClient').then(({ createPayoutClient }) => createPayoutClient(container))
  try {
    return await loading
  } catch (error) {
    loading = undefined
    throw error
  }
}

export class RxApolloProvider implements RxRemoteGraphQLProvider {
  executeQuery<T>(query: string, variables?: Record<string, unknown>, { forceRefresh = false } = {}): Observable<T> {
    return defer(async () => (await loadClient()).query<T>(query, variables, forceRefresh))
  }

  clearCache() {
    loading?.then(client => client.clearCache())
  }
}
