/*
 * Greets a new user with a picture, a few words and one button. The button leads to the terms and
 * replaces the history, so that going back from there doesn't return to the greeting.
 */
import { useNavigation } from '@react-navigation/native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { ButtonVariants, Pictures, TextVariants } from '@/ui/kit'
import { OnboardingPage } from '@/ui/onboarding/OnboardingPage'
import { OnboardingPicture } from '@/ui/onboarding/OnboardingPicture'
import { OnboardingWords } from '@/ui/onboarding/OnboardingWords'
import { Wordmark } from '@/ui/onboarding/Wordmark'
import { ROUTES } from '@/util/navigation/routes'

export function WelcomeScreen() {
  const navigation = useNavigation()
  // Nothing is stored here: a user who leaves before accepting the terms is sent to this page
  // again by the splash screen at the next start.
  useScreenLogging(QVEvents.WELCOME_SCREEN_SHOW)

  return (
    <OnboardingPage
      footer={
        <ButtonVariants.FilledButton
          text={i18n.t('VANTREL_WELCOME_BUTTON')}
          textVariant="titleMedium"
          showEvent={QVEvents.WELCOME_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.WELCOME_CONFIRM_BUTTON_CLICK}
          onPress={() => navigation.reset({ routes: [{ name: ROUTES.ACCEPT_TOS }] })}
        />
      }
    >
      <OnboardingPicture image={Pictures.welcome}>
        <Wordmark />
      </OnboardingPicture>
      <OnboardingWords text={i18n.t('VANTREL_WELCOME_DESC')}>
        <TextVariants.HeadlineSmall text={i18n.t('VANTREL_WELCOME_TITLE')} style={{ textAlign: 'center' }} />
      </OnboardingWords>
    </OnboardingPage>
  )
}
