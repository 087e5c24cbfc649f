import { ApolloClient, ApolloLink, CombinedGraphQLErrors, HttpLink, InMemoryCache } from '@apollo/client'
import { SetContextLink } from '@apollo/client/link/context'
import { ErrorLink } from '@apollo/client/link/error'
import { container } from '@/core/container'
import type { ILogger } from '@/core/ILogger'
import { getBaseUrl } from './BuildConfig'
import { createRequestHeaders } from './createApiProvider'
import { createHttpClient } from './httpClient'
import { RxApolloProvider, type RxRemoteGraphQLProvider } from './RxApolloProvider'

/** Shared by all clients, so that clearing it through one of them reaches the others. */
let payoutCache: InMemoryCache | undefined

export function createGraphQLApiProvider(): RxRemoteGraphQLProvider {
  const logger = container.resolve('Logger')
  const requestHeaders = createRequestHeaders(createHttpClient(logger))
  const headers = new SetContextLink(async () => ({ headers: await requestHeaders.load() }))
  const transport = new HttpLink({ uri: () => `${getBaseUrl()}/payout/v2/options`, includeExtensions: true })
  // Answers are kept whole: the ids of the catalogue's records need not be unique across merchants.
  payoutCache ??= new InMemoryCache({ dataIdFromObject: () => undefined })
  return new RxApolloProvider(
    new ApolloClient({
      link: ApolloLink.from([createErrorLog(logger), headers, transport]),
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
