import { useEffect } from 'react'
import { CAMPAIGN_TYPE_ADVANCE_PLUS, type PartnerApp } from '@/core/partnerApp'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { useLatest } from '@/ui/hooks/useLatest'
import { getDerivedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { buildGameDetailsDerivedData } from '../domain/rules/gameDetails'

/** The game that the user chose, for an observer. Without one it is the last that they wanted to play. */
export function useSelectedGame() {
  const { appDetailsScreenStore, installedAppsStore, offerWallStore } = useDependencies()
  const { selectedApp, selectedAppPackageName } = appDetailsScreenStore
  const lastClicked = offerWallStore.clickedAppsForPotentialInstall.at(-1)

  useEffect(() => {
    if (!selectedAppPackageName && lastClicked) appDetailsScreenStore.setSelectedAppPackageName(lastClicked)
  }, [appDetailsScreenStore, selectedAppPackageName, lastClicked])

  const refresh = useLatest(() => {
    if (!selectedAppPackageName) return
    offerWallStore.fetchOfferwallApps()
    // The user may have played since the last answer.
    installedAppsStore.fetchInstalledApps(true)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each game is looked up anew
  useEffect(refresh, [refresh, selectedAppPackageName])
  useAppState({ onForeground: refresh })

  return { game: selectedApp, packageName: selectedAppPackageName ?? '' }
}

/** All that the page says about what a game pays, for an observer. */
export function useGameFigures(game: PartnerApp) {
  const { walletStore } = useDependencies()
  const { exchangeRate } = useExchangeRate()
  const { sequentialEvents, bonusEvents, normalizedEvents } = getDerivedAdvancePlusEvents(game, walletStore.entries)
  const mainEvents = game.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS ? [...sequentialEvents, ...bonusEvents] : []
  return buildGameDetailsDerivedData({ app: game, mainEvents, normalizedEvents, exchangeRate })
}
