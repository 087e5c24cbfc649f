import { useEffect, useState } from 'react'
import type { PartnerApp } from '@/core/partnerApp'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'

/**
 * The game whose page the user opened, else the last one that they wanted to install. It stays on the page when a new
 * answer of the offerwall lacks it. `refresh` runs for each game and at each return to the app. For an observer.
 */
export function useSelectedGame(refresh: (isReturn: boolean) => void): PartnerApp | undefined {
  const { appDetailsScreenStore, offerWallStore } = useDependencies()
  const { selectedApp, selectedAppPackageName } = appDetailsScreenStore
  const lastClicked = offerWallStore.clickedAppsForPotentialInstall.at(-1)
  const [game, setGame] = useState(selectedApp)
  if (selectedApp && selectedApp !== game) setGame(selectedApp)

  useEffect(() => {
    if (!selectedAppPackageName && lastClicked) appDetailsScreenStore.setSelectedAppPackageName(lastClicked)
  }, [appDetailsScreenStore, selectedAppPackageName, lastClicked])

  const refreshGame = useLatest((isReturn: boolean) => {
    if (selectedAppPackageName) refresh(isReturn)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each game is looked up anew
  useEffect(() => refreshGame(false), [refreshGame, selectedAppPackageName])
  useAppState({ onForeground: () => refreshGame(true) })

  return game
}
