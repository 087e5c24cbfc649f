/*
 * Tells a user who declined the terms what follows from it, with one button that leads back.
 */
import { useNavigation } from '@react-navigation/native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { ButtonVariants, Pictures, TextVariants } from '@/ui/kit'
import { OnboardingPage } from '@/ui/onboarding/OnboardingPage'
import { OnboardingPicture } from '@/ui/onboarding/OnboardingPicture'
import { OnboardingWords } from '@/ui/onboarding/OnboardingWords'

/**
 * Keeps no state and changes no store: the refusal is just shown, and the button reports its own
 * showing and pressing.
 */
export function RejectTosScreen() {
  // goBack returns to the screen that opened this one, so it has to be pushed on top of another.
  const navigation = useNavigation()
  return (
    <OnboardingPage
      footer={
        <ButtonVariants.FilledButton
          text={i18n.t('GO_BACK')}
          textVariant="titleMedium"
          showEvent={QVEvents.TERMS_DECLINED_INTERCEPT_BUTTON_SHOW}
          clickEvent={QVEvents.TERMS_DECLINED_INTERCEPT_BUTTON_CLICK}
          onPress={() => navigation.goBack()}
        />
      }
    >
      <OnboardingPicture image={Pictures.termsDeclined} />
      <OnboardingWords>
        <TextVariants.TitleLarge role="heading" text={i18n.t('VANTREL_TOS_REJECT')} />
      </OnboardingWords>
    </OnboardingPage>
  )
}
