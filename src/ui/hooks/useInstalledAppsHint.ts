/*
 * Shows a short toast unless storage says it was shown before, then stores that it was. The stored
 * flag covers later starts of the app, the ref covers calls that overlap.
 */
import { useRef } from 'react'
import { i18n } from '@/core/i18n/i18n'
import { getLogger } from '@/core/moduleLogger'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { platform } from '@/platform/platform'
import { useDependencies } from './useDependencies'

const KEY = AsyncStorageKeys.INSTALLED_APPS_WAIT_MESSAGE_HAS_SHOWN

/** Tells once in the app's life that it takes a few minutes until time in a game counts. */
export function useInstalledAppsHint() {
  const { localStorageStore } = useDependencies()
  const isRunning = useRef(false)

  const ensureInstalledAppsHintShown = async () => {
    // Must be checked and set before the first await, or two quick calls would both read false
    // from storage and show two toasts.
    if (isRunning.current) return
    isRunning.current = true
    try {
      if (await localStorageStore.getLocalStorageDataValue(KEY, false)) return
      platform.notices.toast(i18n.t('INSTALLED_APPS_HINT'), 'short')
      await localStorageStore.setLocalStorageValue(KEY, true)
    } catch (error) {
      getLogger().error('Error in ensureInstalledAppsHintShown', error)
    } finally {
      isRunning.current = false
    }
  }
  return { ensureInstalledAppsHintShown }
}
