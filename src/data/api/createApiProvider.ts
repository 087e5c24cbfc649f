import type { AxiosInstance } from 'axios'
import { container } from '@/core/container'
import { createHttpClient } from './httpClient'
import { RxAxiosProvider, type RxRemoteProvider } from './RxAxiosProvider'
import { RequestHeaders } from './requestHeaders'

export function createApiProvider(): RxRemoteProvider {
  const client = createHttpClient(container.resolve('Logger'))
  return new RxAxiosProvider(client, createRequestHeaders(client))
}

export function createRequestHeaders(client: AxiosInstance): RequestHeaders {
  return new RequestHeaders(client, container.resolve('HeaderConfigService'), container.resolve('LocalAsyncDataSource'))
}
