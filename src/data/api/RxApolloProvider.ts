/*
 * Sends payout queries to one path and keeps their answers in a map that all instances share. A
 * query looks up its entry, joins a question already under way or starts one, and stores the data
 * when it comes. Headers are loaded before each sending, and both transport failures and errors
 * inside an answer are logged and end in a rejection. Kept answers have no time limit: they stay
 * until a forced refresh or a clearing.
 */
import { defer, type Observable } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import { parseJson } from '@/util/parseJson'
import type { BackendClient } from './BackendClient'

/** The queries of the payout catalogue. */
export interface RxRemoteGraphQLProvider {
  executeQuery<T>(
    query: string,
    variables?: Record<string, unknown>,
    options?: { forceRefresh?: boolean },
  ): Observable<T>
  clearCache(): void
}

const PATH = '/payout/v2/options'

interface GraphQLAnswer {
  data?: unknown
  errors?: { message: string; locations?: unknown; path?: unknown }[] | null
}

interface Entry {
  data?: unknown
  /** For all who ask the same while the answer is under way. */
  question?: Promise<unknown>
}

/** By what is sent, and for all providers: every class that needs one has its own. */
const entries = new Map<string, Entry>()

export class RxApolloProvider implements RxRemoteGraphQLProvider {
  static readonly needs = ['BackendClient', 'Logger'] as const

  constructor(
    private readonly backend: BackendClient,
    private readonly logger: ILogger,
  ) {}

  executeQuery<T>(query: string, variables: Record<string, unknown> = {}, { forceRefresh = false } = {}) {
    // `query PayoutOptions {` gives `PayoutOptions`. Without a name it is undefined, which JSON
    // leaves out and the log shows as `unknown`.
    const [, operationName] = query.match(/^\s*query\s+(\w+)/) ?? []
    // Both the body and the key of the cache, so the same variables in another order count as
    // another question.
    const content = JSON.stringify({ operationName, variables, extensions: {}, query })
    return defer(async () => {
      const entry = entries.get(content) ?? {}
      entries.set(content, entry)
      if (entry.data && !forceRefresh) return entry.data as T
      // A forced refresh, too, joins a question that is already under way.
      entry.question ??= this.ask(content, operationName).finally(() => {
        // Also after a failure, or everyone who asks later would get the same rejection.
        entry.question = undefined
      })
      // If this fails, the data from before stays, and a query without force still gets it.
      entry.data = await entry.question
      return entry.data as T
    })
  }

  /** An answer that is still under way isn't kept either. */
  clearCache() {
    entries.clear()
  }

  private async ask(content: string, operation = 'unknown'): Promise<unknown> {
    const { data, errors } = await this.send(content).catch(error => {
      this.logger.warn(`GraphQL network error in ${operation}`, { error: error.message })
      throw error
    })
    for (const { message, locations, path } of errors ?? []) {
      this.logger.warn(`GraphQL error in ${operation}: ${message}`, {
        locations: JSON.stringify(locations),
        path: JSON.stringify(path),
      })
    }
    // Data that came along with errors is given up.
    if (errors?.length) throw new Error(errors.map(({ message }) => message).join('\n'))
    if (!data) throw new Error(`The answer to ${operation} holds no data`)
    return data
  }

  private async send(content: string): Promise<GraphQLAnswer> {
    const headers = await this.backend.loadHeaders()
    const { text } = await this.backend.send({ method: 'POST', path: PATH, content, headers })
    // When parsing gives nothing, the empty object lets `ask` fail with its own message about
    // missing data.
    return parseJson(text) ?? {}
  }
}
