/*
 * Shows either a cashback offer or the state of cashback already earned. IAPCard takes the config
 * and the exchange rate, turns them into a CashbackView through getIAPData and passes that to
 * CashbackCard. CashbackCard reads no store, so it can be rendered from a ready view. Its
 * hasAnyPurchases flag picks Offer or Purchases, and getWords then chooses the words for the
 * latter.
 */
import question from '@iconify-icons/ph/question-fill'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { InAppPurchaseRewardConfig } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { CashbackOffer, CashbackStatus } from '@/ui/games/cashback/cashbackParts'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { Icon, Pictures, TextVariants, Touchable } from '@/ui/kit'
import { getAppCurrency, getCurrencyString } from '@/util/currency'
import { type CashbackView, getIAPData, getWholePercentage } from '@/util/games/cashback'
import { toWordInSentence } from '@/util/texts'

interface Props {
  /**
   * When undefined, the card renders nothing.
   */
  inAppPurchaseRewardConfig?: InAppPurchaseRewardConfig
  onPressHowItWorks: () => void
}

export const IAPCard = observer(({ inAppPurchaseRewardConfig, onPressHowItWorks }: Props) => {
  // The hook runs before the early return below, because hooks have to be called in the same order
  // on every render.
  const { exchangeRate } = useExchangeRate()
  // Without a rate it would promise 0 % back.
  if (!inAppPurchaseRewardConfig || !exchangeRate?.rate) return null
  const cashback = getIAPData(inAppPurchaseRewardConfig, exchangeRate)
  return <CashbackCard cashback={cashback} onPressHowItWorks={onPressHowItWorks} />
})

interface CardProps {
  cashback: CashbackView
  onPressHowItWorks: () => void
}

/** What the game pays back on purchases or, once there are some, has paid back. */
export const CashbackCard = (props: CardProps) => (
  <View style={styles.card}>
    {props.cashback.hasAnyPurchases ? <Purchases cashback={props.cashback} /> : <Offer {...props} />}
  </View>
)

/**
 * The reward is what one dollar spent gives back, in money. With 100 coins per dollar and 0.001
 * per coin it is 0.10, so two decimals are needed to show it.
 */
function Offer({ cashback, onPressHowItWorks }: CardProps) {
  const { cashBackPercentage01, coinsToLC, coinsBackPerSpent1USD } = cashback
  return (
    <>
      <CashbackOffer
        title={i18n.t('GAME_DETAILS_EXP_IAP_CARD_TITLE', { cashbackPerc: getWholePercentage(cashBackPercentage01) })}
        text={i18n.t('GAME_DETAILS_EXP_IAP_CARD_DESC', {
          iapSpend: '$1',
          appCurrency: getAppCurrency(),
          reward: getCurrencyString('USD', coinsToLC * coinsBackPerSpent1USD, 2),
        })}
        picture={<Icon image={Pictures.cashback} size={72} />}
      />
      <Touchable style={styles.howItWorks} hitSlop={15} onPress={onPressHowItWorks}>
        <Icon image={question} size={18} />
        <TextVariants.LabelLarge text={i18n.t('IAP_CARD_HOW_IT_WORKS')} />
      </Touchable>
    </>
  )
}

/**
 * Coins that are merely pending bring the user here too; nothing has to be paid out yet.
 */
function Purchases({ cashback }: { cashback: CashbackView }) {
  const currency = toWordInSentence(getAppCurrency())
  // Rounded down, so the text doesn't promise more than the limit is worth: 5,600 coins at 0.001
  // make 5.6 and read as $5.
  const hint = i18n.t('GAME_DETAILS_EXP_IAP_CARD_KEEP_SPENDING', {
    appCurrency: currency,
    reward: getCurrencyString('USD', Math.floor(cashback.coinsMax * cashback.coinsToLC)),
  })
  // The hint is passed on its own as well, since getWords uses it as the text in just one of its
  // three cases.
  return <CashbackStatus {...getWords(cashback, currency, hint)} cashback={cashback} hint={hint} />
}

/**
 * The order of the checks is the rule: whoever reached the limit also has paid coins, so testing
 * hasAnyCompleted first would hide the maximum.
 */
function getWords({ hasReachedLimit, hasAnyCompleted }: CashbackView, currency: string, hint: string) {
  if (hasReachedLimit) {
    return {
      title: i18n.t('IAP_MAX_REWARD_TITLE'),
      text: i18n.t('FV_IAP_MAX_REWARD_DESCRIPTION', { appCurrency: currency }),
    }
  }
  if (hasAnyCompleted) return { title: i18n.t('IAP_CARD_SPEND_MORE'), text: hint }
  // What remains is a purchase with nothing paid yet, such as 300 pending and 0 completed. The
  // title takes the currency name as it is, the text the form for use inside a sentence.
  return {
    title: i18n.t('IAP_CARD_GEMS_ON_THE_WAY', { currency: getAppCurrency() }),
    text: i18n.t('IAP_CARD_PURCHASE_DETECTED', { currency }),
  }
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: {
    gap: sizes.spacing3,
    paddingVertical: 14,
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  howItWorks: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, opacity: 0.6 },
})
