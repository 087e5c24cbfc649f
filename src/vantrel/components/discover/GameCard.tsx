/*
 * Shows a partner game as a card with its picture, its name, the coins it can pay and their value
 * in money. The coins are summed once from the game's events and then used for both the number and
 * the money. A badge for cashback and a strip for bonus events appear only if the game has them.
 * The card is memoized and watches no store, so it is drawn again only when a prop is a different
 * value or object.
 */
import handCoins from '@iconify-icons/ph/hand-coins-fill'
import lightning from '@iconify-icons/ph/lightning-fill'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { CAMPAIGN_TYPE_ADVANCE_PLUS, type PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { PlainImage } from '@/platform/components/PlainImage'
import { RemoteAnimation } from '@/platform/components/RemoteAnimation'
import { AppIcons, Icon, TextVariants, Touchable } from '@/ui/kit'
import { getCurrencyString } from '@/util/currency'
import { getAmountOfBonusEvents, getDerivedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { findTotalCoinsAmountWithBonusEvents } from '@/util/games/coinAmounts'
import { totalCoinsForApp } from '@/util/games/totalCoins'
import { getAnimationUrl } from '@/util/getAnimationUrl'
import { groupDigits } from '@/util/numbers'
import { calculateCurrencyFromCoins } from '@/util/payout/coinValue'
import { Money } from '../CoinsWithMoney'

interface Props {
  /**
   * Compared by identity: a game that is changed in place doesn't redraw the card.
   */
  game: PartnerApp
  /** What a coin is worth; 0 where nobody knows. */
  rate: number
  /**
   * Goes into the formatting of the money only; it has no effect while the rate is 0.
   */
  currency: string
  /**
   * Set by the caller; the height follows from the content.
   */
  width: number
  /**
   * Gets the game, so that one function can serve a whole list. A new function at each drawing of
   * the list would redraw every card despite the memo.
   */
  onPress: (game: PartnerApp) => void
}

/** A partner game and what it pays. */
export const GameCard = memo(({ game, rate, currency, width, onPress }: Props) => {
  // Worked out for games of every campaign type, since the strip at the bottom asks these events
  // for bonuses too.
  const { normalizedEvents } = getDerivedAdvancePlusEvents(game)
  // For the advance-plus type the bonus events are part of the sum, so the number already holds
  // what the strip below announces.
  const coins =
    game.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS
      ? findTotalCoinsAmountWithBonusEvents(normalizedEvents)
      : totalCoinsForApp(game)
  // Rounded to a whole number before it is formatted: 12.4 becomes 12 and 12.5 becomes 13. The
  // check keeps a rate of 0, which means unknown, out of the calculation.
  const value = rate ? getCurrencyString(currency, Math.round(calculateCurrencyFromCoins(coins, rate))) : ''

  return (
    <Touchable style={[styles.card, { width }]} onPress={() => onPress(game)}>
      <PlainImage source={{ uri: game.landscapeImageUrl }} style={styles.cover} />
      {game.eventConfigs?.inAppPurchaseRewardConfig && <CashbackBadge />}
      <View style={styles.words}>
        <TextVariants.LabelLarge text={game.name} numberOfLines={1} />
        <CoinsDescription coins={coins} />
        <Money text={value} />
      </View>
      {getAmountOfBonusEvents(normalizedEvents) > 0 && <ExtraBonus />}
    </Touchable>
  )
})

/**
 * The row may wrap, so with a long number or large type the word moves below instead of being cut
 * off.
 */
function CoinsDescription({ coins }: { coins: number }) {
  return (
    <View style={styles.coins}>
      <Icon image={AppIcons.coinIconSvg} size={18} />
      <TextVariants.TitleMedium text={groupDigits(coins)} style={{ textAlign: 'left' }} />
      <TextVariants.BodySmall text={i18n.t('APP_ADVANCE_PLUS_COIN_AMOUNT_3')} style={{ color: 'tertiary-90' }} />
    </View>
  )
}

/**
 * Lies over the upper left corner of the picture. The animation comes last and fills the badge, so
 * it plays above the icon and the words.
 */
function CashbackBadge() {
  return (
    <View style={styles.cashback}>
      <Icon image={handCoins} size={14} color={colors.onCustomYellow} />
      <TextVariants.LabelSmall text={i18n.t('IAP_CASHBACK_LABEL')} style={{ color: 'on-custom-yellow' }} />
      <RemoteAnimation address={getAnimationUrl('tq_iap_badge')} style={StyleSheet.absoluteFill} />
    </View>
  )
}

/**
 * Stands in the flow below the words and forms the lower edge of the card, hence its round lower
 * corners. The words grow, which pushes it to the bottom when the card is taller than its content.
 */
function ExtraBonus() {
  return (
    <View style={styles.bonus}>
      <RemoteAnimation address={getAnimationUrl('extra_bonus_lightning')} style={styles.lightning}>
        <Icon image={lightning} size={20} color={colors.primary90} />
      </RemoteAnimation>
      <View style={styles.bonusWords}>
        <TextVariants.LabelMedium text={`+ ${i18n.t('GAME_CARD_EXTRA_BONUS')}`} style={{ color: 'primary-90' }} />
      </View>
    </View>
  )
}

/**
 * The components above read these only when they are drawn, after the module has run. The styles
 * below need them at once, so this line has to stay before them.
 */
const { colors, sizes } = appTheme

/**
 * The border of the badge has the colour of the card, which makes it look cut out of the picture.
 * The margin of -2 lets a lightning 20 wide take up only 16.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 150,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  // Each part has its own round corners: cutting off those of a whole card makes long lists slow.
  cover: {
    height: 120,
    borderTopLeftRadius: sizes.radius4,
    borderTopRightRadius: sizes.radius4,
    backgroundColor: colors.secondarySurface,
  },
  words: { flexGrow: 1, gap: sizes.spacing1, paddingTop: 10, paddingHorizontal: sizes.spacing3, paddingBottom: 12 },
  coins: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: sizes.spacing1 },
  cashback: {
    position: 'absolute',
    left: 0,
    top: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing1,
    paddingVertical: sizes.spacing1,
    paddingStart: sizes.spacing2,
    paddingEnd: 10,
    borderTopLeftRadius: sizes.radius4,
    borderBottomRightRadius: sizes.radius4,
    borderRightWidth: 3,
    borderBottomWidth: 3,
    borderColor: colors.tertiarySurface,
    backgroundColor: colors.customYellow,
  },
  bonus: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing1,
    paddingVertical: 6,
    paddingHorizontal: sizes.spacing3,
    borderBottomLeftRadius: sizes.radius4,
    borderBottomRightRadius: sizes.radius4,
    backgroundColor: colors.primary0,
  },
  bonusWords: { flexShrink: 1 },
  // The drawing has air around it.
  lightning: { width: 20, height: 20, margin: -2 },
})
