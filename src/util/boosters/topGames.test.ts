/*
 * Checks which apps may carry a booster and which colours and logo they get. The apps pass through
 * the real mapping from the ad network's format, so the campaign types and task lists are tested
 * along with it.
 */
import { AppColors } from '@/core/theme/AppColors'
import { mapAdjoeAppsToPartnerApps } from '@/util/games/mapStudioAppToPartnerApp'
import { getAvailableTopGames, getPerGameBoosterAppColor, getPerGameBoosterAppIcon } from './topGames'

test('only top games that still pay can carry a booster', () => {
  const tasks = (...rewardedAt: (string | undefined)[]) => ({
    sequentialActions: rewardedAt.map(date => ({ rewardedAt: date })),
  })
  // One open task keeps the first game in, while the second has finished its only one. The third
  // has no tasks at all, and the last isn't a top game.
  const apps = mapAdjoeAppsToPartnerApps([
    { appID: 'com.king.candycrushsaga', campaignType: 'advance_plus', eventConfig: tasks('2024-01-01', undefined) },
    { appID: 'net.peakgames.amy', campaignType: 'advance_plus', eventConfig: tasks('2024-01-01') },
    { appID: 'io.randomco.travel', campaignType: 'advance' },
    { appID: 'com.scopely.monopolygo', campaignType: 'offerwall' },
    { appID: 'com.example.chess', campaignType: 'offerwall' },
  ])
  expect(getAvailableTopGames(apps)).toEqual([apps[0], apps[3]])
})

test('a game has its own colours and logo, others borrow them', () => {
  expect(getPerGameBoosterAppColor('com.dreamgames.royalmatch')).toEqual([
    AppColors.promo5,
    AppColors.promo5Container,
    AppColors.promo5Fixed,
  ])
  expect(getPerGameBoosterAppColor('com.example.chess')[0]).toBe(AppColors.promo3)
  expect(getPerGameBoosterAppIcon('com.example.chess')).toBe(getPerGameBoosterAppIcon('com.moonactive.coinmaster'))
})
