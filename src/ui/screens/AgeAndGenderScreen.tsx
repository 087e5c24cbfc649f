/*
 * Logs both answers of the form, then hands them to the onboarding store together with the
 * navigation object.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { AgeAndGenderView } from '@/ui/onboarding/AgeAndGenderView'

/** What the user answers completes the registration. */
export function AgeAndGenderScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const { loggingStore, onboardingStore } = useDependencies()

  const handleContinue = (ageRange: string, gender: string) => {
    // The range is turned into an age for the log alone; the store gets the range as it was
    // picked.
    loggingStore.logAgeProvide(onboardingStore.ageRangeToAge(ageRange))
    loggingStore.logGenderProvide(gender)
    onboardingStore.onAgeAndGenderSubmitted(navigation, ageRange, gender)
  }
  return <AgeAndGenderView isDark onContinue={handleContinue} />
}
