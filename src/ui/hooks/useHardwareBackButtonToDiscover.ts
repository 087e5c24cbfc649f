/*
 * Registers a back listener that navigates to ScreenNames.GAMES, whichever screen the user came
 * from.
 */
import { useNavigation } from '@react-navigation/native'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { AddBackListener } from './AddBackListener'

export function useHardwareBackButtonToDiscover() {
  const navigation = useNavigation()
  AddBackListener(() => navigation.navigate(ScreenNames.GAMES))
}
