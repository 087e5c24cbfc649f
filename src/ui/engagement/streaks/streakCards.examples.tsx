/*
 * Shows the streak cards in the cases that strain their layout: an overlong name, a missing game
 * and a streak without tasks. Cards that draw on props alone stand in a plain View, while the game
 * details are wrapped in Prepared, which fills the streaks first.
 */
import { View } from 'react-native'
import { MilestoneType } from '@/core/engagement'
import { fillStreaks, makeStreak, streakGames } from '@/testing/fillStreaks'
import { Prepared } from '@/testing/Prepared'
import { fakeStreakTask } from '@/util/engagement/demonstrationStreak'
import { MilestoneCard } from './dayCards'
import { StreakGameDetailsCard } from './gameDetails/StreakGameDetailsCard'
import { StreakCard, StreakCompletedCard } from './streakCards'

const [game, , , other] = streakGames
/**
 * Long enough, with one very long word, to try the name's limit of three lines.
 */
const longName = { ...game, name: 'Das große Abenteuer der Donaudampfschifffahrtsgesellschaftskapitäne kehrt zurück' }

export const examples = {
  'Of a list': () => (
    <View style={{ gap: 12 }}>
      <StreakCard streak={makeStreak('a', 4)} app={longName} />
      <StreakCompletedCard streak={makeStreak('a', 4, true)} app={longName} />
      <StreakCard streak={makeStreak('a', 0)} />
      <StreakCompletedCard streak={makeStreak('a', 0, true)} />
      <StreakCard streak={{ ...makeStreak('a', 0), tasks: [] }} app={game} />
    </View>
  ),
  // One card for each milestone type, seven days apart: index 0 gives position 7, index 1 gives
  // 14.
  Milestones: () => (
    <View style={{ flexDirection: 'row' }}>
      {Object.values(MilestoneType).map((milestoneType, index) => (
        <MilestoneCard key={milestoneType} task={fakeStreakTask({ milestoneType, position: 7 * (index + 1) })} />
      ))}
    </View>
  ),
  "In a game's details": () => (
    <Prepared prepare={fillStreaks}>
      <StreakGameDetailsCard app={game} />
    </Prepared>
  ),
  'Of another game': () => (
    <Prepared prepare={fillStreaks}>
      <StreakGameDetailsCard app={other} />
    </Prepared>
  ),
}
