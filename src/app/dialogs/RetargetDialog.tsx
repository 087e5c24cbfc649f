/*
 * Shows a card with a single button and logs two moments, its appearance and the user's
 * confirmation. The wrapper owns the visibility: the onDismiss passed in here hides the dialog
 * first and then calls the parent's callback, if there is one.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependency } from '@/ui/hooks/useDependencies'
import { ButtonVariants } from '@/ui/kit'
import { toCapitals } from '@/util/texts'
import { DialogCard } from './DialogCard'
import { type DialogProps, WithDialogHOC } from './WithDialogHOC'

/** Greets a user whom a campaign has brought back. */
export const RetargetDialog = WithDialogHOC(({ visible, onDismiss }: DialogProps) => {
  // Has to stay above the early return, since React needs the same hooks at each drawing. As long
  // as there is no store, the events are dropped and the dialog still works.
  const [loggingStore] = useDependency('LoggingStore')
  if (!visible) return null

  // Serves both the button and the phone's back button, so either answer logs the confirmation and
  // then closes. A press beside the card does nothing, as DialogCard gets no onPressOutside.
  const confirm = () => {
    loggingStore?.logInAppEvent(QVEvents.RETARGETING_CONFIRM_BUTTON_CLICK)
    onDismiss()
  }
  return (
    <DialogCard
      title={toCapitals(i18n.t('WELCOME_BACK'))}
      onShow={() => loggingStore?.logInAppEvent(QVEvents.RETARGETING_DIALOG_SHOW)}
      onClose={confirm}
    >
      <ButtonVariants.OutlinedButton
        text={toCapitals(i18n.t('BUTTON_CONTINUE'))}
        textColor={appTheme.colors.onPrimary}
        // The back button logs the same event.
        showEvent={QVEvents.NO_OP}
        clickEvent={QVEvents.NO_OP}
        onPress={confirm}
      />
    </DialogCard>
  )
})
