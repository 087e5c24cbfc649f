import type { ILogger } from '@/core/ILogger'
import { RxAxiosProviderException, type TransportError } from '@/core/RxAxiosProviderException'
import { parseJson } from '@/util/parseJson'
import type { Answer } from './answerCache'
import { BuildConfig } from './BuildConfig'
import { compareClocks } from './backendClock'

export interface BackendRequest {
  method: 'GET' | 'POST'
  path: string
  content?: string | null
  headers: Record<string, string>
}

const TIMEOUT = 10_000

/** Those on the way and on the phone don't know what makes an answer stale; the app's own one does. */
const PAST_CACHES = { 'Cache-Control': 'no-cache' }

/** Brings bodies as text and turns every failure into an `RxAxiosProviderException`. */
export async function sendRequest(request: BackendRequest, logger: ILogger, timeout = TIMEOUT): Promise<Answer> {
  const outcome = await transmit(request, timeout)
  if ('text' in outcome) return outcome
  const { method, path: url } = request
  logger.info(`HTTP ${outcome.status ?? 'without answer'} ${method} ${url}`)
  const traceId = outcome.response?.headers['x-request-id']
  if (traceId) logger.info('last_failed_request_trace_id', { traceId })
  throw new RxAxiosProviderException({ ...outcome, config: { url, method } })
}

type Failure = Omit<TransportError, 'config'>

/** Not by `fetch`, which on a phone is made of this and takes each answer on a detour over a file. */
function transmit({ method, path, content, headers }: BackendRequest, timeout: number): Promise<Answer | Failure> {
  return new Promise(resolve => {
    const call = new XMLHttpRequest()
    call.open(method, `${BuildConfig.ApiUrl}/${path.replace(/^\/+/, '')}`)
    for (const [name, value] of Object.entries({ ...headers, ...PAST_CACHES })) call.setRequestHeader(name, value)
    call.timeout = timeout
    const sentAt = Date.now()
    call.onload = () => resolve(readAnswer(call, sentAt))
    call.ontimeout = () => resolve({ message: `No answer within ${timeout} ms`, code: 'ETIMEDOUT' })
    // Comes last, and also when the browser was told to stop loading.
    call.onloadend = () => resolve({ message: 'No connection', code: 'ERR_NETWORK' })
    call.send(content)
  })
}

function readAnswer(call: XMLHttpRequest, sentAt: number): Answer | Failure {
  const { status, responseText: text } = call
  if (status < 200 || status > 299) {
    const header = (name: string) => call.getResponseHeader(name) ?? undefined
    const headers = { 'x-request-id': header('x-request-id'), date: header('date') }
    const response = { status, data: parseJson<object>(text), headers }
    return { message: `Request failed with status code ${status}`, code: 'ERR_STATUS', status, response }
  }
  // The sign-in page of a hotel's network comes with status 200, and the backend has heard nothing.
  if (!isEmptyOrJson(text)) return { message: 'Not an answer of the backend' }
  compareClocks(call.getResponseHeader('date'), sentAt)
  return { status, text }
}

const isEmptyOrJson = (text: string) => text.trim() === '' || parseJson(text) !== undefined
