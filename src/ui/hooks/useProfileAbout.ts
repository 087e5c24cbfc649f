import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import type { LegalPages } from '@/core/LegalPages'
import { getProfilePage, getProfileSectionItems } from '@/util/account/profileMenu'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { buildSupportFormUrl, SUPPORT_FORM_CANCELLATION } from '@/util/support/helpCenter'
import { useDependencies } from './useDependencies'

interface Options {
  /** Whether members leave by a form of the help centre, instead of the backend's page. */
  useSupportFormForCancellation?: boolean
  includeCancellation?: boolean
}

/** Who the user is, as known when the screen opened, and the pages about the app. */
export function useProfileAbout({ useSupportFormForCancellation, includeCancellation }: Options = {}) {
  const navigation = useNavigation()
  const { profileStore, userStore } = useDependencies()
  const [name, handleNameChange] = useState(userStore.user?.name ?? '')
  const [email] = useState(userStore.user?.email ?? '')
  useEffect(() => {
    profileStore.loadDeviceInfo()
  }, [profileStore])

  const cancellationUrl = useSupportFormForCancellation ? buildSupportFormUrl(SUPPORT_FORM_CANCELLATION) : undefined
  return {
    name,
    email,
    handleNameChange,
    onItemClick(title: string, screenName: LegalPages) {
      const page = getProfilePage(profileStore, title, screenName, cancellationUrl)
      if (page) navigation.navigate(ScreenNames.PROFILE_SETTINGS, page)
    },
    sectionItems: getProfileSectionItems({ includeCancellation }),
  }
}
