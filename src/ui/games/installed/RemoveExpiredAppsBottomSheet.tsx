/*
 * Asks the user to confirm that an expired game shall leave the list. What it shows comes from the
 * payload of `bottomSheetStore`, but the game to remove is the one selected in
 * `installedAppsStore`; the cross on the game's card sets both before the sheet opens. Confirming
 * removes the game and closes the sheet, and cancelling only closes it.
 */
import { EventDimensionKeys, type InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, ImageViewWithLoader } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { SheetMessage } from '@/ui/sheets/SheetMessage'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { setValueOfDimension } from '@/util/analytics/setValueOfDimension'

const { colors, sizes } = appTheme

/** Asks whether an expired game shall leave the list for good. It stays on the phone. */
export const RemoveExpiredAppsBottomSheet = sheetContent(() => {
  const { bottomSheetStore, installedAppsStore } = useDependencies()
  // The payload can be absent, so each field has a default and the sheet can still be drawn.
  // Without an icon address no image is loaded.
  const { appName = '', appIconUrl = '', packageName = '' } = bottomSheetStore.bottomSheetPayload ?? {}
  // Adds the game's package name to an event. All five events of this sheet go through it, so
  // showing, confirming and cancelling can be traced to the same game.
  const aboutGame = (event: InAppEvent) =>
    setValueOfDimension(event, [{ key: EventDimensionKeys.KV_AD_BUNDLE_ID, value: packageName }])
  return (
    <BottomSheetVariants.InfoSmall
      showEvent={aboutGame(QVEvents.INSTALL_APP_REMOVAL_BOTTOM_SHEET_SHOW)}
      backDropColor={colors.error}
      iconComponent={
        !!appIconUrl && <ImageViewWithLoader url={appIconUrl} width={50} height={50} borderRadius={sizes.radius10} />
      }
      contentComponent={
        <SheetMessage
          title={i18n.t('EXPIRED_GAME_BS_TITLE', { app: appName })}
          text={i18n.t('EXPIRED_GAME_BS_DESCRIPTION', { expiredApp: appName })}
        />
      }
      buttonComponent={
        <>
          <ButtonVariants.FilledErrorButton
            text={i18n.t('EXPIRED_GAME_BS_BUTTON_TITLE')}
            textVariant="titleMedium"
            showEvent={aboutGame(QVEvents.INSTALL_APP_REMOVAL_CONFIRM_BUTTON_SHOW)}
            clickEvent={aboutGame(QVEvents.INSTALL_APP_REMOVAL_CONFIRM_BUTTON_CLICK)}
            onPress={() => {
              // Takes no argument: it relies on the game that the card's cross has selected. The
              // package name in the payload serves the events only.
              installedAppsStore.removeSelectedExpiredApp()
              bottomSheetStore.collapse()
            }}
          />
          <ButtonVariants.TextButton
            text={i18n.t('GENERAL_DIALOG_CANCEL')}
            showEvent={aboutGame(QVEvents.INSTALL_APP_REMOVAL_CANCEL_BUTTON_SHOW)}
            clickEvent={aboutGame(QVEvents.INSTALL_APP_REMOVAL_CANCEL_BUTTON_CLICK)}
            onPress={() => bottomSheetStore.collapse()}
          />
        </>
      }
    />
  )
})
