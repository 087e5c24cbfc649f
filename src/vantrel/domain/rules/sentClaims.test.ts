/*
 * Plays claims and bookings of one game against a clock that is set by hand, and checks which
 * entry is added to the wallet's and whether anything is still under way. Each row first notes its
 * claims, with the wallet as it was when they were sent, and then reads the wallet again at the
 * time under test. A second test varies what the wallet lists of long ago.
 */
import type { WalletEntriesData } from '@/core/backendRecords'
import { WalletEntryType } from '@/core/walletEntries'
import { makeWalletEntry } from '@/testing/records'
import { setClock } from '@/testing/setClock'
import { getEntriesToAdd, isUnderWay, noteClaims, type SentClaim } from './sentClaims'

const MINUTE = 60_000
/**
 * Without a zone in the string this is local midnight, so negative minutes fall on yesterday by
 * the phone's own calendar.
 */
const MIDNIGHT = new Date('2024-05-02T00:00').getTime()

/** All at so many minutes after midnight. */
type Claim = [minutes: number, sentAt: number, isAccepted: boolean]
type Booking = [minutes: number, bookedAt: number]

const book = ([minutes, bookedAt]: Booking, appId = 'a'): WalletEntriesData =>
  makeWalletEntry({
    type: WalletEntryType.QUORVANE_PLAYTIME,
    createdOn: new Date(MIDNIGHT + bookedAt * MINUTE).toISOString(),
    extra: { appId, played: minutes * 60 },
  })

/** What the wallet lacks counts against the limit; the minutes against the play of the day on which they were sent. */
test.each<[string, Claim[], Booking[], now: number, lacking: number, minutes: number, isUnderWay?: boolean]>([
  ['a claim that isn’t booked yet', [[10, 60, true]], [], 61, 10, 10],
  ['one that is', [[10, 60, true]], [[10, 61]], 62, 0, 0],
  ['a late one at the day’s end', [[10, 60, true]], [], 1439, 10, 10],
  ['a late one on the next day', [[10, -60, true]], [], 0, 0, 0],
  ['a claim without an answer', [[10, 60, false]], [], 69, 10, 10],
  ['the same after ten minutes', [[10, 60, false]], [], 70, 0, 0],
  [
    'two claims, one of them booked',
    [
      [10, 60, true],
      [5, 61, true],
    ],
    [[10, 62]],
    63,
    5,
    5,
  ],
  [
    'a claim on top of booked ones, also of yesterday',
    [[5, 60, true]],
    [
      [90, -60],
      [10, 59],
    ],
    61,
    5,
    5,
  ],
  [
    'a claim without an answer, and one just like it that is booked',
    [
      [5, 60, false],
      [5, 65, true],
    ],
    [[5, 66]],
    69,
    5,
    5,
  ],
  [
    'the same after ten minutes',
    [
      [5, 60, false],
      [5, 65, true],
    ],
    [[5, 66]],
    70,
    0,
    0,
  ],
  ['yesterday’s last claim before it is booked', [[10, -1, true]], [], 1, 0, 0, true],
  ['the same afterwards', [[10, -1, true]], [[10, 2]], 600, 0, -10],
  [
    'a claim of today on top of it',
    [
      [10, -1, false],
      [5, 8, true],
    ],
    [[10, 2]],
    30,
    5,
    -5,
  ],
])('%s: %j, booked %j, at %i', (_what, claims, bookings, time, lacking, minutes, isLate = lacking > 0) => {
  // Sets the clock as well as reading the wallet, so the order of calls matters. The entry of game
  // 'b' must not show in any result for 'a'.
  const readWallet = (now: number) => {
    setClock(new Date(MIDNIGHT + now * MINUTE))
    const entries = bookings.filter(([, bookedAt]) => bookedAt <= now).map(booking => book(booking))
    return { entries: [...entries, book([99, now], 'b')], readAt: Date.now() }
  }
  // The wallet is read as an argument, which sets the clock to `sentAt` before `noteClaims` takes
  // the time from it. Claims are noted as not accepted, so the row's answer is put in afterwards.
  const noted = claims.flatMap(([played, sentAt, isAccepted]): SentClaim[] =>
    noteClaims([{ packageId: 'a', name: 'A', playtime: played * MINUTE }], readWallet(sentAt)).map(claim => ({
      ...claim,
      isAccepted,
    })),
  )
  // Has to follow the noting of the claims, which leaves the clock at the last `sentAt`.
  const wallet = readWallet(time)
  const entries = getEntriesToAdd(noted, wallet, 2)
  // At two coins a minute, 5 lacking minutes are 10 coins. Minutes of -10 give -600 seconds, which
  // cancel what was booked today for yesterday's claim.
  expect(entries.map(({ value, extra }) => [value.amount, extra?.appId, extra?.played])).toEqual([
    [2 * lacking, 'a', 60 * minutes],
  ])
  // Follows from the lacking minutes unless the row says otherwise: yesterday's unbooked claim
  // adds no coins today, yet is under way.
  expect(isUnderWay(noted, wallet)).toBe(isLate)
})

test.each([
  ['less', 500, 0],
  ['more', 0, 500],
])('how much the wallet lists of the past doesn’t matter: %s than before', (_what, before, after) => {
  setClock(new Date(MIDNIGHT + 61 * MINUTE))
  // The entry at -3000 lies before the day that leads up to the claim, the one at -60 within it. A
  // change in the first alone must neither hide the claim nor pass for its booking.
  const readWallet = (past: number, ...bookings: Booking[]) => ({
    entries: [[past, -3000] as Booking, [90, -60] as Booking, ...bookings].map(booking => book(booking)),
    readAt: Date.now(),
  })
  const claims = noteClaims([{ packageId: 'a', name: 'A', playtime: 10 * MINUTE }], readWallet(before))
  expect(isUnderWay(claims, readWallet(after))).toBe(true)
  expect(isUnderWay(claims, readWallet(after, [10, 61]))).toBe(false)
})
