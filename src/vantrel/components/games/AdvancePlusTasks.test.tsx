/*
 * Checks that the total of AdvancePlusTasks agrees with its rows under the game's promotion, under
 * the booster, and after installation. The events are given with the larger reward first, so the
 * expected texts also prove the sorting.
 */
import { CAMPAIGN_TYPE_ADVANCE_PLUS } from '@/core/partnerApp'
import { makeAdvancePlusEvent, makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { startApp } from '@/testing/startApp'
import { addDays } from '@/util/dates'
import { AdvancePlusTasks } from './AdvancePlusTasks'

/** Its coins are doubled by a promotion that runs now. */
const game = makePartnerApp({
  campaignType: CAMPAIGN_TYPE_ADVANCE_PLUS,
  promoFactor: 2,
  promoStartDate: addDays(new Date(), -1).toISOString(),
  promoEndDate: addDays(new Date(), 1).toISOString(),
  advancePlusConfig: {
    sequentialEvents: [
      makeAdvancePlusEvent({ description: 'Later', coins: 600 }),
      makeAdvancePlusEvent({ description: 'Soon', coins: 200 }),
    ],
    bonusEvents: [],
    highestBonusEventCoins: 0,
    highestSequentialEventCoins: 0,
  },
})

// The coins 200 and 600 already include the factor 2. Their total of 800 stands beside 800 / 2 =
// 400, the amount without promotion. The booster makes it 800 * 3 / 2 = 1,200, and the rows 300
// and 900. Once installed, the 400 is gone.
test.each([
  ['the promotion of the game', false, false, 'Tasks400800total', 'Soon200Later600'],
  ['our booster in its place', false, true, 'Tasks4001,200total', 'Soon300Later900'],
  ['the promotion, once it is installed', true, false, 'Tasks800total', 'Soon200Later600'],
])('the total has %s in it, as the tasks have', async (_, isInstalled, hasBooster, total, tasks) => {
  await startApp()
  if (hasBooster) setFields('BoosterRewardStore', { boosterFactor: 3, endsIn: 3_600_000, startTime: Date.now() })
  const { container } = await renderScreen(<AdvancePlusTasks app={game} isInstalled={isInstalled} />)
  // Anchored at both ends; the pattern skips the texts between the header and the rows.
  expect(container.textContent).toMatch(new RegExp(`^${total}.*${tasks}$`))
})
