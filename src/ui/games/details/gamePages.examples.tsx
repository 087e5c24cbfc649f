import { runInAction } from 'mobx'
import type { ComponentType } from 'react'
import type { MultiplierEvent, PartnerApp } from '@/core/partnerApp'
import { fillStreaks } from '@/testing/fillStreaks'
import { OnPhone } from '@/testing/OnPhone'
import { findPartnerGame } from '@/testing/partnerGames'
import { makeAdvancePlusEvent, makePartnerApp } from '@/testing/records'
import { dummyQuests } from '@/util/engagement/demonstrationQuests'
import { AppDetailsContent } from './AppDetailsContent'
import { AppDetailsContentV2 } from './AppDetailsContentV2'
import { GameBoosterStarted } from './GameBoosterStarted'
import { TasksCardExpGameDetails } from './TasksCardExpGameDetails'
import { SuperBonus } from './unifiedPlaytime/SuperBonus'
import { TotalReward } from './unifiedPlaytime/TotalReward'

const DAY = 24 * 3_600_000
const daysAgo = (days: number) => ({ installedAt: new Date(Date.now() - days * DAY).toISOString() })

const multiplier = (percentage: number, status: string, description: string): MultiplierEvent => ({
  eventName: description,
  description,
  multiplierFactorPercentage: percentage,
  multiplierLevels: 2,
  status,
  activatedAt: new Date().toISOString(),
})
const withMultipliers = (game: PartnerApp): PartnerApp => ({
  ...game,
  rewardConfig: Array.from({ length: 60 }, (_, index) => ({ level: index + 1, seconds: 60, value: 5 })),
  eventConfigs: {
    timeRewardMultiplierConfig: {
      isPlaytimeWithMultiplier: true,
      events: [
        multiplier(150, 'Finished', 'Play 30 minutes'),
        multiplier(200, 'Active', 'Play 2 hours'),
        multiplier(300, 'Pending', 'Deliver letters to the whole of Owl Valley'),
      ],
    },
  },
})

const dragon = findPartnerGame('Dragon & Dough')
const owls = withMultipliers(findPartnerGame('Owl Post Express', daysAgo(2)))

const onPage = (Content: ComponentType<{ app: PartnerApp }>, app: PartnerApp) => () => (
  <OnPhone
    prepare={({ exchangeRateStore, questStore }) =>
      runInAction(() => {
        fillStreaks()
        Object.assign(exchangeRateStore, { exchangeRate: { rate: 0.001, currency: 'USD' }, hasLoaded: true })
        const [playtime, install] = dummyQuests()
        const mine = { ...playtime, appId: dragon.packageName, appName: dragon.name ?? '' }
        questStore.setStateAtOnce(true, [{ ...mine, progress: { ...mine.progress, progress: 1800 } }, install], [])
      })
    }
  >
    <Content app={app} />
  </OnPhone>
)

const withPurchaseTask = makePartnerApp({
  advancePlusConfig: {
    sequentialEvents: [],
    bonusEvents: [makeAdvancePlusEvent({ coins: 1200 })],
    highestBonusEventCoins: 0,
    highestSequentialEventCoins: 0,
  },
})
const promoted = findPartnerGame('Mosswood Keep', daysAgo(1))
const manyTasks = findPartnerGame('Dragon & Dough', {
  ...daysAgo(0.2),
  finished: { 'Reach bakery level 5': new Date().toISOString() },
})

export const examples = {
  Tasks: onPage(AppDetailsContent, dragon),
  'A boost runs': onPage(AppDetailsContent, owls),
  'Pays by levels, not for long': onPage(AppDetailsContent, findPartnerGame('Turbo Carrots', daysAgo(26))),
  'Tasks, second design': onPage(AppDetailsContentV2, dragon),
  'Tasks of an installed game': () => (
    <>
      <TasksCardExpGameDetails app={manyTasks} isInstalled isExpired={false} />
      <TasksCardExpGameDetails app={promoted} isInstalled isExpired={false} />
    </>
  ),
  'Other cards for playtime': () => (
    <>
      <TotalReward app={owls} isInstalled />
      <SuperBonus app={withPurchaseTask} />
    </>
  ),
  'A boost runs, second design': onPage(AppDetailsContentV2, owls),
  'A booster begins': () => (
    <OnPhone
      prepare={({ perGameBoosterStore }) =>
        runInAction(() => Object.assign(perGameBoosterStore, { activeBoosterApp: owls, showActivationSnackbar: true }))
      }
    >
      <GameBoosterStarted />
    </OnPhone>
  ),
  'Pays no more, second design': onPage(AppDetailsContentV2, findPartnerGame('Sugar Volcano', daysAgo(40))),
}
