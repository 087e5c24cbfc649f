import { useEffect } from 'react'
import { i18n } from '@/core/i18n/i18n'
import type { LegalPages } from '@/core/LegalPages'
import { platform } from '@/platform/platform'
import { getPageTitle, getProfilePage } from '@/util/account/profileMenu'
import { useDependencies } from './useDependencies'

/** Finds what a page of the profile is opened with. If the phone hasn't told, the user hears so, and it is asked again. */
export function useProfilePages() {
  const { profileStore } = useDependencies()
  useEffect(() => {
    // Each time, as the phone's language may have changed.
    profileStore.loadDeviceInfo()
  }, [profileStore])
  return (name: LegalPages) => {
    const page = getProfilePage(profileStore, getPageTitle(name), name)
    if (!page) {
      platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
      profileStore.loadDeviceInfo()
    }
    return page
  }
}
