/*
 * Draws the sheet that offers push notices, with one button to accept and one to put it off. Both
 * buttons collapse the sheet, and accepting also hands over to the offer wall store, which does
 * the enabling. Each button reports its own show and click events, apart from the event of the
 * sheet itself.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, Pictures } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { SheetMessage } from '@/ui/sheets/SheetMessage'
import { sheetContent } from '@/ui/sheets/sheetContent'

/** Asks for leave to send push notices. */
export const PushWooshActivation = sheetContent(() => {
  const { bottomSheetStore, offerWallStore } = useDependencies()
  return (
    <BottomSheetVariants.InfoSmall
      showEvent={QVEvents.NOTIFICATION_PERMISSION_REQUEST_BOTTOMSHEET_SHOW}
      backDropColor={appTheme.colors.primary}
      iconComponent={<Icon image={Pictures.bell} size={50} />}
      contentComponent={
        <SheetMessage
          title={i18n.t('VANTREL_PUSHWOOSH_ACTIVATION_BS_TITLE')}
          text={i18n.t('VANTREL_PUSHWOOSH_ACTIVATION_BS_DESC')}
        />
      }
      buttonComponent={
        <>
          <ButtonVariants.FilledButton
            text={i18n.t('VANTREL_PUSHWOOSH_ACTIVATION_ENABLE_NOTIFICATION')}
            textVariant="titleMedium"
            showEvent={QVEvents.NOTIFICATION_PERMISSION_REQUEST_ACCEPT_BUTTON_SHOW}
            clickEvent={QVEvents.NOTIFICATION_PERMISSION_REQUEST_ACCEPT_BUTTON_CLICK}
            onPress={() => {
              // The sheet is told to close before the enabling starts, so it does not stay open
              // for as long as that takes.
              bottomSheetStore.collapse()
              // Not awaited: whatever comes of it, the sheet shows no progress or error. Putting
              // it off calls nothing but the collapse, so no refusal is stored here.
              offerWallStore.enablePushwoosh()
            }}
          />
          <ButtonVariants.TextButton
            text={i18n.t('MAYBE_LATER')}
            showEvent={QVEvents.NOTIFICATION_PERMISSION_REQUEST_DECLINE_BUTTON_SHOW}
            clickEvent={QVEvents.NOTIFICATION_PERMISSION_REQUEST_DECLINE_BUTTON_CLICK}
            onPress={() => bottomSheetStore.collapse()}
          />
        </>
      }
    />
  )
})
