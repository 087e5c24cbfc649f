import { autorun, isObservableMap, runInAction } from 'mobx'
import type { ILogger } from '@/core/ILogger'
import { platform } from '@/platform/platform'
import { parseJson } from '@/util/parseJson'

/** The storage names that are taken. Tests clear it, as the end of the app would. */
export const persistedStores = new Set<string>()

let lastSave: Promise<unknown> = Promise.resolve()

/** For what may only go on once it is noted: resolves when the phone has saved every change so far, or can't. */
export const whenSaved = () => lastSave

/**
 * Keeps observable fields of a store over restarts. The promise resolves once they are restored, or once it is clear
 * that they can't be: until then a store that acts on them would act on their initial values. A field that changes
 * before that keeps its new value.
 */
export async function persistFields<S extends object>(
  store: S,
  storageName: string,
  fields: (keyof S & string)[],
  logger: ILogger,
  /** For the log; a built app has lost the names of its classes. */
  storeName = storageName[0].toUpperCase() + storageName.slice(1),
): Promise<void> {
  if (persistedStores.has(storageName)) {
    logger.error(`Another store is kept as "${storageName}" already: ${storeName} will forget its fields`)
    return
  }
  persistedStores.add(storageName)
  const { keyValueStore } = platform
  const asText = (field: keyof S) => JSON.stringify(store[field])
  const initial = fields.map(asText)
  let saved: string | null
  try {
    saved = await keyValueStore.getItem(storageName)
    const stored = parseJson<Record<string, unknown>>(saved ?? '') ?? {}
    const untouched = fields.filter((field, index) => field in stored && asText(field) === initial[index])
    runInAction(() => {
      for (const field of untouched) {
        const value = stored[field]
        // Saved as a list of its entries.
        store[field] = (isObservableMap(store[field]) ? new Map(value as []) : value) as S[typeof field]
      }
    })
  } catch (error) {
    logger.error(`Could not makePersistable ${storeName}`, error)
    return
  }
  autorun(() => {
    const text = JSON.stringify(Object.fromEntries(fields.map(field => [field, store[field]])))
    if (text === saved) return
    saved = text
    // Nobody waits for this, so nobody else would hear of a full disk.
    lastSave = keyValueStore
      .setItem(storageName, text)
      .catch(error => logger.error(`Could not save ${storeName}`, error))
  })
}
