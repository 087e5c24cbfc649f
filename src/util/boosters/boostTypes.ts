import { brandAppConfig } from '@/core/brandAppConfig'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import type { AppColors } from '@/core/theme/AppColors'

export enum BOOST_TYPES {
  /** Our own booster, which the user starts. */
  MEGA = 'mega',
  /** Raises what one game pays. */
  GAME = 'game',
  /** The offerwall's promotions. */
  WEEKEND = 'weekend',
  EVENING = 'evening',
}

export const BOOST_PRIORITY = [BOOST_TYPES.MEGA, BOOST_TYPES.GAME, BOOST_TYPES.EVENING, BOOST_TYPES.WEEKEND]

/** Colours by their token. */
export interface BoostTheme {
  colors: Readonly<Record<keyof typeof AppColors, string>>
}

/** The boosts that are told by their factor, with their title in the banner and the token of their colour. */
export const GLOBAL_BOOSTS = {
  [BOOST_TYPES.MEGA]: { factor: brandAppConfig.tripleBoostFactor, title: 'MEGA_BOOST_TITLE', color: 'promo4' },
  [BOOST_TYPES.WEEKEND]: {
    factor: brandAppConfig.weekendBoostFactor,
    title: 'GLOBAL_PROMO_WEEKEND_TITLE',
    color: 'promo5',
  },
  [BOOST_TYPES.EVENING]: {
    factor: brandAppConfig.eveningBoostFactor,
    title: 'GLOBAL_PROMO_EVENING_TITLE',
    color: 'promo3',
  },
} as const

const TEXTS: Record<BOOST_TYPES, { title: TranslationKey; description: TranslationKey }> = {
  [BOOST_TYPES.MEGA]: { title: 'MEGA_BOOST_TITLE_v2', description: 'MEGA_BOOST_DESC' },
  [BOOST_TYPES.GAME]: { title: 'GAME_BOOST_TITLE', description: 'GAME_BOOST_DESC' },
  [BOOST_TYPES.WEEKEND]: { title: 'WEEKEND_BOOST_TITLE', description: 'WEEKEND_BOOST_DESC' },
  [BOOST_TYPES.EVENING]: { title: 'EVENING_BOOST_TITLE', description: 'EVENING_BOOST_DESC' },
}

/** The title of a game's booster begins with the game's name. */
export function getText(type: BOOST_TYPES, game?: Pick<PartnerApp, 'name'> | null): string {
  const title = i18n.t(TEXTS[type].title)
  return type === BOOST_TYPES.GAME ? (game?.name ?? '') + title : title
}

export function getDescriptionText(type: BOOST_TYPES): string {
  return i18n.t(TEXTS[type].description)
}

export function getCardColor(type: BOOST_TYPES, isActive: boolean, { colors }: BoostTheme, gameColor: string): string {
  if (!isActive) return colors.secondarySurface
  return type === BOOST_TYPES.GAME ? gameColor : colors[GLOBAL_BOOSTS[type].color]
}

export function getColorByBoostFactor(factor: number, { colors }: BoostTheme): string {
  return colors[Object.values(GLOBAL_BOOSTS).find(boost => boost.factor === factor)?.color ?? 'primary']
}
