import type { BoostItem } from './boostItems'
import { BOOST_PRIORITY, BOOST_TYPES } from './boostTypes'

const BANNER_ORDER = [BOOST_TYPES.MEGA, BOOST_TYPES.WEEKEND, BOOST_TYPES.GAME, BOOST_TYPES.EVENING]

const inOrder = (order: BOOST_TYPES[]) => (one: BoostItem, other: BoostItem) =>
  order.indexOf(one.id) - order.indexOf(other.id)

/** First what the user can start, then what runs, the highest factor first; the rest is left out. */
export function sortItemsForBanner(items: readonly BoostItem[]): BoostItem[] {
  const byType = inOrder(BANNER_ORDER)
  const isCall = ({ id, isActive, title, description }: BoostItem) =>
    !isActive && (id === BOOST_TYPES.MEGA || id === BOOST_TYPES.GAME) && !!title && !!description
  return [
    ...items.filter(isCall).sort(byType),
    ...items.filter(item => item.isActive).sort((one, other) => other.factor - one.factor || byType(one, other)),
  ]
}

/** What runs comes first; the game's booster only shows once a game is chosen. */
export function sortItemsForBottomSheet(
  items: readonly BoostItem[],
  { activeBoosterAvailable, priority }: { activeBoosterAvailable: boolean; priority: BOOST_TYPES[] },
): BoostItem[] {
  const shown = items.filter(({ id }) => id !== BOOST_TYPES.GAME || activeBoosterAvailable)
  return [
    ...shown.filter(item => item.isActive).sort(inOrder(BOOST_PRIORITY)),
    ...shown.filter(item => !item.isActive).sort(inOrder(priority)),
  ]
}
