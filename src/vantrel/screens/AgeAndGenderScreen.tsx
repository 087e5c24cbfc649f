/*
 * Asks for age and gender, gives both answers to the store and goes on to the games preview, with
 * no way back.
 */
import { useNavigation } from '@react-navigation/native'
import { reportError } from '@/core/reportError'
import { useDependency } from '@/ui/hooks/useDependencies'
import { AgeAndGenderView } from '@/ui/onboarding/AgeAndGenderView'
import { ROUTES } from '@/util/navigation/routes'

/** What the user answers goes along with the usage data. */
export function AgeAndGenderScreen() {
  const navigation = useNavigation()
  const [mlDataStore] = useDependency('MLDataStore')

  const handleContinue = (ageRange: string, gender: string) => {
    // Saving must not hold up onboarding: a failure is reported, and the reset below runs all the
    // same. Without a store the answers are dropped.
    try {
      mlDataStore?.setAgeRange(ageRange)
      mlDataStore?.setGender(gender)
    } catch (error) {
      reportError('AgeAndGenderScreen: failed to save age and gender in handleContinue', error)
    }
    navigation.reset({ routes: [{ name: ROUTES.GAMES_PREVIEW }] })
  }
  return <AgeAndGenderView onContinue={handleContinue} />
}
