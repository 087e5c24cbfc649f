/*
 * Draws the cashback card of a game in one of three states: nothing at all without cashback, an
 * offer before the first purchase, and the state of the coins after it. The figures come from
 * getIAPData, which combines the reward settings of the game with the exchange rate; the layout of
 * both visible states lies in cashbackParts. The button to the quests is built once and placed in
 * either state, while the explanation of how cashback works is left to the parent through a
 * callback.
 */
import arrowRight from '@iconify-icons/ph/arrow-right-bold'
import target from '@iconify-icons/ph/target-fill'
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { useQuests } from '@/ui/hooks/useQuests'
import { ButtonVariants, Icon, Pictures, TextVariants, Touchable } from '@/ui/kit'
import { getAppCurrency } from '@/util/currency'
import { getIAPData } from '@/util/games/cashback'
import { formatCompactCurrency } from '@/util/payout/moneyTexts'
import { CashbackOffer, CashbackStatus } from './cashbackParts'
import { getStatusWords } from './getStatusWords'

interface Props {
  app: PartnerApp
  onPressHowItWorks: () => void
  /** Quests bring more cashback, but only to users who can cash out. */
  isIAPQuestEnabled: boolean
  /**
   * While true, the button to the quests stays away, even if isIAPQuestEnabled is set.
   */
  isPayoutLocked: boolean
}

const { colors, sizes } = appTheme
/**
 * The name of a theme colour, which the texts take as it is. The arrow icon needs the colour value
 * and reads it from colors instead.
 */
const TEXT_COLOR = 'onPromo2Container'

/** What a game pays back on purchases, and the way to the quests that pay more. */
export const IAPCard = observer(({ app, onPressHowItWorks, isIAPQuestEnabled, isPayoutLocked }: Props) => {
  // Hooks have to run in the same order at each rendering, so this one stands before the early
  // return.
  const { exchangeRate } = useExchangeRate()
  const cashback = getIAPData(app.eventConfigs?.inAppPurchaseRewardConfig, exchangeRate)
  if (!cashback.hasCashbackEnabled) return null

  const currency = getAppCurrency()
  // May be false instead of an element, which React renders as nothing, so both places below can
  // insert it without asking again.
  const questsButton = isIAPQuestEnabled && !isPayoutLocked && <QuestsButton />
  if (cashback.hasAnyPurchases) {
    // Used twice: getStatusWords takes it as the text when nothing is pending, and CashbackStatus
    // puts it below the coins when nothing is paid. A limit of 5,000 coins at 0.001 USD a coin
    // makes it speak of up to $5.
    const hint = i18n.t('IAP_CARD_KEEP_SPENDING_DESCRIPTION', { currency, maxCashbackAmount: cashback.cashBackMax })
    return (
      <View style={styles.card}>
        <CashbackStatus
          {...getStatusWords(cashback, hint)}
          cashback={cashback}
          hint={hint}
          color={TEXT_COLOR}
          hintColor={TEXT_COLOR}
          isPendingDisabled
        >
          {!cashback.hasReachedLimit && questsButton}
        </CashbackStatus>
      </View>
    )
  }
  // Shared by title and text, which each pick the placeholders they need. With 1,000 coins back at
  // an exchange rate in USD, the title begins "1000 Coins for every $1".
  const values = {
    cashbackCoinsPerSpent1: cashback.coinsBackPerSpent1USD,
    oneLocalCurrency: formatCompactCurrency(cashback.localCurrency, 1),
    appCurrency: currency,
  }
  return (
    <View style={styles.card}>
      <CashbackOffer
        title={i18n.t('IAP_CARD_EXCHANGE_RATE_V2', values)}
        text={i18n.t('IAP_CARD_CASHBACK_DESCRIPTION_V2', values)}
        color={TEXT_COLOR}
        picture={<Icon image={Pictures.cashback} size={75} />}
      />
      <View style={styles.actions}>
        <Touchable style={styles.link} hitSlop={15} onPress={onPressHowItWorks}>
          <TextVariants.LabelLarge text={i18n.t('IAP_CARD_HOW_IT_WORKS')} style={{ color: TEXT_COLOR }} />
          <Icon image={arrowRight} size={18} color={colors.onPromo2Container} />
        </Touchable>
        <View style={styles.right}>{questsButton}</View>
      </View>
    </View>
  )
})

/**
 * A component of its own, so that the navigation and quest hooks run where the button is shown and
 * not for cards without it.
 */
function QuestsButton() {
  const navigation = useNavigation()
  const { openQuests } = useQuests()
  return (
    <ButtonVariants.FilledButton
      text={i18n.t('GET_MORE_CASHBACK')}
      image={target}
      color={colors.promo2}
      style={styles.button}
      showEvent={QVEvents.IAP_CASHBACK_TO_QUEST_CONFIRM_BUTTON_SHOW}
      clickEvent={QVEvents.IAP_CASHBACK_TO_QUEST_CONFIRM_BUTTON_CLICK}
      onPress={() => openQuests(navigation)}
    />
  )
}

const styles = StyleSheet.create({
  card: {
    gap: sizes.spacing2,
    marginTop: sizes.spacing4,
    padding: sizes.spacing3,
    borderRadius: sizes.radius3,
    backgroundColor: colors.promo2Container,
  },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: sizes.spacing2,
  },
  // At the right edge also where there is no room beside the link.
  right: { marginStart: 'auto' },
  link: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1, minHeight: 40, opacity: 0.6 },
  button: { height: 40, paddingHorizontal: sizes.spacing4 },
})
