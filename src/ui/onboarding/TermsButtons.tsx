import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { ButtonVariants } from '@/ui/kit'

interface Props {
  /** How the names of their events begin. */
  source: 'DISCLOSURE' | 'TOS_DETAILS'
  /** What follows from it is up to the screens: they watch the stores. */
  onAccept: () => void
  onReject: () => void
}

export const TermsButtons = ({ source, onAccept, onReject }: Props) => (
  <>
    <ButtonVariants.FilledButton
      text={i18n.t('AGBS_ACCEPT_BUTTON')}
      textVariant="titleMedium"
      showEvent={QVEvents[`${source}_ACCEPT_BUTTON_SHOW`]}
      clickEvent={QVEvents[`${source}_ACCEPT_BUTTON_CLICK`]}
      onPress={onAccept}
    />
    <ButtonVariants.TextButton
      text={i18n.t('AGBS_REJECT_BUTTON')}
      showEvent={QVEvents[`${source}_REJECT_BUTTON_SHOW`]}
      clickEvent={QVEvents[`${source}_REJECT_BUTTON_CLICK`]}
      onPress={onReject}
    />
  </>
)
