/*
 * Announces a running boost and leads to the game list. The store's promoType picks an entry of
 * BOOSTS, which gives picture, name, multiplier and events, while the colour comes from the
 * store's factors. The triple boost is treated apart: it plays confetti, may say that it replaces
 * an offerwall promotion, and is marked as seen when the sheet goes away, whereas the other types
 * are marked when the button is pressed.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, Pictures } from '@/ui/kit'
import { getColorByBoostFactor } from '@/util/boosters/boostTypes'
import { isTillmoss } from '@/util/brand'
import { getAppCurrency } from '@/util/currency'
import { ROUTES } from '@/util/navigation/routes'
import { capitalizeFirstLetter, toWordInSentence } from '@/util/texts'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { Confetti } from '../Confetti'
import { sheetContent } from '../sheetContent'

/**
 * Keyed by promoType, so a new type needs an entry here; without one, boost would be undefined and
 * reading its showEvent would throw. The multiplier is plain text for the description and isn't
 * derived from the factor in the store, so the two have to be kept in step by hand. The const
 * assertion keeps the names literal, so that they can pass as translation keys.
 */
const BOOSTS = {
  tripleBoost: {
    picture: Pictures.comet,
    name: 'MEGA_BOOST_TITLE',
    multiplier: '3x',
    showEvent: QVEvents.BOOST_TRIPLE_BOTTOMSHEET_SHOW,
    buttonShowEvent: QVEvents.BOOST_TRIPLE_CONFIRM_BUTTON_SHOW,
    buttonClickEvent: QVEvents.BOOST_TRIPLE_CONFIRM_BUTTON_CLICK,
  },
  eveningBoost: {
    picture: Pictures.moon,
    name: 'GLOBAL_PROMO_EVENING_TITLE',
    multiplier: '1.5x',
    showEvent: QVEvents.BOOST_EVENING_BOTTOMSHEET_SHOW,
    buttonShowEvent: QVEvents.BOOST_EVENING_CONFIRM_BUTTON_SHOW,
    buttonClickEvent: QVEvents.BOOST_EVENING_CONFIRM_BUTTON_CLICK,
  },
  weekendBoost: {
    picture: Pictures.sun,
    name: 'GLOBAL_PROMO_WEEKEND_TITLE',
    multiplier: '2x',
    showEvent: QVEvents.BOOST_WEEKEND_BOTTOMSHEET_SHOW,
    buttonShowEvent: QVEvents.BOOST_WEEKEND_CONFIRM_BUTTON_SHOW,
    buttonClickEvent: QVEvents.BOOST_WEEKEND_CONFIRM_BUTTON_CLICK,
  },
} as const

/** The offerwall's promotions by their factor, as our own boost names them when it takes their place. */
const REPLACED: Partial<Record<number, string>> = { 1.5: 'Evening Boost', 2: 'Weekend Boost' }

/** A boost for all games has begun: the user is sent to choose one. */
export const BoostRewardsBottomSheet = sheetContent(() => {
  const { boosterRewardStore, bottomSheetStore, offerWallStore } = useDependencies()
  const navigation = useNavigation()
  const { promoType, boosterFactor, promoFactorValue } = boosterRewardStore
  const boost = BOOSTS[promoType]
  // A missing factor becomes 0, which has no entry in REPLACED, so the usual description is shown.
  const offerwallBoost = offerWallStore.globalPromoFactor ?? 0
  // With a factor of 2 during a triple boost this is Weekend Boost and the description names 2x; a
  // factor of 3 finds nothing. Whether it is set decides both the text and its alignment.
  const replaced = promoType === 'tripleBoost' ? REPLACED[offerwallBoost] : undefined
  // The fallback uses || and not ??, so that a booster factor of 0 also gives way to the
  // promotion's factor.
  const color = getColorByBoostFactor(boosterFactor || promoFactorValue, appTheme)

  // The effect does nothing on mount and only returns a cleanup, so the triple boost is marked as
  // seen however the sheet is left. The type is read from the store again at that moment, because
  // the one from the first render may no longer hold.
  useEffect(
    () => () => {
      if (boosterRewardStore.promoType === 'tripleBoost') boosterRewardStore.setBoosterSeen()
    },
    [boosterRewardStore],
  )

  return (
    <BottomSheetVariants.PromoSmall
      showClose={false}
      showEvent={boost.showEvent}
      backDropColor={color}
      iconComponent={
        <View style={styles.picture}>
          <Icon image={boost.picture} size={160} />
          <Confetti autoPlay={promoType === 'tripleBoost'} />
        </View>
      }
      headline={i18n.t('BOOST_TITLE', { boostType: i18n.t(boost.name) })}
      description={
        replaced
          ? i18n.t('MEGA_BOOST_REPLACES_OFFERWALL_BOOST', {
              boostType: replaced,
              offerwallBoost: `${offerwallBoost}x`,
            })
          : i18n.t('BOOST_SUBTITLE', { multiplier: boost.multiplier, currency: getCurrencyInSentence() })
      }
      descriptionAlign={replaced ? 'center' : 'left'}
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('ACCOUNT_LEVEL_BS_LOCKED_BUTTON_TITLE')}
          textVariant="titleMedium"
          color={color}
          textColor={appTheme.colors.onPromo3}
          showEvent={boost.buttonShowEvent}
          clickEvent={boost.buttonClickEvent}
          onPress={() => {
            bottomSheetStore.collapse()
            // The triple boost is left to the cleanup above. The other types are marked only by
            // this press, so leaving the sheet in another way doesn't mark them here.
            if (promoType !== 'tripleBoost') boosterRewardStore.setPromoDialogShown()
            navigation.navigate(ROUTES.MAIN, { screen: ROUTES.GAME_LIST })
          }}
        />
      }
    />
  )
})

/**
 * The brand flag picks the form of the currency's name within a sentence: a capital first letter
 * for that brand, the result of toWordInSentence for the rest.
 */
const getCurrencyInSentence = () =>
  isTillmoss ? capitalizeFirstLetter(getAppCurrency()) : toWordInSentence(getAppCurrency())

const styles = StyleSheet.create({
  picture: { width: 312, alignItems: 'center' },
})
