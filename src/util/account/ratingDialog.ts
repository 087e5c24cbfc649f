/*
 * Keeps the time for the rating dialog in local storage under a single key; both functions write
 * through store, which resolves the storage from the container on each call.
 */
import { AppDependencies } from '@/core/AppDependencies'
import { container } from '@/core/container'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { addDays } from '../dates'

/** Asks for a rating again tomorrow. */
export function setRatingDialogTimestamp() {
  store(addDays(new Date(), 1).toISOString())
}

export function removeRatingDialogTimestamp() {
  store('')
}

function store(timestamp: string) {
  const storage = container.resolve(AppDependencies.LocalStorageStore)
  storage.setLocalStorageValue(AsyncStorageKeys.SHOW_RATING_TIMESTAMP, timestamp)
}
