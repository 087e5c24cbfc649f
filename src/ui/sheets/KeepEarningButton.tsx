import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { ButtonVariants } from '@/ui/kit'

/** Leads from the news of a purchase's coins back to its game. */
export const KeepEarningButton = ({ onPress }: { onPress: () => void }) => (
  <ButtonVariants.FilledButton
    text={i18n.t('IAP_ARRIVED_BS_BUTTON')}
    textVariant="titleMedium"
    showEvent={QVEvents.IAP_SUCCESS_CONFIRM_BUTTON_SHOW}
    clickEvent={QVEvents.IAP_SUCCESS_CONFIRM_BUTTON_CLICK}
    onPress={onPress}
  />
)
