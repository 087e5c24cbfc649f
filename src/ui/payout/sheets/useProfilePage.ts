import { useNavigation } from '@react-navigation/native'
import { LegalPages } from '@/core/LegalPages'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useProfilePages } from '@/ui/hooks/useProfilePages'
import { isVantrel } from '@/util/brand'
import { ROUTES } from '@/util/navigation/routes'
import { ScreenNames } from '@/util/navigation/ScreenNames'

/** Leads from the sheet to a page of the profile. Who reads the policy before they consent comes back to the sheet. */
export function useProfilePage() {
  const { bottomSheetStore } = useDependencies()
  const navigation = useNavigation()
  const findPage = useProfilePages()

  return (context: 'help' | 'privacy') => {
    const sheet = context === 'privacy' ? bottomSheetStore.bottomSheetContentState : undefined
    if (!isVantrel) {
      bottomSheetStore.collapse()
      navigation.navigate(ScreenNames.PROFILE, { screen: ScreenNames.PROFILE, params: { context } })
      return
    }
    const page = findPage(context === 'privacy' ? LegalPages.Privacy : LegalPages.InfoHelp)
    if (!page) return
    bottomSheetStore.collapse()
    navigation.navigate(ROUTES.PROFILE_DETAILS, { ...page, sheet })
  }
}
