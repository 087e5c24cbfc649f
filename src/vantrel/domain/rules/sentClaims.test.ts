import type { WalletEntriesData } from '@/core/backendRecords'
import { WalletEntryType } from '@/core/walletEntries'
import { makeWalletEntry } from '@/testing/records'
import { setClock } from '@/testing/setClock'
import { getEntriesToCome, noteClaims, type SentClaim } from './sentClaims'

const MINUTE = 60_000
const NOON = new Date('2024-05-01T12:00').getTime()

const pay = (minutes: number, appId = 'a'): WalletEntriesData =>
  makeWalletEntry({
    type: WalletEntryType.QUORVANE_PLAYTIME,
    createdOn: new Date(NOON).toISOString(),
    extra: { appId, played: minutes * 60 },
  })

/** Claims of one game, five minutes apart, each made when the wallet showed so many minutes. */
type Claim = [minutes: number, shownBefore: number, isAccepted: boolean]

test.each<[string, Claim[], time: number, paid: number, missing: number]>([
  ['a claim that isn’t booked yet', [[10, 0, true]], 1, 0, 10],
  ['a claim that is', [[10, 0, true]], 1, 10, 0],
  ['a late one at the day’s end', [[10, 0, true]], 719, 0, 10],
  ['a late one tomorrow', [[10, 0, true]], 720, 0, 0],
  ['a claim without an answer', [[10, 0, false]], 9, 0, 10],
  ['the same after ten minutes', [[10, 0, false]], 10, 0, 0],
  [
    'two claims, one of them booked',
    [
      [10, 0, true],
      [5, 0, true],
    ],
    6,
    10,
    5,
  ],
  [
    'a claim on top of a booked one',
    [
      [10, 0, true],
      [5, 10, true],
    ],
    6,
    10,
    5,
  ],
  [
    'a claim without an answer, and a booked one after it',
    [
      [10, 0, false],
      [5, 0, true],
    ],
    6,
    5,
    10,
  ],
  [
    'the same after ten minutes',
    [
      [10, 0, false],
      [5, 0, true],
    ],
    11,
    5,
    0,
  ],
])('%s: %j, %i minutes later with %i minutes paid, lacks %i', (_what, claims, time, paid, missing) => {
  setClock(new Date(NOON))
  const noted = claims.flatMap(([minutes, shownBefore, isAccepted], index): SentClaim[] =>
    noteClaims(
      [{ packageId: 'a', name: 'A', playtime: minutes * MINUTE }],
      [pay(shownBefore)],
      NOON + index * 5 * MINUTE,
    ).map(claim => ({ ...claim, isAccepted })),
  )
  const now = NOON + time * MINUTE
  setClock(new Date(now))
  const entries = getEntriesToCome(noted, [pay(paid), pay(99, 'b')], 2, now)
  expect(entries.map(({ value, extra }) => [value.amount, extra?.appId, extra?.played])).toEqual(
    missing ? [[2 * missing, 'a', 60 * missing]] : [],
  )
})
