import { QVEvents } from '@/core/analytics/QVEvents'
import { QuickWin } from './QuickWin'
import { RewardFeatureBaseCard } from './RewardFeatureBaseCard'

/** What a minute of play pays, among the other ways in which a game pays. */
export const PlayTimeCard = ({ coin, isInstalled = false }: { coin: number; isInstalled?: boolean }) => (
  <RewardFeatureBaseCard
    cardShowEvent={
      isInstalled ? QVEvents.GAME_DETAILS_V2_PLAYTIME_CARD_SHOW_INSTALLED : QVEvents.GAME_DETAILS_V2_PLAYTIME_CARD_SHOW
    }
  >
    <QuickWin coinsPerMinute={coin} />
  </RewardFeatureBaseCard>
)
