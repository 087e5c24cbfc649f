/** Nothing for an empty text or one that isn't JSON, such as the page of a gateway, or a value cut off in the writing. */
export function parseJson<T>(text: string): T | undefined {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
