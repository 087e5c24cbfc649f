import axios, { type AxiosError, type AxiosInstance } from 'axios'
import type { ILogger } from '@/core/ILogger'
import { RxAxiosProviderException, type TransportError } from '@/core/RxAxiosProviderException'
import { BuildConfig } from './BuildConfig'

const TIMEOUT = 10_000

/** Hands bodies on as text and turns every failure into an `RxAxiosProviderException`. */
export function createHttpClient(logger: ILogger, timeout = TIMEOUT): AxiosInstance {
  const client = axios.create({
    baseURL: BuildConfig.ApiUrl,
    allowAbsoluteUrls: false,
    timeout,
    responseType: 'text',
    transformRequest: content => content,
    transformResponse: content => content,
  })
  const fail = (failure: TransportError): never => {
    const { url = 'unknown', method = 'unknown' } = failure.config
    logger.info(`HTTP ${failure.status ?? 'without answer'} ${method.toUpperCase()} ${url}`)
    const traceId = failure.response?.headers['x-request-id']
    if (traceId) logger.info('last_failed_request_trace_id', { traceId: String(traceId) })
    throw new RxAxiosProviderException(failure)
  }
  client.interceptors.response.use(
    answer => {
      const { url, method } = answer.config
      // The sign-in page of a hotel's network comes with status 200, and the backend has heard nothing.
      return isEmptyOrJson(answer.data)
        ? answer
        : fail({ message: 'Not an answer of the backend', config: { url, method } })
    },
    (error: AxiosError<string>) => fail(describe(error)),
  )
  return client
}

function describe({ message, code, status, response, config }: AxiosError<string>): TransportError {
  return {
    message,
    code,
    status: response?.status ?? status,
    response: response && {
      status: response.status,
      data: parseBody(response.data),
      headers: { 'x-request-id': response.headers['x-request-id'] },
    },
    config: { url: config?.url, method: config?.method },
  }
}

const isEmptyOrJson = (text: string) => text.trim() === '' || parseBody(text) !== undefined

/** Nothing for an empty body or one that isn't JSON, such as the page of a gateway on the way. */
export function parseBody<T>(text: string): T | undefined {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
