import type { StudioApp, TaskAction, TimeBasedAction } from '@/platform/playtime'
import { picture, type SimulatedApp } from './games'

const LEVEL_SECONDS = [300, 600, 900, 1800, 3600]
const TASKS = ['Finish the tutorial', 'Reach level 5', 'Reach level 12', 'Open the second world', 'Reach level 30']
const DAY = 24 * 60 * 60 * 1000
const PROMOTION_FACTOR = 2

/** The campaign as it stands after so many seconds of play; a game that isn't installed has no `installedAt`. */
export function toStudioApp(app: SimulatedApp, playedSeconds: number, installedAt?: string): StudioApp {
  const { type, coins, isPromoted, hasCashback, hasMultiplier } = app.campaign ?? { type: 'offerwall', coins: 0 }
  const share = (index: number) => Math.round((coins * (index + 1)) / 15)
  const inDays = (days: number, from = Date.now()) => new Date(from + days * DAY).toISOString()
  const afterInstallation = (days: number) => installedAt && inDays(days, Date.parse(installedAt))

  const endOfLevel = LEVEL_SECONDS.map((_, index) => sum(LEVEL_SECONDS.slice(0, index + 1)))
  const levels: TimeBasedAction[] = LEVEL_SECONDS.map((playDuration, index) => ({
    level: index + 1,
    playDuration,
    amount: share(index),
    rewardedAt: playedSeconds >= endOfLevel[index] ? installedAt : undefined,
  }))
  const tasks: TaskAction[] = TASKS.map((name, index) => ({
    name,
    taskDescription: `${name} in ${app.name}`,
    amount: share(index),
    rewardedAt: playedSeconds >= (index + 1) * 600 ? installedAt : undefined,
  }))
  const bonusTasks: TaskAction[] = [
    { name: 'Play on three days', taskDescription: 'Come back on three days', amount: 250 },
    {
      name: 'Quick start',
      taskDescription: 'Reach level 3 on the first day',
      amount: 100,
      isTimed: true,
      timedCoins: 300,
      timedCoinsDuration: 24 * 60,
      boosterExpiresAt: afterInstallation(1),
    },
  ]
  const hasTasks = type === 'advance_plus'
  const bonusCoins = hasTasks ? amountOf(bonusTasks) : 0
  return {
    appID: app.packageName,
    campaignUUID: `campaign-${app.packageName}`,
    appName: app.name,
    appDescription: `${app.name} is a ${app.category.toLowerCase()} game that pays while you play.`,
    appCategory: app.category,
    iconImage: picture(app),
    campaignType: type,
    image: { landscape: picture(app, 640, 360), portrait: picture(app, 360, 640) },
    installedAt,
    rewardingExpiresAt: afterInstallation(30),
    promotion: isPromoted
      ? {
          name: 'Weekend boost',
          promotionDescription: 'Twice the coins',
          startTime: inDays(-1),
          endTime: inDays(1),
          boostFactor: PROMOTION_FACTOR,
        }
      : undefined,
    eventConfig: {
      timeBasedActions: type === 'offerwall' ? levels : [],
      sequentialActions: hasTasks ? tasks : [],
      bonusActions: hasTasks ? bonusTasks : [],
      multipliersActions: hasMultiplier
        ? [
            {
              eventName: 'Double time',
              multiplierFactorPercentage: 200,
              multiplierLevels: 3,
              eventDescription: 'The next levels pay double',
              status: 'Pending',
            },
          ]
        : [],
      cashbackReward: hasCashback
        ? {
            exchangeRate: 1000,
            maxLimitPerCampaignUSD: 50,
            maxLimitPerCampaignCoins: 50_000,
            pendingRewards: { totalCoins: 0, events: [] },
            completedRewards: { totalCoins: 0 },
          }
        : undefined,
      totalCoinsCollected: hasTasks ? amountOf(tasks.filter(({ rewardedAt }) => rewardedAt)) : undefined,
      totalCoinsPossible: coins + bonusCoins,
      totalOriginalCoinsPossible: (coins + bonusCoins) / (isPromoted ? PROMOTION_FACTOR : 1),
      secondsToNextLevel:
        type === 'offerwall'
          ? (endOfLevel.find(end => end > playedSeconds) ?? playedSeconds) - playedSeconds
          : undefined,
    },
  }
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)
const amountOf = (tasks: TaskAction[]) => sum(tasks.map(({ amount = 0 }) => amount))
