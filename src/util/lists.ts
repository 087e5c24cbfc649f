/** The first entry of each key. */
export function distinctBy<T>(entries: readonly T[], keyOf: (entry: T) => unknown): T[] {
  const firsts = new Map<unknown, T>()
  for (const entry of entries) {
    const key = keyOf(entry)
    if (!firsts.has(key)) firsts.set(key, entry)
  }
  return [...firsts.values()]
}

export interface Section<T> {
  title: string
  data: T[]
}

/** One section for each title, in the order in which the titles first come. */
export function toSections<T>(entries: readonly T[], titleOf: (entry: T) => string): Section<T>[] {
  const sections = new Map<string, T[]>()
  for (const entry of entries) {
    const title = titleOf(entry)
    const section = sections.get(title)
    if (section) section.push(entry)
    else sections.set(title, [entry])
  }
  return Array.from(sections, ([title, data]) => ({ title, data }))
}
