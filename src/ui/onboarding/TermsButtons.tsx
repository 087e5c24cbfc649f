import { useNavigation } from '@react-navigation/native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { ButtonVariants } from '@/ui/kit'
import { ROUTES } from '@/util/navigation/routes'

/** What follows from accepting is up to the screens: they watch the store. */
export function TermsButtons({ onAccept }: { onAccept: () => void }) {
  const navigation = useNavigation()
  return (
    <>
      <ButtonVariants.FilledButton
        text={i18n.t('AGBS_ACCEPT_BUTTON')}
        textVariant="titleMedium"
        showEvent={QVEvents.DISCLOSURE_ACCEPT_BUTTON_SHOW}
        clickEvent={QVEvents.DISCLOSURE_ACCEPT_BUTTON_CLICK}
        onPress={onAccept}
      />
      <ButtonVariants.TextButton
        text={i18n.t('AGBS_REJECT_BUTTON')}
        showEvent={QVEvents.DISCLOSURE_REJECT_BUTTON_SHOW}
        clickEvent={QVEvents.DISCLOSURE_REJECT_BUTTON_CLICK}
        onPress={() => navigation.navigate(ROUTES.REJECT_TOS)}
      />
    </>
  )
}
