/*
 * Turns a game, its two task lists and an exchange rate into one object of figures and lists for a
 * details view. The coin totals come from the listed tasks, or from all tasks when none are
 * listed, while the lists of boosted tasks come from the listed ones alone. Those lists then
 * decide which statistics show and which tasks remain as main tasks. Money texts pass through one
 * helper, which is also handed out with the result for further amounts.
 */
import {
  type AdvancePlusEvent,
  CAMPAIGN_TYPE_ADVANCE_PLUS,
  CAMPAIGN_TYPE_PLAYTIME,
  type PartnerApp,
} from '@/core/partnerApp'
import { getCurrencyString } from '../currency'
import { calculateCurrencyFromCoins } from '../payout/coinValue'
import type { NormalizedAdvancePlusEvent } from './advancePlusEvents'
import { findTheBiggestCoinAmountDifference, findTotalCoinsAmountWithBonusEvents } from './coinAmounts'
import { isCompletedTask } from './tasks'
import { totalCoinsForApp } from './totalCoins'

/** The money that a coin is worth. */
interface CoinValue {
  rate: number
  currency: string
}

/** "$1.5"; empty when the coins are worth nothing, or nobody knows how much. */
export function getCurrencyTextFromExchangeRate(coins: number, exchangeRate?: CoinValue): string {
  // A missing rate and a rate of 0 both end as 0 here, which the next line turns into the empty
  // text.
  const money = exchangeRate?.rate ? calculateCurrencyFromCoins(coins, exchangeRate.rate) : 0
  return money ? getCurrencyString(exchangeRate?.currency, money, 1) : ''
}

interface Game<Event> {
  app?: PartnerApp
  /** The tasks that the screen lists. */
  mainEvents: readonly Event[]
  /** All tasks, compared with the wallet. */
  normalizedEvents: readonly Event[]
  exchangeRate?: CoinValue
}

/** All figures about a game that its details show. */
export function buildGameDetailsDerivedData<Event extends AdvancePlusEvent>({
  app,
  mainEvents,
  normalizedEvents,
  exchangeRate,
}: Game<Event>) {
  const getCurrencyText = (coins: number) => getCurrencyTextFromExchangeRate(coins, exchangeRate)
  // Only the total and the largest reward per task use this fallback; the boosted lists below stay
  // empty when no main events are given.
  const events = mainEvents.length > 0 ? mainEvents : normalizedEvents
  const totalRewardCoins = app ? getTotalReward(app, events) : 0
  const isPlaytime = app?.campaignType === CAMPAIGN_TYPE_PLAYTIME

  const boostedBonusEvents = mainEvents.filter(event => event.isBoostedEvent)
  const activeBoostedBonusEvents = boostedBonusEvents.filter(event => !event.isBoostedEventExpired)
  // A boosted task that was completed before its boost ran out is left out here, and so from
  // mainTaskEvents too.
  const expiredBoostedEvents = boostedBonusEvents.filter(
    event => event.isBoostedEventExpired && !isCompletedTask(event),
  )
  // Adds up only the timed coins; the plain coins of the same tasks are not part of the bonus.
  const totalBonusCoins = activeBoostedBonusEvents.reduce((sum, { timedCoins }) => sum + timedCoins, 0)
  const showBonusStats = activeBoostedBonusEvents.length > 0

  // Once there are boosted tasks, mainTaskEvents holds the plain ones and the expired ones that
  // are still open. The includes check compares objects by identity, which works because both
  // lists are filtered from mainEvents without copying.
  return {
    totalRewardCoins,
    totalRewardCurrency: getCurrencyText(totalRewardCoins),
    maxPerTaskCoins: findTheBiggestCoinAmountDifference(events),
    playtimeCoinsPerMinute: isPlaytime ? getCoinsPerMinute(app) : 0,
    showPlaytimeQuickWin: isPlaytime && app.rewardConfig.length > 0,
    boostedBonusEvents,
    activeBoostedBonusEvents,
    totalBonusCoins,
    totalBonusCurrency: getCurrencyText(totalBonusCoins),
    showBonusStats,
    showAdvancePlusNoBoostStats: app?.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS && !showBonusStats,
    expiredBoostedEvents,
    shouldPlaceMainTasksFirst: boostedBonusEvents.length > 0 && !showBonusStats,
    mainTaskEvents:
      boostedBonusEvents.length > 0
        ? takeLastOfEach(mainEvents.filter(event => !event.isBoostedEvent || expiredBoostedEvents.includes(event)))
        : [...mainEvents],
    getCurrencyText,
  }
}

export type GameFigures = ReturnType<typeof buildGameDetailsDerivedData<NormalizedAdvancePlusEvent>>

function getTotalReward(app: PartnerApp, events: readonly AdvancePlusEvent[]): number {
  return events.length > 0 ? findTotalCoinsAmountWithBonusEvents(events) : totalCoinsForApp(app)
}

/** By the first level, which takes a minute at least. */
function getCoinsPerMinute({ rewardConfig: [level] }: PartnerApp): number {
  // A first level of 90 seconds that pays 15 coins counts as 2 minutes and gives 7.5, rounded to
  // 8. One of 20 seconds rounds to 0 minutes, and the lower bound of 1 prevents a division by
  // zero.
  return level ? Math.round(level.value / Math.max(1, Math.round(level.seconds / 60))) : 0
}

/** Tasks of the same description are one task. It stands where the first of them stood. */
function takeLastOfEach<Event extends AdvancePlusEvent>(events: readonly Event[]): Event[] {
  // A Map keeps the place of a key's first entry but the value of its last: descriptions x, y, x
  // give the third task, then the second.
  return [...new Map(events.map(event => [event.description, event])).values()]
}
