/*
 * Draws the notice about the missing network while its handle says it is visible. The OK button, a
 * press beside the card and the phone's back button all do the same: they call onDismiss and
 * change nothing here.
 */
import type { Ref } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { ButtonVariants, TextVariants } from '@/ui/kit'
import { getAppName } from '@/util/brand'
import { toCapitals } from '@/util/texts'
import { DialogCard } from './DialogCard'
import { type DialogHandle, useDialogHandle } from './WithDialogHOC'

interface Props {
  ref: Ref<DialogHandle>
  /** The user has answered. The dialog stays all the same, until the network is back. */
  onDismiss: () => void
}

export function NoNetworkDialog({ ref, onDismiss }: Props) {
  // The setter is left aside, so nothing in this component can hide the dialog. Whoever holds the
  // ref has to call dismiss once the network is back.
  const [visible] = useDialogHandle(ref)
  if (!visible) return null

  return (
    <DialogCard title={i18n.t('NO_NETWORK_DIALOG_TITLE')} onClose={onDismiss} onPressOutside={onDismiss}>
      <TextVariants.BodyMedium
        text={i18n.t('NO_NETWORK_DIALOG_TEXT', { app: getAppName() })}
        style={{ color: 'on-primary', textAlign: 'center' }}
      />
      <ButtonVariants.FilledButton
        text={toCapitals(i18n.t('GENERAL_DIALOG_OK'))}
        showEvent={QVEvents.NO_OP}
        clickEvent={QVEvents.NO_OP}
        onPress={onDismiss}
      />
    </DialogCard>
  )
}
