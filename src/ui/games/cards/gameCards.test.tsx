/*
 * Compares the plain text of rendered game cards with the amounts and badge words expected of
 * them. The stores are filled after startApp, because booster, flags, quests, streaks and exchange
 * rate reach the cards through them rather than through props. Neighbouring texts join without a
 * space, so "4590per 1 min" reads as 45, 90, per 1 min.
 */
import { screen } from '@testing-library/react'
import { CAMPAIGN_TYPE_ADVANCE_PLUS, type PartnerApp } from '@/core/partnerApp'
import { fillStreaks, streakGames } from '@/testing/fillStreaks'
import { makeAdvancePlusEvent, makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { resolve, startApp } from '@/testing/startApp'
import { dummyQuests } from '@/util/engagement/demonstrationQuests'
import { AppCardDetailsContent } from './AppCardDetailsContent'
import { AppCardBadge, AppCardBadgeV2 } from './appCardBadges'
import { GameListItem } from './GameListItem'

const HOUR = 3_600_000
/**
 * The window reaches an hour to either side of the moment this module loads, so the promotion is
 * running whenever the cases are rendered.
 */
const promotion = {
  promoFactor: 2,
  promoStartDate: new Date(Date.now() - HOUR).toISOString(),
  promoEndDate: new Date(Date.now() + HOUR).toISOString(),
}
const cashback = { inAppPurchaseRewardConfig: { exchangeRate: 100, maxLimitPerCampaignCoins: 500 } }
const levels = (seconds: number) => [{ level: 1, seconds, value: 90 }]

// A promotion is already contained in the amounts handed in: with factor 2, 90 and 1,500 are
// preceded by 45 and 750. A booster comes on top: 90 x 3 = 270 and 1,500 x 3 = 4,500. With
// purchases, 3,500 equals (1,500 - 500) x 3 + 500, so the 500 coins of cashback are not tripled.
// 150 seconds read as 2 min, and 0 seconds as 1 min.
test.each<[string, Partial<PartnerApp>, boolean, boolean, string]>([
  ['as it is', { rewardConfig: levels(150) }, false, false, '90per 2 min1,500total'],
  ['in promotion', { rewardConfig: levels(0), ...promotion }, false, false, '4590per 1 min7501,500total'],
  ['while our booster runs', { rewardConfig: levels(60) }, true, false, '90270per 1 min1,5004,500total'],
  ['with coins for purchases', { eventConfigs: cashback }, true, true, '1,5003,500total'],
])('a game %s', async (_, game, isBoosted, isV2, text) => {
  await startApp()
  if (isBoosted) setFields('BoosterRewardStore', { boosterFactor: 3, endsIn: HOUR })
  const { container } = await renderScreen(
    <AppCardDetailsContent app={makePartnerApp(game)} totalCoinsForApp={1500} isGameDetailsV2Enabled={isV2} />,
  )
  expect(container.textContent).toBe(text)
})

test('the first badge tells the best of a game, the second all of it, in the words of the test group', async () => {
  const game = makePartnerApp({
    packageName: 'com.king.candycrushsaga',
    eventConfigs: cashback,
    campaignType: CAMPAIGN_TYPE_ADVANCE_PLUS,
    advancePlusConfig: {
      sequentialEvents: [makeAdvancePlusEvent({ isBoostedEvent: true, isBoostedEventExpired: true })],
      bonusEvents: [],
      highestBonusEventCoins: 0,
      highestSequentialEventCoins: 0,
    },
  })
  await startApp()
  setFields('OfferwallStore', { allPartnerApps: [makePartnerApp(), game] })
  const flags = jest.spyOn(resolve('FeatureFlagStore'), 'is')
  flags.mockImplementation(({ variant }) => variant === 'v4')
  const { container } = await renderScreen(
    <>
      <AppCardBadge app={game} />
      <AppCardBadgeV2 app={game} />
    </>,
  )
  // Nobody knows yet what a coin is worth.
  expect(container.textContent).toBe("Users' Choice100 Coins for every $1 spentUsers' ChoiceLimited Bonus")
  // The badges are mounted by now and have to follow the store. 100 coins at 0.001 USD are 0.10
  // USD for a dollar spent, hence 10%, and the first badge gives up "Users' Choice" for it.
  setFields('ExchangeRateStore', { exchangeRate: { rate: 0.001, currency: 'USD' } })
  expect(await screen.findAllByText('10% back per $1 spent')).toHaveLength(2)
  expect(container.textContent).toMatch(/^10% back per \$1 spent10%/)
})

test.each([
  ['first', false, '1,500total'],
  ['second', true, '10,400total'],
])('in the %s design of the details a card counts quests and streaks in: %s', async (_, isV2, total) => {
  await startApp()
  fillStreaks()
  const [{ packageName }] = streakGames
  resolve('QuestStore').setStateAtOnce(true, [{ ...dummyQuests()[0], appId: packageName }], [])
  // Gives the same answer for whichever flag is asked. With true, the quest and the streaks of
  // this game lift the total from 1,500 to 10,400.
  jest.spyOn(resolve('FeatureFlagStore'), 'is').mockReturnValue(isV2)
  const game = makePartnerApp({ packageName, totalCoinsPossible: 1500 })
  const { container } = await renderScreen(
    <GameListItem item={game} index={0} onPressCard={jest.fn()} onPressDetails={jest.fn()} />,
  )
  expect(container.textContent).toContain(total)
})
