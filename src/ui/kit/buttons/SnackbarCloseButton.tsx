import { QVEvents } from '@/core/analytics/QVEvents'
import { ButtonBase, type ButtonProps } from './ButtonBase'

/** Puts away the notice of a click offer; its caller gives it picture and action. */
export function SnackbarCloseButton(props: Partial<ButtonProps>) {
  return (
    <ButtonBase
      variant="icon"
      showEvent={QVEvents.CLICK_OFFER_SNACKBAR_SHOW}
      clickEvent={QVEvents.CLICK_OFFER_SNACKBAR_CLOSE}
      style={{ flexBasis: 30 }}
      {...props}
    />
  )
}
