/*
 * Runs GraphQL queries for payout options over the app's own backend client instead of the network
 * access of Apollo. A query passes the error log, then the transport, which loads headers and
 * wraps the backend's answer as a Response for Apollo to parse. Results stay in a cache that
 * belongs to this client.
 */
import { ApolloClient, ApolloLink, CombinedGraphQLErrors, gql, HttpLink, InMemoryCache } from '@apollo/client'
import { ErrorLink } from '@apollo/client/link/error'
import type { Container } from '@/core/container'

const PATH = '/payout/v2/options'

export type PayoutClient = ReturnType<typeof createPayoutClient>

/** Takes the container, as a module that is loaded late may find another one. */
export function createPayoutClient(container: Container) {
  const transport = new HttpLink({
    includeExtensions: true,
    // The address from Apollo is ignored, as PATH is fixed; headers are loaded anew for each
    // request.
    fetch: async (_address, { body } = {}) => {
      const backend = container.resolve('BackendClient')
      const headers = await backend.loadHeaders()
      const answer = await backend.send({ method: 'POST', path: PATH, content: String(body), headers })
      return new Response(answer.text, { status: answer.status })
    },
  })

  // It only logs: as nothing is returned from here, the error still reaches the caller of query.
  const errorLog = new ErrorLink(({ error, operation }) => {
    const logger = container.resolve('Logger')
    const name = operation.operationName ?? 'unknown'
    if (!CombinedGraphQLErrors.is(error)) {
      logger.warn(`GraphQL network error in ${name}`, { error: error.message })
      return
    }
    for (const { message, locations, path } of error.errors) {
      logger.warn(`GraphQL error in ${name}: ${message}`, {
        locations: JSON.stringify(locations),
        path: JSON.stringify(path),
      })
    }
  })

  const client = new ApolloClient({
    link: ApolloLink.from([errorLog, transport]),
    // Answers are kept whole: the ids of the catalogue's records need not be unique across merchants.
    cache: new InMemoryCache({ dataIdFromObject: () => undefined }),
    devtools: { enabled: false },
  })

  return {
    async query<T>(text: string, variables: Record<string, unknown> | undefined, isForced: boolean): Promise<T> {
      // A forced query skips reading the cache, but its result is still written there for later
      // unforced ones.
      const fetchPolicy = isForced ? 'network-only' : 'cache-first'
      const { data } = await client.query<T>({ query: gql(text), variables, fetchPolicy })
      return data as T
    },
    clearCache: () => client.cache.reset(),
  }
}
