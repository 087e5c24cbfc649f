import type { AxiosInstance } from 'axios'
import { defer, map, type Observable, type OperatorFunction } from 'rxjs'
import { type Answer, clearAnswers, clearWhatChanged, isCacheable, readThrough } from './answerCache'
import { parseBody } from './httpClient'
import type { RequestHeaders } from './requestHeaders'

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

export class RxAxiosProvider implements RxRemoteProvider {
  constructor(
    private readonly client: AxiosInstance,
    private readonly headers: RequestHeaders,
  ) {}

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
    const answer = await this.send(...request)
    const [, path] = request
    clearWhatChanged(path.startsWith('/') ? path : `/${path}`)
    return answer
  }

  private async send(
    method: 'GET' | 'POST',
    path: string,
    content?: object | null,
    headers?: Record<string, string>,
    needsToken = true,
  ): Promise<Answer> {
    const { status, data } = await this.client.request<string>({
      method,
      url: path,
      data: content ? JSON.stringify(content) : null,
      headers: { ...(await this.headers.load(needsToken)), ...headers },
    })
    return { status, text: data }
  }
}

function parse<T>({ status, text }: Answer): RemoteResponse<T> {
  return { status, data: parseBody(text) as T }
}
