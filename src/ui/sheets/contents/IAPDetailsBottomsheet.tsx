import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { ButtonVariants, Icon, Pictures } from '@/ui/kit'
import { getAppCurrency } from '@/util/currency'
import { getIAPData } from '@/util/games/cashback'
import { groupDigits } from '@/util/numbers'
import { formatCompactCurrency } from '@/util/payout/moneyTexts'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { sheetContent } from '../sheetContent'

/** Explains what the selected game pays back on purchases. This brand has a sheet of its own for it. */
export const IAPDetailsBottomsheet = sheetContent(() => {
  const { appDetailsScreenStore, bottomSheetStore } = useDependencies()
  const { exchangeRate } = useExchangeRate()
  const game = appDetailsScreenStore.selectedApp
  if (!game) return null

  const cashback = getIAPData(game.eventConfigs?.inAppPurchaseRewardConfig, exchangeRate)
  const currency = getAppCurrency()
  const values = {
    cashbackCoinsPerSpent1: groupDigits(cashback.coinsBackPerSpent1USD),
    appCurrency: currency,
    oneLocalCurrency: formatCompactCurrency(cashback.localCurrency, 1, 0),
    maxCashBack: cashback.cashBackMax,
  }
  return (
    <BottomSheetVariants.PromoSmall
      showEvent={QVEvents.IAP_INFO_BOTTOM_SHEET_SHOW}
      backDropColor={appTheme.colors.primary}
      iconComponent={<Icon image={Pictures.gem} size={120} />}
      headline={i18n.t('IAP_DETAILS_BOTTOMSHEET_HEADLINE_V2', values)}
      description={i18n.t('IAP_DETAILS_BOTTOMSHEET_DESCRIPTION_V2', values)}
      descriptionAlign="left"
      additionalInfo={i18n.t('IAP_DETAILS_BOTTOMSHEET_ADDITIONAL_INFO', { currency })}
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('IAP_DETAILS_BOTTOMSHEET_BUTTON')}
          textVariant="titleMedium"
          showEvent={QVEvents.IAP_INFO_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.IAP_INFO_CONFIRM_BUTTON_CLICK}
          onPress={() => bottomSheetStore.collapse()}
        />
      }
    />
  )
})
