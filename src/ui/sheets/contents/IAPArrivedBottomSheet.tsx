/*
 * Shows the coins paid back for a purchase, or renders GiveWay when there is no purchase data. The
 * useArrivedPurchase hook supplies both the data and the button's action, so this component
 * doesn't touch a store itself.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { getAppCurrency } from '@/util/currency'
import { groupDigits } from '@/util/numbers'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { GiveWay } from '../GiveWay'
import { KeepEarningButton } from '../KeepEarningButton'
import { sheetContent } from '../sheetContent'
import { useArrivedPurchase } from '../useArrivedPurchase'
import { WonCoins } from '../WonCoins'

/** Tells that a purchase inside a game has paid coins back. The app shows Vantrel's sheet in its place. */
export const IAPArrivedBottomSheet = sheetContent(() => {
  const { iapData, keepEarning } = useArrivedPurchase()
  // Has to come before the amount is taken out, which would throw on missing data.
  if (!iapData) return <GiveWay />
  // A purchase without an amount is still shown, with 0 coins.
  const { amount = 0 } = iapData
  // Grouped once, so that picture and description show the same figure.
  const [currency, coins] = [getAppCurrency(), groupDigits(amount)]
  return (
    <BottomSheetVariants.PromoSmall
      showEvent={QVEvents.IAP_SUCCESS_BOTTOM_SHEET_SHOW}
      backDropColor={appTheme.colors.primary}
      iconComponent={<WonCoins text={`+${coins}`} color={appTheme.colors.promo5} />}
      headline={i18n.t('IAP_ARRIVED_BS_TITLE', { currency })}
      description={i18n.t('IAP_ARRIVED_BS_DESC', { currency, amount: coins })}
      buttonComponent={<KeepEarningButton onPress={keepEarning} />}
    />
  )
})
