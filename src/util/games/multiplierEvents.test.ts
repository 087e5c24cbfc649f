/*
 * Checks the coin totals, rates and running times of playtime games with multiplier events. The
 * games are built through the campaign mapper, so its defaults take part in the results. With the
 * standard ten levels of 10 coins, a game without multipliers is worth 100, and the expected
 * totals are measured against that.
 */
import type { MultiplierEvent } from '@/core/partnerApp'
import type { StudioApp } from '@/platform/playtime'
import { mapStudioAppToPartnerApp } from './mapStudioAppToPartnerApp'
import { getActiveEvent, getMaxPerMinuteWithBoost, getTimeUntilEventExpires } from './multiplierEvents'
import { getTotalCoinsForUnifiedApp, totalCoinsForApp } from './totalCoins'

type Multiplier = [percentage: number, levels: number]

function unifiedGame(multipliers: Multiplier[], levels = 10, level = { playDuration: 600, amount: 10 }) {
  const eventConfig: StudioApp['eventConfig'] = {
    timeBasedActions: Array.from({ length: levels }, (_, index) => ({ level: index + 1, ...level })),
    multipliersActions: multipliers.map(([multiplierFactorPercentage, multiplierLevels]) => ({
      multiplierFactorPercentage,
      multiplierLevels,
    })),
  }
  return mapStudioAppToPartnerApp({ campaignType: 'offerwall', eventConfig })
}

// The totals fit a last event that counts for 40% of its levels. With [200, 3] and [300, 5], three
// levels pay 60 and two of the five pay 60, while the five levels that they replace take 50 off
// the 100, which makes 170. A single [200, 1] pays 0.4 of a level, 8 coins, and replaces no whole
// level: 108.
test.each<[string, Multiplier[], number]>([
  [
    'the last event counts for less',
    [
      [200, 3],
      [300, 5],
    ],
    170,
  ],
  ['a single event is the last one', [[200, 5]], 120],
  ['part of a level pays, but replaces none', [[200, 1]], 108],
  [
    'events may cover more levels than there are',
    [
      [200, 20],
      [100, 5],
    ],
    400 + 20 - 120,
  ],
  [
    'a fraction in binary costs no coin',
    [
      [140, 3],
      [100, 0],
    ],
    112,
  ],
])('the total with multipliers: %s', (_, multipliers, total) => {
  const app = unifiedGame(multipliers)
  // Both ways to the total must agree, the direct one and the one that picks the calculation by
  // the kind of game.
  expect(getTotalCoinsForUnifiedApp(app)).toBe(total)
  expect(totalCoinsForApp(app)).toBe(total)
})

test('where the multipliers yield nothing, the levels count as they are', () => {
  expect(totalCoinsForApp(unifiedGame([[0, 5]]))).toBe(100)
  // Levels without playing time are worth nothing here, even though each carries 10 coins.
  expect(getTotalCoinsForUnifiedApp(unifiedGame([[200, 5]], 3, { playDuration: 0, amount: 10 }))).toBe(0)
  expect(getTotalCoinsForUnifiedApp(unifiedGame([[200, 5]], 0))).toBe(0)
})

test('the rate follows the highest multiplier', () => {
  expect(
    getMaxPerMinuteWithBoost(
      unifiedGame([
        [150, 1],
        [300, 1],
      ]),
      2,
    ),
  ).toBe(6)
  // Without any events the rate comes back unchanged.
  expect(getMaxPerMinuteWithBoost(unifiedGame([]), 2)).toBe(2)
})

const event: MultiplierEvent = {
  eventName: '',
  description: '',
  multiplierFactorPercentage: 200,
  multiplierLevels: 3,
  status: 'Active',
  activatedAt: '2024-01-01T00:00:00Z',
}

// The player is on level 2 of 5 with 100 seconds to go, and each level takes 600. With one of
// three levels used, level 3 follows: 700. With none used, levels 3 and 4 follow: 1300. Ten levels
// change nothing, since level 5 is left out. An event with no levels left still runs to the end of
// the current one.
test.each<[Partial<MultiplierEvent>, number]>([
  [{ usedLevel: 1 }, 700],
  [{}, 1300],
  [{ multiplierLevels: 10 }, 1300],
  [{ usedLevel: 3 }, 100],
  [{ activatedAt: undefined }, 0],
  [{ status: 'Pending' }, 0],
])('an event with %j runs for so many more seconds', (fields, seconds) => {
  const { rewardConfig } = unifiedGame([], 5)
  expect(getTimeUntilEventExpires({ ...event, ...fields }, rewardConfig, 100, rewardConfig[1])).toBe(seconds)
})

test('only a running event is the active one', () => {
  // The pending event stands first to show that the search goes by status, not by place.
  expect(getActiveEvent([{ ...event, status: 'Pending' }, event])).toBe(event)
  expect(getActiveEvent([])).toBeNull()
})
