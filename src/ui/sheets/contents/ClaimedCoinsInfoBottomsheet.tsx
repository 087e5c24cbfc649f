/*
 * Shows a number of coins in the title above a fixed text, with a button that collapses the sheet.
 * The number comes from the sheet's payload and not from the wallet, so whoever opens the sheet
 * has to supply it.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Badge, ButtonVariants } from '@/ui/kit'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { SheetMessage } from '../SheetMessage'
import { sheetContent } from '../sheetContent'

/** Celebrates the coins that have just come into the wallet. */
export const ClaimedCoinsInfoBottomsheet = sheetContent(() => {
  const { bottomSheetStore } = useDependencies()
  // There are two fallbacks: the empty object covers a missing payload, and the default of 0 a
  // payload without coins. The default applies to undefined only, so a null would reach the title.
  const { coins = 0 } = bottomSheetStore.bottomSheetPayload ?? {}
  return (
    <BottomSheetVariants.InfoSmall
      showEvent={QVEvents.CLAIM_COINS_BOTTOMSHEET_SHOW}
      backDropColor={appTheme.colors.primary}
      iconComponent={<Badge />}
      contentComponent={
        <SheetMessage
          title={i18n.t('CLAIMED_COINS_BOTTOMSHEET_TITLE', { coins })}
          text={i18n.t('CLAIMED_COINS_BOTTOMSHEET_DESCRIPTION')}
        />
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('GREAT')}
          textVariant="titleMedium"
          showEvent={QVEvents.CLAIM_COINS_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.CLAIM_COINS_CONFIRM_BUTTON_CLICK}
          onPress={() => bottomSheetStore.collapse()}
        />
      }
    />
  )
})
