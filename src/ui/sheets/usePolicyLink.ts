import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { i18n } from '@/core/i18n/i18n'
import { LegalPages } from '@/core/LegalPages'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ScreenNames } from '@/util/navigation/ScreenNames'

/** Leads from the e-mail collector to a legal page, which brings the user back to it. */
export function usePolicyLink() {
  const { bottomSheetStore, profileStore } = useDependencies()
  const navigation = useNavigation()
  useEffect(() => {
    if (!profileStore.done) profileStore.loadDeviceInfo()
  }, [profileStore])

  return (page: 'privacy' | 'terms') => {
    const { appId, locale, done, privacyPolicyUrl, termsOfServiceUrl } = profileStore
    if (!done || !appId || !locale) return
    const emailCollectorPayload = bottomSheetStore.bottomSheetPayload
    bottomSheetStore.collapse()
    navigation.navigate(ScreenNames.NIMBREL_WEBVIEW, {
      appId,
      locale,
      ...(page === 'privacy'
        ? { title: i18n.t('NAVIGATION_PRIVACY'), url: privacyPolicyUrl, screenName: LegalPages.Privacy }
        : { title: i18n.t('NAVIGATION_TOS'), url: termsOfServiceUrl, screenName: LegalPages.Tos }),
      showCloseIcon: true,
      reopenEmailCollector: true,
      emailCollectorPayload,
    })
  }
}
