/*
 * Compares the version stored by the last call with the running one and stores the running one in
 * its place. The read has to come before the write, or there would be no difference left to see.
 */
import { container } from '@/core/container'
import { getLogger } from '@/core/moduleLogger'
import { settings } from '@/core/settings'
import { AsyncStorageKeys } from '@/core/storageKeys'

export enum AppVersionStatus {
  START = 0,
  UPDATE = 1,
  INSTALL = 2,
}

/** Whether this is the first start after an install or an update. Remembers the version, so it says so once. */
export async function getAppVersionStatus(): Promise<AppVersionStatus> {
  const storage = container.resolve('LocalStorageStore')
  const stored = await storage.getLocalStorageDataValue(AsyncStorageKeys.APP_VERSION, '').catch(cause => {
    // Falling back to the default would look like a fresh install, so the failure ends the call
    // before the stored version is overwritten.
    throw new Error('error detecting app event', { cause })
  })
  const versionCode = settings.VERSION_CODE
  const current = Number.parseInt(versionCode, 10)
  getLogger().info(`getAppVersionStatus: currentVersion:${current} storedVersion:${stored}`)
  await storage.setLocalStorageValue(AsyncStorageKeys.APP_VERSION, versionCode)
  return compareVersions(Number.parseInt(stored, 10), current)
}

function compareVersions(stored: number, current: number): AppVersionStatus {
  // Catches 0 as well as NaN, which parseInt gives for a text like "abc".
  if (!stored) return AppVersionStatus.INSTALL
  // An older version after a newer one, such as 41 after 42, counts as a plain start.
  return current > stored ? AppVersionStatus.UPDATE : AppVersionStatus.START
}
