import { useFocusEffect } from '@react-navigation/native'
import { useEffect } from 'react'
import { OfferwallEventType } from '@/domain/usecases/offerwall/SendAdjoeOfferwallEventUseCase'
import { useAppState } from './useAppState'
import { useDependencies } from './useDependencies'
import { useLatest } from './useLatest'

/** Tells the offerwall of each visit, and of its games when they come and whenever the screen gets the focus. */
export function useAdjoeCampaignLogging() {
  const { offerWallStore } = useDependencies()
  const count = offerWallStore.allApps.length
  const logVisit = () => offerWallStore.sendAdjoeOfferwallEvent({ type: OfferwallEventType.FIRST_IMPRESSION })
  const logGames = useLatest(() => {
    if (count > 0) offerWallStore.sendAdjoeOfferwallEvent({ type: OfferwallEventType.CAMPAIGNS_SHOWN })
  })

  useAppState({ onStart: logVisit, onForeground: logVisit })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list of another length is shown anew
  useEffect(logGames, [count, logGames])
  useFocusEffect(logGames)
}
