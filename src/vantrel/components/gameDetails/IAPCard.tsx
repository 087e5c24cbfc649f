import hourglass from '@iconify-icons/ph/hourglass-medium-fill'
import info from '@iconify-icons/ph/info-fill'
import question from '@iconify-icons/ph/question-fill'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { InAppPurchaseRewardConfig } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { CoinAmountVariants, Icon, Pictures, TextVariants, Touchable } from '@/ui/kit'
import { getAppCurrency, getCurrencyString } from '@/util/currency'
import { type CashbackView, getIAPData, getWholePercentage } from '@/util/games/cashback'
import { groupDigits } from '@/util/numbers'

interface Props {
  inAppPurchaseRewardConfig?: InAppPurchaseRewardConfig
  onPressHowItWorks: () => void
}

export const IAPCard = observer(({ inAppPurchaseRewardConfig, onPressHowItWorks }: Props) => {
  const { exchangeRate } = useExchangeRate()
  if (!inAppPurchaseRewardConfig) return null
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

function Offer({ cashback, onPressHowItWorks }: CardProps) {
  const { cashBackPercentage01, coinsToLC, coinsBackPerSpent1USD } = cashback
  return (
    <>
      <View style={styles.offer}>
        <View style={styles.words}>
          <Header
            title={i18n.t('GAME_DETAILS_EXP_IAP_CARD_TITLE', {
              cashbackPerc: getWholePercentage(cashBackPercentage01),
            })}
            text={i18n.t('GAME_DETAILS_EXP_IAP_CARD_DESC', {
              iapSpend: '$1',
              appCurrency: getAppCurrency(),
              reward: getCurrencyString('USD', coinsToLC * coinsBackPerSpent1USD, 2),
            })}
          />
        </View>
        <Icon image={Pictures.cashback} size={72} />
      </View>
      <Touchable style={styles.howItWorks} hitSlop={15} onPress={onPressHowItWorks}>
        <Icon image={question} size={18} />
        <TextVariants.LabelLarge text={i18n.t('IAP_CARD_HOW_IT_WORKS')} />
      </Touchable>
    </>
  )
}

function Purchases({ cashback }: { cashback: CashbackView }) {
  const { hasAnyCompleted, hasAnyPending, hasReachedLimit, coinsCompleted, coinsPending, coinsMax } = cashback
  const currency = getAppCurrency().toLowerCase()
  const keepSpending = i18n.t('GAME_DETAILS_EXP_IAP_CARD_KEEP_SPENDING', {
    appCurrency: currency,
    reward: getCurrencyString('USD', Math.floor(coinsMax * cashback.coinsToLC)),
  })
  return (
    <>
      {hasReachedLimit ? (
        <Header
          title={i18n.t('IAP_MAX_REWARD_TITLE')}
          text={i18n.t('FV_IAP_MAX_REWARD_DESCRIPTION', { appCurrency: currency })}
        />
      ) : hasAnyCompleted ? (
        <Header title={i18n.t('IAP_CARD_SPEND_MORE')} text={keepSpending} />
      ) : (
        <Header
          title={i18n.t('IAP_CARD_GEMS_ON_THE_WAY', { currency: getAppCurrency() })}
          text={i18n.t('IAP_CARD_PURCHASE_DETECTED', { currency })}
        />
      )}
      <View style={styles.coins}>
        {hasAnyCompleted && (
          <View style={styles.row}>
            <TextVariants.LabelLarge text={i18n.t('IAP_CARD_YOUR_REWARD')} />
            <CoinAmountVariants.Medium coins={hasReachedLimit ? coinsMax : coinsCompleted} isIconRight={false} />
          </View>
        )}
        {hasAnyPending && (
          <View style={[styles.row, hasAnyCompleted && styles.dim]}>
            <TextVariants.LabelLarge text={i18n.t('IAP_CARD_ON_ITS_WAY')} />
            <CoinAmountVariants.Medium coins={coinsPending} isIconRight={false} />
            <View style={styles.badge}>
              <Icon image={hourglass} size={12} color={colors.onCustomYellow} />
              <TextVariants.LabelSmall text={i18n.t('IAP_CARD_PENDING')} style={{ color: 'on-custom-yellow' }} />
            </View>
          </View>
        )}
        {hasAnyCompleted && !hasReachedLimit && <Progress coins={coinsCompleted} max={coinsMax} />}
      </View>
      {!hasAnyCompleted && (
        <View style={styles.info}>
          <View style={styles.infoIcon}>
            <Icon image={info} size={12} color={colors.tertiary90} />
          </View>
          <View style={styles.words}>
            <TextVariants.BodySmall text={keepSpending} style={{ color: 'tertiary-90' }} />
          </View>
        </View>
      )}
    </>
  )
}

const Header = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.header}>
    <TextVariants.TitleMedium role="heading" text={title} style={{ textAlign: 'left' }} />
    <TextVariants.BodySmall text={text} />
  </View>
)

const Progress = ({ coins, max }: { coins: number; max: number }) => (
  <>
    <View style={styles.dashes} />
    <View>
      <View style={styles.track}>
        <View style={[styles.progress, { width: `${(coins / max) * 100}%` }]} />
      </View>
      <View style={styles.limits}>
        <TextVariants.TitleSmall text={groupDigits(coins)} />
        <TextVariants.TitleSmall text={groupDigits(max)} />
      </View>
    </View>
  </>
)

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: {
    gap: sizes.spacing3,
    paddingVertical: 14,
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  offer: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3 },
  header: { gap: sizes.spacing1 },
  words: { flex: 1 },
  howItWorks: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, opacity: 0.6 },
  coins: {
    gap: sizes.spacing3,
    padding: sizes.spacing3,
    borderRadius: sizes.radius3,
    backgroundColor: colors.primaryContainer,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: sizes.spacing2 },
  dim: { opacity: 0.7 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing1,
    marginStart: 'auto',
    paddingVertical: 2,
    paddingHorizontal: sizes.spacing2,
    borderRadius: sizes.radius2,
    backgroundColor: colors.customYellow,
  },
  // Android dashes only a border that goes all the way around.
  dashes: { height: 0, borderWidth: 1, borderStyle: 'dashed', borderColor: colors.secondaryContainer },
  track: { height: 5, borderRadius: 3, backgroundColor: colors.dimSurface, overflow: 'hidden' },
  progress: { height: '100%', borderRadius: 3, backgroundColor: colors.primary },
  limits: { flexDirection: 'row', justifyContent: 'space-between', marginTop: sizes.spacing1 },
  info: { flexDirection: 'row', gap: sizes.spacing1 },
  infoIcon: { marginTop: 2 },
})
