/*
 * Draws the success sheet shared by the payouts to Coinbase and Revolut. The title, the colour and
 * the button are the same for both, while the logo, the text and the events come from the caller.
 * The button does nothing but collapse the sheet.
 */
import type { ReactNode } from 'react'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, TextVariants } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'

interface Props {
  logo: ReactNode
  /**
   * Already translated by the caller, with names put in, since it is drawn as it comes.
   */
  text: string
  showEvent: InAppEvent
  /**
   * This event and the next belong to the button, while showEvent belongs to the sheet. All three
   * are required, so each provider has to name its own.
   */
  buttonShowEvent: InAppEvent
  buttonClickEvent: InAppEvent
}

/** Money is on its way to an account that the user has named. */
export function SentMoneySheet({ logo, text, showEvent, buttonShowEvent, buttonClickEvent }: Props) {
  const { bottomSheetStore } = useDependencies()
  return (
    <BottomSheetVariants.RewardSmall
      showEvent={showEvent}
      backDropColor={appTheme.colors.primary}
      headlineComponent={
        <TextVariants.HeadlineLarge text={i18n.t('PAYOUT_SUCCESSFUL_TITLE')} style={{ textAlign: 'center' }} />
      }
      iconComponent={logo}
      contentComponent={<TextVariants.BodyMedium text={text} style={{ textAlign: 'center' }} />}
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('GREAT')}
          textVariant="titleMedium"
          showEvent={buttonShowEvent}
          clickEvent={buttonClickEvent}
          onPress={() => bottomSheetStore.collapse()}
        />
      }
    />
  )
}
