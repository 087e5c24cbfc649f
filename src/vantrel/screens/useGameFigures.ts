/*
 * Turns a game, the wallet's entries and the exchange rate into the figures of its page. The
 * wallet is read while the caller renders, so the figures follow new entries as long as the caller
 * is an observer.
 */
import { CAMPAIGN_TYPE_ADVANCE_PLUS, type PartnerApp } from '@/core/partnerApp'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { getDerivedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { buildGameDetailsDerivedData } from '@/util/games/gameDetails'

/** All that the page says about what a game pays, for an observer. */
export function useGameFigures(game: PartnerApp) {
  const { walletStore } = useDependencies()
  const { exchangeRate } = useExchangeRate()
  const { sequentialEvents, bonusEvents, normalizedEvents } = getDerivedAdvancePlusEvents(game, walletStore.entries)
  // Other campaign types get an empty list here, but their normalizedEvents are passed on all the
  // same.
  const mainEvents = game.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS ? [...sequentialEvents, ...bonusEvents] : []
  return buildGameDetailsDerivedData({ app: game, mainEvents, normalizedEvents, exchangeRate })
}
