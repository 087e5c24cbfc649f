/** Parts of a failed request that hold the user's tokens and data. */
const PRIVATE_PARTS = ['headers', 'config', 'request', 'Authorization', 'authorization']

/** JSON of a value for a log line; a value that JSON can't hold comes out in its plain text form. */
export function toLogText(value: unknown): string {
  try {
    return JSON.stringify(value, (key, part) => (PRIVATE_PARTS.includes(key) ? undefined : part)) ?? String(value)
  } catch {
    return String(value)
  }
}

/** The same for values that may contain themselves. */
export function toLogTextWithCycles(value: unknown): string {
  return toLogText(withoutCycles(value, []))
}

function withoutCycles(value: unknown, parents: unknown[]): unknown {
  if (typeof value === 'bigint') return String(value)
  if (typeof value !== 'object' || value === null || value instanceof Date) return value
  if (parents.includes(value)) return '[itself]'
  const inner = [...parents, value]
  if (Array.isArray(value)) return value.map(part => withoutCycles(part, inner))
  return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, withoutCycles(part, inner)]))
}
