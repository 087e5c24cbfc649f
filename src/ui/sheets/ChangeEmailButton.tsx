import { QVEvents } from '@/core/analytics/QVEvents'
import type { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants } from '@/ui/kit'

/** For who has mistyped the address that a mail is on its way to: leads back to the form that asks for it. */
export function ChangeEmailButton({ form }: { form: BottomSheetContentState }) {
  const { bottomSheetStore } = useDependencies()
  return (
    <ButtonVariants.TextButton
      text={i18n.t('CHANGE_EMAIL')}
      showEvent={QVEvents.EMAIL_COLLECTOR_CHANGE_EMAIL_BUTTON_SHOW}
      clickEvent={QVEvents.EMAIL_COLLECTOR_CHANGE_EMAIL_BUTTON_CLICK}
      onPress={() => bottomSheetStore.setBottomSheetContent(form)}
    />
  )
}
