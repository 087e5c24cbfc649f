/** The first entry of each key. */
export function distinctBy<T>(entries: readonly T[], keyOf: (entry: T) => unknown): T[] {
  const firsts = new Map<unknown, T>()
  for (const entry of entries) {
    const key = keyOf(entry)
    if (!firsts.has(key)) firsts.set(key, entry)
  }
  return [...firsts.values()]
}

/** The entries of each key, in the order in which the keys first come. */
export function groupBy<T, K>(entries: readonly T[], keyOf: (entry: T) => K): Map<K, T[]> {
  const groups = new Map<K, T[]>()
  for (const entry of entries) {
    const key = keyOf(entry)
    const group = groups.get(key)
    if (group) group.push(entry)
    else groups.set(key, [entry])
  }
  return groups
}

export interface Section<T> {
  title: string
  data: T[]
}

/** One section for each title, in the order in which the titles first come. */
export function toSections<T>(entries: readonly T[], titleOf: (entry: T) => string): Section<T>[] {
  return Array.from(groupBy(entries, titleOf), ([title, data]) => ({ title, data }))
}
