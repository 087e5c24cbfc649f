import { ApolloClient, ApolloLink, CombinedGraphQLErrors, HttpLink, InMemoryCache } from '@apollo/client'
import { ErrorLink } from '@apollo/client/link/error'
import { container } from '@/core/container'
import type { ILogger } from '@/core/ILogger'
import { RxApolloProvider, type RxRemoteGraphQLProvider } from './RxApolloProvider'

const PATH = '/payout/v2/options'

/** Shared by all clients, so that clearing it through one of them reaches the others. */
let payoutCache: InMemoryCache | undefined

export function createGraphQLApiProvider(): RxRemoteGraphQLProvider {
  const backend = container.resolve('BackendClient')
  const transport = new HttpLink({
    includeExtensions: true,
    fetch: async (_address, { body } = {}) => {
      const headers = await backend.loadHeaders()
      const answer = await backend.send({ method: 'POST', path: PATH, content: String(body), headers })
      return new Response(answer.text, { status: answer.status })
    },
  })
  // Answers are kept whole: the ids of the catalogue's records need not be unique across merchants.
  payoutCache ??= new InMemoryCache({ dataIdFromObject: () => undefined })
  return new RxApolloProvider(
    new ApolloClient({
      link: ApolloLink.from([createErrorLog(container.resolve('Logger')), transport]),
      cache: payoutCache,
      devtools: { enabled: false },
    }),
  )
}

function createErrorLog(logger: ILogger): ApolloLink {
  return new ErrorLink(({ error, operation }) => {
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
}
