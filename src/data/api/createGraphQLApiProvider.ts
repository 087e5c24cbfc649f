/*
 * Makes a new Apollo provider per call and keeps none itself.
 */
import { RxApolloProvider, type RxRemoteGraphQLProvider } from './RxApolloProvider'

export const createGraphQLApiProvider = (): RxRemoteGraphQLProvider => new RxApolloProvider()
