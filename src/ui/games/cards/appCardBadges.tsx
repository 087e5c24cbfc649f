/*
 * Decides which badges lie over a game's picture. The first design shows a single reason, with
 * cashback ahead of high profit and that ahead of the users' choice; the second shows a row of
 * whatever applies. Both take the wording of the cashback from the user's feature flags. The small
 * badges at the end fix icon and label and leave the look to the caller.
 */
import crown from '@iconify-icons/ph/crown-fill'
import heart from '@iconify-icons/ph/heart-fill'
import hourglass from '@iconify-icons/ph/hourglass-medium-fill'
import lightning from '@iconify-icons/ph/lightning-fill'
import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { IAP_BADGE_COPY_V2, IAP_BADGE_COPY_V3, IAP_BADGE_COPY_V4 } from '@/core/experiments'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useAppDetails } from '@/ui/hooks/useAppDetails'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { Icon } from '@/ui/kit'
import { getAppCurrency } from '@/util/currency'
import { getAmountOfBonusEvents, getDerivedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { getIAPData, getWholePercentage } from '@/util/games/cashback'
import { getMultiplierEvents } from '@/util/games/multiplierEvents'
import { getAnimationUrl } from '@/util/getAnimationUrl'
import { formatCompactCurrency } from '@/util/payout/moneyTexts'
import { AppBadge } from './AppBadge'
import { IapBadge } from './IapBadge'

interface Props {
  app: PartnerApp
}

const { colors, sizes } = appTheme

/**
 * The hook is called among the props but still runs in this component's render, as hooks must. The
 * badge below gets the result as a prop and so doesn't depend on the flags itself.
 */
export const AppCardBadge = observer(({ app }: Props) => (
  <BestReasonBadge app={app} copy={useCashbackCopy()} showAnimation />
))

interface ReasonProps extends Props {
  /**
   * Becomes the end of a translation key, so each possible value needs its own text. Without it,
   * V1 is used.
   */
  copy?: ReturnType<typeof useCashbackCopy>
  showAnimation?: boolean
  style?: StyleProp<ViewStyle>
}

/** Why a game stands out: the best of the reasons. */
export const BestReasonBadge = observer(({ app, copy = 'V1', showAnimation = false, style }: ReasonProps) => {
  const { isMostProfitable, isUsersChoice } = useAppDetails(app)
  const { exchangeRate } = useExchangeRate()
  const cashback = getIAPData(app.eventConfigs?.inAppPurchaseRewardConfig, exchangeRate)
  if (cashback.hasCashbackEnabled) {
    // The V2 in the middle of the key is fixed and has nothing to do with the test group: copy V3
    // reads IAP_BANNER_EARN_GEMS_V2_V3.
    const text = i18n.t(`IAP_BANNER_EARN_GEMS_V2_${copy}`, {
      cashbackCoinsPerSpent1: cashback.coinsBackPerSpent1USD,
      cashbackPerc: getWholePercentage(cashback.cashBackPercentage01),
      appCurrency: getAppCurrency(),
      oneLocalCurrency: formatCompactCurrency(cashback.localCurrency, 1),
    })
    return <CashbackBadge text={text} showAnimation={showAnimation} style={style} />
  }
  if (isMostProfitable) {
    return (
      <AppBadge
        icon={<Icon image={crown} size={20} color={colors.primary} />}
        badgeLabel={i18n.t('APP_BADGE_MOST_PROFITABLE')}
        style={style}
      />
    )
  }
  // If this doesn't hold either, the result is false, which React draws as nothing.
  return isUsersChoice && <UsersChoiceBadge style={style} />
})

/** Why a game stands out: all of the reasons. It goes with the second design of the details. */
export const AppCardBadgeV2 = observer(({ app }: Props) => {
  const { exchangeRateStore } = useDependencies()
  const { isUsersChoice } = useAppDetails(app)
  const copy = useCashbackCopy()
  const config = app.eventConfigs?.inAppPurchaseRewardConfig
  // Counts bonuses among the derived events, not in the raw configuration. One is enough for the
  // badge.
  const hasLimitedBonus = getAmountOfBonusEvents(getDerivedAdvancePlusEvents(app).normalizedEvents) > 0
  // Stands after all hooks, so leaving early doesn't change their order.
  if (!config && !isUsersChoice && !hasLimitedBonus) return null

  // The 0 just keeps the sums below valid for a game without cashback. Its text is worked out but
  // not shown, as the badge also asks for the configuration.
  const { exchangeRate: coins = 0 } = config ?? {}
  // For V4, 200 coins at a rate of 0.001 give 0.2, the share of the price that comes back, which
  // is then written as a percentage. A rate that is missing or 0 leads to the V1 text with the
  // number of coins instead.
  const rate = exchangeRateStore.exchangeRate?.rate
  // Without the value of a coin nobody knows the percentage.
  const text =
    copy === 'V4' && rate
      ? i18n.t('IAP_BANNER_EARN_GEMS_V4', { exchangeRate: getWholePercentage(coins * rate) })
      : i18n.t(`IAP_BANNER_EARN_GEMS_${copy === 'V4' ? 'V1' : copy}`, {
          exchangeRate: coins,
          currency: getAppCurrency(),
        })
  return (
    <View style={styles.row}>
      {config && <CashbackBadge text={text} showAnimation />}
      {isUsersChoice && <UsersChoiceBadge />}
      {hasLimitedBonus && <LimitedBonusBadge style={styles.limitedBonus} />}
    </View>
  )
})

/** How many time multipliers a game has. */
export const AppCardSecondBadge = ({ app }: Props) => (
  <AppBadge
    icon={<Icon image={lightning} size={20} color={colors.customYellow} />}
    badgeLabel={i18n.t('BOOSTER_COUNT_LABEL', { boosterCount: getMultiplierEvents(app).length })}
    style={styles.boosters}
  />
)

type BadgeProps = Pick<ReasonProps, 'style'>

/**
 * The rest of the props carries both the style and the animation switch on to the badge.
 */
const CashbackBadge = ({ text, ...look }: BadgeProps & { text: string; showAnimation: boolean }) => (
  <IapBadge badgeLabel={text} splashAnimation={getAnimationUrl('tq_iap_badge')} {...look} />
)

const UsersChoiceBadge = (look: BadgeProps) => (
  <AppBadge
    icon={<Icon image={heart} size={20} color={colors.promo1} />}
    badgeLabel={i18n.t('APP_BADGE_USERS_CHOICE')}
    {...look}
  />
)

/**
 * Has no colour for its icon, unlike its neighbours. The background for the card comes in through
 * the style.
 */
export const LimitedBonusBadge = (look: BadgeProps) => (
  <AppBadge icon={<Icon image={hourglass} size={20} />} badgeLabel={i18n.t('LIMITED_BONUS')} {...look} />
)

/** The wording of the cashback that the user's test group reads. */
function useCashbackCopy() {
  // The first flag that is on wins, so a user with several reads the lowest version. With none
  // it's V1. Callers have to be observers to notice when a flag changes.
  const { featureFlagStore } = useDependencies()
  if (featureFlagStore.is(IAP_BADGE_COPY_V2)) return 'V2'
  if (featureFlagStore.is(IAP_BADGE_COPY_V3)) return 'V3'
  return featureFlagStore.is(IAP_BADGE_COPY_V4) ? 'V4' : 'V1'
}

/**
 * The row wraps and may shrink, so several badges fit on a narrow card by taking a second line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: sizes.spacing1, flexShrink: 1 },
  limitedBonus: { backgroundColor: colors.secondary50 },
  // The lightning's drawing has a margin of its own.
  boosters: { gap: 0 },
})
