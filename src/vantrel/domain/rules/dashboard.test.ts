/*
 * Checks the dashboard's rules with small hand-made records: the rows and their animations, the
 * bonus texts, the progress bar, the week's minutes and the names in the wallet. The row tests
 * stop at a set clock, because bonus time is measured against the present. They share one set of
 * games, and build() works out the rows anew from it, so that the animation test can ask again
 * after something was marked as seen. The week is tried in several time zones, as its days are
 * those of the local calendar.
 */
import type { AdvancePlusEvent } from '@/core/partnerApp'
import type { UsageApp } from '@/core/usage'
import { WalletEntryType } from '@/core/walletEntries'
import { makePartnerApp, makeWalletEntry } from '@/testing/records'
import { setClock } from '@/testing/setClock'
import { resolve, startApp } from '@/testing/startApp'
import { describeInTimeZones } from '@/testing/timeZones'
import { addDays } from '@/util/dates'
import { formatBonusTime, isUrgentBonusTime } from '@/util/games/bonusTime'
import { calculateProgressPercentage } from './calculateProgressPercentage'
import { buildSpecialGamesWithAnimations, calculateDashboardEntries } from './dashboardEntries'
import { mergeAppsAndUsageWithWalletEntries } from './mergeAppsAndUsageWithWalletEntries'
import { calculateWeeklyGameUsageData } from './weeklyUsage'

const NOW = new Date('2024-05-01T12:00:00Z')
const { QUORVANE_PLAYTIME } = WalletEntryType

/**
 * Seconds, as the rules divide by 60 to get the minutes that a row shows.
 */
const use = (packageName: string, seconds: number): UsageApp => ({
  packageName,
  appName: `The ${packageName}`,
  totalTimeInForeground: seconds,
  lastTimeUsed: NOW.getTime(),
  icon: 'aWNvbg==',
  isGame: true,
})
/** A task whose boost ends in so many hours. */
const boost = (hours: number, changes: Partial<AdvancePlusEvent> = {}): AdvancePlusEvent => ({
  description: 'Reach level 5',
  coins: 20,
  timedCoins: 50,
  timedCoinsDurationInMin: 60,
  isBoostedEvent: true,
  isBoostedEventExpired: hours <= 0,
  boostedEventExpiresAt: new Date(NOW.getTime() + hours * 3_600_000).toISOString(),
  ...changes,
})
/**
 * The install date matters: the animation test passes the same 'May' when it marks an animation as
 * seen.
 */
const makeGame = (packageName: string, ...sequentialEvents: AdvancePlusEvent[]) =>
  makePartnerApp({
    packageName,
    campaignType: 'advance_plus',
    iconUrl: `https://icons/${packageName}`,
    installDate: 'May',
    advancePlusConfig: { sequentialEvents, bonusEvents: [], highestBonusEventCoins: 0, highestSequentialEventCoins: 0 },
  })

describe('the rows of the dashboard', () => {
  beforeEach(() => setClock(NOW))
  const since = addDays(NOW, -7)
  // The finished one-hour boost of 'soon' must not shorten its bonus, and 'over' has one boost
  // that ran out and one task rewarded before the period.
  const games = [
    makeGame('soon', boost(30), boost(40), boost(1, { rewardedAt: '2024-05-01T10:00:00Z' })),
    makeGame('later', boost(48)),
    makeGame('over', boost(-1), boost(0, { rewardedAt: '2024-04-01T10:00:00Z' })),
    makeGame('plain'),
  ]
  const partnerApps = new Map(games.map(game => [game.packageName, game]))
  const earn = (appId: string, amount: number, createdOn: string) =>
    makeWalletEntry({ createdOn, value: { amount, currency: 'coins' }, extra: { appId } })
  // Chess comes twice, so its 300 and 120 seconds must add up to one row of 7 minutes. Of its
  // payments the one made exactly at the start counts and the one of 1 April doesn't: 15 + 5 = 20
  // coins, or 2 a minute rounded down.
  const build = () =>
    calculateDashboardEntries(
      [use('chess', 300), use('soon', 60), use('over', 6000), use('later', 59), use('plain', 6600), use('chess', 120)],
      [
        earn('chess', 15, '2024-04-30T10:00:00Z'),
        earn('chess', 5, since.toISOString()),
        earn('chess', 9, '2024-04-01'),
      ],
      since,
      new Set(partnerApps.keys()),
      partnerApps,
    )

  test('begin with running bonuses, and tell what each game took and brought', () => {
    const rows = build()
    // 'soon' has no wallet entry, so its 20 coins come from the rewarded task. 'later' was played
    // for 59 seconds, which is 0 minutes, yet its running bonus puts it before 'plain' with 110.
    expect(rows.map(({ packageId, played, earned, perMin }) => [packageId, played, earned, perMin])).toEqual([
      ['soon', 1, 20, 20],
      ['later', 0, 0, 0],
      ['plain', 110, 0, 0],
      ['over', 100, 0, 0],
      ['chess', 7, 20, 2],
    ])
    const [soon, , plain, over, chess] = rows
    expect(soon).toMatchObject({
      bonusTimeLeftSeconds: 30 * 3600,
      bonusExpiresAt: '2024-05-02T18:00:00.000Z',
      hasActiveBonus: true,
      gameIcon: 'https://icons/soon',
      completedTasks: 1,
    })
    // With no time left the end is the present moment, whereas 'plain' never had a boost and so
    // lacks the field.
    expect(over).toMatchObject({ bonusTimeLeftSeconds: 0, hasActiveBonus: false, bonusExpiresAt: NOW.toISOString() })
    expect(plain).not.toHaveProperty('bonusTimeLeftSeconds')
    expect(chess).toMatchObject({ isAdjoeGame: false, title: 'The chess', gameIcon: 'aWNvbg==' })
    // A second run must not find the first one's sums added to the shared records.
    expect(build()).toEqual(rows)
  })

  test('play one urgent animation at most, and each one once', async () => {
    await startApp()
    const store = resolve('VXGamesDashboardStore')
    const animations = () =>
      buildSpecialGamesWithAnimations(build(), partnerApps, store).map(({ bonusAnimation }) => bonusAnimation)
    // 'soon' has 30 hours left, within the urgent 36, and 'later' has 48, so it gets the green
    // one. Chess is no special game and drops out.
    expect(animations()).toEqual(['red', 'green', undefined, undefined])
    store.markUrgentBonusAnimationSeen('soon', 'May')
    store.markInstallBonusAnimationSeen('later', 'May')
    // Once its red animation was seen, 'soon' still has the green one to come.
    expect(animations()).toEqual(['green', undefined, undefined, undefined])
  })
})

// 129,600 seconds are 36 hours: the bound itself is still urgent, one second more isn't. Only the
// two largest units are shown, so 3661 loses its last second.
test.each([
  [undefined, false, ''],
  [0, false, '00m:00s'],
  [1, true, '00m:01s'],
  [3661, true, '01h:01m'],
  [129_600, true, '01d:12h'],
  [129_601, false, '01d:12h'],
])('%p seconds of a bonus are urgent: %p, and read %p', (seconds, isUrgent, text) => {
  expect(isUrgentBonusTime(seconds)).toBe(isUrgent)
  if (seconds !== undefined) expect(formatBonusTime(seconds)).toBe(text)
})

test('the bar for coins fills fast at first and then ever more slowly', () => {
  // The values lie on both sides of each stage: 409 gives 10 + floor(399 / 10) = 49, and 410
  // starts the next stage at 50. Below 0 and above 100 the bar stops.
  const steps = [-5, 5, 10, 10.5, 19, 20, 409, 410, 1159, 1160, 21_159, 21_160, 1e6]
  expect(steps.map(calculateProgressPercentage)).toEqual([0, 5, 10, 10, 10, 11, 49, 50, 79, 80, 99, 100, 100])
})

describeInTimeZones('the week', () => {
  // In each of the places, the clocks change in the week before one of these days.
  test.each(['2024-03-13', '2024-04-03', '2024-04-09'])('before %s has its minutes on the right days', date => {
    // Without a zone the text is read as local time. Half an hour after midnight, counting back in
    // steps of 24 hours over a clock change can land on the wrong day.
    const now = new Date(`${date}T00:30`)
    setClock(now)
    const play = (days: number, played: number, time: [number, number]) =>
      makeWalletEntry({
        type: QUORVANE_PLAYTIME,
        createdOn: new Date(addDays(now, -days).setHours(...time)).toISOString(),
        extra: { appId: 'chess', played },
      })
    // The first minute of the oldest day still counts, and the last minute of the day before it
    // doesn't.
    const wallet = [play(0, 125, [0, 5]), play(1, 60, [23, 59]), play(6, 600, [0, 0]), play(7, 600, [23, 59])]
    const today = now.toLocaleDateString('en', { weekday: 'short' })
    const week = calculateWeeklyGameUsageData([...wallet, makeWalletEntry()], new Map([[today, 179]]))
    // 125 seconds make 2 minutes and 600 make 10, the oldest day first. The 179 seconds of special
    // games also round down to 2.
    expect(week.map(({ regularGames }) => regularGames)).toEqual([10, 0, 0, 0, 0, 1, 2])
    expect(week[6]).toEqual({ day: 6, label: today, specialGames: 2, regularGames: 2 })
    // A day that was counted twice or skipped would repeat a label or leave one out.
    expect(new Set(week.map(({ label }) => label)).size).toBe(7)
  })
})

test('the wallet names games that only the phone knows', () => {
  const entries = [
    makeWalletEntry({ type: QUORVANE_PLAYTIME, extra: { appId: 'chess' } }),
    makeWalletEntry({ type: QUORVANE_PLAYTIME, extra: { appId: 'chess', appName: 'Chess' } }),
    makeWalletEntry({ extra: { appId: 'chess' } }),
  ]
  const merged = mergeAppsAndUsageWithWalletEntries(entries, [], [use('chess', 60)])
  // The first entry gets both name and icon, the second keeps its own name and gets just the icon.
  // The third isn't marked as playtime and stays without either.
  expect(merged.map(({ extra }) => [extra?.appName, extra?.appIcon])).toEqual([
    ['The chess', 'aWNvbg=='],
    ['Chess', 'aWNvbg=='],
    [undefined, undefined],
  ])
})
