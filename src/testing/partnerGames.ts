import { runInAction } from 'mobx'
import type { PartnerApp } from '@/core/partnerApp'
import { type Campaign, SIMULATED_APPS } from '@/platform/simulated/games'
import { type Progress, toStudioApp } from '@/platform/simulated/toStudioApp'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { PerGameBoosterApps } from '@/util/boosters/topGames'
import { mapStudioAppToPartnerApp } from '@/util/games/mapStudioAppToPartnerApp'
import { keepSet } from './keepSet'

/** A game as the simulated phone's offerwall has it, with all that it pays, or with other rewards. */
export function findPartnerGame(name: string, progress?: Progress, rewards?: Partial<Campaign>): PartnerApp {
  const game = SIMULATED_APPS.find(app => app.name === name)
  if (!game?.campaign) throw new Error(`There is no partner game "${name}"`)
  return mapStudioAppToPartnerApp(toStudioApp({ ...game, campaign: { ...game.campaign, ...rewards } }, progress))
}

/** Rewards that the phone's own games don't have: a coin amount for each minute, which some of them multiply. */
export const PAID_BY_THE_MINUTE: Partial<Campaign> = {
  hasCashback: true,
  levels: Array.from({ length: 240 }, () => [1, 5]),
  multipliers: [
    ['Play 30 minutes', 150, 30],
    ['Play 2 hours', 200, 90],
    ['Deliver letters to the whole of Owl Valley', 300, 60],
  ],
}

/** The phone has none of the games that can have a boost of their own. */
export const BOOSTED_GAME: PartnerApp = {
  ...findPartnerGame('Comet Cats'),
  name: 'Royal Match',
  packageName: PerGameBoosterApps.RoyalMatch,
}

/** The progress of a game that was installed so many days ago. */
export const installedFor = (days: number, progress?: Progress): Progress => ({
  installedAt: new Date(Date.now() - days * 86_400_000).toISOString(),
  ...progress,
})

/** As its cashback card does before it opens the sheet that explains more. */
export const selectCashbackGame = ({ appDetailsScreenStore, exchangeRateStore }: Dependencies) =>
  runInAction(() => {
    exchangeRateStore.exchangeRate = { rate: 0.001, currency: 'USD' }
    exchangeRateStore.hasLoaded = true
    appDetailsScreenStore.onAppDetailClick(findPartnerGame('Sugar Volcano'))
  })

export const receiveCashback = ({ iapStore }: Dependencies) =>
  keepSet(
    () => iapStore.getIapData !== null,
    () => {
      iapStore.messages = [{ type: 'IAP', amount: 2500 }]
    },
  )
