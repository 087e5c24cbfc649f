import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { onBackButton } from '@/platform/backButton'
import { handleBackButtonClick } from '@/util/navigation/handleBackButtonClick'

/** The phone's back button goes back, and where there is nothing behind the screen, its second press leaves the app. */
export function useHardwareBackButton() {
  const navigation = useNavigation()
  useEffect(() => onBackButton(() => handleBackButtonClick({ props: { navigation } })), [navigation])
}
