import { makePersistable, PersistStoreMap } from 'mobx-persist-store'
import type { ILogger } from '@/core/ILogger'
import { platform } from '@/platform/platform'

/**
 * Keeps fields of a store over restarts. The promise resolves once they are restored, or once it is clear that they
 * can't be: until then a store that acts on them would act on their initial values.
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
  try {
    await makePersistable(store, {
      name: storageName,
      properties: fields,
      storage: platform.keyValueStore,
      stringify: true,
    })
  } catch (error) {
    logger.error(`Could not makePersistable ${storeName}`, error)
  }
}
