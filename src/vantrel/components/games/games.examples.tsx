/*
 * Sets up the own games, single task rows and the full task list for viewing, the list also in its
 * loading state.
 */
import { View } from 'react-native'
import { findPartnerGame, installedFor } from '@/testing/partnerGames'
import { getDerivedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { ActiveGames } from './ActiveGames'
import { AdvancePlusEventItem } from './AdvancePlusEventItem'
import { AdvancePlusTasks } from './AdvancePlusTasks'

/**
 * One task is given as finished, so that the examples can show a completed task beside open ones.
 */
const game = findPartnerGame(
  'Dragon & Dough',
  installedFor(1, { finished: { 'Reach bakery level 5': new Date().toISOString() } }),
)

/**
 * The single rows get factors of 1 and no booster, so their coins appear unchanged; the second of
 * the three is made active by its index.
 */
export const examples = {
  'Own games': () => <ActiveGames />,
  'Single tasks': () => (
    <View style={{ gap: 8 }}>
      {getDerivedAdvancePlusEvents(game)
        .sequentialEvents.slice(0, 3)
        .map((task, index) => (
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
