/*
 * Fills a small info sheet that explains in two points how to get the welcome gift, and names the
 * coins it brings. The stores come from useDependencies and the amount from useWelcomeCoins. The
 * button resets the offer wall's expanded flag and then collapses the sheet, which leaves the user
 * with the games.
 */
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, Pictures, TextVariants } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { SheetMessage } from '@/ui/sheets/SheetMessage'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { groupDigits } from '@/util/numbers'
import { useWelcomeCoins } from '../useWelcomeCoins'

/** Tells how the welcome gift is earned, and leads to the games. */
export const ClaimWelcomeGift = sheetContent(() => {
  const { bottomSheetStore, offerWallStore } = useDependencies()
  // Formatted once here, as the translation puts the text in place of its coins parameter as it
  // stands.
  const coins = groupDigits(useWelcomeCoins())
  return (
    <BottomSheetVariants.InfoSmall
      showEvent={QVEvents.WELCOME_BONUS_INSTRUCTIONS_BOTTOM_SHEET_SHOW}
      backDropColor={appTheme.colors.primary}
      iconComponent={<Icon image={Pictures.gift} size={50} />}
      contentComponent={
        <>
          <SheetMessage title={i18n.t('VANTREL_CLAIM_WELCOME_GIFT_BS_TITLE')} />
          <View style={{ gap: appTheme.sizes.spacing1, marginTop: appTheme.sizes.spacing3 }}>
            <TextVariants.BodyMedium bulletPoint="•" text={i18n.t('VANTREL_CLAIM_WELCOME_GIFT_BS_DOWNLOAD')} />
            <TextVariants.BodyMedium bulletPoint="•" text={i18n.t('VANTREL_CLAIM_WELCOME_GIFT_BS_OPEN', { coins })} />
          </View>
        </>
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('VANTREL_CLAIM_WELCOME_GIFT_BS_BUTTON')}
          textVariant="titleMedium"
          showEvent={QVEvents.WELCOME_BONUS_INSTRUCTIONS_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.WELCOME_BONUS_INSTRUCTIONS_CONFIRM_BUTTON_CLICK}
          onPress={() => {
            // The first tab takes this as the wish to see its games.
            offerWallStore.setExpanded(false)
            // Comes after the flag is set, so that the request to the first tab is already made
            // when the sheet begins to close.
            bottomSheetStore.collapse()
          }}
        />
      }
    />
  )
})
