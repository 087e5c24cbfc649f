/*
 * Runs the module's predicates over one entry at a time and compares the names of those that hold,
 * so a kind that wrongly fits shows up as well as one that is missing. A second test adds up the
 * coins of one game.
 */
import type { OptionalExtraWalletData } from '@/core/backendRecords'
import { makeWalletEntry } from '@/testing/records'
import * as kinds from './walletEntryKinds'

const entry = (type: string, extra?: OptionalExtraWalletData | null, amount = 10) =>
  makeWalletEntry({ type, extra: extra ?? null, value: { amount, currency: 'coins' } })
const bonus = (source: string) => ({ payoutBonus: { type: 'signup', source } })

test.each([
  [
    'a voucher with a code and a shop',
    entry('voucherSponsored', { code: 'A', affiliateLink: 'b' }),
    ['Coupon', 'Deal'],
  ],
  ['a voucher with an empty code', entry('voucherSponsored', { code: '', affiliateLink: '' }), []],
  ['a sign-up bonus', entry('revolut', bonus('clickOffer')), ['RevolutSignupBonus']],
  ['a sign-up bonus from elsewhere', entry('revolut', bonus('manual')), []],
  ['an entry without extras', entry('revolut'), []],
  ['a click offer', entry('clickOffer'), ['ClickOffer']],
  ['a streak task', entry('dailyStreakTaskCompletion'), ['AppEarning', 'StreakTaskCompleted']],
  ['partner playtime', entry('adjoePlaytime'), ['AdjoePartnerApp', 'AppEarning']],
  ['a purchase', entry('adjoeInAppPurchase'), ['AppEarning', 'IAP']],
  ['a promo mail', entry('promoMail'), ['EmailCollector']],
])('%s', (_what, subject, expected) => {
  // The coin sum takes a list and an id, so it is taken out; whatever else the module exports is
  // called as a predicate.
  const { getEarnedCoinsForApp, ...predicates } = kinds
  const fitting = Object.entries(predicates).filter(([, fits]) => fits(subject))
  // `isIAPWalletEntry` becomes "IAP". The names are sorted, so the expected lists must be
  // alphabetical.
  expect(fitting.map(([name]) => name.replace(/^is|WalletEntry$/g, '')).sort()).toEqual(expected)
})

test('a game has earned what it paid itself, not what else names it', () => {
  const game = { appId: 'a.b' }
  const entries = [
    entry('quorvanePlaytime', game, 5),
    entry('quests', game, 20),
    entry('welcomeBonus', game, 1000),
    entry('quorvanePlaytime', { appId: 'A.b' }, 300),
    entry('quorvanePlaytime', null, 300),
  ]
  // 5 + 20 = 25: the bonus is of another type, "A.b" differs in case, and the last entry names no
  // game.
  expect(kinds.getEarnedCoinsForApp(entries, 'a.b')).toBe(25)
})
