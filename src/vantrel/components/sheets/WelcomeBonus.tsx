/*
 * Celebrates the welcome bonus with the amount of coins in the headline. Two things follow from
 * it: the button records in the wallet store that the sheet was shown, and the unmounting of the
 * sheet, by whatever way, refreshes the payout locker. The refresh sits in an effect's cleanup for
 * that reason, and its promise is dropped, as a cleanup has nobody to wait for it.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { SheetMessage } from '@/ui/sheets/SheetMessage'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { WonCoins } from '@/ui/sheets/WonCoins'
import { groupDigits } from '@/util/numbers'
import { useWelcomeCoins } from '../useWelcomeCoins'

/** The welcome bonus has come. */
export const WelcomeBonus = sheetContent(() => {
  const { bottomSheetStore, payoutLockerStore, walletStore } = useDependencies()
  // Falls through several sources and ends at 0, so the headline has a number even before any of
  // them has loaded.
  const coins = useWelcomeCoins()
  // However the sheet is closed: these coins may have opened the payouts.
  useEffect(() => () => void payoutLockerStore.forceRefresh(), [payoutLockerStore])
  return (
    <BottomSheetVariants.RewardSmall
      showEvent={QVEvents.WELCOME_BONUS_RECEIVED_BOTTOMSHEET_SHOW}
      backDropColor={appTheme.colors.primary}
      headlineComponent={
        <View style={{ alignItems: 'center' }}>
          <WonCoins text={`+${groupDigits(coins)}`} variant="displayLarge" coinSize={52} />
        </View>
      }
      contentComponent={
        <SheetMessage
          title={i18n.t('VANTREL_CLAIM_WELCOME_BONUS_BS_TITLE')}
          text={i18n.t('VANTREL_CLAIM_WELCOME_BONUS_BS_SUBTITLE')}
        />
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('GREAT')}
          textVariant="titleMedium"
          showEvent={QVEvents.WELCOME_BONUS_RECEIVED_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.WELCOME_BONUS_RECEIVED_CONFIRM_BUTTON_CLICK}
          onPress={() => {
            // Set ahead of the collapse, so the flag already stands when closing begins. In this
            // sheet only the button sets it; closing it otherwise runs just the refresh.
            walletStore.setWelcomeBonusBottomSheetShown(true)
            bottomSheetStore.collapse()
          }}
        />
      }
    />
  )
})
