/** The first entry of each key. */
export function distinctBy<T>(entries: readonly T[], keyOf: (entry: T) => unknown): T[] {
  const firsts = new Map<unknown, T>()
  for (const entry of entries) {
    const key = keyOf(entry)
    if (!firsts.has(key)) firsts.set(key, entry)
  }
  return [...firsts.values()]
}
