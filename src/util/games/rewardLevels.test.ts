/*
 * Checks what a game pays next and in total for each type of campaign, along with the level status
 * of playtime games. The games come from the campaign mapper, so missing figures arrive with its
 * defaults. A table covers the types side by side, and separate tests follow the levels with their
 * numbers.
 */
import type { StudioApp } from '@/platform/playtime'
import { mapStudioAppToPartnerApp as toApp } from './mapStudioAppToPartnerApp'
import { EmptyPartnerAppStatus, getCoinsAndTimeForNextLevel, getLevelStatus } from './rewardLevels'
import { rewardBy } from './rewardUnit'
import { getTotalCoinsForAppDisplay, totalCoinsForApp } from './totalCoins'

const PAID = '2024-01-01T00:00:00Z'

/**
 * Levels 1 to 3 take 60, 120 and 180 seconds and pay 10, 20 and 30 coins; the first paidLevels of
 * them are already rewarded.
 */
function playtimeGame(paidLevels: number, secondsToNextLevel?: number) {
  const timeBasedActions = [1, 2, 3].map(level => ({
    level,
    playDuration: level * 60,
    amount: level * 10,
    rewardedAt: level <= paidLevels ? PAID : undefined,
  }))
  return toApp({ campaignType: 'offerwall', eventConfig: { timeBasedActions, secondsToNextLevel } })
}

test('a playtime game tells its next level and what came before it', async () => {
  // Level 1 took 60 seconds, and 70 of the 120 of level 2 are played when 50 remain: 130 seconds,
  // or 2 minutes and 10 seconds.
  expect(await getLevelStatus(playtimeGame(1, 50))).toEqual({
    nextLevel: 2,
    coinsForNextLevel: 20,
    secondsToNextLevel: 120,
    remainingSecondsToNextLevel: 50,
    totalEarnedCoins: 10,
    totalPlayedTime: { hours: 0, minutes: 2, seconds: 10 },
  })
  // With every level paid, the last one stays the next level, and the earned coins are those of
  // the levels before it, 10 + 20.
  expect(await getLevelStatus(playtimeGame(3))).toMatchObject({ nextLevel: 3, totalEarnedCoins: 30 })
})

test.each([
  ['no levels', toApp({ campaignType: 'offerwall' })],
  ['a negative time', playtimeGame(1, -5)],
  ['a time that is no number', playtimeGame(1, 'soon' as unknown as number)],
])('%s gives no level status', async (_, app) => {
  expect(await getLevelStatus(app)).toEqual(EmptyPartnerAppStatus)
})

const tasks = [
  { amount: 100 },
  { amount: 250, timedCoins: 500, isTimed: true, boosterExpiresAt: '2999-01-01' },
  { amount: 50, timedCoins: 900, isTimed: true, boosterExpiresAt: PAID },
]
const cashbackReward = { maxLimitPerCampaignCoins: 4000, completedRewards: { totalCoins: 1000 } }

// For the advance plus game, 400 is the sum of the plain amounts, 100 + 250 + 50. The shown total
// takes the running boost at 500 and the expired one at its plain 50, which makes 650, and adds
// the 3000 of cashback still open. The type decides: the same tasks under an unknown type bring
// nothing.
test.each<[StudioApp, next: [number, number], total: number, shown: number, unit: string]>([
  [{ campaignType: 'offerwall', eventConfig: { totalCoinsPossible: 0 } }, [0, 0], 0, 0, 'per 2 min'],
  [{ campaignType: 'advance' }, [0, 0], 0, 0, 'per Level'],
  [
    { campaignType: 'advance_plus', eventConfig: { sequentialActions: tasks, cashbackReward } },
    [0, 250],
    400,
    3650,
    ' per task ',
  ],
  [{ campaignType: 'other', eventConfig: { sequentialActions: tasks } }, [0, 0], 0, 0, ''],
])('each type of campaign pays in its own way: %j', async (campaign, next, total, shown, unit) => {
  const app = toApp(campaign)
  expect(await getCoinsAndTimeForNextLevel(app)).toEqual(next)
  expect(totalCoinsForApp(app)).toBe(total)
  expect(getTotalCoinsForAppDisplay(app, true)).toBe(shown)
  expect(rewardBy(app, 150)).toBe(unit)
})

test('a playtime game pays its levels, an advance game one coin a level unless it says more', async () => {
  expect(await getCoinsAndTimeForNextLevel(playtimeGame(1))).toEqual([120, 20])
  // The total covers all levels, including the one already paid: 10 + 20 + 30.
  expect(totalCoinsForApp(playtimeGame(1))).toBe(60)
  const advance = { ...toApp({ campaignType: 'advance' }), advanceTotalLimit: 10 }
  expect(totalCoinsForApp(advance)).toBe(10)
  // Ten levels at 7 coins each; without that field, each level counts for one coin.
  expect(totalCoinsForApp({ ...advance, advanceRewardCoins: 7 })).toBe(70)
})
