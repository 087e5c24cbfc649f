/*
 * Checks how offered games are chosen: whether there is enough to ask the backend, what the
 * request holds, which games are worth showing and in what order its answer puts them. Games are
 * compared by package name alone, which keeps the expected lists short. The values of the games
 * come from the real table that the rules load, so a change to that table can change these
 * results.
 */
import { EventType } from '@/core/usage'
import { makePartnerApp } from '@/testing/records'
import {
  addInstallTimeToGames,
  createMLRequestPayload,
  filterAndSortAppsByRecommendations,
  filterAppsByCpiThreshold,
  hasMinimumDataForRecommendations,
} from './gameRecommendations'

const makeApps = (...names: string[]) => names.map(packageName => makePartnerApp({ packageName }))
const namesOf = (apps: { packageName: string }[]) => apps.map(({ packageName }) => packageName)

test.each([
  [3, 2, true],
  [2, 2, false],
  [3, 1, false],
  [3, undefined, false],
])('%p offered and %p installed games are enough to ask: %p', (offered, installed, isEnough) => {
  expect(hasMinimumDataForRecommendations(offered, installed)).toBe(isEnough)
})

// Worth 13.24, 5.4 or 2.7, 0.45 twice, and nothing that is known.
const [COINS, LANDS, NUMBERS, UNKNOWN] = [
  'com.moonactive.coinmaster',
  'com.theguligames.landsofadventure',
  'com.unicostudio.x2number',
  'com.moonactive.CoinMaster',
]

// Without a ratio it is 0.3, so the bound is 0.3 × 13.24 = 3.97, and LANDS passes with its first
// value of 5.4. At 0.5 the bound is 6.62 and it fails. Next to LANDS, NUMBERS with 0.45 passes
// 0.08 × 5.4 = 0.432 but not 0.09 × 5.4 = 0.486.
test.each<[offered: string[], ratio: number | undefined, kept: string[]]>([
  [[UNKNOWN, LANDS, COINS, NUMBERS], undefined, [LANDS, COINS]],
  [[UNKNOWN, LANDS, COINS, NUMBERS], 0.5, [COINS]],
  [[NUMBERS, LANDS], 0.08, [NUMBERS, LANDS]],
  [[NUMBERS, LANDS], 0.09, [LANDS]],
  [[UNKNOWN, 'other'], 0.5, [UNKNOWN, 'other']],
  // Of too few to judge the others by them.
  [[UNKNOWN, COINS], 0.5, [UNKNOWN, COINS]],
  [[], 0.5, []],
])('of %j at %p of the best the games worth it are %j', (offered, ratio, kept) => {
  expect(namesOf(filterAppsByCpiThreshold(makeApps(...offered), ratio))).toEqual(kept)
})

test('the strongest recommendations come first, ten at most', () => {
  const letters = [...'abcdefghijkl']
  // A lower rank is stronger: 'a' has 12 and 'l' has 1. The later second row for 'a' must be
  // ignored, or its rank of 0 would put it first.
  const ranks = letters.map((packageName, index) => ({ packageName, rank: 12 - index }))
  const recommended = filterAndSortAppsByRecommendations(makeApps('z', ...letters), [
    ...ranks,
    { packageName: 'a', rank: 0 },
  ])
  expect(namesOf(recommended)).toEqual([...'lkjihgfedc'])
  // Games without a recommendation are dropped, even if none remain.
  expect(filterAndSortAppsByRecommendations(makeApps('z'), ranks)).toEqual([])
})

test('only the newer request tells of single events, and when games were first used', () => {
  const event = (eventType: number, timeStamp: number) => ({ packageName: 'a', eventType, timeStamp })
  const game = { packageName: 'a', appName: '', totalTimeInForeground: 1, lastTimeUsed: 9, icon: '', isGame: true }
  const installedGames = [
    { ...game, firstTimeStamp: 0 },
    { ...game, firstTimeStamp: 3 },
    { ...game, packageName: 'b' },
  ]
  const usageEvents = [
    event(EventType.USER_INTERACTION, 1),
    event(EventType.ACTIVITY_STOPPED, 2),
    event(EventType.ACTIVITY_RESUMED, 7),
    event(EventType.ACTIVITY_RESUMED, 5),
  ]
  // A first use of 0 counts as unknown, so the earliest resume is taken: 5, though 7 is listed
  // before it. The events at 1 and 2 are no resumes, and 'b' has no events at all.
  expect(addInstallTimeToGames(installedGames, usageEvents).map(({ installTime }) => installTime)).toEqual([
    5,
    3,
    undefined,
  ])
  const userProfile = { ageRange: '25-34', gender: 'male' }
  const request = (version: string) =>
    createMLRequestPayload({ deviceInfo: {}, installedGames, usageEvents, userProfile }, ['x'], version, 99)
  expect(request('v1')).toEqual({
    userUuid: '',
    version: 'v1',
    data: { installedGames, offeredGames: ['x'], userProfile, deviceInfo: {} },
  })
  // The user interaction is filtered out, while stopping and resuming stay.
  expect(request('v3')).toMatchObject({ version: 'v2', data: { usageEvents: usageEvents.slice(1), timestamp: 99 } })
})
