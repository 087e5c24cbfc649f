import type { StudioApp, TaskAction, TimeBasedAction } from '@/platform/playtime'

export interface SimulatedApp {
  packageName: string
  name: string
  /** Stands for the picture that a real phone would have. */
  emoji: string
  color: string
  isGame: boolean
  category: string
  campaign?: {
    type: 'offerwall' | 'advance' | 'advance_plus'
    coins: number
    isPromoted?: boolean
    hasCashback?: boolean
    hasMultiplier?: boolean
  }
}

const game = (
  name: string,
  emoji: string,
  color: string,
  category: string,
  campaign?: SimulatedApp['campaign'],
): SimulatedApp => ({
  packageName: `games.${name.toLowerCase().replace(/[^a-z]/g, '')}`,
  name,
  emoji,
  color,
  isGame: true,
  category,
  campaign,
})

export const SIMULATED_APPS: SimulatedApp[] = [
  game('Merge Manor', '🏰', '#7a4ab8', 'Puzzle', { type: 'offerwall', coins: 4200, hasMultiplier: true }),
  game('Bubble Bay', '🫧', '#1f8ac0', 'Casual', { type: 'offerwall', coins: 2600 }),
  game('Tile Temple', '🀄', '#2f8f5b', 'Puzzle', { type: 'offerwall', coins: 3100, isPromoted: true }),
  game('Word Orchard', '🍏', '#5b9e1f', 'Word', { type: 'offerwall', coins: 1900 }),
  game('Harvest Hollow', '🌾', '#c0871f', 'Simulation', { type: 'advance', coins: 5400 }),
  game('Neon Drift', '🏎️', '#c01f5b', 'Racing', { type: 'advance', coins: 3800 }),
  game('Card Cavern', '🃏', '#4a4a8f', 'Card', { type: 'advance', coins: 4100, isPromoted: true }),
  game('Dragon Ledger', '🐉', '#a0321f', 'Role playing', { type: 'advance_plus', coins: 12500, hasCashback: true }),
  game('Star Freight', '🚀', '#28324a', 'Strategy', { type: 'advance_plus', coins: 9800, hasCashback: true }),
  game('Pirate Parcels', '🏴‍☠️', '#1f6a6a', 'Adventure', { type: 'advance_plus', coins: 7600 }),
  game('Bakery Blitz', '🧁', '#d0709a', 'Time management', { type: 'advance_plus', coins: 6900, isPromoted: true }),
  game('Kingdom of Crumbs', '👑', '#8f6a1f', 'Strategy', { type: 'advance_plus', coins: 15200, hasCashback: true }),
  game('Sudoku Corner', '🔢', '#3a6ea5', 'Puzzle'),
  game('Chess Club', '♟️', '#444444', 'Board'),
  game('Marble Run', '🔮', '#6a3ab0', 'Arcade'),
  { packageName: 'tools.postbox', name: 'Postbox', emoji: '✉️', color: '#c04a1f', isGame: false, category: 'Tools' },
]

export function picture({ emoji, color }: SimulatedApp, width = 96, height = 96): string {
  const size = Math.min(width, height) * 0.6
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><text x="50%" y="52%" font-size="${size}" text-anchor="middle" dominant-baseline="middle">${emoji}</text></svg>`
  return `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`
}

const LEVEL_SECONDS = [300, 600, 900, 1800, 3600]
const TASKS = ['Finish the tutorial', 'Reach level 5', 'Reach level 12', 'Open the second world', 'Reach level 30']
const DAY = 24 * 60 * 60 * 1000

/** The campaign as it stands after so many seconds of play; a game that isn't installed has no `installedAt`. */
export function toStudioApp(app: SimulatedApp, playedSeconds: number, installedAt?: string): StudioApp {
  const { type, coins, isPromoted, hasCashback, hasMultiplier } = app.campaign ?? { type: 'offerwall', coins: 0 }
  const share = (index: number) => Math.round((coins * (index + 1)) / 15)
  const levels: TimeBasedAction[] = LEVEL_SECONDS.map((playDuration, index) => {
    const isReached = playedSeconds >= LEVEL_SECONDS.slice(0, index + 1).reduce((sum, seconds) => sum + seconds)
    return { level: index + 1, playDuration, amount: share(index), rewardedAt: isReached ? installedAt : undefined }
  })
  const tasks: TaskAction[] = TASKS.map((name, index) => ({
    name,
    taskDescription: `${name} in ${app.name}`,
    amount: share(index),
    rewardedAt: playedSeconds >= (index + 1) * 600 ? installedAt : undefined,
  }))
  const steps = type === 'offerwall' ? levels : tasks
  const played = steps.filter(({ rewardedAt }) => rewardedAt)
  const total = levels.reduce((sum, { playDuration = 0 }) => (sum <= playedSeconds ? sum + playDuration : sum), 0)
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
    rewardingExpiresAt: installedAt && new Date(Date.parse(installedAt) + 30 * DAY).toISOString(),
    promotion: isPromoted
      ? {
          name: 'Weekend boost',
          promotionDescription: 'Twice the coins',
          startTime: new Date(Date.now() - DAY).toISOString(),
          endTime: new Date(Date.now() + DAY).toISOString(),
          boostFactor: 2,
        }
      : undefined,
    eventConfig: {
      timeBasedActions: type === 'offerwall' ? levels : [],
      sequentialActions: type === 'advance_plus' ? tasks : [],
      bonusActions:
        type === 'advance_plus'
          ? [{ name: 'Play on three days', taskDescription: 'Come back on three days', amount: 250 }]
          : [],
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
      totalCoinsCollected:
        type === 'advance_plus' ? played.reduce((sum, { amount = 0 }) => sum + amount, 0) : undefined,
      totalCoinsPossible: coins,
      totalOriginalCoinsPossible: coins,
      secondsToNextLevel: type === 'offerwall' ? total - playedSeconds : undefined,
    },
  }
}
