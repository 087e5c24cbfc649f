/**
 * Picks an entry at random; an empty or absent list gives undefined.
 */
export function getRandom<T>(list: T[] = []): T | undefined {
  return list[Math.floor(Math.random() * list.length)]
}
