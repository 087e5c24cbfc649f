/*
 * Builds the REST and the GraphQL provider from dependencies in the container. Both get their
 * headers from a RequestHeaders, which renews an access token that is about to run out. The REST
 * provider shares one HTTP client with its headers, while the GraphQL provider sends queries
 * through Apollo's own link and needs an HTTP client just for the renewal.
 */
import { ApolloClient, ApolloLink, CombinedGraphQLErrors, HttpLink, InMemoryCache } from '@apollo/client'
import { SetContextLink } from '@apollo/client/link/context'
import { ErrorLink } from '@apollo/client/link/error'
import { AppDependencies } from '@/core/AppDependencies'
import { container } from '@/core/container'
import type { ILogger } from '@/core/ILogger'
import { getBaseUrl } from './BuildConfig'
import { createHttpClient } from './httpClient'
import { RxApolloProvider, type RxRemoteGraphQLProvider } from './RxApolloProvider'
import { RxAxiosProvider, type RxRemoteProvider } from './RxAxiosProvider'
import { RequestHeaders } from './requestHeaders'

/** Shared by all clients, so that clearing it through one of them reaches the others. */
const payoutCache = new InMemoryCache()

export function createApiProvider(): RxRemoteProvider {
  const client = createHttpClient(container.resolve(AppDependencies.Logger))
  return new RxAxiosProvider(client, createRequestHeaders(client))
}

export function createGraphQLApiProvider(): RxRemoteGraphQLProvider {
  const logger = container.resolve(AppDependencies.Logger)
  const requestHeaders = createRequestHeaders(createHttpClient(logger))
  // Runs for each operation, so a query that follows a renewal carries the new token.
  const headers = new SetContextLink(async () => ({ headers: await requestHeaders.load() }))
  // As a function, the address follows a change of the base address without a new client.
  const transport = new HttpLink({ uri: () => `${getBaseUrl()}/payout/v2/options`, includeExtensions: true })
  // The error log stands first in the chain, so it also sees a failure to load the headers; the
  // headers must come before the transport that sends them.
  return new RxApolloProvider(
    new ApolloClient({
      link: ApolloLink.from([createErrorLog(logger), headers, transport]),
      cache: payoutCache,
      devtools: { enabled: false },
    }),
  )
}

function createRequestHeaders(client: ReturnType<typeof createHttpClient>) {
  // Several of these may exist side by side: the renewal under way is kept in their module, so
  // they wait for the same one.
  return new RequestHeaders(
    client,
    container.resolve(AppDependencies.HeaderConfigService),
    container.resolve(AppDependencies.LocalAsyncDataSource),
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
