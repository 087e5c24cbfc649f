/*
 * Puts whole game pages and single reward cards on show with sample data, each under the title
 * that serves as its key. The pages go through onPage, which has OnPhone fill the stores and then
 * draws the content it was given. The task and playtime cards are rendered bare, from a partner
 * app alone.
 */
import { runInAction } from 'mobx'
import type { ComponentType } from 'react'
import type { PartnerApp } from '@/core/partnerApp'
import { fillStreaks } from '@/testing/fillStreaks'
import { keepSet } from '@/testing/keepSet'
import { OnPhone } from '@/testing/OnPhone'
import { BOOSTED_GAME, findPartnerGame, installedFor, PAID_BY_THE_MINUTE } from '@/testing/partnerGames'
import { dummyQuests } from '@/util/engagement/demonstrationQuests'
import { AppDetailsContent } from './AppDetailsContent'
import { AppDetailsContentV2 } from './AppDetailsContentV2'
import { GameBoosterStarted } from './GameBoosterStarted'
import { TasksCardExpGameDetails } from './TasksCardExpGameDetails'
import { SuperBonus } from './unifiedPlaytime/SuperBonus'
import { TotalReward } from './unifiedPlaytime/TotalReward'

const dragon = findPartnerGame('Dragon & Dough')
/**
 * One session of 3600 seconds that ends when the module loads, so it grows older while the
 * examples stay open.
 */
const anHour = [{ end: Date.now(), seconds: 3600 }]
const owls = findPartnerGame('Owl Post Express', installedFor(2, { sessions: anHour }), PAID_BY_THE_MINUTE)

/**
 * Gives back a component, so nothing is rendered or put into the stores until an example is shown.
 * The app itself is looked up earlier, when the module loads.
 */
const onPage = (Content: ComponentType<{ app: PartnerApp }>, app: PartnerApp) => () => (
  <OnPhone
    prepare={({ exchangeRateStore, questStore }) =>
      runInAction(() => {
        // Inside runInAction the direct store writes are batched, so observers react to the
        // finished state and not to a rate without its hasLoaded flag.
        fillStreaks()
        Object.assign(exchangeRateStore, { exchangeRate: { rate: 0.001, currency: 'USD' }, hasLoaded: true })
        const [playtime, install] = dummyQuests()
        // The playtime quest is tied to dragon whichever app the page shows. The name may be
        // lacking, hence the empty string.
        const mine = { ...playtime, appId: dragon.packageName, appName: dragon.name ?? '' }
        // Both the quest and its nested progress are spread into new objects, so those from
        // dummyQuests stay as they were.
        questStore.setStateAtOnce(true, [{ ...mine, progress: { ...mine.progress, progress: 1800 } }, install], [])
      })
    }
  >
    <Content app={app} />
  </OnPhone>
)

const withPurchaseTask = findPartnerGame('Sugar Volcano', {}, { bonusTasks: [['Buy a bag of sweets', 1200]] })
const promoted = findPartnerGame('Mosswood Keep', installedFor(1))
const manyTasks = findPartnerGame(
  'Dragon & Dough',
  installedFor(0.2, { finished: { 'Reach bakery level 5': new Date().toISOString() } }),
)

export const examples = {
  Tasks: onPage(AppDetailsContent, dragon),
  'A boost runs': onPage(AppDetailsContent, owls),
  'Pays by levels, not for long': onPage(AppDetailsContent, findPartnerGame('Turbo Carrots', installedFor(26))),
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
      prepare={({ perGameBoosterStore: store }) =>
        keepSet(
          () => store.showActivationSnackbar,
          () => Object.assign(store, { activeBoosterApp: BOOSTED_GAME, showActivationSnackbar: true }),
        )
      }
    >
      <GameBoosterStarted />
    </OnPhone>
  ),
  'Pays no more, second design': onPage(AppDetailsContentV2, findPartnerGame('Sugar Volcano', installedFor(40))),
}
