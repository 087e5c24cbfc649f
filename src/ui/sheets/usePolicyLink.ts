import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { i18n } from '@/core/i18n/i18n'
import { LegalPages } from '@/core/LegalPages'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { getProfilePage } from '@/util/account/profileMenu'
import { ScreenNames } from '@/util/navigation/ScreenNames'

/** Leads from the e-mail collector to a legal page, which brings the user back to it. */
export function usePolicyLink() {
  const { bottomSheetStore, profileStore } = useDependencies()
  const navigation = useNavigation()
  useEffect(() => {
    if (!profileStore.done) profileStore.loadDeviceInfo()
  }, [profileStore])

  return (name: 'privacy' | 'terms') => {
    const page =
      name === 'privacy'
        ? getProfilePage(profileStore, i18n.t('NAVIGATION_PRIVACY'), LegalPages.Privacy)
        : getProfilePage(profileStore, i18n.t('NAVIGATION_TOS'), LegalPages.Tos)
    if (!page) return
    const emailCollectorPayload = bottomSheetStore.bottomSheetPayload
    bottomSheetStore.collapse()
    navigation.navigate(ScreenNames.NIMBREL_WEBVIEW, {
      ...page,
      showCloseIcon: true,
      reopenEmailCollector: true,
      emailCollectorPayload,
    })
  }
}
