import { container } from '@/core/container'
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import type { Answer } from '../answerCache'
import { getBaseUrl } from '../BuildConfig'
import type { BackendRequest } from '../httpClient'
import type { HeaderFields } from './headers'

const GUARD_TIME = 1000
const LIFETIME = 5000
const TOO_MANY_REQUESTS: Answer = {
  status: 429,
  text: JSON.stringify({ status: 429, error: 'Too many requests!', message: 'Too many requests!' }),
}

class Cache {
  static readonly Instance = new Cache()

  readonly answers = new Map<string, { answer: Answer; answeredAt: number }>()
  /** Addresses that were asked a moment ago. */
  readonly inFlight = new Set<string>()
}

/** Refuses to ask the same twice within a second; after that, an answer serves for a while. */
export async function executeGetRequest(address: string, headers: HeaderFields): Promise<Answer> {
  const { answers, inFlight } = Cache.Instance
  if (inFlight.has(address)) return TOO_MANY_REQUESTS
  const known = answers.get(address)
  // Also after the clock was set back.
  if (known && Math.abs(Date.now() - known.answeredAt) <= LIFETIME) return known.answer
  answers.delete(address)
  inFlight.add(address)
  setTimeout(() => inFlight.delete(address), GUARD_TIME)
  const answer = await send({ method: 'GET', path: toPath(address), headers })
  answers.set(address, { answer, answeredAt: Date.now() })
  return answer
}

/** The backend wants a body in any case: without fields it is a blank. */
export function executePostRequest(address: string, headers: HeaderFields, fields?: object): Promise<Answer> {
  return send({ method: 'POST', path: toPath(address), headers, content: fields ? JSON.stringify(fields) : ' ' })
}

export const toPath = (address: string) => address.slice(getBaseUrl().length)

/** Here a refusal is an answer like any other; only a lost connection fails. */
async function send(request: BackendRequest): Promise<Answer> {
  try {
    return await container.resolve('BackendClient').send(request)
  } catch (error) {
    const refusal = error instanceof RxAxiosProviderException && error.raw.response
    if (!refusal) throw error
    return { status: refusal.status, text: JSON.stringify(refusal.data) ?? '' }
  }
}
