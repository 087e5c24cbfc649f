/** How long an answer may serve again, by the beginning of its path, in milliseconds. */
const DEFAULT_TTL = 10_000
const TTL_BY_URL_PREFIX: Record<string, number> = {
  '/config/v1': 300_000,
  '/user/v1/profile': 120_000,
  '/wallet/v2/loyalty-level-info': 30_000,
  '/wallet/v1/wallet/balance': 10_000,
  '/wallet/v2/wallet': 10_000,
  '/wallet/v1/vault/balance': 10_000,
  '/reward/v1/booster': 10_000,
  '/reward/v1/welcome-bonus': 30_000,
  '/game/v1/daily-streak': 30_000,
  '/auth/v1/email/verified': 60_000,
}

/** Each of these must reach the backend, although they only ask: they change something, or take their news away. */
const UNCACHED_GETS = ['/auth/v1/temporary/', '/offerwall/v1/click-offers/click/', '/user/v2/message-queue']

const MONEY = ['/wallet/']
const REWARDS = ['/wallet/', '/reward/v1/']
const PROFILE = ['/user/v1/profile', '/auth/v1/email/verified']

/** A payout or a claim is booked a moment after its answer; so long the wallet is looked at anew each time. */
const SETTLING_TIME = 30_000
let movedMoneyAt = Number.NEGATIVE_INFINITY

/** What a request makes stale. The first line that fits counts. */
const MADE_STALE: [request: RegExp, prefixes: string[]][] = [
  [/^\/auth\/v1\/create$|\/login$/, ['']],
  [/^\/reward\/v1\//, REWARDS],
  [/^\/wallet\/v1\/vault\/transfer/, MONEY],
  [/^\/payout\/v\d+\/request/, MONEY],
  [/^\/payout\/v1\/hyperwallet\/user\/create$/, ['/payout/v1/hyperwallet']],
  [/^\/user\/v1\/profile\/(edit|register)$/, PROFILE],
  [/^\/auth\/v1\/promo\/mail$/, PROFILE],
  [/^\/auth\/v1\/temporary\//, PROFILE],
  [/^\/offerwall\/v1\/game-usage$/, ['/game/v1/daily-streak']],
  [/^\/offerwall\/v1\/click-offers\/click\//, ['/offerwall/v2/click-offers']],
]

export interface Answer {
  status: number
  /** The body as it came, so that every reader gets a copy of its own. */
  text: string
}

interface Entry {
  answer: Promise<Answer>
  /** Missing while the answer is under way. */
  answeredAt?: number
}

/** The one cache of all handles of the REST provider. */
const entries = new Map<string, Entry>()

export function isCacheable(path: string): boolean {
  return !UNCACHED_GETS.some(prefix => path.startsWith(prefix))
}

/** Answers from the cache, joins a request that is under way, or asks. */
export function readThrough(path: string, ask: () => Promise<Answer>): Promise<Answer> {
  const known = entries.get(path)
  if (known && isFresh(path, known)) return known.answer
  const entry: Entry = { answer: ask() }
  entries.set(path, entry)
  const forget = () => entries.get(path) === entry && entries.delete(path)
  entry.answer.then(answer => {
    entry.answeredAt = Date.now()
    if (isWaitedFor(path, answer)) forget()
  }, forget)
  return entry.answer
}

export function clearAnswers(prefix: string) {
  if (!prefix) movedMoneyAt = Number.NEGATIVE_INFINITY
  for (const path of entries.keys()) if (path.startsWith(prefix)) entries.delete(path)
}

export function clearWhatChanged(path: string) {
  const [, prefixes = []] = MADE_STALE.find(([request]) => request.test(path)) ?? []
  prefixes.forEach(clearAnswers)
  if (prefixes.includes('/wallet/')) movedMoneyAt = Date.now()
}

function isFresh(path: string, { answeredAt }: Entry): boolean {
  if (answeredAt === undefined) return true
  if (path.startsWith('/wallet/') && answeredAt - movedMoneyAt < SETTLING_TIME) return false
  const age = Date.now() - answeredAt
  // Below zero the clock was set back, and nobody knows how old the answer is.
  return age >= 0 && age < timeToLive(path)
}

function timeToLive(path: string): number {
  const prefix = Object.keys(TTL_BY_URL_PREFIX).find(beginning => path.startsWith(beginning))
  return prefix ? TTL_BY_URL_PREFIX[prefix] : DEFAULT_TTL
}

/** The user confirms the address elsewhere and comes back to see it confirmed. */
function isWaitedFor(path: string, answer: Answer): boolean {
  return path === '/auth/v1/email/verified' && !/"verified"\s*:\s*true/.test(answer.text)
}
