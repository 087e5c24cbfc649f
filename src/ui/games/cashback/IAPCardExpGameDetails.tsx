/*
 * Draws the cashback of a game on a card that is empty without cashback, an offer before the first
 * purchase and a report on the coins afterwards. It shares getIAPData, getStatusWords and the
 * parts in cashbackParts with IAPCard, but leads with a percentage and has no way to the quests.
 * The link to the explanation opens a bottom sheet through the store, so the parent has nothing to
 * pass but the game.
 */
import arrowRight from '@iconify-icons/ph/arrow-right-bold'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { ButtonVariants, Icon, Pictures } from '@/ui/kit'
import { getAppCurrency } from '@/util/currency'
import { getIAPData, getWholePercentage } from '@/util/games/cashback'
import { formatCompactCurrency } from '@/util/payout/moneyTexts'
import { CashbackOffer, CashbackStatus } from './cashbackParts'
import { getStatusWords } from './getStatusWords'

/** What a game pays back on purchases, for the second design of its details. */
export const IAPCardExpGameDetails = observer(({ app }: { app: PartnerApp }) => {
  const { bottomSheetStore } = useDependencies()
  // Called before the return of null below, since React wants the same hooks at each rendering,
  // whether or not the game pays cashback.
  const { exchangeRate } = useExchangeRate()
  const cashback = getIAPData(app.eventConfigs?.inAppPurchaseRewardConfig, exchangeRate)
  if (!cashback.hasCashbackEnabled) return null

  // Both states need the name of the coins: the hint after a purchase and the description of the
  // offer.
  const appCurrency = getAppCurrency()
  if (cashback.hasAnyPurchases) {
    // Serves as the main text when nothing is pending, and as the line below the coins as long as
    // nothing is paid. No colours are passed along with it, so the hint takes the default of
    // CashbackStatus.
    const hint = i18n.t('GAME_DETAILS_EXP_IAP_CARD_KEEP_SPENDING', { appCurrency, reward: cashback.cashBackMax })
    return (
      <View style={styles.card}>
        <CashbackStatus {...getStatusWords(cashback, hint)} cashback={cashback} hint={hint} isPendingDisabled />
      </View>
    )
  }
  return (
    <View style={styles.card}>
      <CashbackOffer
        title={i18n.t('GAME_DETAILS_EXP_IAP_CARD_TITLE', {
          cashbackPerc: getWholePercentage(cashback.cashBackPercentage01),
        })}
        text={i18n.t('GAME_DETAILS_EXP_IAP_CARD_DESC', {
          appCurrency,
          iapSpend: formatCompactCurrency(cashback.localCurrency, 1),
          reward: cashback.cashBackPerSpent1USD,
        })}
        picture={<Icon image={Pictures.cashback} size={72} />}
      />
      <View style={styles.link}>
        <ButtonVariants.NarrowTextButton
          text={i18n.t('GAME_DETAILS_EXP_IAP_CARD_HOW_IT_WORKS')}
          textVariant="bodySmall"
          image={arrowRight}
          isImageLeft={false}
          showEvent={QVEvents.GAME_DETAILS_IAP_HOW_IT_WORKS_BUTTON_SHOW}
          clickEvent={QVEvents.GAME_DETAILS_IAP_HOW_IT_WORKS_BUTTON_CLICK}
          onPress={() => bottomSheetStore.setBottomSheetContent(BottomSheetContentState.IAP_DETAILS)}
        />
      </View>
    </View>
  )
})

/**
 * Has to stand above the styles, which read it while the module loads. The component further up
 * can use both, because its body first runs when it is rendered.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: {
    gap: sizes.spacing2,
    marginTop: sizes.spacing4,
    paddingVertical: sizes.spacing3,
    paddingLeft: sizes.spacing3,
    paddingRight: sizes.spacing2,
    borderRadius: sizes.radius3,
    backgroundColor: colors.secondarySurface,
  },
  link: { alignSelf: 'flex-start' },
})
