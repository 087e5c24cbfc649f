/*
 * Draws a request with two answers, whose headline, description and analytics events all come from
 * the usage store, so that one sheet serves several occasions. Only the labels of the buttons are
 * fixed here. Agreeing opens the settings and collapses the sheet, declining just collapses it.
 */
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, Pictures } from '@/ui/kit'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { sheetContent } from '../sheetContent'

/** Asks for leave to see what is played and for how long. Whoever opens it says why. */
export const UsagePermissionBottomSheet = sheetContent(() => {
  const { bottomSheetStore, offerWallStore, usageStore } = useDependencies()
  // Whoever opens the sheet has to set these first, as nothing here replaces a missing headline or
  // event.
  const texts = usageStore.usagePermissionBottomSheetProps
  return (
    <BottomSheetVariants.PromoSmall
      showEvent={texts.bottomSheetShowEvent}
      backDropColor={appTheme.colors.primary}
      iconComponent={<Icon image={Pictures.stopwatch} size={140} />}
      headline={texts.headline}
      description={texts.description}
      buttonComponent={
        <>
          <ButtonVariants.FilledButton
            text={i18n.t('USAGE_PERMISSION_BS_BUTTON_GRANT')}
            textVariant="titleMedium"
            showEvent={texts.positiveButtonShowEvent}
            clickEvent={texts.positiveButtonClickEvent}
            onPress={() => {
              // The sheet collapses right after this call and doesn't wait to learn whether leave
              // was given.
              offerWallStore.openUsagePermissionSettings()
              bottomSheetStore.collapse()
            }}
          />
          <ButtonVariants.TextButton
            text={i18n.t('AGBS_REJECT_BUTTON')}
            showEvent={texts.negativeButtonShowEvent}
            clickEvent={texts.negativeButtonClickEvent}
            onPress={() => bottomSheetStore.collapse()}
          />
        </>
      }
    />
  )
})
