import { useCallback, useEffect, useState } from 'react'
import type { PartnerApp } from '@/core/partnerApp'
import { useDependencies } from '@/ui/hooks/useDependencies'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import { getBonusSeconds } from '@/util/games/bonusTime'

const DURATION_MS = 4000

/** What a user learns who asks about a bonus: in the sheet how to get it, or in a snackbar that it is over. */
export function useBonusInfo(game: PartnerApp) {
  const { appDetailsScreenStore } = useDependencies()
  const [isSnackbarVisible, setIsSnackbarVisible] = useState(false)
  const hideSnackbar = useCallback(() => setIsSnackbarVisible(false), [])

  useEffect(() => {
    if (!isSnackbarVisible) return
    const timer = setTimeout(hideSnackbar, DURATION_MS)
    return () => clearTimeout(timer)
  }, [isSnackbarVisible, hideSnackbar])

  const showBonusInfo = (event: NormalizedAdvancePlusEvent) => {
    if (event.isBoostedEventExpired) return setIsSnackbarVisible(true)
    const isInstalled = game.installDate !== ''
    const seconds = getBonusSeconds(event, isInstalled)
    appDetailsScreenStore.onClickAdvPlusBoostedTaskInfo(event, seconds, event.timedCoins, true, isInstalled)
  }
  return { showBonusInfo, isSnackbarVisible, hideSnackbar }
}
