import { useEffect } from 'react'
import type { LegalPages } from '@/core/LegalPages'
import { getPageTitle, getProfilePage } from '@/util/account/profileMenu'
import { useDependencies } from './useDependencies'

/** For whatever leads to a page of the profile from elsewhere: finds what the page is opened with. */
export function useProfilePages() {
  const { profileStore } = useDependencies()
  useEffect(() => {
    if (!profileStore.done) profileStore.loadDeviceInfo()
  }, [profileStore])
  return (page: LegalPages) => getProfilePage(profileStore, getPageTitle(page), page)
}
