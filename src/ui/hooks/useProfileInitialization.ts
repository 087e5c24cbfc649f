/*
 * Returns a stable function that starts both loads without waiting for them, so it can stand among
 * an effect's dependencies.
 */
import { useCallback } from 'react'
import { reportError } from '@/core/reportError'
import { useDependencies } from './useDependencies'

/** Starts loading what a profile screen shows. */
export function useProfileInitialization() {
  const { affiliateStore, profileStore } = useDependencies()
  return useCallback(() => {
    try {
      profileStore.loadDeviceInfo()
      // Not reached if the call before it throws.
      affiliateStore.loadAffiliateData()
    } catch (error) {
      reportError('Failed to initialize profile', error)
    }
  }, [affiliateStore, profileStore])
}
