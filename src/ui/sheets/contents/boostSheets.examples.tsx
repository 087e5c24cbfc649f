import { runInAction } from 'mobx'
import { InSheet } from '@/testing/InSheet'
import { makePartnerApp } from '@/testing/records'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { PerGameBoosterState } from '@/util/boosters/perGameBooster'
import { BoostRewardsBottomSheet } from './BoostRewardsBottomSheet'
import { BoostsOverviewBottomSheet } from './BoostsOverviewBottomSheet'
import { PerGameBoosterBottomSheet } from './PerGameBoosterBottomSheet'
import { PlayTimeRewardBoostBottomSheet } from './PlayTimeRewardBoostBottomSheet'

const EVENT = {
  eventName: '',
  description: '',
  multiplierFactorPercentage: 200,
  multiplierLevels: 1,
  status: 'Active',
}

const boostedGame = makePartnerApp({
  eventConfigs: { timeRewardMultiplierConfig: { isPlaytimeWithMultiplier: true, events: [EVENT] } },
})

const startBoosts = ({ boosterRewardStore, perGameBoosterStore }: Dependencies) =>
  runInAction(() => {
    Object.assign(boosterRewardStore, { boosterFactor: 3 })
    Object.assign(perGameBoosterStore, {
      activeBoosterApp: makePartnerApp({ name: 'Royal Match', packageName: 'com.dreamgames.royalmatch' }),
      boosterState: PerGameBoosterState.ACTIVATED,
      usingTimeLeft: 3_540_000,
    })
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
