/*
 * Checks the wallet history from the total to the sections: summing, merging with installed games
 * and their pending purchases, and grouping by local day. Small builders fill in what a test
 * doesn't state. One test installs a simulated phone to read what was logged, and the last one
 * measures speed against a copy of the same entries made through JSON.
 */
import type { WalletEntriesData } from '@/core/backendRecords'
import type { PartnerApp } from '@/core/partnerApp'
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { compareSpeed } from '@/testing/compareSpeed'
import { makePartnerApp, makeWalletEntry } from '@/testing/records'
import { describeInTimeZones } from '@/testing/timeZones'
import { getTotalEarnedCoins, groupEntriesByDate, mergeAppsWithWalletEntries } from './walletEntries'

const HOUR = 60 * 60 * 1000

const makeEntry = (createdOn: string, entry: Partial<WalletEntriesData> = {}) =>
  makeWalletEntry({ createdOn, ...entry })
const makeApp = (app: Partial<PartnerApp>) => makePartnerApp({ name: 'Chess', iconUrl: 'icon', ...app })

test('the total counts what was earned and not what was paid out', () => {
  // NaN is not greater than 0, so it is skipped like the payout, and 100 + 30 = 130 remains.
  // Added, it would turn the whole sum into NaN.
  const amounts = [100, -50, 30, Number.NaN]
  expect(getTotalEarnedCoins(amounts.map(amount => makeEntry('', { value: { amount, currency: 'coins' } })))).toBe(130)
})

test('entries get the names of installed games, and pending purchases join them, newest first', () => {
  // The first amount is text at run time in spite of its type, so the 70 expected below proves the
  // conversion to a number.
  const events = [
    { receivedAt: '2024-05-02T10:00:00Z', coins: '70' as unknown as number, processAt: '2024-05-03T10:00:00Z' },
    { receivedAt: '2024-05-01T08:00:00Z', coins: 5, processAt: '2024-05-03T10:00:00Z' },
  ]
  const chess = makeApp({
    packageName: 'chess',
    eventConfigs: { inAppPurchaseRewardConfig: { pendingRewards: { events } } },
  })
  const played = makeEntry('2024-05-01T09:00:00.000Z', { extra: { appId: 'chess', level: 3 } })
  const others = [
    makeEntry('2024-05-03T09:00:00.000Z', { extra: { appId: 'gone' } }),
    makeEntry('2024-05-01T07:00:00Z'),
  ]

  const merged = mergeAppsWithWalletEntries([played, ...others], [chess, makeApp({ packageName: 'other' })])

  // Characters 8 to 12 of an ISO date are its day and hour.
  expect(merged.map(({ createdOn }) => createdOn.slice(8, 13))).toEqual(['03T09', '02T10', '01T09', '01T08', '01T07'])
  // Neither of these finds its game among the installed ones, so both come through unchanged.
  expect([merged[0], merged[4]]).toEqual(others)
  // The date has gained milliseconds, because pending rewards get their date from `toISOString`.
  // `Date.UTC` counts months from 0, so 4 is May.
  expect(merged[1]).toEqual({
    createdOn: '2024-05-02T10:00:00.000Z',
    type: 'adjoeInAppPurchase',
    elementCount: 1,
    value: { amount: 70, currency: 'coins' },
    extra: { appId: 'chess', appName: 'Chess', appIcon: 'icon' },
    status: 'pending',
    processedAt: Date.UTC(2024, 4, 3, 10),
  })
  expect(merged[2].extra).toEqual({ appId: 'chess', level: 3, appName: 'Chess', appIcon: 'icon' })
  // The merge has to build a new `extra`: writing the names into the old one would change the
  // caller's entries.
  expect(played.extra).toEqual({ appId: 'chess', level: 3 })
})

describeInTimeZones('sections', () => {
  test('hold the entries of one day on the calendar, also over a change of the clocks', () => {
    // These are local times, and month 2 is March. Much of Europe put its clocks forward on this
    // day, which had only 23 hours there.
    const late = makeEntry(new Date(2024, 2, 31, 23, 30).toISOString())
    const early = makeEntry(new Date(2024, 2, 31, 0, 10).toISOString())
    const dayBefore = makeEntry(new Date(2024, 2, 30, 23, 50).toISOString())
    expect(groupEntriesByDate([late, dayBefore, early])).toEqual([
      { title: '2024-03-31', data: [late, early] },
      { title: '2024-03-30', data: [dayBefore] },
    ])
  })
})

test('what has no readable date is left out and logged, and the rest of the history shows', () => {
  const phone = new SimulatedPhone()
  installPlatform(phone.platform)
  const good = makeEntry('2024-05-01T09:00:00Z')
  const event = { receivedAt: 'later', coins: 5, processAt: '2024-05-03T10:00:00Z' }
  const chess = makeApp({
    packageName: 'chess',
    eventConfigs: { inAppPurchaseRewardConfig: { pendingRewards: { events: [event] } } },
  })
  const merged = mergeAppsWithWalletEntries([makeEntry('soon'), good, makeEntry('')], [chess])
  // The merge itself drops only the pending event. "soon" and the empty date pass through it as
  // text and fall out in the grouping.
  expect(groupEntriesByDate(merged)).toEqual([{ title: '2024-05-01', data: [good] }])
  for (const date of ['later', 'soon', '']) {
    expect(phone.callsOf('crashReporter', 'log')).toContainEqual([
      `[WARN] Left out a wallet entry with the date "${date}"`,
    ])
  }
})

test('a reward without a due date is pending all the same', () => {
  const events = [{ receivedAt: '2024-05-01T10:00:00Z', coins: 5 }]
  const game = makeApp({ eventConfigs: { inAppPurchaseRewardConfig: { pendingRewards: { events } } } })
  expect(mergeAppsWithWalletEntries([], [game])).toMatchObject([{ status: 'pending', processedAt: undefined }])
})

test('a long history is merged and grouped in less time than a copy takes', () => {
  const apps = Array.from({ length: 1000 }, (_, index) => makeApp({ packageName: `app${index}` }))
  // 7919 shares no factor with 10,000, so each hour comes up once, in scattered order, and the
  // sort has real work. Ids from app1000 on have no installed game, which is so for 3000 of the
  // entries.
  const entries = Array.from({ length: 10_000 }, (_, index) =>
    makeEntry(new Date(((index * 7919) % 10_000) * HOUR).toISOString(), { extra: { appId: `app${index % 1500}` } }),
  )
  const copy = () => JSON.parse(JSON.stringify(entries))
  expect(compareSpeed(() => mergeAppsWithWalletEntries(entries, apps), copy)).toBeLessThan(1)
  expect(compareSpeed(() => groupEntriesByDate(entries), copy)).toBeLessThan(1)
})
