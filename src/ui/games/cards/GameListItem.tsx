/*
 * Puts together the card of one game. Two independent questions decide its parts: the feature flag
 * for the second details design picks the main badge and the way the total is worked out, and
 * whether the game has time multipliers picks the lower half and the second badge. The card and
 * its play button share one handler.
 */
import { observer } from 'mobx-react-lite'
import { APP_DETAILS_V2_ENABLED } from '@/core/experiments'
import type { PartnerApp } from '@/core/partnerApp'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { getQuestsForApp, getTotalRewardFromAllQuests } from '@/util/engagement/quests'
import { isUnifiedApp } from '@/util/games/multiplierEvents'
import { getTotalCoinsForAppDisplay } from '@/util/games/totalCoins'
import { AppCard } from './AppCard'
import { AppCardDetailsContent } from './AppCardDetailsContent'
import { AppCardBadge, AppCardBadgeV2, AppCardSecondBadge } from './appCardBadges'
import { CardBottomView, UnifiedCardBottomView } from './cardBottomViews'

interface Props {
  item: PartnerApp
  /**
   * Goes back unchanged with a press on the card, for the click log.
   */
  index: number
  onPressCard: (app: PartnerApp, index: number) => void
  onPressDetails: (app: PartnerApp) => void
}

/** A game of the discover list. */
export const GameListItem = observer(({ item, index, onPressCard, onPressDetails }: Props) => {
  const { featureFlagStore, offerWallStore, questStore, streakStore } = useDependencies()
  const isV2 = featureFlagStore.is(APP_DETAILS_V2_ENABLED)
  // A function, so that the quests are read just for the second design. Otherwise the observer
  // would also redraw on quest changes that it doesn't show.
  const getQuestCoins = () => getTotalRewardFromAllQuests(getQuestsForApp(questStore.quests, item.packageName))
  // The total and the flag must go to the details together, as there the cashback is taken out
  // before boosting. With a total of 5000, cashback of 1000 and a boost from 2 to 3, that makes
  // 4000 * 3 / 2 + 1000 = 7000.
  const total = isV2
    ? getTotalCoinsForAppDisplay(item, true, getQuestCoins(), streakStore.getRemainingCoins(item.packageName))
    : getTotalCoinsForAppDisplay(item)
  const isUnified = isUnifiedApp(item)
  // Capitalized, as JSX takes a lowercase name for a built-in element.
  const MainBadge = isV2 ? AppCardBadgeV2 : AppCardBadge
  const BottomView = isUnified ? UnifiedCardBottomView : CardBottomView
  const play = () => onPressCard(item, index)
  return (
    <AppCard
      app={item}
      badge={<MainBadge app={item} />}
      secondaryBadge={isUnified && <AppCardSecondBadge app={item} />}
      isLoading={offerWallStore.isLoadingApps !== null}
      onPressCard={play}
      bottomView={
        <BottomView
          app={item}
          details={<AppCardDetailsContent app={item} totalCoinsForApp={total} isGameDetailsV2Enabled={isV2} />}
          onPressCard={play}
          onPressDetails={() => onPressDetails(item)}
        />
      }
    />
  )
})
