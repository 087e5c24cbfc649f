/*
 * Explains why an e-mail address is asked for and then leads to the form. The button doesn't
 * collapse the sheet but sets the next content in the store, so the form takes the place of this
 * text.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, Pictures } from '@/ui/kit'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { sheetContent } from '../sheetContent'

const { promo1 } = appTheme.colors

/** Says what an e-mail address is good for, before the user is asked for it. */
export const EmailCollectorInfoBottomSheet = sheetContent(() => {
  // Needed only for the step to the form. The call passes no payload, so the form can't count on
  // getting one from here.
  const { bottomSheetStore } = useDependencies()
  return (
    <BottomSheetVariants.PromoSmall
      showEvent={QVEvents.EMAIL_COLLECTOR_INFO_BOTTOM_SHEET_SHOW}
      backDropColor={promo1}
      iconComponent={<Icon image={Pictures.envelope} size={140} />}
      headline={i18n.t('EMAIL_COLLECTOR_INFO_BS_TITLE')}
      description={i18n.t('EMAIL_COLLECTOR_INFO_BS_DESC')}
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('BUTTON_CONTINUE')}
          textVariant="titleMedium"
          color={promo1}
          showEvent={QVEvents.EMAIL_COLLECTOR_INFO_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.EMAIL_COLLECTOR_INFO_CONFIRM_BUTTON_CLICK}
          onPress={() => bottomSheetStore.setBottomSheetContent(BottomSheetContentState.EMAIL_COLLECTOR_REWARD_INPUT)}
        />
      }
    />
  )
})
