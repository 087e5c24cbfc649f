import { reaction, toJS } from 'mobx'
import { makePersistable, PersistStoreMap } from 'mobx-persist-store'
import type { ILogger } from '@/core/ILogger'
import { platform } from '@/platform/platform'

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
  const isKnown = Array.from(PersistStoreMap.values()).some(known => known.storageName === storageName)
  if (isKnown) return
  const { keyValueStore } = platform
  const changed = new Set<string>()
  const watches = fields.map(field =>
    reaction(
      () => toJS(store[field]),
      () => changed.add(field),
    ),
  )
  const same = (value: unknown) => value
  const keepNewer = (field: keyof S & string) => (stored: unknown) => (changed.has(field) ? store[field] : stored)
  try {
    await makePersistable(store, {
      name: storageName,
      // The library can't type a list of fields that it doesn't know by name.
      properties: fields.map(key => ({ key, serialize: same, deserialize: keepNewer(key) })) as never[],
      storage: {
        getItem: key => keyValueStore.getItem(key),
        removeItem: key => keyValueStore.removeItem(key),
        // Nobody waits for this, so nobody else would hear of a full disk.
        setItem: (key, text) =>
          keyValueStore.setItem(key, text).catch(error => logger.error(`Could not save ${storeName}`, error)),
      },
      stringify: true,
    })
  } catch (error) {
    logger.error(`Could not makePersistable ${storeName}`, error)
  }
  for (const endWatch of watches) endWatch()
}
