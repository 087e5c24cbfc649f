/*
 * Checks how the repositories cope with answers that lack parts or carry wrong types. The table
 * sets one answer at the sandbox per row, makes one call and expects either a repaired value or a
 * failure that names the field. Lists are forgiving: null becomes an empty list, and a broken
 * record goes while its neighbours stay. A balance or a rate isn't repaired but fails, so that no
 * wrong number is shown as money.
 */
import { firstValueFrom, type Observable, of } from 'rxjs'
import { MessageQueueChannel } from '@/core/engagement'
import { GraphQLPayoutRepositoryImpl } from '@/data/repositories/GraphQLPayoutRepository'
import { makeWalletEntry } from '@/testing/records'
import { resolve, startSignedIn } from '@/testing/startApp'

const coins = { amount: 5, currency: 'coins' }

const wallet = () => resolve('WalletRepository').getWallet()
const balance = () => resolve('WalletRepository').getBalance()
const level = () => resolve('WalletRepository').getAccountLevelInfo()
const rate = () => resolve('PayoutRepository').getExchangeRate(false)
const types = () => resolve('PayoutRepository').getPayoutTypes()
const messages = () => resolve('MessageQueueRepository').getMessages(MessageQueueChannel.IAP)
const streaks = () => resolve('StreakRepository').getActiveStreaks()

// A row holds its name, the call, the body and the outcome. An outcome given as a text means a
// failure whose message contains it: the rate '0.001' has to fail with `rate: string`.
test.each<[string, () => Observable<unknown>, unknown, unknown]>([
  ['a wallet without entries', wallet, { balance: coins, entries: null }, { balance: coins, entries: [] }],
  [
    'a wallet with a broken entry',
    wallet,
    {
      balance: coins,
      entries: [
        { ...makeWalletEntry(), value: null },
        { ...makeWalletEntry(), new: 1 },
      ],
    },
    { balance: coins, entries: [{ ...makeWalletEntry(), new: 1 }] },
  ],
  ['a wallet with a text for a number', wallet, { balance: { amount: '5' }, entries: [] }, 'balance.amount: string'],
  ['a balance that is none', balance, null, 'answer: null'],
  ['a level without levels', level, { loyaltyCoins: 5, levels: null }, 'levels: null'],
  ['a rate that is a text', rate, { rate: '0.001', currency: 'USD' }, 'rate: string'],
  ['no payout types', types, null, []],
  ['a payout type without options', types, [{ id: 1, options: null }], [{ id: 1, options: [] }]],
  ['no messages', messages, null, []],
  ['no streaks', streaks, null, []],
])('%s', async (_what, ask, body, expected) => {
  const { sandbox } = await startSignedIn()
  // Null goes in as the text `null`, so that the answer holds a JSON null; the test with status
  // 204 covers the missing body.
  sandbox.fail('/', { status: 200, body: body ?? 'null' })
  const answer = await firstValueFrom(ask()).catch(error => error.message)
  expect(answer).toEqual(typeof expected === 'string' ? expect.stringContaining(expected) : expected)
})

test('HTTP 204 for a list is an empty one', async () => {
  const { sandbox } = await startSignedIn()
  sandbox.fail('/', { status: 204 })
  expect([await firstValueFrom(messages()), await firstValueFrom(streaks())]).toEqual([[], []])
})

test('merchants come without the options that are broken', async () => {
  const option = { id: 1, place: 1, units: 5000, amount: 5, loyaltyLevels: null }
  const merchant = { id: 1, name: 'Shop', type: 'tango' }
  // The units '5000' cost the second option its place but not the merchant; null for the options
  // or the levels becomes an empty list.
  const merchants = [
    { ...merchant, options: [option, { ...option, units: '5000' }] },
    { ...merchant, options: null },
  ]
  const answer = of({ payoutOptions: { payoutTypes: [{ merchants }] } })
  const repository = new GraphQLPayoutRepositoryImpl({ getMerchantsByTypeId: () => answer } as never)
  expect(await firstValueFrom(repository.getMerchantsByTypeId(1))).toEqual({
    merchants: [
      { ...merchant, options: [{ ...option, loyaltyLevels: [] }] },
      { ...merchant, options: [] },
    ],
  })
})
