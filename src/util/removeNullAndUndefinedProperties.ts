/**
 * Copies the entries whose value isn't null or undefined; 0, '' and false stay.
 */
export function removeNullAndUndefinedProperties<T extends object>(record: T): Partial<T> {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value != null)) as Partial<T>
}
