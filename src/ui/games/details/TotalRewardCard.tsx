/*
 * Shows the largest reward that a game can bring, in coins and, once a rate is known, in money.
 * Below that stands either what the user has earned or the button that launches the app through
 * offerWallStore, depending on isInstalled. usePotentialReward gathers the amount from several
 * stores, and because it runs inside the observer, changes in observable data that it reads render
 * the card again.
 */
import store from '@iconify-icons/ph/google-play-logo-fill'
import info from '@iconify-icons/ph/info-fill'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { buttonEvents, QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useAppDetails } from '@/ui/hooks/useAppDetails'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { ButtonVariants, CoinAmountVariants, Divider, Icon, TextVariants, Tooltip } from '@/ui/kit'
import { getQuestsForApp, getTotalRewardFromAllQuests } from '@/util/engagement/quests'
import { getIAPData } from '@/util/games/cashback'
import { getPotentialReward } from '@/util/games/potentialReward'
import { calculateCurrencyFromCoins } from '@/util/payout/coinValue'
import { formatCompactCurrency } from '@/util/payout/moneyTexts'
import { getEarnedCoinsForApp } from '@/util/walletEntryKinds'
import { RewardFeatureBaseCard } from './RewardFeatureBaseCard'

interface Props {
  app: PartnerApp
  /**
   * Chooses both the event that is logged and the lower part of the card.
   */
  isInstalled: boolean
  /** Hears how far below the card's top the button to the store ends. */
  onButtonLayout?: (bottom: number) => void
}

const { colors, sizes } = appTheme

/** The most that a game can bring, and what it has brought so far or the way to its store page. */
export const TotalRewardCard = observer(({ app, isInstalled, onButtonLayout }: Props) => {
  const { offerWallStore, walletStore } = useDependencies()
  // The money amount and its divider are left out while there is no rate, or when it is 0. The
  // double negation below matters for the 0: React Native would try to render a bare number inside
  // the View.
  const { exchangeRate } = useExchangeRate()
  const coins = usePotentialReward(app)
  // The lower block reports layout.y + layout.height, so a block at 120 with a height of 56 gives
  // 176. Its y counts from the panel, which works as the card's top because the panel is the first
  // thing in a frame without padding. The block is measured for an installed game too, when it
  // holds the earnings instead of the button.
  return (
    <RewardFeatureBaseCard
      cardShowEvent={
        isInstalled
          ? QVEvents.GAME_DETAILS_V2_TOTAL_REWARD_CARD_SHOW_INSTALLED
          : QVEvents.GAME_DETAILS_V2_TOTAL_REWARD_CARD_SHOW
      }
    >
      <View style={styles.panel}>
        <View style={styles.row}>
          <TextVariants.BodySmall text={i18n.t('TOTAL_REWARD_CARD_TITLE')} style={LABEL} />
          <Tooltip title={i18n.t('TOTAL_REWARD_TOOLTIP_MESSAGE')}>
            <Icon image={info} size={16} color={colors.tertiary70} />
          </Tooltip>
        </View>
        <View style={styles.amounts}>
          <CoinAmountVariants.Large coins={coins} isIconRight={false} />
          {!!exchangeRate?.rate && (
            <>
              <Divider vertical margin={0} />
              <TextVariants.HeadlineSmall
                text={formatCompactCurrency(
                  exchangeRate.currency,
                  calculateCurrencyFromCoins(coins, exchangeRate.rate),
                )}
                style={{ color: 'on-primary-surface' }}
              />
            </>
          )}
        </View>
        <View
          onLayout={({ nativeEvent: { layout } }) => onButtonLayout?.(layout.y + layout.height)}
          style={styles.lower}
        >
          {isInstalled ? (
            <>
              <TextVariants.BodySmall text={i18n.t('TOTAL_REWARDS_EARNINGS')} style={LABEL} />
              <CoinAmountVariants.Large
                coins={getEarnedCoinsForApp(walletStore.entries, app.packageName)}
                isIconRight={false}
              />
            </>
          ) : (
            <ButtonVariants.FilledButton
              text={i18n.t('TOTAL_REWARD_CARD_GO_TO_PLAYSTORE')}
              textVariant="titleMedium"
              image={store}
              {...buttonEvents('INSTALL_PLAYTIME_GAME_BUTTON')}
              onPress={() => offerWallStore.launchApp(app)}
            />
          )}
        </View>
      </View>
    </RewardFeatureBaseCard>
  )
})

/**
 * Collects what getPotentialReward needs besides the app and the wallet entries. It calls hooks,
 * so it must be called unconditionally from a component.
 */
function usePotentialReward(app: PartnerApp): number {
  const { exchangeRateStore, questStore, streakStore, walletStore } = useDependencies()
  const { isQvPromo, qvFactor, factor } = useAppDetails(app)
  const questCoins = getTotalRewardFromAllQuests(getQuestsForApp(questStore.quests, app.packageName))
  // Streak and quest coins go in as one sum: 200 left from the streak and 300 from quests make
  // otherCoins 500. Cashback counts with its maximum, as the card states the most that is
  // possible. Outside a promo the booster is undefined, so the factors have no say even if
  // useAppDetails returns them.
  return getPotentialReward(app, walletStore.entries, {
    otherCoins: streakStore.getRemainingCoins(app.packageName) + questCoins,
    cashbackCoins: getIAPData(app.eventConfigs?.inAppPurchaseRewardConfig, exchangeRateStore.exchangeRate).coinsMax,
    booster: isQvPromo ? { qvFactor, factor } : undefined,
  })
}

/**
 * Without "as const" the colour would widen to string and no longer fit a style that accepts only
 * known colour names.
 */
const LABEL = { color: 'secondary-80' } as const

/**
 * The panel aligns its children to the start, which would shrink the lower block to its content;
 * alignSelf stretches it so the button can use the full width. The amounts may wrap, so a long sum
 * of money moves below the coins.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'flex-start',
    gap: sizes.spacing1,
    padding: sizes.spacing4,
    borderWidth: 1,
    borderColor: colors.promo4Container,
    borderRadius: sizes.radius3,
    backgroundColor: colors.primarySurface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: sizes.spacing3 },
  lower: { alignSelf: 'stretch', gap: sizes.spacing1, marginTop: sizes.spacing2 },
})
