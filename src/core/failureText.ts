/** How a lost network reads in a failure's message. It happens all the time, so it is never recorded as an error. */
export const NETWORK_NOISE = ['Network request failed', 'HTTP request failed']

/** Parts of a failed request that hold the user's tokens and data. */
const PRIVATE_PARTS = ['headers', 'config', 'request', 'Authorization', 'authorization']

/** Short repetitions keep a long text without any address from being searched for ever. */
const EMAIL_ADDRESS = /[^\s"'<>()[\]{},;:|@]{1,64}@[^\s"'<>()[\]{},;:|@]{1,255}\.[a-z]{2,}/gi

/** An event of the screen leads to everything that is on it: so many records say enough. */
const MOST_RECORDS = 100

/** For texts that leave the phone; the backend's own can name the user's address. */
export function maskAddresses(text: string): string {
  return text.includes('@') ? text.replace(EMAIL_ADDRESS, '[address]') : text
}

/** A failure as reports show it: with the one stack that tells where it went wrong, not where it was noticed. */
export function toReport(error: Error): Error {
  let origin = error
  for (let depth = 0; origin.cause instanceof Error && depth < 10; depth++) origin = origin.cause
  const report = new Error(maskAddresses(error.message))
  report.name = error.name
  report.stack = origin.stack?.replace(origin.message, maskAddresses)
  return report
}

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
