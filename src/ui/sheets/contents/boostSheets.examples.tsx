import { runInAction } from 'mobx'
import { InSheet } from '@/testing/InSheet'
import { makePartnerApp } from '@/testing/records'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { PerGameBoosterState } from '@/util/boosters/perGameBooster'
import { BoostRewardsBottomSheet } from './BoostRewardsBottomSheet'
import { BoostsOverviewBottomSheet } from './BoostsOverviewBottomSheet'
import { PerGameBoosterBottomSheet } from './PerGameBoosterBottomSheet'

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
  'All boosts': () => (
    <InSheet prepare={startBoosts}>
      <BoostsOverviewBottomSheet />
    </InSheet>
  ),
}
