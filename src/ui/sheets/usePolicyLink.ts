/*
 * Hands out a function that collapses the sheet and opens the chosen page, along with what is
 * needed to reopen the collector.
 */
import { useNavigation } from '@react-navigation/native'
import { LegalPages } from '@/core/LegalPages'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useProfilePages } from '@/ui/hooks/useProfilePages'
import { ScreenNames } from '@/util/navigation/ScreenNames'

/** Leads from the e-mail collector to a legal page, which brings the user back to it. */
export function usePolicyLink() {
  const { bottomSheetStore } = useDependencies()
  const navigation = useNavigation()
  const findPage = useProfilePages()

  return (name: 'privacy' | 'terms') => {
    const page = findPage(name === 'privacy' ? LegalPages.Privacy : LegalPages.Tos)
    // Without a page the sheet stays open.
    if (!page) return
    // Read before the collapse, so that the page gets the payload the sheet was open with.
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
