/*
 * Checks how campaigns of the offerwall turn into games: the days they pay, the defaults for
 * missing or null fields, the state of boosts, and cashback. The first tests feed small handmade
 * campaigns to the mapper for one game. The last one runs the simulated offerwall through the
 * mapper for lists and compares each game's coins with the total that its campaign states.
 */
import { CAMPAIGN_TYPE_ADVANCE, CAMPAIGN_TYPE_ADVANCE_PLUS, CAMPAIGN_TYPE_PLAYTIME } from '@/core/partnerApp'
import type { StudioApp } from '@/platform/playtime'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { toStudioApp } from '@/platform/simulated/toStudioApp'
import { findTotalCoinsAmount } from './coinAmounts'
import { mapAdjoeAppsToPartnerApps, mapStudioAppToPartnerApp } from './mapStudioAppToPartnerApp'

const INSTALLED = '2024-01-01T00:00:00Z'
/**
 * A time relative to the real clock, so that a boost can lie in the past (negative) or in the
 * future whenever the test runs.
 */
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString()

// A missing or unreadable date on either side gives the default of 90. Half a day counts as a
// whole one, so 29.5 days become 30, and an end before the installation gives 0 instead of a
// negative number.
test.each<[string | undefined, string | undefined, number]>([
  [undefined, undefined, 90],
  [INSTALLED, undefined, 90],
  [INSTALLED, 'soon', 90],
  [INSTALLED, '2024-01-31T00:00:00Z', 30],
  [INSTALLED, '2024-01-30T12:00:00Z', 30],
  [INSTALLED, '2023-12-24T00:00:00Z', 0],
])('a game installed at %s that pays until %s pays for %i days', (installedAt, rewardingExpiresAt, days) => {
  const app = mapStudioAppToPartnerApp({ installedAt, rewardingExpiresAt })
  expect(app).toMatchObject({ postbackDuration: days, installDate: installedAt ?? '' })
  // Without an installation date, createdAt has to be undefined, not NaN.
  expect(app.createdAt).toBe(installedAt && Date.parse(installedAt))
})

test('a campaign that says nothing, or null, promises nothing', () => {
  const silent = { appID: null, campaignUUID: null, image: null, promotion: null, eventConfig: null }
  for (const campaign of [{}, silent as unknown as StudioApp]) {
    const app = mapStudioAppToPartnerApp(campaign)
    // toEqual passes over keys whose value is undefined, so this lists just the fields that get a
    // real default.
    expect(app).toEqual({
      packageName: '',
      campaignUUID: '',
      landscapeImageUrl: '',
      videoUrl: '',
      rewardConfig: [],
      advanceTotalLimit: 0,
      inAppPurchaseEnabled: false,
      postbackDuration: 90,
      installDate: '',
    })
  }
})

test('tasks carry their coins and whether their boost has run out', () => {
  // The first task is timed and past its end, so it has expired. The second still runs, the third
  // is timed but has no end, and the fourth has a past end but isn't timed; none of these three
  // counts as expired.
  const { advancePlusConfig } = mapStudioAppToPartnerApp({
    eventConfig: {
      bonusActions: [
        { amount: 5, isTimed: true, boosterExpiresAt: inMinutes(-1) },
        { isTimed: true, boosterExpiresAt: inMinutes(1) },
        { amount: 12, isTimed: true },
        { boosterExpiresAt: inMinutes(-1) },
      ],
    },
  })
  expect(advancePlusConfig).toMatchObject({ sequentialEvents: [], highestBonusEventCoins: 12 })
  expect(advancePlusConfig?.bonusEvents.map(event => event.isBoostedEventExpired)).toEqual([true, false, false, false])
  // A collected total of 0 is still a statement, so a config without tasks comes back instead of
  // undefined.
  expect(mapStudioAppToPartnerApp({ eventConfig: { totalCoinsCollected: 0 } }).advancePlusConfig).toMatchObject({
    totalCoins: 0,
    bonusEvents: [],
  })
})

test('cashback counts as soon as the campaign has it, even without figures', () => {
  expect(mapStudioAppToPartnerApp({ eventConfig: { cashbackReward: {} } })).toMatchObject({
    inAppPurchaseEnabled: true,
    eventConfigs: { inAppPurchaseRewardConfig: {}, timeRewardMultiplierConfig: undefined },
  })
})

test("the simulated offerwall's campaigns become games that pay by their type", () => {
  const campaigns = SIMULATED_APPS.filter(({ campaign }) => campaign).map(app => toStudioApp(app))
  const apps = mapAdjoeAppsToPartnerApps(campaigns)
  expect(apps.map(({ name }) => name)).toEqual(campaigns.map(({ appName }) => appName))
  for (const { campaignType, rewardConfig, advancePlusConfig, totalCoinsPossible } of apps) {
    const tasks = [...(advancePlusConfig?.sequentialEvents ?? []), ...(advancePlusConfig?.bonusEvents ?? [])]
    // Levels are given the shape of tasks, so that one function can add up both kinds.
    const coins = findTotalCoinsAmount([...tasks, ...rewardConfig.map(({ value }) => ({ coins: value }))])
    // Levels belong to playtime games alone and tasks to advance plus games alone; a game of
    // another type must have neither.
    expect([rewardConfig.length > 0, tasks.length > 0]).toEqual([
      campaignType === CAMPAIGN_TYPE_PLAYTIME,
      campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS,
    ])
    expect(totalCoinsPossible).toBeGreaterThan(0)
    // An advance game has neither levels nor tasks, so there is nothing to add up that could match
    // its stated total.
    if (campaignType !== CAMPAIGN_TYPE_ADVANCE) expect(coins).toBe(totalCoinsPossible)
  }
})
