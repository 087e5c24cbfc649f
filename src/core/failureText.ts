/** How a lost network reads in a failure's message. It happens all the time, so it is never recorded as an error. */
export const NETWORK_NOISE = ['Network request failed', 'HTTP request failed']

/** Parts of a failed request that hold the user's tokens and data. */
const PRIVATE_PARTS = ['headers', 'config', 'request', 'Authorization', 'authorization']

/** An event of the screen leads to everything that is on it: so many records say enough. */
const MOST_RECORDS = 100

/** JSON of a value for a log line; a value that JSON can't hold comes out in its plain text form. */
export function toLogText(value: unknown, change = (part: unknown) => part): string {
  try {
    return (
      JSON.stringify(value, (key, part) => (PRIVATE_PARTS.includes(key) ? undefined : change(part))) ?? String(value)
    )
  } catch {
    return String(value)
  }
}

/** The same for values that may contain themselves: each record is written once. */
export function toLogTextWithCycles(value: unknown): string {
  const written = new Set<unknown>()
  return toLogText(value, part => {
    if (typeof part === 'bigint') return String(part)
    if (typeof part !== 'object' || part === null) return part
    if (written.has(part) || written.size === MOST_RECORDS) return '[…]'
    written.add(part)
    return part
  })
}
