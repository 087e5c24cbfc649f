/*
 * Connects a game's page to analytics, to the back button and to the store that announces a boost.
 * The back listener and the caller share the one `leave` function, so both ways out do the same.
 * `game` may still be undefined: then a no-op event is logged and no boost is looked for.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import { CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { AddBackListener } from '@/ui/hooks/AddBackListener'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { setValueOfDimension } from '@/util/analytics/setValueOfDimension'
import { getFinishedEventsCount, isUnifiedApp } from '@/util/games/multiplierEvents'

/** Reports a game's page and tells of a new boost. Returns the function that leaves it and forgets the game. */
export function useGamePage(game: PartnerApp | undefined, getShowEvent: (app: PartnerApp) => InAppEvent) {
  const navigation = useNavigation()
  const { appDetailsScreenStore } = useDependencies()
  const leave = () => {
    // Called without a game, it drops the selection. That happens even when there is no screen to
    // go back to.
    appDetailsScreenStore.onAppDetailClick()
    if (navigation.canGoBack()) navigation.goBack()
  }
  AddBackListener(leave)
  // A hook may not be skipped between renders, so a missing game becomes `NO_OP` here instead of a
  // condition around the call.
  useScreenLogging(game ? withBoosts(getShowEvent(game), game) : QVEvents.NO_OP)
  useEffect(() => {
    if (game?.installDate && game.campaignType === CAMPAIGN_TYPE_PLAYTIME) {
      appDetailsScreenStore.checkAndShowPlaytimeRewardBoost(game)
    }
  }, [appDetailsScreenStore, game])
  return leave
}

function withBoosts(event: InAppEvent, game: PartnerApp): InAppEvent {
  if (!isUnifiedApp(game)) return event
  return setValueOfDimension(event, [
    { key: 'boost_active', value: 'true' },
    { key: 'boost_completed', value: String(getFinishedEventsCount(game)) },
  ])
}
