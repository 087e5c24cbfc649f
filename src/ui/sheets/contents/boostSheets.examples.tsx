/*
 * Shows the boost sheets with sample data, each under a name that says what it is about. Three of
 * them read their boosts from stores that are filled beforehand, the fourth gets its game as the
 * payload of the sheet.
 */
import { runInAction } from 'mobx'
import { InSheet } from '@/testing/InSheet'
import { BOOSTED_GAME, findPartnerGame, installedFor, PAID_BY_THE_MINUTE } from '@/testing/partnerGames'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { BoostRewardsBottomSheet } from './BoostRewardsBottomSheet'
import { BoostsOverviewBottomSheet } from './BoostsOverviewBottomSheet'
import { PerGameBoosterBottomSheet } from './PerGameBoosterBottomSheet'
import { PlayTimeRewardBoostBottomSheet } from './PlayTimeRewardBoostBottomSheet'

const boostedGame = findPartnerGame('Owl Post Express', installedFor(1), PAID_BY_THE_MINUTE)

/**
 * One action holds all the changes, so observers never see one boost without the other.
 */
const startBoosts = ({ boosterRewardStore, perGameBoosterStore }: Dependencies) =>
  runInAction(() => {
    Object.assign(boosterRewardStore, { boosterFactor: 3, endsIn: 3_000_000 })
    // The end is counted from the moment of opening, 59 minutes ahead, so the boost is always
    // still running.
    Object.assign(perGameBoosterStore, {
      activeBoosterApp: BOOSTED_GAME,
      endTime: new Date(Date.now() + 3_540_000),
    })
    // Comes last, so that it works with the game and the end time set just above.
    perGameBoosterStore.setButtonState()
  })

export const examples = {
  'A boost for all games': () => (
    <InSheet prepare={startBoosts}>
      <BoostRewardsBottomSheet />
    </InSheet>
  ),
  'A boost for one game': () => (
    <InSheet prepare={startBoosts}>
      <PerGameBoosterBottomSheet />
    </InSheet>
  ),
  "A boost for a game's minutes": () => (
    <InSheet payload={{ boostedGame }}>
      <PlayTimeRewardBoostBottomSheet />
    </InSheet>
  ),
  'All boosts': () => (
    <InSheet prepare={startBoosts}>
      <BoostsOverviewBottomSheet />
    </InSheet>
  ),
}
