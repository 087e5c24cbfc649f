/*
 * Keeps the time of the next rating dialog in local storage as ISO text, and clears it by storing
 * an empty text. The writes aren't awaited, so a read straight afterwards may come too early.
 */
import { container } from '@/core/container'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { addDays } from '@/util/dates'

/** Asks for a rating again tomorrow. */
export function setRatingDialogTimestamp() {
  store(addDays(new Date(), 1).toISOString())
}

export function removeRatingDialogTimestamp() {
  store('')
}

function store(timestamp: string) {
  const storage = container.resolve('LocalStorageStore')
  storage.setLocalStorageValue(AsyncStorageKeys.SHOW_RATING_TIMESTAMP, timestamp)
}
