import type { ViewabilityConfigCallbackPairs, ViewToken } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'

/** A game counts as seen once half of it shows, and not before the user has moved the list. */
export function GameListViewabilityConfig({
  onGameImpression,
}: {
  onGameImpression: ViewabilityConfigCallbackPairs[number]['onViewableItemsChanged']
}): ViewabilityConfigCallbackPairs {
  return [
    {
      viewabilityConfig: { itemVisiblePercentThreshold: 50, waitForInteraction: true },
      onViewableItemsChanged: onGameImpression,
    },
  ]
}

/** Leaves out what stands in a list while it loads. */
export function filterOutPlaytimePlaceholderItems<T extends Pick<ViewToken, 'item'>>(tokens: T[]): T[] {
  return tokens.filter(({ item }) => item?.packageName !== '')
}

export interface GameImpression {
  item: PartnerApp
  /** The position in the list, if the list knows it. */
  index: number | null
}

/** Compares by package: a list that was fetched again holds new records of the same games. */
export function getNewImpressions(tokens: GameImpression[], loggedApps: PartnerApp[]): GameImpression[] {
  const logged = new Set(loggedApps.map(({ packageName }) => packageName))
  return tokens.filter(({ item }) => !logged.has(item.packageName)).map(({ item, index }) => ({ item, index }))
}
