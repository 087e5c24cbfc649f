/*
 * Draws a notice sheet with an envelope and one continue button, shared by the two steps of the
 * e-mail verification. Callers supply the words, the press handler and further buttons as
 * children. The button's analytics events are fixed here, so both steps report the same ones.
 */
import envelope from '@iconify-icons/ph/envelope-simple-open-fill'
import type { ReactNode } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { NoticeSheet } from '@/ui/payout/sheets/NoticeSheet'
import { SheetSymbol } from '@/ui/sheets/SheetSymbol'

interface Props {
  title: string
  description: string
  /**
   * Nothing here closes the sheet on a press; a caller that wants it closed must do so in this
   * handler.
   */
  onPressButton: () => void
  /** More buttons. */
  children?: ReactNode
}

/** How the verification of the user's address stands. */
export const EmailVerificationBottomSheet = ({ title, description, onPressButton, children }: Props) => (
  <NoticeSheet
    icon={<SheetSymbol image={envelope} />}
    title={title}
    text={description}
    buttonText={i18n.t('BUTTON_CONTINUE')}
    buttonShowEvent={QVEvents.EMAIL_VERIFICATION_CONFIRM_BUTTON_SHOW}
    buttonClickEvent={QVEvents.EMAIL_VERIFICATION_CONFIRM_BUTTON_CLICK}
    onPress={onPressButton}
  >
    {children}
  </NoticeSheet>
)
