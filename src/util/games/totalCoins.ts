/*
 * Adds up the coins that a game can pay. A total that came with the app wins; otherwise the
 * campaign type decides how its config is summed. Playtime games try the calculation with
 * multipliers first and fall back to the plain sum of their levels when it gives 0. The total for
 * display builds on this and adds cashback, quests and streaks.
 */
import { getLogger } from '@/core/moduleLogger'
import {
  CAMPAIGN_TYPE_ADVANCE,
  CAMPAIGN_TYPE_ADVANCE_PLUS,
  CAMPAIGN_TYPE_PLAYTIME,
  type PartnerApp,
} from '@/core/partnerApp'
import { getIapRemainingCoins } from './cashback'
import { findTotalCoinsAmount, findTotalCoinsAmountWithBonusEvents } from './coinAmounts'
import { getMultiplierEvents, isUnifiedApp } from './multiplierEvents'

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)

/** All that a game can pay. */
export function totalCoinsForApp(app: PartnerApp): number {
  // A total of 0 is an answer too; only null and undefined go on to the calculation.
  if (app.totalCoinsPossible != null) return app.totalCoinsPossible
  getLogger().info(
    `Total coins possible is not defined for app ${app.packageName}, calculating based on campaign type and config.`,
  )
  switch (app.campaignType) {
    case CAMPAIGN_TYPE_PLAYTIME:
      return getPlaytimeTotal(app)
    case CAMPAIGN_TYPE_ADVANCE:
      // Without a reward per level each level counts as one coin, so the total equals the limit.
      return app.advanceTotalLimit * (app.advanceRewardCoins ?? 1)
    case CAMPAIGN_TYPE_ADVANCE_PLUS:
      return findTotalCoinsAmount(app.advancePlusConfig?.sequentialEvents ?? [])
    default:
      return 0
  }
}

function getPlaytimeTotal(app: PartnerApp): number {
  const unifiedTotal = isUnifiedApp(app) ? getTotalCoinsForUnifiedApp(app) : 0
  // A 0 stands for "can't be told", so the levels are then added up without multipliers.
  return unifiedTotal > 0 ? unifiedTotal : sum(app.rewardConfig.map(({ value }) => value))
}

/** The total on a game's card; the extra amounts are those of its quests and streaks. */
export function getTotalCoinsForAppDisplay(
  app: PartnerApp,
  includesCashback = false,
  questCoins = 0,
  streakCoins = 0,
): number {
  const coins =
    app.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS
      ? findTotalCoinsAmountWithBonusEvents(app.advancePlusConfig?.sequentialEvents ?? [])
      : totalCoinsForApp(app)
  return coins + (includesCashback ? getIapRemainingCoins(app) : 0) + questCoins + streakCoins
}

/** What a playtime game with multipliers can pay; 0 where that can't be told. */
export function getTotalCoinsForUnifiedApp(app: PartnerApp): number {
  const levels = app.rewardConfig
  const events = getMultiplierEvents(app)
  if (!levels.length) return reportNoCoins('No rewardConfig found')
  if (!events.length) return reportNoCoins('No multiplier events found in eventConfigs')

  // The first level's coins and seconds set the rate for the whole game.
  const [{ value, seconds }] = levels
  const totalMinutes = Math.floor(sum(levels.map(level => level.seconds)) / 60)
  const minutesPerLevel = Math.floor(totalMinutes / levels.length)
  // Ten levels of 300 seconds at 20 coins make 50 minutes, 5 per level, so ten levels give 10 * 5
  // * 20 * 60 / 300 = 200 coins.
  const getCoins = (levelCount: number) => (seconds ? (levelCount * minutesPerLevel * value * 60) / seconds : 0)

  // Tenths and percentages are divided last: as fractions they could push a whole amount below itself.
  const tenths = events.map(({ multiplierLevels }, index) => multiplierLevels * (index < events.length - 1 ? 10 : 4))
  // Two events of 2 levels, at 200 and 300 percent, give 20 and 8 tenths: 20 * 200 + 8 * 300 =
  // 6400. At 20 coins a level that is 128 boosted coins.
  const multiplied = sum(
    events.map(({ multiplierFactorPercentage }, index) => tenths[index] * multiplierFactorPercentage),
  )
  const boostedCoins = Math.floor(getCoins(multiplied) / 1000)
  if (!boostedCoins) return reportNoCoins('Calculation resulted in zero coins for boosted levels')

  // Only whole boosted levels are taken off: of ten levels, 20 and 8 tenths remove 2 and 0, which
  // leaves 8 plain ones.
  const plainCoins = getCoins(levels.length - sum(tenths.map(count => Math.floor(count / 10))))
  // This is logged only; the boosted coins are still returned.
  if (!plainCoins) reportNoCoins('Calculation resulted in zero coins for non boosted levels')
  return boostedCoins + plainCoins
}

function reportNoCoins(reason: string): number {
  getLogger().error(`getTotalCoinsForUnifiedApp: ${reason}`)
  return 0
}
