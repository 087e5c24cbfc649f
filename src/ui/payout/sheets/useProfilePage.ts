import { useNavigation } from '@react-navigation/native'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ScreenNames } from '@/util/navigation/ScreenNames'

/** Leads from the sheet to a page of the profile. Brands without that profile only close the sheet. */
export function useProfilePage() {
  const { bottomSheetStore } = useDependencies()
  const navigation = useNavigation()
  return (context: 'help' | 'privacy') => {
    bottomSheetStore.collapse()
    navigation.navigate(ScreenNames.PROFILE, { screen: ScreenNames.PROFILE, params: { context } })
  }
}
