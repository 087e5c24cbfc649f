import { defer, map, type Observable, type OperatorFunction } from 'rxjs'
import { parseJson } from '@/util/parseJson'
import { type Answer, clearAnswers, clearWhatChanged, isCacheable, readThrough } from './answerCache'
import type { BackendClient } from './BackendClient'

export interface RemoteResponse<T> {
  data: T
  status: number
}

/** The JSON requests of the data sources. Fails with `RxAxiosProviderException`. */
export interface RxRemoteProvider {
  get<T>(path: string): Observable<RemoteResponse<T>>
  post<T>(
    path: string,
    body: object | null,
    headers?: Record<string, string>,
    needsToken?: boolean,
  ): Observable<RemoteResponse<T>>
  /** Makes the next reading of every path that begins so reach the backend. */
  clearCache(prefix: string): void
}

/** For data sources that want no more of an answer than its body. */
export function body<T>(): OperatorFunction<RemoteResponse<T>, T> {
  return map(({ data }) => data)
}

/** The same for a list: the backend writes an empty one as null, or sends nothing. */
export function list<T>(): OperatorFunction<RemoteResponse<T[] | null | undefined>, T[]> {
  return map(({ data }) => data ?? [])
}

export class RxAxiosProvider implements RxRemoteProvider {
  static readonly needs = ['BackendClient'] as const

  constructor(private readonly backend: BackendClient) {}

  get<T>(path: string): Observable<RemoteResponse<T>> {
    return defer(() =>
      isCacheable(path) ? readThrough(path, () => this.send('GET', path)) : this.change('GET', path),
    ).pipe(map(parse<T>))
  }

  post<T>(path: string, content: object | null, headers?: Record<string, string>, needsToken?: boolean) {
    return defer(() => this.change('POST', path, content, headers, needsToken)).pipe(map(parse<T>))
  }

  clearCache(prefix: string) {
    clearAnswers(prefix)
  }

  private async change(...request: Parameters<RxAxiosProvider['send']>): Promise<Answer> {
    const [, path] = request
    try {
      return await this.send(...request)
    } finally {
      // Whatever the answer was, or if none came: the backend may have done what it was asked.
      clearWhatChanged(path.startsWith('/') ? path : `/${path}`)
    }
  }

  private async send(
    method: 'GET' | 'POST',
    path: string,
    content?: object | null,
    headers?: Record<string, string>,
    needsToken = true,
  ): Promise<Answer> {
    return this.backend.send({
      method,
      path,
      content: content && JSON.stringify(content),
      headers: { ...(await this.backend.loadHeaders(needsToken)), ...headers },
    })
  }
}

function parse<T>({ status, text }: Answer): RemoteResponse<T> {
  return { status, data: parseJson(text) as T }
}
