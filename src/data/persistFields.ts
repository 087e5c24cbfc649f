import { container } from '@/core/container'
import type { ILogger } from '@/core/ILogger'
import { KeptFields } from './KeptFields'

/** By their names in the phone's storage. */
const persistedStores = new Map<string, KeptFields>()

/**
 * For what may only go on once it is noted: resolves when the phone holds all fields as they are at the call, also those
 * that the action at hand has changed. With false, when it can't: a full phone keeps no notes.
 */
export async function whenSaved(): Promise<boolean> {
  const saves = await Promise.all([...persistedStores.values()].map(fields => fields.save()))
  return saves.every(isSaved => isSaved)
}

/** They are as new, here and on the phone, but for those named. */
export async function resetStores(kept: readonly string[]): Promise<void> {
  const others = [...persistedStores].filter(([name]) => !kept.includes(name))
  await Promise.all(others.map(([, fields]) => fields.reset()))
  await whenSaved()
}

/** Whoever asks for a store from now on gets a new one, as after the end of the app. */
export function forgetStores() {
  for (const fields of persistedStores.values()) fields.giveWay()
  persistedStores.clear()
  container.forgetSingletons()
}

/**
 * Keeps observable fields of a store over restarts. The promise resolves once they are restored, or once it is clear
 * that they can't be: until then a store that acts on them would act on their initial values. A field that changes
 * before that keeps its new value, and one that was saved as another kind of value its initial one.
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
  const kept = new KeptFields(store, storageName, fields, (what, error) =>
    logger.error(`Could not ${what} ${storeName}`, error),
  )
  persistedStores.set(storageName, kept)
  await kept.restored
}
