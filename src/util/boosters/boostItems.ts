/*
 * Turns the state of the app's own booster, a game's booster and the offerwall's promotion into
 * four items ready to be drawn. deriveBoostData keeps nothing between calls: the state decides the
 * flags and times, and the options add texts, colours, icons and handlers. The mega and game items
 * carry button events, the promotions have none.
 */
import type { ImageSourcePropType } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { i18n } from '@/core/i18n/i18n'
import { getAppCurrency } from '@/util/currency'
import { BOOST_TYPES, type BoostTheme, GLOBAL_BOOSTS } from './boostTypes'
import { PerGameBoosterState } from './perGameBooster'

/** A booster as the banner and the sheet draw it. Times are in milliseconds. */
export interface BoostItem {
  key: BOOST_TYPES
  id: BOOST_TYPES
  isActive: boolean
  isOnCooldown: boolean
  /** It can be started now. */
  isInactive: boolean
  /**
   * A promotion has the offerwall's remaining time here even while inactive, so isActive has to be
   * looked at as well; for the other two it is 0 unless active.
   */
  timeLeftMs: number
  cooldownLeftMs: number
  factor: number
  title?: string
  description?: string
  color?: string
  /** The address of a game's icon, or one of our own pictures. */
  icon?: string | ImageSourcePropType
  onPress?: () => void
  buttonClickEvent?: InAppEvent
  buttonShowEvent?: InAppEvent
}

/**
 * Both times are passed on unchanged, so they have to be in milliseconds.
 */
export interface GlobalBooster {
  isBoosterActive: boolean
  isBoosterOnCooldown: boolean
  isAvailable: boolean
  endsIn: number
  cooldownEndsIn: number
}

export interface PerGameBooster {
  usingTimeLeft: number
  coolDownTimeLeft: number
  factor: number
}

export interface OfferwallPromotion {
  promotionEndsIn: number
  /**
   * Tells which promotion is running by being equal to its factor in GLOBAL_BOOSTS.
   */
  globalPromoFactor: number | null
}

export interface BoostOptions {
  locale?: Pick<typeof i18n, 't'>
  theme?: BoostTheme
  /**
   * The names are the booster's id with Icon added, which is how getLook finds them.
   */
  assets?: Partial<Record<'megaIcon' | 'weekendIcon' | 'eveningIcon', ImageSourcePropType>>
  activeGameName?: string
  activeGameIconUrl?: string
  onPressMega?: () => void
  onPressGame?: () => void
}

const BUTTON_EVENTS = {
  buttonClickEvent: QVEvents.BOOST_TRIPLE_ACTIVATE_BUTTON_CLICK,
  buttonShowEvent: QVEvents.BOOST_TRIPLE_ACTIVATE_BUTTON_SHOW,
}

/** The mega booster, the game's, the weekend's and the evening's; without options they have no texts and looks. */
export function deriveBoostData(
  { isBoosterActive, isBoosterOnCooldown, isAvailable, endsIn, cooldownEndsIn }: GlobalBooster,
  { usingTimeLeft, coolDownTimeLeft, factor }: PerGameBooster,
  gameState: PerGameBoosterState,
  { promotionEndsIn, globalPromoFactor }: OfferwallPromotion,
  { locale, theme, assets, activeGameName, activeGameIconUrl, onPressMega, onPressGame }: BoostOptions = {},
): BoostItem[] {
  // The game is in one state at a time, so at most one of these three is true.
  const isGameActive = gameState === PerGameBoosterState.ACTIVATED
  const isGameOnCooldown = gameState === PerGameBoosterState.COOLDOWN
  const isGameReady = gameState === PerGameBoosterState.READY_TO_ACTIVATE

  // For the boosters listed in GLOBAL_BOOSTS; the game's has no entry there, so its item is put
  // together by hand below.
  const getLook = (id: keyof typeof GLOBAL_BOOSTS, isDescribed: boolean) => {
    const { factor: multiplier, title, color } = GLOBAL_BOOSTS[id]
    return {
      key: id,
      id,
      factor: multiplier,
      title: locale?.t(title),
      description: isDescribed
        ? locale?.t('BOOSTER_BANNER_DESC', { multiplier, currency: getAppCurrency() })
        : undefined,
      color: theme?.colors[color],
      icon: assets?.[`${id}Icon`],
    }
  }
  const toPromotionItem = (id: BOOST_TYPES.WEEKEND | BOOST_TYPES.EVENING) => {
    // The factors of weekend and evening have to differ, or both would be active at once. With
    // 60000 ms left and a factor equal to the weekend's, the weekend is active and the evening is
    // not, though both items carry the 60000.
    const isActive = promotionEndsIn > 0 && globalPromoFactor === GLOBAL_BOOSTS[id].factor
    return {
      ...getLook(id, isActive),
      isActive,
      isOnCooldown: false,
      isInactive: false,
      timeLeftMs: promotionEndsIn,
      cooldownLeftMs: 0,
    }
  }

  // The order is fixed whatever is active, and differs from BOOST_PRIORITY, which has the evening
  // before the weekend.
  return [
    {
      ...getLook(BOOST_TYPES.MEGA, isBoosterActive || isAvailable),
      ...BUTTON_EVENTS,
      isActive: isBoosterActive,
      isOnCooldown: isBoosterOnCooldown,
      isInactive: isAvailable,
      timeLeftMs: isBoosterActive ? endsIn : 0,
      cooldownLeftMs: isBoosterOnCooldown ? cooldownEndsIn : 0,
      onPress: isAvailable ? onPressMega : undefined,
    },
    {
      key: BOOST_TYPES.GAME,
      id: BOOST_TYPES.GAME,
      ...BUTTON_EVENTS,
      isActive: isGameActive,
      isOnCooldown: isGameOnCooldown,
      isInactive: isGameReady,
      timeLeftMs: isGameActive ? usingTimeLeft : 0,
      cooldownLeftMs: isGameOnCooldown ? coolDownTimeLeft : 0,
      factor,
      title: activeGameName,
      description: isGameActive || isGameReady ? locale?.t('GAME_BOOST_READY_DESC') : undefined,
      color: theme?.colors.promo3Container,
      icon: activeGameIconUrl,
      onPress: isGameReady ? onPressGame : undefined,
    },
    toPromotionItem(BOOST_TYPES.WEEKEND),
    toPromotionItem(BOOST_TYPES.EVENING),
  ]
}
