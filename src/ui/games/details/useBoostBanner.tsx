/*
 * Chooses the text, colour and icon of the banner from the promotions that apply to a game. The
 * checks run from the most specific booster to the global ones, and the first match wins. If none
 * matches, a general text with the game's own factor and icon is returned.
 */
import { brandAppConfig } from '@/core/brandAppConfig'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import type { ColorName } from '@/core/theme/getThemeColor'
import { useAppDetails } from '@/ui/hooks/useAppDetails'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Icon, Pictures } from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'
import { PerGameBoosterState } from '@/util/boosters/perGameBooster'
import { GameIcon } from '../media/GameIcon'

const ICON_SIZE = 25

/** The banner on the card of a game's tasks, which names the booster that raises their rewards. For an observer. */
export function useBoostBanner(app: PartnerApp) {
  const { offerWallStore, perGameBoosterStore } = useDependencies()
  const { isPromo, isQvPromo, factor } = useAppDetails(app)
  const { boosterState, activeBoosterApp } = perGameBoosterStore
  // Counts only while the promotion has time left; after that a factor still in the store can't
  // match below.
  const globalFactor = offerWallStore.promotionEndsIn > 0 ? offerWallStore.globalPromoFactor : undefined

  if (isQvPromo) return banner('GAME_DETAILS_MEGA_BOOSTER_INFO', 'promo5Container', Pictures.comet)
  // This booster belongs to a single game, so the others go on to the global checks.
  if (boosterState === PerGameBoosterState.ACTIVATED && activeBoosterApp?.packageName === app.packageName) {
    return banner('GAME_DETAILS_X3_BOOSTER_INFO', 'promo4Container', Pictures.comet)
  }
  // The global boosters are told apart by their factor alone. Were both configured with the same
  // number, the weekend one would win.
  if (globalFactor === brandAppConfig.weekendBoostFactor) {
    return banner('GAME_DETAILS_WEEKEND_BOOSTER_INFO', 'promo4Container', Pictures.sun)
  }
  if (globalFactor === brandAppConfig.eveningBoostFactor) {
    return banner('GAME_DETAILS_EVENING_BOOSTER_INFO', 'promo3Container', Pictures.moon)
  }
  // Also reached when nothing is boosted. The text is filled in even then, so only
  // isAnyBoosterActive tells whether there is a boost.
  return {
    isAnyBoosterActive: isPromo,
    boostText: i18n.t('GAME_DETAILS_VARIABLE_BOOSTER_INFO', { boosterFactor: factor }),
    boostTextColor: 'on-secondary-container' as const,
    boostIcon: <GameIcon app={app} size={ICON_SIZE} />,
  }
}

const banner = (text: TranslationKey, boostTextColor: ColorName, picture: Picture) => ({
  isAnyBoosterActive: true,
  boostText: i18n.t(text),
  boostTextColor,
  boostIcon: <Icon image={picture} size={ICON_SIZE} />,
})
