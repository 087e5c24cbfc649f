/*
 * Announces the coins that came back for a purchase. The hook supplies both the purchase and the
 * handler of the only button, so the sheet itself neither marks the purchase as seen nor closes
 * anything.
 */
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { GiveWay } from '@/ui/sheets/GiveWay'
import { KeepEarningButton } from '@/ui/sheets/KeepEarningButton'
import { SheetMessage } from '@/ui/sheets/SheetMessage'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { useArrivedPurchase } from '@/ui/sheets/useArrivedPurchase'
import { WonCoins } from '@/ui/sheets/WonCoins'
import { getAppCurrency } from '@/util/currency'
import { groupDigits } from '@/util/numbers'
import { toWordInSentence } from '@/util/texts'

/** A purchase inside a game has paid coins back. */
export const VXIAPArrivedBottomSheet = sheetContent(() => {
  const { iapData, keepEarning } = useArrivedPurchase()
  if (!iapData) return <GiveWay />
  // A missing amount counts as 0. Headline and description share this one string, so the two
  // figures cannot differ.
  const coins = groupDigits(iapData.amount ?? 0)
  return (
    <BottomSheetVariants.RewardSmall
      showEvent={QVEvents.IAP_SUCCESS_BOTTOM_SHEET_SHOW}
      backDropColor={appTheme.colors.primary}
      headlineComponent={
        <View style={{ alignItems: 'center' }}>
          <WonCoins text={`+${coins}`} coinSize={52} />
        </View>
      }
      contentComponent={
        <SheetMessage
          title={i18n.t('FV_IAP_CASHBACK_ARRIVED')}
          text={i18n.t('IAP_ARRIVED_BS_DESC', { currency: toWordInSentence(getAppCurrency()), amount: coins })}
        />
      }
      buttonComponent={<KeepEarningButton onPress={keepEarning} />}
    />
  )
})
