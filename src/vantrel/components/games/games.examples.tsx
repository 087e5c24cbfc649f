import { View } from 'react-native'
import { CAMPAIGN_TYPE_ADVANCE_PLUS } from '@/core/partnerApp'
import { makeAdvancePlusEvent, makePartnerApp } from '@/testing/records'
import { getNormalizedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { ActiveGames } from './ActiveGames'
import { AdvancePlusEventItem } from './AdvancePlusEventItem'
import { AdvancePlusTasks } from './AdvancePlusTasks'

const sequentialEvents = [
  makeAdvancePlusEvent({ description: 'Reach bakery level 50', coins: 9000 }),
  makeAdvancePlusEvent({ description: 'Reach bakery level 12', coins: 600 }),
  makeAdvancePlusEvent({ description: 'Reach bakery level 5', rewardedAt: '2024-05-01T10:00:00Z' }),
]
const game = makePartnerApp({
  campaignType: CAMPAIGN_TYPE_ADVANCE_PLUS,
  advancePlusConfig: { sequentialEvents, bonusEvents: [], highestBonusEventCoins: 0, highestSequentialEventCoins: 0 },
})

export const examples = {
  'Own games': () => <ActiveGames />,
  'Single tasks': () => (
    <View style={{ gap: 8 }}>
      {getNormalizedAdvancePlusEvents(sequentialEvents, '', []).map((task, index) => (
        <AdvancePlusEventItem
          key={task.description}
          eventItem={task}
          isActive={index === 1}
          factor={1}
          qvFactor={1}
          isQvPromo={false}
        />
      ))}
    </View>
  ),
  'All tasks': () => <AdvancePlusTasks app={game} isInstalled />,
  'All tasks, loading': () => <AdvancePlusTasks app={game} isInstalled isLoading />,
}
