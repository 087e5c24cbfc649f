import type { HeaderFields } from './headers'

export interface Answer {
  status: number
  /** The body as it came, so that an answer can be read more than once. */
  text: string
}

const GUARD_TIME = 1000
const LIFETIME = 5000
const TOO_MANY_REQUESTS: Answer = {
  status: 429,
  text: JSON.stringify({ status: 429, error: 'Too many requests!', message: 'Too many requests!' }),
}

class Cache {
  static readonly Instance = new Cache()

  readonly answers = new Map<string, { answer: Answer; staleAt: number }>()
  /** Addresses that were asked a moment ago. */
  readonly inFlight = new Set<string>()
}

/** Refuses to ask the same twice within a second; after that, an answer serves for a while. */
export async function executeGetRequest(address: string, headers: HeaderFields): Promise<Answer> {
  const { answers, inFlight } = Cache.Instance
  if (inFlight.has(address)) return TOO_MANY_REQUESTS
  const known = answers.get(address)
  if (known && Date.now() <= known.staleAt) return known.answer
  answers.delete(address)
  inFlight.add(address)
  setTimeout(() => inFlight.delete(address), GUARD_TIME)
  const answer = await send(address, { headers })
  answers.set(address, { answer, staleAt: Date.now() + LIFETIME })
  return answer
}

/** The backend wants a body in any case: without fields it is a blank. */
export function executePostRequest(address: string, headers: HeaderFields, fields?: object): Promise<Answer> {
  return send(address, { method: 'POST', headers, body: fields ? JSON.stringify(fields) : ' ' })
}

async function send(address: string, request: RequestInit): Promise<Answer> {
  try {
    const response = await fetch(address, request)
    return { status: response.status, text: await response.text() }
  } catch (cause) {
    // By these words the error reports tell a lost connection, however the phone or browser calls it.
    throw new Error('Network request failed', { cause })
  }
}
