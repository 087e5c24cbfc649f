/*
 * Tests the wallet store against a simulated backend: loading, the vault, today's coins, bonuses
 * and the shop buttons. Entries are booked on the sandbox user first and reach the store with the
 * next load. Several tests let a first load succeed and a later one fail, since what the store
 * already holds decides whether an empty answer is believed. Where the store starts work that it
 * doesn't await, such as saving fields or reloading after a transfer, the tests wait with settled
 * or waitUntil.
 */
import { autorun } from 'mobx'
import { Subject } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { WalletData } from '@/core/backendRecords'
import { container } from '@/core/container'
import { WalletEntryType } from '@/core/walletEntries'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { makeWalletEntry } from '@/testing/records'
import { settled } from '@/testing/settled'
import { resolve, restartApp, startSignedIn } from '@/testing/startApp'

const WALLET = '/wallet/v2/wallet/compact'

async function openWallet() {
  const app = await startSignedIn()
  return { ...app, wallet: resolve('WalletStore'), user: app.sandbox.user }
}

test('a load brings balance, entries and all that was ever earned, once at a time', async () => {
  const { wallet, sandbox, user } = await openWallet()
  // The balance is 100 - 40 + 10 = 70, while the coins ever earned leave out the -40: 110.
  for (const amount of [100, -40, 10]) user.book(WalletEntryType.MANUAL, amount)
  const first = wallet.loadWallet()
  // A call during a running load returns without waiting for it, so the first load is still under
  // way afterwards and the balance still 0.
  await wallet.loadWallet()
  expect(wallet).toMatchObject({ isLoadWalletRequestLoading: true, balance: 0 })
  await first
  expect(wallet).toMatchObject({
    isLoadWalletRequestLoading: false,
    balance: 70,
    lifeTimeBalance: 110,
    totalEarned: 110,
  })
  expect(sandbox.requestsTo(WALLET)).toHaveLength(1)
})

test.each([
  ['fails', { status: 500 }],
  ['comes without a wallet', { status: 200, body: 'null' }],
  ['comes with an empty one', { status: 200, body: { balance: { amount: 0, currency: 'coins' }, entries: [] } }],
])('a load that %s leaves the coins that were there', async (_what, failure) => {
  const { wallet, sandbox, user } = await openWallet()
  user.book(WalletEntryType.MANUAL, 70)
  await wallet.loadWallet()
  // Otherwise a kept answer could serve the second load, and the failure would never be met.
  resolve('ApiProvider').clearCache('/wallet')
  sandbox.fail(WALLET, failure)
  await wallet.loadWallet()
  // The 500 fails by itself. The other two answers arrive with status 200, and the store rejects
  // them because it has held coins and still lists an entry.
  expect(wallet).toMatchObject({ balance: 70, isLoadWalletRequestLoading: false, error: expect.any(Error) })
})

test('after a restart, a wallet that lists nothing is believed, but an answer without a wallet is not', async () => {
  const { wallet: before, sandbox, user } = await openWallet()
  user.book(WalletEntryType.MANUAL, 70)
  await before.loadWallet()
  // Gives hasHadCoins time to be stored; after the restart it is what tells the store that an
  // answer without a wallet can't be right.
  await settled()
  restartApp()
  const wallet = resolve('WalletStore')
  sandbox.fail(WALLET, { status: 200, body: 'null' })
  await wallet.loadWallet()
  expect(wallet.knownBalance).toBeUndefined()
  sandbox.fail(WALLET, { status: 200, body: { balance: { amount: 70, currency: 'coins' }, entries: [] } })
  await wallet.reloadWallet()
  // The restarted store lists no entries that could vanish, so the empty list is accepted and the
  // 70 coins count.
  expect(wallet).toMatchObject({ knownBalance: 70, entries: [], hasLoadWalletRequestFailed: false })
})

test('coins that couldn’t be loaded don’t count as none', async () => {
  const { wallet, sandbox } = await openWallet()
  sandbox.fail('/wallet', { status: 500 })
  await Promise.all([wallet.loadWallet(), wallet.loadVaultBalance()])
  // Both amounts are still 0 inside the store. Undefined tells a failed load from the real 0 that
  // follows once the backend answers.
  expect([wallet.knownBalance, wallet.knownVaultBalance]).toEqual([undefined, undefined])
  sandbox.recover()
  await Promise.all([wallet.loadWallet(), wallet.loadVaultBalance()])
  expect([wallet.knownBalance, wallet.knownVaultBalance]).toEqual([0, 0])
})

test('the vault moves into the wallet, whose new balance shows whatever was asked for before', async () => {
  const { sandbox } = await startSignedIn()
  const oldWallet = new Subject<WalletData>()
  const getWallet = resolve('GetWalletUseCase')
  // The first call hangs on oldWallet until the test answers it; later calls reach the real use
  // case. The factory has to be replaced before the store is resolved.
  const call = jest.fn(() => getWallet.call()).mockReturnValueOnce(oldWallet)
  container.factories({ GetWalletUseCase: () => ({ call }) })
  const wallet = resolve('WalletStore')
  sandbox.user.vault = 25
  await wallet.loadVaultBalance()
  expect(wallet).toMatchObject({ balance: 0, vaultBalance: 25, isVaultClaimable: true })
  wallet.loadWallet()
  const transfer = wallet.transferAllFromVault()
  expect(wallet.isVaultClaimable).toBe(false)
  await wallet.loadVaultBalance()
  // The one request is from before the transfer. While coins move, loadVaultBalance returns at
  // once, as its answer could still hold them.
  expect(sandbox.requestsTo('/wallet/v1/vault/balance')).toHaveLength(1)
  await transfer
  expect(resolve('BottomSheetStore')).toMatchObject({
    bottomSheetContentState: BottomSheetContentState.CLAIMED_COINS_INFO,
    bottomSheetPayload: { coins: 25 },
  })
  // The answer from before the transfer says 0. The reload has been waiting for this load to end,
  // and then fetches the 25.
  oldWallet.next({ entries: [], balance: { amount: 0, currency: 'coins' } })
  await waitUntil(() => wallet.balance === 25)
  expect(wallet.vaultBalance).toBe(0)
})

test("only coins of the phone's own day count as those of today", async () => {
  const { wallet, user } = await openWallet()
  // Months count from 0, so this is 1 May, two minutes before the other time but on the day
  // before, in the phone's time zone.
  const yesterday = new Date(2024, 4, 1, 23, 59).getTime()
  const today = new Date(2024, 4, 2, 0, 1).getTime()
  user.book(WalletEntryType.ADJOE_PLAYTIME, 1, null, yesterday)
  user.book(WalletEntryType.QUORVANE_PLAYTIME, 2, null, yesterday)
  user.book(WalletEntryType.ADJOE_PLAYTIME, 4, null, today)
  user.book(WalletEntryType.ADJOE_ADVANCED, 8, null, today)
  user.book(WalletEntryType.QUORVANE_PLAYTIME, 16, null, today)
  await wallet.loadWallet()
  // The clock is faked only after the load, which runs on real time.
  jest.useFakeTimers({ now: new Date(2024, 4, 2, 12) })
  // 4 + 8, with nothing in the vault. Each amount is a different power of two, so a wrong sum
  // shows which entries were counted.
  expect(wallet.adjoePlaytimeCoinsForToday).toBe(12)
  // As a screen does that shows it.
  const endWatch = autorun(() => wallet.receivedRegularPlaytimeCoins)
  expect(wallet.receivedRegularPlaytimeCoins).toBe(16)
  jest.setSystemTime(new Date(2024, 4, 3))
  // No entry has changed, only the clock, which MobX doesn't track. A getter cached for its
  // observer would still say 16.
  expect(wallet.receivedRegularPlaytimeCoins).toBe(0)
  endWatch()
  jest.useRealTimers()
})

test('the amounts for the referral screens are kept; a missing one or none changes nothing', async () => {
  const { wallet, sandbox, phone } = await openWallet()
  phone.state.values.affiliate_start_bonus = '500'
  const body = { affiliateRecruiter: { amount: 300 }, welcomeBonus: { amount: 0 } }
  sandbox.fail('/config/v1', { status: 200, body })
  await wallet.getAffiliateAndWelcomeBonusConfig()
  // The 300 is stored as text. A welcome bonus of 0 doesn't overwrite the stored 500, and the
  // missing affiliateUsage writes no percentage.
  expect(phone.state.values).toMatchObject({ affiliate_recruitment_bonus: '300', affiliate_start_bonus: '500' })
  expect(phone.state.values).not.toHaveProperty('affiliate_recruitment_percentage')
  expect(wallet).toMatchObject({ welcomeBonus: 0, isLoadAffiliateAndWelcomeBonusConfig: false })
})

test('the welcome bonus is offered until its sheet was confirmed, also after a restart', async () => {
  const { wallet, sandbox, user, phone } = await openWallet()
  user.book(WalletEntryType.WELCOME_BONUS, 500)
  sandbox.fail('/config/v1', { status: 200, body: { welcomeBonus: { amount: 500 } } })
  await Promise.all([wallet.loadWallet(), wallet.getAffiliateAndWelcomeBonusConfig()])
  // Takes both answers: the configuration must name an amount above 0, and the bonus must be among
  // the entries.
  expect(wallet.isWelcomeBonusAvailable).toBe(true)
  wallet.setWelcomeBonusBottomSheetShown(true)
  expect(wallet.isWelcomeBonusAvailable).toBe(false)
  await settled()
  expect(JSON.parse(phone.state.values.walletStore)).toMatchObject({ isWelcomeBonusBottomSheetShown: true })
})

test('a coupon is copied before its shop opens, and without a shop nothing happens', async () => {
  const { wallet, phone } = await openWallet()
  phone.answer('links', 'open', fails('no browser'))
  const extra = { code: 'FERN', affiliateLink: 'https://shop.example' }
  // Has a code but no link, so the click ends before anything is copied or opened.
  await wallet.onCopyAndShopClick(makeWalletEntry({ extra: { code: 'FERN' } }))
  expect(phone.callsOf('clipboard', 'setText')).toEqual([])
  await wallet.onCopyAndShopClick(makeWalletEntry({ extra }))
  expect(phone.callsOf('clipboard', 'setText')).toEqual([['FERN']])
  expect(phone.callsOf('links', 'open')).toEqual([['https://shop.example']])
  // Without a code the entry is logged as a deal.
  await wallet.onClaimDealClick(makeWalletEntry())
  expect(phone.callsOf('kestrava', 'publishEvent')[0][0]).toMatchObject({
    dimensions: expect.arrayContaining([{ key: 'voucher_type', value: 'deal' }]),
  })
  // One line for each shop that failed to open: the coupon's and the deal's. The click without a
  // link adds none.
  expect(phone.callsOf('crashReporter', 'recordError').map(([, line]) => line)).toEqual([
    'Could not open affiliate link',
    'Could not open affiliate link',
  ])
})

async function waitUntil(isTrue: () => boolean) {
  // The condition is read afresh in each round, for work whose promise the store doesn't hand out.
  while (!isTrue()) await settled()
}
