/*
 * Builds a sheet component from a picture and a few text keys, so that sheets with different looks
 * can share one layout and one set of figures. The outer call fixes the look once; the inner
 * function runs on render and reads the selected game and the exchange rate. The game's reward
 * config goes through getIAPData, and the result is turned into one set of values that fills both
 * headline and description.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { ButtonVariants, Icon } from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'
import { getAppCurrency } from '@/util/currency'
import { getIAPData, getWholePercentage } from '@/util/games/cashback'
import { groupDigits } from '@/util/numbers'
import { formatCompactCurrency } from '@/util/payout/moneyTexts'
import { BottomSheetVariants } from './BottomSheetVariants'
import { sheetContent } from './sheetContent'

/**
 * What may differ between sheets; the description, the events and the backdrop are fixed below.
 * The headline is translated with the cashback values but the button without any, so a button text
 * can't use placeholders.
 */
interface Look {
  picture: Picture
  headline: TranslationKey
  button: TranslationKey
  additionalInfoColor?: ColorName
}

/** A sheet that explains what the selected game pays back on purchases. */
export const cashbackDetails = ({ picture, headline, button, additionalInfoColor }: Look) =>
  sheetContent(() => {
    const { appDetailsScreenStore, bottomSheetStore } = useDependencies()
    const { exchangeRate } = useExchangeRate()
    const game = appDetailsScreenStore.selectedApp
    // The hooks have run by here, so leaving early without a game keeps their order the same
    // between renders.
    if (!game) return null

    const cashback = getIAPData(game.eventConfigs?.inAppPurchaseRewardConfig, exchangeRate)
    const currency = getAppCurrency()
    // Headline and description both take from this object, so a translation with a new placeholder
    // needs a new key here. The coins are grouped, while the maximum goes in just as getIAPData
    // returns it.
    const values = {
      cashbackPerc: getWholePercentage(cashback.cashBackPercentage01),
      cashbackCoinsPerSpent1: groupDigits(cashback.coinsBackPerSpent1USD),
      appCurrency: currency,
      oneLocalCurrency: formatCompactCurrency(cashback.localCurrency, 1, 0),
      maxCashBack: cashback.cashBackMax,
    }
    return (
      <BottomSheetVariants.PromoSmall
        showEvent={QVEvents.IAP_INFO_BOTTOM_SHEET_SHOW}
        backDropColor={appTheme.colors.primary}
        iconComponent={<Icon image={picture} size={120} />}
        headline={i18n.t(headline, values)}
        description={i18n.t('IAP_DETAILS_BOTTOMSHEET_DESCRIPTION_V2', values)}
        descriptionAlign="left"
        additionalInfo={i18n.t('IAP_DETAILS_BOTTOMSHEET_ADDITIONAL_INFO', { currency })}
        additionalInfoColor={additionalInfoColor}
        buttonComponent={
          <ButtonVariants.FilledButton
            text={i18n.t(button)}
            textVariant="titleMedium"
            showEvent={QVEvents.IAP_INFO_CONFIRM_BUTTON_SHOW}
            clickEvent={QVEvents.IAP_INFO_CONFIRM_BUTTON_CLICK}
            onPress={() => bottomSheetStore.collapse()}
          />
        }
      />
    )
  })
